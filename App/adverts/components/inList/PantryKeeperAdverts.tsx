/*
 * Shows one collection that looks for volunteers, with its business, shop and facts, and leads to
 * the screen for claiming one. `fetchAvailable` brings the collections into the store, a random id
 * is drawn from the available ones, and the records belonging to it are looked up by id. If the
 * request ends and there is no collection to show, `useOffer` calls `onNone`.
 */
import {useMemo} from 'react'
import {StyleSheet, View} from 'react-native'
import {sendEvent} from '@/analytics/facade'
import {origin, TRACKING_KEYS} from '@/analytics/vocabulary'
import {Distance} from '@/core/format/Distance'
import {useTexts} from '@/core/i18n/t'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {type Business, type Collection, readCollections, type Store} from '@/creation/state/collections'
import {fetchAvailable} from '@/creation/state/fetchAvailable'
import {readLists} from '@/discovery/state/articlesState'
import {redirectToClaimCollection} from '@/navigation/redirects/articles'
import {Image} from '@/ui/Image'
import {Text} from '@/ui/Text'
import {Time} from '@/ui/Time'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'
import {Advert} from './Advert'
import {type OfferedAdvertProps, useOffer} from './useOffer'

const {spacing, halfSpacing, quarterSpacing, eighthSpacing, borderRadius, oneAndAHalfSpacing} = metrics

/**
 * The label and its colour for each type of collection; the texts are keys within
 * `components.pantryKeeperAdvert`.
 */
const KINDS = {
  adhoc: {text: 'type.adhoc', hexColor: colors.core.primary},
  temporary: {text: 'type.temporary', hexColor: metrics.colors.darkTeal},
  ongoing: {text: 'type.ongoing', hexColor: metrics.colors.grey},
} as const

/**
 * A missing type becomes an empty string, which is no key here. `Object.hasOwn` also turns down
 * inherited names such as `toString`, which `in` would accept.
 */
const isKind = (type = ''): type is keyof typeof KINDS => Object.hasOwn(KINDS, type)

const Separator = () => (
  <Text size="xsmall" weight="medium" color="grey" style={styles.separator}>
    ·
  </Text>
)

/** How a collection works, how far it is and when it is next. */
function Facts({collection, store}: {collection: Collection; store?: Store}) {
  const t = useTexts('components.pantryKeeperAdvert')
  // Whatever is not listed in `KINDS` counts as ongoing: `monthly` gets the text and colour of
  // `ongoing`.
  const {text, hexColor} = KINDS[isKind(collection.type) ? collection.type : 'ongoing']
  // `Number.isFinite` below is false for `undefined` and `NaN` alike, so an unknown time leaves
  // out both the date and the dot before it. The distance brings its own dot in the same way, so
  // none is left dangling.
  const {nextCollection} = collection
  return (
    <View style={styles.facts}>
      <Text size="xsmall" weight="medium" hexColor={hexColor}>
        {t(text)}
      </Text>
      {store?.location && (
        <>
          <Separator />
          <Distance location={store.location} short flush />
        </>
      )}
      {Number.isFinite(nextCollection) && (
        <>
          <Separator />
          <Text size="xsmall" weight="medium" color="grey">
            {t('next')}
            <Time>{new Date(nextCollection)}</Time>
          </Text>
        </>
      )}
    </View>
  )
}

interface PantryKeeperAdvertProps {
  collection: Collection
  business?: Business
  store?: Store
}

/** Invites people to volunteer for a business's collection. */
function PantryKeeperAdvert({collection, business, store}: PantryKeeperAdvertProps) {
  const t = useTexts('components.pantryKeeperAdvert')
  const open = () => {
    sendEvent(TRACKING_KEYS.BECOME_A_PANTRY_KEEPER, {origin: origin.SECTION_BANNER})
    redirectToClaimCollection()
  }
  // Gives "The Corner Bakery (Broadway)", for example. The display name wins over the plain name
  // unless it is null or undefined. With two or more slots, the "and more" text is added below.
  const name = `${business?.display_name ?? business?.name} (${store?.name})`
  return (
    <Advert triggerOpacity={false} onPress={open}>
      <View style={styles.label}>
        <Text size="xsmall" weight="medium">
          {t('label')}
        </Text>
      </View>
      <View style={styles.row}>
        <Image source={{uri: business?.logo?.resized}} resizeMode="cover" style={styles.logo} />
        <View style={styles.words}>
          <Text size="medium" weight="medium" numberOfLines={1}>
            {(collection.slots ?? 0) > 1 ? `${name} ${t('andMore')}` : name}
          </Text>
          <Text size="xsmall" color="darkGrey">
            {t('body')}
          </Text>
        </View>
      </View>
      <Facts collection={collection} store={store} />
    </Advert>
  )
}

/** One of the collections that look for volunteers, the same for as long as the list of them stays. */
export function PantryKeeperAdverts({onNone}: OfferedAdvertProps) {
  const dispatch = useDispatch()
  // Read only as a dependency of the draw below: when the number changes, another collection may
  // be picked.
  const slots = useSelector((state) => readLists(state, 'availableCollectionSlots'))
  // The draw takes an index from this list: with three ids and a random number of 0.7 it is 2, the
  // last one. It is memoised because a new draw on each render would make the card jump between
  // collections.
  const available = useSelector((state) => readCollections(state, 'available'))
  const collections = useSelector((state) => readCollections(state))
  // biome-ignore lint/correctness/useExhaustiveDependencies: another number of slots draws anew.
  const id = useMemo(() => available[Math.floor(Math.random() * available.length)], [available, slots])
  // An empty list gives no id. The check is for `undefined` alone, so an id of 0 would still be
  // looked up.
  const collection = id === undefined ? undefined : collections.items[id]
  // Looks at the record rather than the id: an id whose collection is not in the store counts as
  // nothing to advertise.
  useOffer(() => dispatch(fetchAvailable()), Boolean(collection), onNone)
  if (!collection) return null
  const {businessId, storeId} = collection
  return (
    <PantryKeeperAdvert
      collection={collection}
      business={collections.businesses[businessId]}
      store={collections.stores[storeId]}
    />
  )
}

/**
 * Used for width and height, so the logo stays square; `cover` crops a picture of another shape.
 */
const LOGO = 64

/**
 * The label's margin on the right keeps it clear of the cross in the card's corner.
 */
const styles = StyleSheet.create({
  label: {
    alignSelf: 'flex-start',
    marginRight: oneAndAHalfSpacing,
    paddingVertical: eighthSpacing,
    paddingHorizontal: halfSpacing,
    borderRadius: borderRadius.small,
    backgroundColor: metrics.colors.yellow,
  },
  row: {flexDirection: 'row', alignItems: 'center', gap: spacing, marginVertical: halfSpacing},
  logo: {width: LOGO, height: LOGO, borderRadius: borderRadius.normal},
  words: {flex: 1, gap: quarterSpacing},
  separator: {marginHorizontal: quarterSpacing},
  facts: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center'},
})
