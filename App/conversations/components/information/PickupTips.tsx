/*
 * Shows a box of advice in a conversation whose pickup has been created, unless the listing is the
 * user's own. The subcategory is first reduced to a kind, which then selects both the points to be
 * earned and the tips. The owner is found through the listing, which is loaded again on mount, and
 * their first name is put into the texts. Until the pickup state and that name are both there, the
 * component renders nothing.
 */
import {useEffect} from 'react'
import {StyleSheet, View} from 'react-native'
import {readConversations} from '@/conversations/state/conversations'
import {pickupStates} from '@/conversations/state/values'
import {type TextKey, useTranslator} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {readArticles} from '@/listing/state/article'
import {fetchArticle} from '@/listing/state/fetchArticlesById'
import {isBorrow, isMade, isSell, isWanted} from '@/listing/state/kinds'
import {getAccountId} from '@/profiles/state/account'
import {useUser} from '@/profiles/state/useUser'
import {pointsCalculatorsConfig, usePointsCalculator} from '@/progress/state/pointsCalculators'
import {MessageTip} from '@/ui/MessageTip'
import {Text} from '@/ui/Text'
import {TextWithLink} from '@/ui/TextWithLink'
import {metrics} from '@/ui/theme/metrics'

const log = logger('components:pickup-tips')

type Kind = 'borrow' | 'made' | 'wanted' | 'sell' | 'free'

/**
 * Searched from the top, and the first match wins, so the order would matter if a subcategory
 * satisfied two of the checks. One that satisfies none counts as `free`.
 */
const kinds: [Kind, (subcategory: string) => boolean][] = [
  ['borrow', isBorrow],
  ['made', isMade],
  ['wanted', isWanted],
  ['sell', isSell],
]
const kindOf = (subcategory: string): Kind => kinds.find(([, isKind]) => isKind(subcategory))?.[0] ?? 'free'

interface PickupTip {
  header: TextKey
  body: TextKey
}

/**
 * Builds the two keys of a tip: `tip('thankYou', 'made')` gives
 * `components.messages.pickupTips.thankYou.header.made` and the `body` key to match. The type
 * parameters with `as const` keep the exact key in the type instead of a plain string, so that it
 * can be checked against `TextKey`.
 */
const tip = <Name extends 'canNotMake' | 'thankYou', Of extends 'free' | 'borrow' | 'made'>(name: Name, kind: Of) =>
  ({
    header: `components.messages.pickupTips.${name}.header.${kind}`,
    body: `components.messages.pickupTips.${name}.body.${kind}`,
  }) as const

/**
 * The `Record` type makes the compiler demand an entry for each kind. Within a kind the headers
 * must differ, because they serve as React keys below.
 */
const tips: Record<Kind, readonly PickupTip[]> = {
  borrow: [tip('canNotMake', 'borrow'), tip('thankYou', 'borrow')],
  made: [tip('canNotMake', 'made'), tip('thankYou', 'made')],
  wanted: [
    {
      header: 'components.messages.pickupTips.canNotMake.header.wanted',
      body: 'components.messages.pickupTips.canNotMake.body.wanted',
    },
  ],
  sell: [
    {
      header: 'components.messages.pickupTips.tips.header.sell',
      body: 'components.messages.pickupTips.tips.body.sell',
    },
  ],
  free: [tip('canNotMake', 'free'), tip('thankYou', 'free')],
}

/** What the requester earns for a handover. */
const usePoints = (kind: Kind) =>
  usePointsCalculator(pointsCalculatorsConfig[`${kind === 'free' ? 'offered' : kind}-requester`])?.points

/** The other person who owns a listing, loaded anew so that the handover is told as it stands. */
function useOwner(articleId: number) {
  const dispatch = useDispatch()
  // Runs on mount and whenever the listing changes. The result is not taken from the promise: the
  // selector below picks it up from the store, and until then shows the copy already there.
  useEffect(() => {
    dispatch(fetchArticle(articleId)).catch((failure) => log('Failed to load the listing', failure))
  }, [dispatch, articleId])
  const ownerId = useSelector((state) => readArticles(state, 'items', articleId, 'userId')) ?? undefined
  const ownId = useSelector(getAccountId)
  // This is what keeps the tips from the owner. If the listing belongs to account 7 and the user
  // is 7, no id is passed on, no owner comes back, and `PickupTips` renders nothing.
  return useUser(ownerId === ownId ? undefined : ownerId)
}

interface PickupTipsProps {
  conversationId: number
  articleId: number
  subcategory: string
}

/** For the requester, once the pickup is arranged: what it earns, and what to do should something come up. */
export function PickupTips({conversationId, articleId, subcategory}: PickupTipsProps) {
  const {t} = useTranslator()
  const kind = kindOf(subcategory)
  // The kind `free` is looked up as `offered-requester`, the others under their own names, such as
  // `sell-requester`. When no points are found, or they are 0, the line about them is left out and
  // the tips remain.
  const points = usePoints(kind)
  const owner = useOwner(articleId)
  const pickupState = useSelector((state) => readConversations(state, 'items', conversationId, 'pickupState'))
  // Has to stay below the hooks, which must run on every render. It also means that the listing is
  // loaded even while there is nothing to show.
  if (pickupState !== pickupStates.PICKUP_CREATED || !owner?.firstName) return null
  return (
    <View style={styles.box}>
      <MessageTip>
        <View style={styles.tips}>
          {points ? (
            <Text size="small" weight="medium" color="darkGrey">
              {t('components.messages.pickupTips.points', {points})}
            </Text>
          ) : null}
          {tips[kind].map(({header, body}) => (
            <View key={header}>
              <Text size="small" weight="bold" color="darkGrey">
                {t(header)}
              </Text>
              <Text size="small" color="darkGrey">
                {t(body, {name: owner.firstName})}
              </Text>
            </View>
          ))}
          {kind === 'sell' && (
            <Text size="small">
              <TextWithLink size="small" weight="medium">
                {t('components.messages.pickupTips.footer.header.sell')}
              </TextWithLink>
            </Text>
          )}
        </View>
      </MessageTip>
    </View>
  )
}

const styles = StyleSheet.create({box: {marginTop: metrics.spacing}, tips: {gap: metrics.spacing}})
