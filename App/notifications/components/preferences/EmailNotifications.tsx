/*
 * Shows the e-mail settings: a primary switch, then message reminders with their delay, then
 * marketing e-mails. The hook derives each switch from the saved preferences and hands the
 * component callbacks that save a change. Only the hold on the primary switch lives in local
 * state, so it is gone once the component unmounts.
 */
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {useTexts, useTranslator} from '@/core/i18n/t'
import {OFF, ON} from '@/core/store/preferenceValues'
import {MARKETING_NOTIFICATIONS} from '@/profiles/state/preferenceKeys'
import {ENVELOPE_BLACK, QUICK_REPLY_BLACK} from '@/ui/images'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {messageReminders, unreadMessageDelayOptions} from '../../state/frequencies'
import {useSavedPreferences} from '../../state/useSavedPreferences'
import {Block} from './Block'
import {NotificationRow} from './NotificationRow'
import {Toggle, toggleVariant} from './Toggle'

function useEmailPreferences() {
  const {preferences, save} = useSavedPreferences()
  const reminders = messageReminders(preferences)
  // Without a saved value this counts as ON. A saved value other than ON reads as off.
  const hasMarketing = (preferences[MARKETING_NOTIFICATIONS] ?? ON) === ON
  // Nothing keeps this switch but the two below it. Once they have been used by themselves, only a press turns it off.
  const [staysOn, setStaysOn] = useState(false)
  // Say reminders are on and marketing is off. Turning reminders off sets staysOn, so the primary
  // stays on with both below it off. When the screen is opened anew, staysOn starts as false and
  // the primary shows off.
  const isPrimaryEnabled = staysOn || reminders.isEnabled || hasMarketing

  const marketing = (isOn: boolean) => ({[MARKETING_NOTIFICATIONS]: isOn ? ON : OFF})
  // For the two switches below the primary. Without the hold, turning off the last of them would
  // turn the primary off too.
  const saveOne = (change: Record<string, string>) => {
    setStaysOn(true)
    save(change)
  }
  return {
    isPrimaryEnabled,
    togglePrimary: () => {
      // If the hold stayed, the primary would still show on after both preferences were saved as
      // off.
      setStaysOn(false)
      // Both groups go into one save. isPrimaryEnabled is the value of the current render: pressed
      // while on, it saves reminders.off with marketing OFF, even if only one of them was on.
      save({...(isPrimaryEnabled ? reminders.off : reminders.on), ...marketing(!isPrimaryEnabled)})
    },
    reminders,
    toggleReminders: () => saveOne(reminders.isEnabled ? reminders.off : reminders.on),
    // Sets no hold: the row offers the choice only while reminders are on, and those already keep
    // the primary on.
    setSelectedEmailDelay: (delay: string) => save(reminders.choose(delay)),
    hasMarketing,
    toggleMarketingSwitch: () => saveOne(marketing(!hasMarketing)),
  }
}

/** Which e-mails the user gets. They need no permission of the phone's. */
export function EmailNotifications() {
  const {t: translate} = useTranslator()
  const t = useTexts('components.notificationPreferences.email')
  const email = useEmailPreferences()
  const {reminders} = email
  return (
    <View style={styles.section}>
      <Toggle
        toggleType={toggleVariant.PRIMARY}
        toggleDescription={t('primary')}
        isEnabled={email.isPrimaryEnabled}
        toggleSwitch={email.togglePrimary}
      />
      <Block title={t('messageReminder')} description={t('description')}>
        <NotificationRow
          toggle={
            <Toggle
              toggleDescription={t('messageReminder')}
              icon={QUICK_REPLY_BLACK}
              isEnabled={reminders.isEnabled}
              toggleSwitch={email.toggleReminders}
            />
          }
          pickerText={t('delay')}
          items={unreadMessageDelayOptions(translate)}
          isEnabled={reminders.isEnabled}
          selectedValue={reminders.selected}
          setSelectedValue={email.setSelectedEmailDelay}
        />
        <Text size="small" color="grey">
          {t('helpText')}
        </Text>
      </Block>
      <Block title={t('secondaryTitle')}>
        <Toggle
          toggleDescription={t('marketingToggle')}
          icon={ENVELOPE_BLACK}
          isEnabled={email.hasMarketing}
          toggleSwitch={email.toggleMarketingSwitch}
        />
      </Block>
    </View>
  )
}

const styles = StyleSheet.create({section: {paddingTop: metrics.spacing}})
