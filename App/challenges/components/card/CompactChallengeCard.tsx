/*
 * Draws a challenge as a narrow card of fixed width: the picture on its coloured area, the points
 * over the picture's corner, then the pills and the name. The whole content is one pressable that
 * leads to the challenge's page.
 */
import {StyleSheet, View} from 'react-native'
import {redirectToChallengeDetail} from '@/navigation/redirects/challenges'
import {Card, cardOutline} from '@/ui/Card'
import {Image} from '@/ui/Image'
import {Pressable} from '@/ui/Pressable'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {type CardProps, Kinds, Points} from './parts'

/** For a row of cards side by side. */
export const CompactChallengeCard = ({challenge}: CardProps) => (
  <Card flush>
    <Pressable triggerOpacity={false} onPress={() => redirectToChallengeDetail(challenge.id)} style={styles.content}>
      <View style={[styles.area, {backgroundColor: challenge.display?.colour}]}>
        <Image source={{uri: challenge.display?.image}} resizeMode="contain" style={styles.picture} />
        <View style={styles.points}>
          <Points label={`+${challenge.meta?.points}`} />
        </View>
      </View>
      <Kinds challenge={challenge} />
      <Text weight="medium" numberOfLines={2} style={styles.title}>
        {challenge.meta?.name}
      </Text>
    </Pressable>
  </Card>
)

/**
 * Width of the picture. The card's own width is reckoned from it, so the two change together.
 */
const WIDTH = 200

/**
 * The content's width counts the picture once and both paddings twice, because each lies on the
 * left and on the right. The points are placed absolutely and so take no room from the picture.
 */
const styles = StyleSheet.create({
  content: {
    width: WIDTH + 2 * (metrics.spacing + metrics.threeQuarterSpacing),
    padding: metrics.threeQuarterSpacing,
    ...cardOutline,
  },
  area: {marginBottom: metrics.halfSpacing, padding: metrics.spacing, borderRadius: metrics.borderRadius.normal},
  picture: {width: WIDTH, height: 95},
  points: {position: 'absolute', top: metrics.quarterSpacing, left: metrics.halfSpacing},
  // Titles of one line and of two leave cards equally high.
  title: {minHeight: 48},
})
