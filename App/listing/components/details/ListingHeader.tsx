/*
 * Prepares what PageHeader shows for a real listing: the lister's avatar, the words for what they
 * do, the title and the time of listing. It also holds the state of the dialog that explains the
 * type of listing.
 */
import {useState} from 'react'
import {Pressable} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {redirectToUserProfile} from '@/navigation/redirects/profile'
import {Avatar} from '@/profiles/components/Avatar'
import {formatRatingScore, getRating} from '@/profiles/state/rating'
import {useUser} from '@/profiles/state/useUser'
import {getActionKey} from '../../state/actionKey'
import {isGone} from '../../state/listingTimes'
import {PageHeader} from './PageHeader'
import type {ListingPartProps} from './parts'
import {TypeModal} from './TypeModal'

/** Who offers or seeks what, and since when. */
export function ListingHeader({article, subcategory}: ListingPartProps) {
  const t = useTexts('scenes.articleDetail')
  const {id, userId, title, status, lastListed, collectionId} = article
  const user = useUser(userId ?? undefined)
  const name = user?.firstName
  const [isTypeExplained, setTypeExplained] = useState(false)
  // The same function opens the dialog from the header and is handed to the dialog itself, so both
  // work on one state.
  const toggle = () => setTypeExplained((isShown) => !isShown)

  // Without a user id there is no avatar to press. The label leaves out whatever is missing: "Ana"
  // and "4.8" read as "Ana, 4.8", a name alone as "Ana".
  const lister = userId && (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={[name, formatRatingScore(getRating(user))].filter(Boolean).join(', ')}
      onPress={() => redirectToUserProfile(userId)}
    >
      <Avatar userId={userId} avatarSize="medium" showRating />
    </Pressable>
  )
  return (
    <>
      <PageHeader
        id={id}
        subcategory={subcategory}
        media={lister}
        action={{key: name, text: t(getActionKey(subcategory, isGone(status)))}}
        heading={title}
        tag={{icon: 'clock', text: t('added'), time: lastListed}}
        articleType={{hasCollectionId: !!collectionId, toggle}}
      />
      <TypeModal visible={isTypeExplained} toggle={toggle} />
    </>
  )
}
