/*
 * Picks one badge at random from those still to be earned, loads its details and shows a card that
 * opens the badge's information. This takes two steps, first the list of ids and then the chosen
 * badge, and each has its own `useOffer`. If either step ends with nothing, `onNone` is called;
 * until both have succeeded, nothing is drawn.
 */
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {shallowEqual} from 'react-redux'
import {sendEvent} from '@/analytics/facade'
import {origin, TRACKING_KEYS} from '@/analytics/vocabulary'
import {useTexts} from '@/core/i18n/t'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {LOADED} from '@/core/store/loadStatus'
import {redirectToBadgeInformation} from '@/navigation/redirects/profile'
import {Badge} from '@/progress/components/Badge'
import {badgeAdvertSelector} from '@/progress/state/badgeAdvert'
import {readBadges} from '@/progress/state/badges'
import {fetchAchievableBadges, fetchBadge} from '@/progress/state/fetchBadges'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {readableOn} from '@/ui/theme/readableOn'
import {Advert} from './Advert'
import {type OfferedAdvertProps, useOffer} from './useOffer'

/** Tells of a badge that the user could earn. */
function BadgeAdvert({id, onNone}: OfferedAdvertProps & {id: number}) {
  const t = useTexts('components.badgeAdvert')
  const dispatch = useDispatch()
  // `shallowEqual` compares field by field, so a new object with the same values causes no new
  // render.
  const {loadStatus, title, backgroundColour} = useSelector((state) => badgeAdvertSelector(state, {id}), shallowEqual)
  const isLoaded = loadStatus === LOADED
  // A badge that is already in the store is not fetched again. The function is `async` because
  // `useOffer` chains on a promise, and `isLoaded` alone is a plain boolean.
  useOffer(async () => isLoaded || dispatch(fetchBadge(id)), isLoaded, onNone)
  if (!isLoaded) return null
  const color = readableOn(backgroundColour)
  const open = () => {
    sendEvent(TRACKING_KEYS.VIEW_BADGE, {origin: origin.SECTION_BANNER, title})
    redirectToBadgeInformation(id)
  }
  return (
    <Advert triggerOpacity={false} blackClose={color === 'dark'} backgroundColorHex={backgroundColour} onPress={open}>
      <View style={styles.row}>
        <View style={styles.wrapper}>
          <View style={styles.label}>
            <Text size="xsmall" color="darkGrey">
              {t('label')}
            </Text>
          </View>
          <Text size="medium" weight="medium" color={color}>
            {t('header', {title})}
          </Text>
        </View>
        <Badge id={id} disableTouch />
      </View>
    </Advert>
  )
}

/** One of the badges that the user has yet to earn, the same for as long as the list of them stays. */
export function BadgeAdverts({onNone}: OfferedAdvertProps) {
  const dispatch = useDispatch()
  // React calls `Math.random` itself, once per mount. Keeping the fraction rather than an index
  // lets it fit a list of whatever length arrives later.
  const [fraction] = useState(Math.random)
  const ids = useSelector((state) => readBadges(state, 'account', 'achievable', 'order'))
  // With three ids and a fraction of 0.5 this takes index 1. The fraction stays below 1, so the
  // index never runs past the end; an empty list gives `undefined`.
  const id = ids[Math.floor(fraction * ids.length)]
  useOffer(() => dispatch(fetchAchievableBadges()), Boolean(id), onNone)
  // The key mounts the card afresh for another id. Without it `useOffer`, which loads once per
  // mount, would not fetch the new badge.
  return id ? <BadgeAdvert key={id} id={id} onNone={onNone} /> : null
}

const {halfSpacing, eighthSpacing, oneAndAHalfSpacing, articleHeaderHeight, borderRadius, colors} = metrics

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'flex-end',
    minHeight: articleHeaderHeight - oneAndAHalfSpacing,
  },
  wrapper: {flex: 1, alignSelf: 'flex-start', alignItems: 'flex-start', gap: halfSpacing},
  label: {
    paddingVertical: eighthSpacing,
    paddingHorizontal: halfSpacing,
    borderRadius: borderRadius.small,
    backgroundColor: colors.paleGrey,
  },
})
