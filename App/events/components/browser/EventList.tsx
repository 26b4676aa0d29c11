import {type ComponentProps, useCallback} from 'react'
import {type ListRenderItemInfo, StyleSheet, View} from 'react-native'
import {ROW_OVERLAP, useColumns} from '@/discovery/components/list/RecyclerListView'
import {isWeb} from '@/platform/checks'
import {FlatList, styles as listStyles} from '@/ui/List'
import {metrics} from '@/ui/theme/metrics'
import type {EventCardItem} from '../../state/eventCards'
import type {EventIds} from '../../state/records'
import {CARD_HEIGHT, CardType, EventCard} from '../card/EventCard'
import {EventPlaceholder} from '../card/EventPlaceholder'

interface EventListProps extends Omit<ComponentProps<typeof FlatList<EventCardItem>>, 'renderItem' | 'numColumns'> {
  /** Stays the same from draw to draw, or all cards are drawn again. */
  onOpen: (ids: EventIds) => void
  smallShadow?: boolean
}

const PLACEHOLDERS = ['first', 'second', 'third', 'fourth', 'fifth', 'sixth']

/** Shows that the first events are on their way. */
export function EventPlaceholders() {
  const columns = useColumns()
  return (
    <View aria-hidden style={styles.placeholders}>
      {PLACEHOLDERS.map((name) => (
        <View key={name} style={[styles.row, {width: `${100 / columns}%`}]}>
          <EventPlaceholder />
        </View>
      ))}
    </View>
  )
}

const keyOf = ({id}: EventCardItem) => String(id)

/** Texts grow with the settings of a phone, but not in browsers: there all cards are known to be equally high. */
const layoutOf = (_: unknown, index: number) => {
  const length = CARD_HEIGHT - ROW_OVERLAP
  return {length, offset: length * index, index}
}

/** Event cards, side by side where there is room. */
export function EventList({onOpen, smallShadow, ...props}: EventListProps) {
  const columns = useColumns()
  const renderItem = useCallback(
    ({item}: ListRenderItemInfo<EventCardItem>) => (
      <View style={[styles.row, isWeb() && styles.known]}>
        <EventCard item={item} type={CardType.STANDARD} smallShadow={smallShadow} onPress={onOpen} />
      </View>
    ),
    [onOpen, smallShadow],
  )
  return (
    <FlatList
      // The platform's list cannot change its columns.
      key={columns}
      numColumns={columns}
      keyExtractor={keyOf}
      renderItem={renderItem}
      getItemLayout={isWeb() ? layoutOf : undefined}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[listStyles.web, styles.content]}
      {...props}
    />
  )
}

const {spacing, shadow, doubleSpacing} = metrics

const styles = StyleSheet.create({
  // Cards keep more room above them than beside them.
  row: {marginBottom: -ROW_OVERLAP},
  known: {height: CARD_HEIGHT},
  placeholders: {flexDirection: 'row', flexWrap: 'wrap'},
  // With the margin that cards have for their shadow, they stand at the edge of everything else.
  content: {paddingHorizontal: spacing - shadow.spacing, paddingBottom: doubleSpacing},
})
