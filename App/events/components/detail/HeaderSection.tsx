/*
 * Shows the inviting user's avatar beside their name, the event title and the time it was added.
 * The parent passes only the user's id; the name is looked up through useUser and may come later
 * than the rest. Pressing the avatar opens that user's profile and needs the id alone.
 */
import {StyleSheet, View} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {redirectToUserProfile} from '@/navigation/redirects/profile'
import {Avatar} from '@/profiles/components/Avatar'
import {useUser} from '@/profiles/state/useUser'
import {Pressable} from '@/ui/Pressable'
import {Tag} from '@/ui/Tag'
import {Text} from '@/ui/Text'
import {Time} from '@/ui/Time'
import {metrics} from '@/ui/theme/metrics'

interface HeaderSectionProps {
  userId: number
  eventName: string
  createdAt: string
}

/** Who invites to what. */
export function HeaderSection({userId, eventName, createdAt}: HeaderSectionProps) {
  const t = useTexts('scenes.eventDetail.headingSection')
  // A user not yet there and a user without a first name both end up as an empty string, which the
  // line below treats as no name.
  const name = useUser(userId)?.firstName ?? ''
  return (
    <View style={styles.row}>
      <Pressable accessibilityLabel={name} onPress={() => redirectToUserProfile(userId)} style={styles.face}>
        <Avatar userId={userId} avatarSize="medium" />
      </Pressable>
      <View style={styles.column}>
        <Text size="small" color="darkGrey">
          {/* Keeps its line until the name is there. */}
          {name ? `${name} ${t('userNotice')}` : ' '}
        </Text>
        <Text accessibilityRole="header" weight="medium" style={styles.title}>
          {eventName}
        </Text>
        <Tag flush icon="clock">
          {t('addedTime')} <Time>{createdAt}</Time>
        </Tag>
      </View>
    </View>
  )
}

/**
 * The title's line height follows its font size: a size of 20 would give 24.
 */
const {spacing, quarterSpacing, fontSizes} = metrics

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'flex-start', gap: spacing},
  face: {borderRadius: 50},
  column: {flex: 1, gap: quarterSpacing},
  title: {fontSize: fontSizes.xlarge, lineHeight: 1.2 * fontSizes.xlarge, letterSpacing: 0.5},
})
