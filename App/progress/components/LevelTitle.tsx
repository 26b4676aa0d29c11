import {Pressable, StyleSheet, View} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {useSelector} from '@/core/store/hooks'
import {redirectToLevelsList} from '@/navigation/redirects/profile'
import {Image} from '@/ui/Image'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {formatPoints} from '../state/levelProgress'
import {getAccountPoints, getLevelById, getLevelIdByPoints, getTranslation, type Levels} from '../state/levels'
import {useLevels} from '../state/useLevels'

export const LevelTitleOrientation = {COLUMN: 'column', ROW: 'row'} as const

/** In rows beside larger texts the icon is the smallest. */
export const LevelTitleSize = {
  tiny: {icon: 28, text: {size: 'tiny', weight: 'family'}},
  small: {icon: 45, text: {size: 'small', weight: 'family'}},
  medium: {icon: 24, text: {size: 'normal', weight: 'family'}},
  large: {icon: 90, text: {size: 'medium', weight: 'medium'}},
} as const

const OUT_OF_REACH = 0.3

interface LevelTitleProps {
  /** The level's place in the order of thresholds. */
  id?: string
  size?: keyof typeof LevelTitleSize
  orientation?: (typeof LevelTitleOrientation)[keyof typeof LevelTitleOrientation]
  showText?: boolean
  showIcon?: boolean
  /** Also tells from how many points the level begins. */
  showPoints?: boolean
  /** Of the icon. Without it, levels above the user's own are faded. */
  opacity?: number
  /** Between icon and name. */
  customMargin?: number
  /** Draws the level as a pill. */
  backgroundColor?: string
  /** A press opens the list of all levels. */
  isPressable?: boolean
}

/** The user's own level is never faded, even while they lack the points for the lowest one. */
function isReached(levels: Levels, id: string, userPoints: number) {
  const threshold = getLevelById(levels, id)?.points ?? 0
  return threshold <= userPoints || id === getLevelIdByPoints(levels, userPoints)
}

function nameMargin(orientation: LevelTitleProps['orientation'], margin?: number) {
  if (margin === undefined) return styles.name
  return orientation === LevelTitleOrientation.ROW ? {marginLeft: margin} : {marginTop: margin}
}

/** The one way in which a level is drawn: its icon and its name. */
export function LevelTitle({id = '', size = 'large', orientation = 'column', ...props}: LevelTitleProps) {
  const {showText = true, showIcon = true, showPoints, backgroundColor, isPressable} = props
  const t = useTexts('components.levels.levelsBreakdown')
  const {hasLoaded, levels} = useLevels()
  const userPoints = useSelector(getAccountPoints) ?? 0
  if (!hasLoaded) return null

  const level = getLevelById(levels, id)
  const name = getTranslation(level?.names) ?? ''
  const {icon: side, text} = LevelTitleSize[size]
  const opacity = props.opacity ?? (isReached(levels, id, userPoints) ? 1 : OUT_OF_REACH)
  const title = (
    <View style={[styles.title, {flexDirection: orientation}]}>
      {showIcon && (
        <Image
          source={{uri: level?.images.icon}}
          accessibilityLabel={showText ? undefined : name}
          resizeMode="contain"
          style={{width: side, height: side, opacity}}
        />
      )}
      {showText && (
        <Text
          {...text}
          color="black"
          align={orientation === LevelTitleOrientation.COLUMN ? 'center' : undefined}
          style={[styles.shrinking, nameMargin(orientation, props.customMargin)]}
        >
          {name}
        </Text>
      )}
    </View>
  )
  const pressable = isPressable ? (
    <Pressable accessibilityRole="button" onPress={() => redirectToLevelsList()}>
      {title}
    </Pressable>
  ) : (
    title
  )
  const withPoints = showPoints ? (
    <View style={styles.ends}>
      {pressable}
      <Text {...text} color="grey">
        {level?.points ? formatPoints(level.points) : t('gettingStarted')}
      </Text>
    </View>
  ) : (
    pressable
  )
  return backgroundColor ? <View style={[styles.pill, {backgroundColor}]}>{withPoints}</View> : withPoints
}

const styles = StyleSheet.create({
  title: {alignItems: 'center', justifyContent: 'center', flexShrink: 1},
  shrinking: {flexShrink: 1},
  name: {marginVertical: metrics.halfSpacing, marginHorizontal: metrics.spacing},
  ends: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  pill: {
    flexDirection: 'row',
    alignSelf: 'flex-start',
    borderRadius: metrics.borderRadius.small,
    padding: metrics.quarterSpacing,
  },
})
