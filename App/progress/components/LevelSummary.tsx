/*
 * Shows the user's level as a card with their points, a bar towards the next level and a sentence
 * about the distance. The title is drawn straight from the level id, while the rest waits until
 * the points are known. All figures and wording are worked out by the state helpers from the same
 * levels, id and points, so the bar and the text describe the same standing.
 */
import {StyleSheet, View} from 'react-native'
import {useTranslator} from '@/core/i18n/t'
import {Image} from '@/ui/Image'
import {COIN_SMALL} from '@/ui/images'
import {Pill, PillContainer} from '@/ui/Pill'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'
import {formatPoints, getFractionRemaining, getText, getTip} from '../state/levelProgress'
import {getLevelById, getNextLevel, useAccountPoints, useUserLevels} from '../state/levels'
import {pointsCalculatorsConfig, usePointsCalculator} from '../state/pointsCalculators'
import {LevelTitle} from './LevelTitle'
import {ProgressBar} from './ProgressBar'

/** Where the user stands: their level, their points, and how far the next level is. */
export function LevelSummary({id}: {id: string}) {
  // Undefined means that the points are not known yet. The check below compares with undefined
  // because 0 is a valid total and must still show the bar.
  const points = useAccountPoints()
  return (
    <View style={styles.card}>
      <LevelTitle id={id} />
      {points !== undefined && <Way id={id} points={points} />}
    </View>
  )
}

/**
 * A component of its own, so that its hooks run only once there are points to work with.
 */
function Way({id, points}: {id: string; points: number}) {
  const {t} = useTranslator()
  const levels = useUserLevels()
  // Stays undefined while this calculator is not available, and the helpers receive it as such.
  const offeredPoints = usePointsCalculator(pointsCalculatorsConfig['offered-adder'])?.points
  const standing = {levels, id, points, offeredPoints}
  // Also serves as the bar's accessibility label, so a screen reader gets the same sentence that
  // stands below the bar.
  const text = getText(standing, t)
  const tip = getTip(standing, t)
  // Without a next level there is no indicator and its image is left out.
  const indicator = getNextLevel(levels, id)?.images.levelIndicator
  return (
    <>
      <PillContainer>
        <Pill
          rounded
          noMargin
          icon={COIN_SMALL}
          weight="bold"
          background={metrics.colors.paleGolden}
          label={t('components.levels.totalPoints', {count: points, points: formatPoints(points)})}
        />
      </PillContainer>
      <View style={styles.way}>
        <View style={styles.end}>
          {indicator ? <Image source={{uri: indicator}} resizeMode="contain" style={styles.indicator} /> : null}
        </View>
        <ProgressBar
          fractionRemaining={getFractionRemaining(levels, id, points)}
          progressImage={getLevelById(levels, id)?.images.progress}
          accessibilityLabel={text}
        />
      </View>
      <Text size="small" weight="medium" color="black" align="center">
        {text}
      </Text>
      {tip ? (
        <Text size="small" color="darkGrey" align="center">
          {tip}
        </Text>
      ) : null}
    </>
  )
}

/**
 * The row for the indicator has a fixed height of 22, equal to the image, so the bar keeps its
 * place when no indicator is drawn. The bar's column fills the card up to a width of 301.
 */
const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    padding: metrics.oneAndAHalfSpacing,
    marginBottom: metrics.oneAndAHalfSpacing,
    borderRadius: metrics.borderRadius.large,
    backgroundColor: colors.tonal.darkLilac_50,
  },
  way: {width: '100%', maxWidth: 301, marginTop: metrics.halfSpacing, marginBottom: metrics.threeQuarterSpacing},
  end: {alignItems: 'flex-end', height: 22, marginRight: 2},
  indicator: {width: 18, height: 22},
})
