/*
 * Shows the push settings: a primary switch with a help text or a warning, then blocks for
 * messages, new listings and the forum. PushNotifications calls usePushPreferences and passes its
 * functions down, so the blocks share one source and keep no state of their own. A listing
 * category has a switch and a frequency, both from alertsFor, while messages and forum entries are
 * plain switches read by isEnabled and changed by toggle.
 */
import {StyleSheet, View} from 'react-native'
import {type KeyBelow, useTexts, useTranslator} from '@/core/i18n/t'
import {isWeb} from '@/platform/checks'
import {
  COMMENT_NOTIFICATIONS,
  EVENT_NOTIFICATIONS,
  NOTIFICATIONS_MESSAGE,
  REPLY_NOTIFICATIONS,
} from '@/profiles/state/preferenceKeys'
import {
  ICON_FOOD,
  ICON_FORUM_COMMENTS,
  ICON_FORUM_REPLIES,
  ICON_LOUDSPEAKER,
  ICON_PRICE_TAG,
  ICON_PRODUCT,
  ICON_SHARING_HANDS,
  QUICK_REPLY_BLACK,
} from '@/ui/images'
import type {Picture} from '@/ui/picture'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'
import {type AlertCategory, notificationFrequencies} from '../../state/frequencies'
import {usePushPreferences} from '../../state/usePushPreferences'
import {Block} from './Block'
import {NotificationRow} from './NotificationRow'
import {Toggle, toggleVariant} from './Toggle'

/**
 * Taken from the hook itself, so the props of the components below follow its signature without
 * being declared twice.
 */
type Push = ReturnType<typeof usePushPreferences>

function Warning({isPrimaryEnabled}: Pick<Push, 'isPrimaryEnabled'>) {
  const t = useTexts('components.notificationPreferences.push')
  if (isPrimaryEnabled) return <Text size="small">{t('helpText')}</Text>
  // Reached only while the primary is off. A browser can't get pushes, so there the text points to
  // the phone instead of saying that pushes are off.
  return (
    <Text size="small" weight="medium" hexColor={colors.system.errorBackground}>
      {t(isWeb() ? 'notInBrowsers.description' : 'warning')}
    </Text>
  )
}

/**
 * Ties the category that alertsFor takes to the key of its label and to its icon. The keys differ
 * from the categories: 'sell' uses the key 'selling', whose text is 'Buy'. The order here is the
 * order on screen.
 */
const listings: [AlertCategory, KeyBelow<'components.notificationPreferences.push.listings'>, Picture][] = [
  ['free', 'food', ICON_FOOD],
  ['free_product', 'product', ICON_PRODUCT],
  ['sell', 'selling', ICON_PRICE_TAG],
  ['borrow', 'borrow', ICON_SHARING_HANDS],
  ['wanted', 'wanted', ICON_LOUDSPEAKER],
]

function NewListingsNotificationPreferences({alertsFor}: Pick<Push, 'alertsFor'>) {
  const {t: translate} = useTranslator()
  const t = useTexts('components.notificationPreferences.push.listings')
  // The choices are the same for each category, so one list serves all rows.
  const items = notificationFrequencies(translate)
  // The line below a row separates it from the next: with five listings the indexes 0 to 3 get one
  // and index 4 does not.
  return (
    <Block title={t('title')} description={t('description')}>
      {listings.map(([category, label, icon], index) => {
        // The switch and the picker of a row come from the same call, so both speak of the same
        // category.
        const {isEnabled, selected, toggle, choose} = alertsFor(category)
        return (
          <NotificationRow
            key={category}
            bottomBorder={index < listings.length - 1}
            toggle={<Toggle toggleDescription={t(label)} icon={icon} isEnabled={isEnabled} toggleSwitch={toggle} />}
            pickerText={t('frequency')}
            accessibilityLabel={t('frequencyFor', {category: t(label)})}
            items={items}
            isEnabled={isEnabled}
            selectedValue={selected}
            setSelectedValue={choose}
          />
        )
      })}
    </Block>
  )
}

function ForumNotificationPreferences({isEnabled, toggle}: Pick<Push, 'isEnabled' | 'toggle'>) {
  const t = useTexts('components.notificationPreferences.push')
  // Built while rendering because the labels need t. With "as const" each entry stays a tuple, so
  // key, label and icon keep their own types when taken apart below.
  const rows = [
    [COMMENT_NOTIFICATIONS, t('forum.comments'), ICON_FORUM_COMMENTS],
    [REPLY_NOTIFICATIONS, t('forum.replies'), ICON_FORUM_REPLIES],
    [EVENT_NOTIFICATIONS, t('events'), ICON_FORUM_COMMENTS],
  ] as const
  return (
    <Block title={t('forum.title')}>
      {rows.map(([key, label, icon]) => (
        <Toggle
          key={key}
          toggleDescription={label}
          icon={icon}
          isEnabled={isEnabled(key)}
          toggleSwitch={() => toggle(key)}
        />
      ))}
    </Block>
  )
}

/** Which news reach the user's phone, and how often. */
export function PushNotifications() {
  const t = useTexts('components.notificationPreferences.push')
  // The blocks are rendered whether or not the primary is on. What their switches show then is up
  // to isEnabled and alertsFor.
  const {isPrimaryEnabled, togglePrimary, isEnabled, toggle, alertsFor} = usePushPreferences()
  return (
    <View>
      <View style={styles.primary}>
        <Toggle
          toggleType={toggleVariant.PRIMARY}
          toggleDescription={t('primary')}
          isEnabled={isPrimaryEnabled}
          warning={!isPrimaryEnabled}
          toggleSwitch={togglePrimary}
        />
        <Warning isPrimaryEnabled={isPrimaryEnabled} />
      </View>
      <Block title={t('messages.title')} description={t('messages.description')}>
        <Toggle
          toggleDescription={t('messages.title')}
          icon={QUICK_REPLY_BLACK}
          isEnabled={isEnabled(NOTIFICATIONS_MESSAGE)}
          toggleSwitch={() => toggle(NOTIFICATIONS_MESSAGE)}
        />
      </Block>
      <NewListingsNotificationPreferences alertsFor={alertsFor} />
      <ForumNotificationPreferences isEnabled={isEnabled} toggle={toggle} />
    </View>
  )
}

const styles = StyleSheet.create({primary: {paddingBottom: metrics.spacing}})
