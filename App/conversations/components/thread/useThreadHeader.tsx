/*
 * Fills the navigation header of the screen that calls the hook. The hook hands the navigator two
 * small components which read the store themselves, so title and button follow later changes
 * without the options being set again. The title shows a group with its members, or one person
 * with an avatar. That person comes from the conversation if there is an id for one, and otherwise
 * from the listing.
 */
import {type NavigationProp, useNavigation} from '@react-navigation/native'
import type {StackNavigationOptions} from '@react-navigation/stack'
import {useLayoutEffect} from 'react'
import {StyleSheet, View} from 'react-native'
import {getConversation} from '@/conversations/state/conversations'
import {getGroupNames} from '@/conversations/state/threadTitle'
import {useTranslator} from '@/core/i18n/t'
import {useSelector} from '@/core/store/hooks'
import {getArticle} from '@/listing/state/article'
import {headerTitleMaxWidthAndroid} from '@/navigation/headerOptions'
import {redirectToConversationInformation} from '@/navigation/redirects/conversations'
import {redirectToUserProfile} from '@/navigation/redirects/profile'
import type {ParamList} from '@/navigation/routeParams'
import {isAndroid, isIOS, isWeb} from '@/platform/checks'
import {Avatar, AvatarSize} from '@/profiles/components/Avatar'
import {UserFirstName} from '@/profiles/components/UserFirstName'
import {HeaderButton} from '@/ui/HeaderButton'
import {MORE} from '@/ui/images'
import {Pressable} from '@/ui/Pressable'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'

interface ThreadTitleProps {
  conversationId?: number
  articleId?: number
}

/** Whom the user is talking to: one person, or a group and its members. */
function ThreadTitle({conversationId, articleId}: ThreadTitleProps) {
  const conversation = useSelector((state) => getConversation(state, conversationId))
  // Any value but undefined marks a group and picks the two-line title, whose first line stays
  // empty until the conversation is in the store.
  const subtitle = useSelector((state) => getGroupNames(state, conversationId))
  const ownerId = useSelector((state) => getArticle(state, articleId)?.userId) ?? undefined
  if (subtitle !== undefined) {
    return (
      <View style={styles.title}>
        <Text weight="medium" numberOfLines={1}>
          {conversation?.title}
        </Text>
        <Text size="xsmall" numberOfLines={1}>
          {subtitle}
        </Text>
      </View>
    )
  }
  // The owner of the listing counts only without a conversation id. With conversationId 3 and no
  // participants loaded yet, userId is undefined and the title stays empty, even if articleId is
  // known.
  const userId = conversationId ? conversation?.participants?.[0] : ownerId
  if (!userId) return null
  return (
    <Pressable onPress={() => redirectToUserProfile(userId)} style={styles.person}>
      <Avatar userId={userId} avatarSize={AvatarSize.XSMALL} />
      <UserFirstName id={userId} weight="medium" numberOfLines={1} />
    </Pressable>
  )
}

function MoreButton({conversationId}: {conversationId: number}) {
  const {t} = useTranslator()
  // Only NOT_FOUND hides the button; it stays while the conversation is still loading.
  const isGone = useSelector((state) => getConversation(state, conversationId)?.loadStatus === 'NOT_FOUND')
  if (isGone) return null
  return (
    <View style={styles.more}>
      <HeaderButton
        icon={MORE}
        accessible
        accessibilityLabel={t('scenes.conversationInformation.headerTitle')}
        onPress={() => redirectToConversationInformation(conversationId)}
      />
    </View>
  )
}

/** Names the other side in the screen's header, beside the way to what else there is to know about a conversation. */
export function useThreadHeader(conversationId?: number, articleId?: number) {
  const navigation = useNavigation<NavigationProp<ParamList, 'Messages'>>()
  // A layout effect sets the options before the screen is painted, so the default header does not
  // flash up first. When a request turns into a conversation the id changes, the effect runs again
  // and the button appears.
  useLayoutEffect(() => {
    const options: StackNavigationOptions = {
      // Browsers' bar above the screens shows what stands in it.
      headerShown: !isWeb(),
      gestureEnabled: isIOS(),
      headerTitleAlign: 'left',
      headerTitle: () => <ThreadTitle conversationId={conversationId} articleId={articleId} />,
      headerRight: conversationId ? () => <MoreButton conversationId={conversationId} /> : undefined,
    }
    navigation.setOptions(options)
  }, [navigation, conversationId, articleId])
}

const styles = StyleSheet.create({
  title: {maxWidth: isAndroid() ? headerTitleMaxWidthAndroid() : undefined},
  person: {flexDirection: 'row', alignItems: 'center', gap: metrics.halfSpacing},
  more: {marginRight: metrics.halfSpacing},
})
