/*
 * Shows which business collection the listed food came from and leads to the screen where it can
 * be changed. On mount the assignable collections are fetched into the store, and the field stays
 * hidden as long as the store holds none. If the fetch returns none for a listing that is not yet
 * stored, the default collection is set instead. The label, the card and the link in the notice
 * share one press handler, which tracks the change and then navigates.
 */
import type {ReactNode} from 'react'
import {Pressable, StyleSheet, View} from 'react-native'
import {ANALYTICS_EVENTS} from '@/analytics/events'
import {MixPanel} from '@/analytics/providers/MixPanel'
import {useTexts, useTranslator} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {DEFAULT_COLLECTION_ID} from '@/listing/state/article'
import {redirectToChangeCollection} from '@/navigation/redirects/articles'
import {CircleIcon} from '@/ui/CircleIcon'
import {Image} from '@/ui/Image'
import {InputError} from '@/ui/InputError'
import {CHEVRON_RIGHT_LIGHT_GREY, SHOPPING_BASKET_ICON} from '@/ui/images'
import {Layout} from '@/ui/Layout'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'
import {useEffectOnce} from '@/ui/useEffectOnce'
import {describeCollection, getChosenCollection, setCollectionSlot} from '../../state/collectionSlot'
import {readCollections} from '../../state/collections'
import {fetchAssignableCollections} from '../../state/fetchAssignableCollections'
import {isUpdating, readForm} from '../../state/form'

const log = logger('app:components:article-create:collection-slot-chooser')

/**
 * Starts the fetch and returns how many assignable collections the store holds. The count comes
 * from the selector and not from the fetch result, so collections loaded earlier show up at once
 * and later changes render again.
 */
function useAssignableCollections() {
  const dispatch = useDispatch()
  const isStored = useSelector(isUpdating)
  useEffectOnce(() => {
    // The async work sits in an inner function, so the effect callback itself does not return a
    // promise.
    const fetch = async () => {
      // The awaited result is needed to tell an empty answer from one that has not arrived yet.
      // The count from the store is 0 in both cases.
      const collections = await dispatch(fetchAssignableCollections())
      // Whoever collects for nobody lists food of their own.
      if (collections.length === 0 && !isStored) dispatch(setCollectionSlot(DEFAULT_COLLECTION_ID))
    }
    // A rejected fetch skips the default slot as well, so the form keeps the slot it had. The
    // failure is logged and not shown to the user.
    fetch().catch(() => log('Failed to load the collections'))
  })
  return useSelector((state) => readCollections(state, 'assignable')).length
}

/** The business collection from which a Pantry Keeper has the food. */
export function CollectionSlotChooser() {
  const {t} = useTranslator()
  const texts = useTexts('components.articleCreate.collectionSlotChooser')
  const count = useAssignableCollections()
  const slot = useSelector(getChosenCollection)
  const isMissing = useSelector((state) => Boolean(readForm(state, 'collectionSlot', 'error')))
  // Covers loading, failure with nothing in the store, and people without collections. It has to
  // follow the hooks above.
  if (count === 0) return null

  const change = () => {
    // Without a chosen slot there is no original id to report, and the event is sent without that
    // property.
    const properties = slot && {original_collection_id: slot.id}
    MixPanel.trackWithProperties(ANALYTICS_EVENTS.PK_CHANGE_COLLECTION_SLOT, properties)
    redirectToChangeCollection()
  }
  // Stays empty when no slot is chosen, and the card then invites the user to pick one. The
  // missing slot error further down also requires that there is no slot, so an old error in the
  // form is not shown next to a chosen one.
  const described = slot && describeCollection(slot)
  return (
    <Layout.MaxWidth style={styles.field}>
      <Pressable accessibilityRole="button" onPress={change} style={styles.label}>
        <Text>{texts('label')}</Text>
        <Image source={CHEVRON_RIGHT_LIGHT_GREY} style={styles.chevron} />
      </Pressable>
      {slot && described ? (
        <SlotCard title={slot.businessName} onPress={change}>
          <Text size="small" weight="medium" color="darkGrey">
            {described.time}
          </Text>
          <Text size="small" color="darkGrey">
            {described.address}
          </Text>
        </SlotCard>
      ) : (
        <SlotCard title={texts('noCollectionSlotSelected')} onPress={change}>
          <Text size="small" weight="medium" color="grey">
            {texts('tapHereToSelect')}
          </Text>
        </SlotCard>
      )}
      <Text size="small" color="grey" style={styles.notice}>
        {`${texts('noticeText')} `}
        <Text
          size="small"
          weight="medium"
          underline
          hexColor={colors.core.primary}
          accessibilityRole="link"
          onPress={change}
        >
          {texts('noticeLinkText')}
        </Text>
      </Text>
      {!slot && isMissing ? (
        <View style={styles.error}>
          <InputError text={t('global.error.article.collectionSlotChooser.blank')} />
        </View>
      ) : null}
    </Layout.MaxWidth>
  )
}

interface SlotCardProps {
  title: string
  onPress: () => void
  children: ReactNode
}

/**
 * One frame for both states, chosen and empty, so they keep the same size of icon, padding and
 * press area. The lines below the title come in as children.
 */
const SlotCard = ({title, onPress, children}: SlotCardProps) => (
  <Pressable accessibilityRole="button" onPress={onPress} style={styles.card}>
    <CircleIcon icon={SHOPPING_BASKET_ICON} size={40} backgroundColor={colors.tonal.darkLilac} />
    <View style={styles.words}>
      <Text weight="medium">{title}</Text>
      {children}
    </View>
  </Pressable>
)

const styles = StyleSheet.create({
  field: {paddingBottom: metrics.spacing},
  label: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: metrics.threeQuarterSpacing,
    paddingLeft: metrics.spacing,
    paddingRight: metrics.halfSpacing,
  },
  chevron: {width: 24, height: 25},
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: metrics.spacing,
    marginHorizontal: metrics.spacing,
    padding: metrics.spacing,
    borderRadius: metrics.borderRadius.normal,
    backgroundColor: colors.tonal.paleLilac_50,
  },
  words: {flex: 1, gap: metrics.quarterSpacing},
  notice: {paddingHorizontal: metrics.spacing, paddingTop: metrics.threeQuarterSpacing},
  error: {paddingHorizontal: metrics.spacing},
})
