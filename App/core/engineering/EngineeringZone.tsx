/*
 * Puts three independent panels in one scrolling screen. The environment panel keeps the choice in
 * its own state and hands it to switchEnvironment on a press, which stores it and restarts the
 * app. The version panel only displays, and the video panel keeps its own state.
 */
import {useState} from 'react'
import {ScrollView} from 'react-native'
import {BANANA, CHERRY, DEVELOPMENT, type EnvironmentName, MANGO, QA, STAGING} from '@/core/config/environments'
import {version} from '@/core/config/version'
import {useTexts} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {DEVELOPMENT_ENV_KEY, storage} from '@/core/storage/storage'
import {appVersion} from '@/platform/device'
import {Button} from '@/ui/Button'
import {FormField} from '@/ui/FormField'
import {MenuItem} from '@/ui/MenuItem'
import {Text} from '@/ui/Text'
import {Divider, Panel} from './parts'
import {switchEnvironment} from './switchEnvironment'
import {VideoSection} from './VideoSection'

const log = logger('app:core:engineering')

const INIT_ENV = STAGING

/**
 * For example, 'qa' becomes the value 'qa' with the label 'QA'. Production and test are not in the
 * list, so they cannot be picked here.
 */
const ENV_LISTS = [STAGING, QA, CHERRY, MANGO, BANANA, DEVELOPMENT].map((value) => ({
  value,
  label: value.toUpperCase(),
}))

/**
 * Catches the rejection, since the buttons do not wait for the promise. The restart is scheduled
 * as the last step of the switch, so after a failure the app keeps running and only the log tells
 * of it.
 */
const start = (environment: EnvironmentName) =>
  switchEnvironment(environment).catch((failure) => log('Failed to switch the environment', failure))

function EnvironmentSection() {
  // Storage is read once, when the section mounts, and staging stands in while nothing is stored.
  const [environment, setEnvironment] = useState(
    () => (storage.getString(DEVELOPMENT_ENV_KEY) || INIT_ENV) as EnvironmentName,
  )
  return (
    <Panel>
      <FormField label="Environment" smallMarginBottom>
        <MenuItem.Select
          alignLeft
          value={environment}
          items={ENV_LISTS}
          onChange={(value) => setEnvironment(value as EnvironmentName)}
        />
      </FormField>
      <Button variant="secondary" size="small" onPress={() => start(environment)}>
        Set Environment
      </Button>
      <Divider />
      <Button variant="secondary" size="small" onPress={() => start(INIT_ENV)}>
        Reset Environment
      </Button>
    </Panel>
  )
}

/**
 * The package's version is shown only when the device reports null or undefined.
 */
function VersionSection() {
  const t = useTexts('scenes.settingsAccount')
  return (
    <Panel>
      <Text weight="medium">{t('dataTitle')}</Text>
      <Text paragraph align="center">
        {t('dataDescription')}
      </Text>
      <Button size="small" disabled>
        {t('version', {version: appVersion() ?? version})}
      </Button>
    </Panel>
  )
}

/** For the app's developers only: builds that the public has never open it. */
export const EngineeringZone = () => (
  <ScrollView>
    <EnvironmentSection />
    <VersionSection />
    <VideoSection />
  </ScrollView>
)
