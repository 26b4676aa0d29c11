/*
 * Lists all levels with the points at which they begin, between a header and a footer that both
 * open the explanation of points. Levels come from useLevels, and until they have loaded a spinner
 * or a retry takes the place of the list. Each row hands only an id to LevelTitle, which looks up
 * the level itself. The explanation is opened by dispatching to the store, so the modal is not
 * rendered here.
 */
import type {ComponentProps, ReactNode} from 'react'
import {Pressable, StyleSheet, View} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {useDispatch} from '@/core/store/hooks'
import {Image} from '@/ui/Image'
import {CHEVRON_RIGHT_LIGHT_GREY, INFORMATION, INFORMATION_BLACK} from '@/ui/images'
import {Layout} from '@/ui/Layout'
import {FlatList} from '@/ui/List'
import {LoadFailure} from '@/ui/LoadFailure'
import {LoadingSpinner} from '@/ui/LoadingSpinner'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {showPointsModal} from '../state/pointsModal'
import {useLevels} from '../state/useLevels'
import {LevelTitle} from './LevelTitle'

/**
 * These two tell the points modal's action which of the two presses opened it.
 */
const ORIGIN_HEADER = 'top-question-mark'
const ORIGIN_FOOTER = 'how-to'

/**
 * Only these three list props can be passed in, and they go to the list unchanged. The data, the
 * rows and the header stay under this component's control.
 */
interface LevelsBreakdownProps extends Pick<ComponentProps<typeof FlatList>, 'onRefresh' | 'refreshing' | 'bounces'> {
  /** Shows every level as within reach. */
  levelsList?: boolean
  /** Stands above the levels and scrolls with them. */
  summary?: ReactNode
}

const Line = () => <View style={styles.line} />

/**
 * With opacity left undefined, LevelTitle compares the threshold with the user's points and fades
 * what is out of reach to 0.3. Passing 1 overrides that, so all rows look alike.
 */
const drawLevel = (id: string, opacity?: number) => (
  <View style={styles.level}>
    <LevelTitle id={id} size="small" orientation="row" showPoints opacity={opacity} />
  </View>
)
const drawReachable = ({item}: {item: string}) => drawLevel(item)
const drawAlike = ({item}: {item: string}) => drawLevel(item, 1)
const keyOf = (id: string) => `user-level-${id}`

/** All levels, the lowest first, and from how many points each begins. */
export function LevelsBreakdown({levelsList, summary, ...list}: LevelsBreakdownProps) {
  const {levels, hasLoaded, hasFailed, load} = useLevels()
  // Failure counts only while nothing has loaded. Once levels are there, a later failure leaves
  // the list on screen.
  if (!hasLoaded)
    return <Layout.Center>{hasFailed ? <LoadFailure onRetry={load} /> : <LoadingSpinner />}</Layout.Center>
  // The ids are numeric strings and must be compared as numbers: "2" comes before "10" here, while
  // a plain text sort would put "10" first. An id that is not a number would make the order
  // unreliable.
  const ids = Object.keys(levels).sort((a, b) => Number(a) - Number(b))
  return (
    <FlatList
      {...list}
      padded
      showsVerticalScrollIndicator={false}
      data={ids}
      renderItem={levelsList ? drawAlike : drawReachable}
      keyExtractor={keyOf}
      ItemSeparatorComponent={Line}
      ListHeaderComponent={
        <>
          {summary}
          <Header />
        </>
      }
      ListFooterComponent={Footer}
    />
  )
}

/**
 * The column titles above the rows. Only the points side can be pressed.
 */
function Header() {
  const t = useTexts('components.levels.levelsBreakdown')
  const dispatch = useDispatch()
  return (
    <View style={styles.ends}>
      <Text size="medium" weight="medium" color="black">
        {t('level')}
      </Text>
      <Pressable
        accessibilityRole="button"
        onPress={() => dispatch(showPointsModal(ORIGIN_HEADER))}
        style={styles.explained}
      >
        <Image source={INFORMATION} resizeMode="contain" style={styles.icon} />
        <Text size="medium" weight="medium" color="black">
          {t('points')}
        </Text>
      </Pressable>
    </View>
  )
}

/**
 * Starts with its own line because the list draws separators between rows only, not after the last
 * one. It takes no props and is declared at module level, so the list can use it directly as its
 * footer component.
 */
function Footer() {
  const t = useTexts('components.levels.levelsBreakdown')
  const dispatch = useDispatch()
  return (
    <>
      <Line />
      <Pressable
        accessibilityRole="button"
        onPress={() => dispatch(showPointsModal(ORIGIN_FOOTER))}
        style={styles.ends}
      >
        <View style={styles.explained}>
          <Image source={INFORMATION_BLACK} resizeMode="contain" style={styles.icon} />
          <Text weight="medium" color="black">
            {t('howTo')}
          </Text>
        </View>
        <Image source={CHEVRON_RIGHT_LIGHT_GREY} resizeMode="contain" style={styles.icon} />
      </Pressable>
      <Line />
    </>
  )
}

/**
 * These colors belong to the metrics object and are not the separate colors module of the theme.
 */
const {halfSpacing, quarterSpacing, colors} = metrics

const styles = StyleSheet.create({
  line: {height: 1, marginVertical: halfSpacing, backgroundColor: colors.lighterGrey},
  level: {paddingVertical: quarterSpacing},
  ends: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: halfSpacing,
    paddingVertical: halfSpacing,
  },
  explained: {flexDirection: 'row', alignItems: 'center', gap: halfSpacing, flexShrink: 1},
  icon: {width: 22, height: 22},
})
