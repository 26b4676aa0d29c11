/*
 * Shows the top goals as a pile of cards that can be dragged or sent off by keys and buttons. Deck
 * measures the room first and then mounts Cards, since useDeck needs a width to work with. The
 * hook supplies a sideways position and a depth for each card, and lookOf turns these into place,
 * angle, size and opacity. Drag, keys and buttons all go through what that one hook returns.
 */
import {useState} from 'react'
import {Animated, StyleSheet, View} from 'react-native'
import {isAndroid, isWeb} from '@/platform/checks'
import {Draggable} from '@/platform/draggable'
import {Image} from '@/ui/Image'
import {CHALLENGE_ACCEPTED} from '@/ui/illustrations'
import {metrics} from '@/ui/theme/metrics'
import {useIsLow} from '@/ui/useIsLow'
import {ChallengeCard} from '../card/ChallengeCard'
import {BUTTONS_ROOM, DeckButtons} from './DeckButtons'
import {CARDS_DRAWN, type Direction, type Motion, useDeck} from './useDeck'
import {useDeckKeys} from './useDeckKeys'

/** Between a card and the one behind it. */
const SEPARATION = isAndroid() ? 32 : 28
const LOW_SEPARATION = 12
/**
 * Lost in scale with each step down the pile: the second card is drawn at 0.96, the third at 0.92.
 */
const SMALLER = 0.04
const OUTPUT_ROTATION_RANGE = ['-45deg', '0deg', '45deg']

/** How a card lies in the pile, and how it turns and fades on its way out. */
function lookOf({x, depth}: Motion, width: number, separation: number) {
  // At a width of 300 the way out is 420. A card stays opaque up to 294, is gone at 420, and at
  // 210 has turned by 22.5 degrees.
  const travel = width * 1.4
  const places = [0, CARDS_DRAWN]
  const fade = x.interpolate({inputRange: [-travel, -travel * 0.7, travel * 0.7, travel], outputRange: [0, 1, 1, 0]})
  // The deepest card drawn fades in as it moves up its last step, instead of appearing at once.
  const rise = depth.interpolate({
    inputRange: [CARDS_DRAWN - 1, CARDS_DRAWN],
    outputRange: [1, 0],
    extrapolate: 'clamp',
  })
  // Two reasons to be faint are multiplied, so either can hide the card. The shifts stand before
  // rotation and scale, which keeps them along the screen's axes and in full length.
  return {
    opacity: Animated.multiply(fade, rise),
    transform: [
      {translateX: x},
      {translateY: depth.interpolate({inputRange: places, outputRange: [0, CARDS_DRAWN * separation]})},
      {rotate: x.interpolate({inputRange: [-travel, 0, travel], outputRange: OUTPUT_ROTATION_RANGE})},
      {scale: depth.interpolate({inputRange: places, outputRange: [1, 1 - CARDS_DRAWN * SMALLER]})},
    ],
  }
}

/** Shows while a card is moved to the right. */
function Sticker({x}: Pick<Motion, 'x'>) {
  const isLow = useIsLow()
  // Nothing at rest or to the left, 0.2 from the first point to the right, 0.6 at about 30 and
  // full from 60 on. Clamping keeps the values between 0 and 1.
  const opacity = x.interpolate({inputRange: [0, 1, 60], outputRange: [0, 0.2, 1], extrapolate: 'clamp'})
  return (
    <Animated.View aria-hidden style={[styles.sticker, isLow && styles.lowSticker, {opacity}]}>
      <Image source={CHALLENGE_ACCEPTED} style={styles.stamp} />
    </Animated.View>
  )
}

interface DeckProps {
  ids: readonly number[]
  top?: number
  onSwipe: (id: number, direction: Direction) => void
}

/** A pile of goals: to the right takes one on, to the left passes on it. */
export function Deck(props: DeckProps) {
  // Zero means not measured yet. Later layouts only pass new sizes to the mounted Cards.
  const [size, setSize] = useState({width: 0, height: 0})
  return (
    <View style={styles.table}>
      <View
        testID="deck"
        style={styles.room}
        onLayout={({
          nativeEvent: {
            layout: {width, height},
          },
        }) => setSize({width, height})}
      >
        {size.width > 0 && <Cards {...props} {...size} />}
      </View>
    </View>
  )
}

function Cards({width, height, ...props}: DeckProps & {width: number; height: number}) {
  const {cards, pile, motionOf, drag, swipeTop} = useDeck({...props, width})
  const keys = useDeckKeys(pile[0], swipeTop)
  const isLow = useIsLow()
  // The separation is used twice, for the offsets in lookOf and for the height kept free below, so
  // the lowest edge still fits. In a low window the buttons stand beside the pile and need no
  // height.
  const separation = isLow ? LOW_SEPARATION : SEPARATION
  /** The edges of the other cards, and the buttons. */
  const below = (CARDS_DRAWN - 1) * separation + (isLow ? 0 : BUTTONS_ROOM)
  return (
    <>
      <Draggable atOnce {...drag}>
        <View {...keys} testID="pile" style={[styles.pile, {width, height: height - below}]}>
          {cards.map((id) => {
            // 0 is the top card, the only one that takes touches and is read out. A card drawn but
            // absent from the pile gets -1, which puts it above the others with a zIndex of
            // CARDS_DRAWN + 1.
            const place = pile.indexOf(id)
            return (
              <Animated.View
                key={id}
                aria-hidden={place !== 0}
                style={[
                  styles.card,
                  {zIndex: CARDS_DRAWN - place},
                  place !== 0 && styles.behind,
                  lookOf(motionOf(id), width, separation),
                ]}
              >
                <ChallengeCard id={id} />
                <Sticker {...motionOf(id)} />
              </Animated.View>
            )
          })}
        </View>
      </Draggable>
      <DeckButtons id={pile[0]} onSwipe={swipeTop} />
    </>
  )
}

const {spacing, tripleSpacing, widescreen, borderRadius, shadow} = metrics

const styles = StyleSheet.create({
  // What flies off does not make the page any wider.
  table: {flex: 1, overflow: 'hidden', paddingVertical: spacing, paddingHorizontal: spacing},
  room: {flex: 1, width: '100%', maxWidth: widescreen.minWidth - tripleSpacing, alignSelf: 'center'},
  pile: {borderRadius: borderRadius.xlarge},
  card: {
    position: 'absolute',
    inset: 0,
    borderRadius: borderRadius.xlarge,
    backgroundColor: metrics.colors.white,
    ...(isWeb() ? {boxShadow: '0 1px 6px rgba(0, 0, 0, 0.15)'} : shadow.default),
  },
  behind: {pointerEvents: 'none'},
  sticker: {position: 'absolute', top: 120, left: spacing, pointerEvents: 'none'},
  lowSticker: {top: spacing},
  stamp: {width: 120, height: 120},
})
