/*
 * Draws the two round buttons that skip or take on the top goal, for the browser version of the
 * deck. Their labels come from the texts for that goal, and a press hands the matching direction
 * to onSwipe. They stand below the pile, or on either side of it in a low window.
 */
import {type ImageSourcePropType, StyleSheet, View} from 'react-native'
import {Image} from '@/ui/Image'
import {CLOSE_BLACK, TICK_WHITE} from '@/ui/images'
import {Pressable} from '@/ui/Pressable'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'
import {useIsLow} from '@/ui/useIsLow'
import type {DeckButtonsProps} from './DeckButtons'
import {SKIP, TAKE_ON} from './useDeck'
import {useCardTexts} from './useDeckKeys'

interface RoundButtonProps {
  label: string
  icon: ImageSourcePropType
  isStrong?: boolean
  onPress: () => void
}

/**
 * The icon says nothing to a screen reader, so the label is the button's name.
 */
const RoundButton = ({label, icon, isStrong, onPress}: RoundButtonProps) => (
  <Pressable aria-label={label} onPress={onPress} style={[styles.button, isStrong && styles.strong]}>
    <Image source={icon} resizeMode="contain" style={styles.icon} />
  </Pressable>
)

/** Nobody expects to drag things with a mouse, so in browsers the two ways stand below the cards. */
export function DeckButtons({id, onSwipe}: DeckButtonsProps) {
  // The id is undefined when the pile is empty.
  const t = useCardTexts(id)
  return (
    <View style={[styles.row, useIsLow() && styles.beside]}>
      <RoundButton label={t('skip')} icon={CLOSE_BLACK} onPress={() => onSwipe(SKIP)} />
      <RoundButton label={t('takeOn')} icon={TICK_WHITE} isStrong onPress={() => onSwipe(TAKE_ON)} />
    </View>
  )
}

const SIDE = 48
/**
 * Deck takes this off the pile's height, except in a low window. It must be exported under the
 * same name as in the native file, where it is 0.
 */
export const BUTTONS_ROOM = SIDE + metrics.spacing

/**
 * The negative offsets widen the row past the deck by a button and a gap on each side, so the
 * buttons clear the cards. A radius of 48 on a square of 48 gives a full circle.
 */
const styles = StyleSheet.create({
  row: {position: 'absolute', bottom: 0, alignSelf: 'center', flexDirection: 'row', gap: metrics.doubleSpacing},
  // On either side of the cards, and no obstacle to the hand that drags them.
  beside: {
    bottom: '40%',
    left: -SIDE - metrics.doubleSpacing,
    right: -SIDE - metrics.doubleSpacing,
    justifyContent: 'space-between',
    pointerEvents: 'box-none',
  },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: SIDE,
    height: SIDE,
    borderRadius: SIDE,
    borderWidth: 1,
    borderColor: metrics.colors.lighterGrey,
    backgroundColor: metrics.colors.white,
  },
  strong: {borderColor: colors.core.primary, backgroundColor: colors.core.primary},
  icon: {width: 20, height: 20},
})
