/*
 * Draws the round button that adds something. A press toggles the menu in the store, so the button
 * holds no state of its own, while the origin goes into the analytics event and has no effect on
 * what happens.
 */
import {StyleSheet, View} from 'react-native'
import {AnalyticsTouchableOpacity} from '@/analytics/AnalyticsTouchableOpacity'
import {ANALYTICS_EVENTS} from '@/analytics/events'
import {useTranslator} from '@/core/i18n/t'
import {useDispatch} from '@/core/store/hooks'
import {toggleItemCreate} from '@/creation/state/toggleItemCreate'
import {Image} from '@/ui/Image'
import {ITEM_CREATE} from '@/ui/images'

/** Stands in place of the middle tab's picture, and opens or closes the menu of things to add. */
export function ItemCreateButton({origin}: {origin: string}) {
  const {t} = useTranslator()
  const dispatch = useDispatch()
  return (
    <AnalyticsTouchableOpacity
      style={styles.raised}
      accessible
      accessibilityRole="button"
      accessibilityLabel={t('navigation.tabs.createArticle')}
      event={ANALYTICS_EVENTS.PRESS_PLUS}
      eventParams={{origin}}
      onPress={() => dispatch(toggleItemCreate())}
    >
      <View style={styles.circle}>
        <Image source={ITEM_CREATE} style={styles.picture} />
      </View>
    </AnalyticsTouchableOpacity>
  )
}

/**
 * The offset lifts the button by 7 without moving its neighbours. A radius of 50 is more than half
 * of the 40 wide picture, so the clipped result is a full circle.
 */
const styles = StyleSheet.create({
  raised: {bottom: 7},
  circle: {overflow: 'hidden', borderRadius: 50},
  picture: {width: 40, height: 40},
})
