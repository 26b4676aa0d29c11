import {useState} from 'react'
import {Pressable, StyleSheet, View} from 'react-native'
import {useDispatch, useSelector} from 'react-redux'
import {useTranslator} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Dispatch, RootState, Thunk} from '@/core/store/types'
import {redirectToWanted} from '@/navigation/redirects/articles'
import {isWeb} from '@/platform/checks'
import {appVersion} from '@/platform/device'
import {Button} from './Button'
import {Image} from './Image'
import {Modal} from './Modal'
import {Text} from './Text'
import {colors} from './theme/colors'
import {metrics} from './theme/metrics'
import {fontColors} from './theme/names'

/** The version whose new feature is announced. */
export const NEW_FEATURE_VERSION = '2.86'

const FEATURE_IMAGE = require('../Assets/NewFeatureImage.png')
const log = logger('app:components:new-features')

/** Remembers that the announcement of this version has been seen. */
export const closeNewFeature = (version: string): Thunk<Promise<boolean>> => {
  log(`Closing the new feature of ${version}`)
  return async (dispatch) => {
    dispatch({type: ACTION_TYPES.NEW_FEATURE_HIDE, payload: version})
    return true
  }
}

const selectSavedVersion = (state: RootState) => String(state.preferences.get('newFeature') ?? '')
const selectIsLoggedIn = (state: RootState) => Boolean(state.account.get('id'))

/** Announces one new feature, once, to people who are signed in when the app starts. */
export function NewFeatures({latestVersion = NEW_FEATURE_VERSION}: {latestVersion?: string}) {
  const dispatch = useDispatch<Dispatch>()
  const savedVersion = useSelector(selectSavedVersion)
  const isLoggedIn = useSelector(selectIsLoggedIn)
  const [visible, setVisible] = useState(
    () => Boolean(appVersion()?.startsWith(latestVersion)) && latestVersion > savedVersion && isLoggedIn,
  )
  if (!visible) return null

  const close = () => {
    setVisible(false)
    dispatch(closeNewFeature(latestVersion))
  }
  const openFeature = () => {
    close()
    dispatch(redirectToWanted())
  }
  return <NewFeaturesView visible openFeature={openFeature} onRequestClose={close} />
}

interface NewFeaturesViewProps {
  visible: boolean
  openFeature: () => void
  onRequestClose: () => void
}

export function NewFeaturesView({visible, openFeature, onRequestClose}: NewFeaturesViewProps) {
  const {t} = useTranslator()
  const header = t('components.newFeatures.header')
  return (
    <Modal visible={visible} accessibilityLabel={header} onRequestClose={onRequestClose}>
      <View style={styles.screen}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('components.modal.close.accessibilityLabel')}
          tabIndex={isWeb() ? -1 : undefined}
          style={[StyleSheet.absoluteFill, styles.backdrop]}
          onPress={onRequestClose}
        />
        <View style={styles.card}>
          <Image source={FEATURE_IMAGE} style={styles.picture} />
          <Text size="large" weight="medium" align="center" hexColor={colors.core.primary}>
            {header}
          </Text>
          <Text align="center" color={fontColors.DARK_GREY}>
            {t('components.newFeatures.body')}
          </Text>
          <Button onPress={openFeature}>{t('components.newFeatures.button')}</Button>
        </View>
      </View>
    </Modal>
  )
}

const styles = StyleSheet.create({
  screen: {flex: 1, alignItems: 'center', justifyContent: 'center', padding: metrics.spacing},
  backdrop: {backgroundColor: metrics.colors.backdrop.light},
  card: {
    alignItems: 'center',
    gap: metrics.spacing,
    width: '100%',
    maxWidth: 400,
    padding: metrics.oneAndAHalfSpacing,
    borderRadius: metrics.borderRadius.small,
    backgroundColor: metrics.colors.white,
  },
  picture: {width: 200, height: 184},
})
