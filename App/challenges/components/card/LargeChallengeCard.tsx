/*
 * Draws a challenge as a full panel that opens its page when pressed. Three separate measures of
 * the window shape it: tall enlarges texts and picture, short drops what can be spared, and low
 * sets the picture beside the words. The same picture element is placed by these flags, either
 * under the header or next to the text.
 */
import {StyleSheet, useWindowDimensions, View} from 'react-native'
import {redirectToChallengeDetail} from '@/navigation/redirects/challenges'
import {isWeb} from '@/platform/checks'
import {Image} from '@/ui/Image'
import {Pressable} from '@/ui/Pressable'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {useIsLow} from '@/ui/useIsLow'
import {type CardProps, Kinds, Participants, Points, useIsTall} from './parts'

/** Below this height the words need all the room. */
const SHORT_WINDOW = 550

/** Fills its place on the deck. */
export function LargeChallengeCard({challenge}: CardProps) {
  const isTall = useIsTall()
  const isLow = useIsLow()
  // A window 549 high is short, one of 550 is not. A short one gives the name two lines instead of
  // three and leaves out the participants and the picture under the header.
  const isShort = useWindowDimensions().height < SHORT_WINDOW
  const {id, meta, display, participants} = challenge
  // Built once, ahead of the layout, because it has two possible places. The width for standing
  // beside the text comes last in the list and is added to the height chosen before it.
  const picture = (
    <Image
      source={{uri: display?.image}}
      resizeMode="contain"
      style={[isTall ? styles.tallPicture : styles.picture, isLow && styles.pictureBeside]}
    />
  )
  // The order of the panel styles matters: lowPanel comes after shortPanel and so replaces its
  // bottom padding when both apply.
  return (
    <Pressable
      triggerOpacity={false}
      // The deck answers the keyboard.
      tabIndex={isWeb() ? -1 : undefined}
      onPress={() => redirectToChallengeDetail(id)}
      style={[
        styles.panel,
        isTall && styles.tallPanel,
        isShort && styles.shortPanel,
        isLow && styles.lowPanel,
        {backgroundColor: display?.colour},
      ]}
    >
      <View style={styles.header}>
        <Kinds challenge={challenge} />
        <Points label={`+${meta?.points}`} />
      </View>
      {!isShort && picture}
      <View style={isLow && styles.beside}>
        {isLow && picture}
        <View style={isLow && styles.text}>
          <Text size={isTall ? 'xxlarge' : 'xlarge'} weight="bold" numberOfLines={isShort ? 2 : 3} style={styles.title}>
            {meta?.name}
          </Text>
          <Text size={isTall ? 'normal' : 'small'} numberOfLines={isTall ? 5 : 3}>
            {meta?.description}
          </Text>
        </View>
      </View>
      {!isShort && <Participants count={participants?.total} inLargeCard />}
    </Pressable>
  )
}

const {spacing, oneAndAHalfSpacing, doubleSpacing, quarterSpacing} = metrics

/**
 * The pictures may shrink, so that a long description takes height from them first and not from
 * the panel's edge.
 */
const styles = StyleSheet.create({
  panel: {
    flex: 1,
    justifyContent: 'space-between',
    gap: quarterSpacing,
    padding: oneAndAHalfSpacing,
    overflow: 'hidden',
    borderRadius: metrics.borderRadius.xlarge,
  },
  tallPanel: {paddingVertical: doubleSpacing},
  // The lower edge of a card shows below the one above it, and must hold no words.
  shortPanel: {padding: spacing, paddingBottom: doubleSpacing},
  lowPanel: {paddingBottom: spacing},
  header: {flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-between'},
  picture: {height: 85, flexShrink: 1},
  tallPicture: {height: 125, flexShrink: 1},
  beside: {flexDirection: 'row', alignItems: 'center', gap: spacing},
  pictureBeside: {width: 110},
  text: {flex: 1},
  title: {marginBottom: quarterSpacing, lineHeight: undefined},
})
