/*
 * Draws one row with a user's picture and first name, the title of a listing and the distance to
 * it. The row is memoised, so it is drawn again only when its props or something its hooks read
 * change.
 */
import {memo} from 'react'
import {Pressable, StyleSheet, View} from 'react-native'
import {ArticleDistance} from '@/core/format/Distance'
import {useTranslator} from '@/core/i18n/t'
import {redirectToUserProfile} from '@/navigation/redirects/profile'
import {Avatar} from '@/profiles/components/Avatar'
import {UserFirstName} from '@/profiles/components/UserFirstName'
import {useUser} from '@/profiles/state/useUser'
import {em} from '@/ui/em'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'

interface ActiveUserProps {
  /**
   * The listing, from which the distance is taken; the person is `userId`.
   */
  id: number
  title?: string
  /**
   * Without it the row still shows title and distance, but picture and name are left out and the
   * button is disabled.
   */
  userId?: number
}

/** Somebody who shares a lot, with what they have just added. Their picture leads to their profile. */
export const ActiveUser = memo(function ActiveUser({id, title, userId}: ActiveUserProps) {
  const {t} = useTranslator()
  // Hooks have to run in every render, so this one is called even without a `userId`. The name
  // labels the button for screen readers.
  const name = useUser(userId)?.firstName
  return (
    <View style={styles.container}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={name}
        disabled={userId === undefined}
        onPress={() => userId !== undefined && redirectToUserProfile(userId)}
        style={styles.avatar}
      >
        {userId !== undefined && <Avatar userId={userId} />}
      </Pressable>
      <View style={styles.details}>
        {userId !== undefined && <UserFirstName id={userId} weight="bold" numberOfLines={1} />}
        {title && (
          <Text size="xsmall" color="grey" numberOfLines={1}>
            {em(t('components.activeUserCard.recentlyAdded', {title}), Text, {size: 'xsmall', color: 'pink'})}
          </Text>
        )}
      </View>
      <ArticleDistance id={id} showDuration />
    </View>
  )
})

/**
 * The details take the width that picture and distance leave over, which is why name and title are
 * cut to one line.
 */
const styles = StyleSheet.create({
  container: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: metrics.threeQuarterSpacing,
    borderBottomWidth: 1,
    borderBottomColor: metrics.colors.lighterGrey,
  },
  avatar: {width: 54},
  details: {flex: 1, marginRight: metrics.halfSpacing},
})
