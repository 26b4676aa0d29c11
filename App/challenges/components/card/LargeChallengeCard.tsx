import {StyleSheet, useWindowDimensions, View} from 'react-native'
import {redirectToChallengeDetail} from '@/navigation/redirects/challenges'
import {Image} from '@/ui/Image'
import {Layout} from '@/ui/Layout'
import {Pressable} from '@/ui/Pressable'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {type CardProps, Kinds, Participants, Points, useIsTall} from './parts'

/** Below this a phone lies on its side, and the picture stands beside the text. */
const LOW_WINDOW = 500

/** Fills its place on the deck. */
export function LargeChallengeCard({challenge}: CardProps) {
  const isTall = useIsTall()
  const isLow = useWindowDimensions().height < LOW_WINDOW
  const {id, meta, display, participants} = challenge
  const picture = (
    <Image
      source={{uri: display?.image}}
      resizeMode="contain"
      style={[isTall ? styles.tallPicture : styles.picture, isLow && styles.pictureBeside]}
    />
  )
  return (
    <Layout.MaxWidth mobile fullHeight>
      <Pressable
        triggerOpacity={false}
        onPress={() => redirectToChallengeDetail(id)}
        style={[styles.panel, isTall ? styles.tallPanel : undefined, {backgroundColor: display?.colour}]}
      >
        <View style={styles.header}>
          <Kinds challenge={challenge} />
          <Points label={`+${meta?.points}`} />
        </View>
        {!isLow && picture}
        <View style={isLow && styles.beside}>
          {isLow && picture}
          <View style={isLow && styles.text}>
            <Text size={isTall ? 'xxlarge' : 'xlarge'} weight="bold" numberOfLines={isLow ? 2 : 3} style={styles.title}>
              {meta?.name}
            </Text>
            <Text size={isTall ? 'normal' : 'small'} numberOfLines={isTall ? 5 : 3}>
              {meta?.description}
            </Text>
          </View>
        </View>
        <Participants count={participants?.total} inLargeCard />
      </Pressable>
    </Layout.MaxWidth>
  )
}

const {spacing, oneAndAHalfSpacing, doubleSpacing, quarterSpacing} = metrics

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
  header: {flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-between'},
  picture: {height: 85, flexShrink: 1},
  tallPicture: {height: 125, flexShrink: 1},
  beside: {flexDirection: 'row', alignItems: 'center', gap: spacing},
  pictureBeside: {width: 110},
  text: {flex: 1},
  title: {marginBottom: quarterSpacing, lineHeight: undefined},
})
