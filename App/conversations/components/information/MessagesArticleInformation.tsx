/*
 * Chooses what to tell about a listing by comparing its owner with the signed-in account. The
 * owner gets the tips for sellers, while somebody else gets the popularity, the person who shares
 * it and the tips for asking. The listing comes from the store by its id, and its subcategory is
 * derived here once and passed down to pick the right texts.
 */
import {StyleSheet, View} from 'react-native'
import {useSelector} from '@/core/store/hooks'
import {subcategoryFromArticle} from '@/listing/state/subcategory'
import {useArticle} from '@/listing/state/useArticle'
import {redirectToUserProfile} from '@/navigation/redirects/profile'
import {Avatar, AvatarSize} from '@/profiles/components/Avatar'
import {UserDistance} from '@/profiles/components/UserDistance'
import {UserFirstName} from '@/profiles/components/UserFirstName'
import {UserResponseTime} from '@/profiles/components/UserResponseTime'
import {getAccountId} from '@/profiles/state/account'
import {Layout} from '@/ui/Layout'
import {Pressable} from '@/ui/Pressable'
import {metrics} from '@/ui/theme/metrics'
import {ArticlePopularity} from './ArticlePopularity'
import {AdderTips, TopTips} from './Tips'

/** Who shares a listing. */
const ArticleUser = ({userId}: {userId: number}) => (
  <View style={styles.lister}>
    <Pressable onPress={() => redirectToUserProfile(userId)} style={styles.person}>
      <Avatar userId={userId} avatarSize={AvatarSize.XLARGE} />
      <UserFirstName id={userId} weight="medium" size="medium" />
    </Pressable>
    <UserDistance id={userId} icon="locationGrey" />
    <UserResponseTime id={userId} size="small" />
  </View>
)

interface MessagesArticleInformationProps {
  /** The listing's. */
  id?: number
  /** Absent while the listing has yet to be asked for. */
  conversationId?: number
}

/** What to know about a listing when talking about it. */
export function MessagesArticleInformation({id, conversationId}: MessagesArticleInformationProps) {
  // Both hooks stand above the early return because React needs them called in the same order on
  // each render; the id may therefore still be undefined here.
  const listing = useArticle(id)
  const ownId = useSelector(getAccountId)
  // Without an owner there is no telling which of the two views applies, so nothing is drawn until
  // that is known.
  if (!id || !listing?.userId) return null
  const subcategory = subcategoryFromArticle(listing)
  // The conversation id matters for the padding alone: it is added when the id is undefined. For
  // an owner whose listing is not for sale the panel stays empty, since `AdderTips` then renders
  // nothing.
  return (
    <Layout.MaxWidth padded={conversationId === undefined} style={styles.panel}>
      {listing.userId === ownId ? (
        <AdderTips subcategory={subcategory} />
      ) : (
        <>
          <ArticlePopularity articleId={id} />
          <ArticleUser userId={listing.userId} />
          <TopTips subcategory={subcategory} />
        </>
      )}
    </Layout.MaxWidth>
  )
}

const styles = StyleSheet.create({
  panel: {gap: metrics.spacing},
  lister: {alignItems: 'center', gap: metrics.quarterSpacing},
  person: {alignItems: 'center', gap: metrics.halfSpacing},
})
