/*
 * Shows a level title beside a pill with the points, the pill in the colours of that level. One
 * lookup from level id to colour name feeds both exported colour functions and the choice between
 * a plain pill and a gradient, so the three agree. Level and points both come from the parent, and
 * neither is derived from the other here.
 */
import {StyleSheet, View} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {formatNumber, MILLION} from '@/listing/format'
import {Gradient} from '@/platform/gradient'
import {LevelTitle} from '@/progress/components/LevelTitle'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'
import {ProfileSection} from './ProfileSection'

interface KarmaProps {
  /** Absent until the levels are known. */
  userLevelId?: string
  karmaPoints: number
}

/** From the lowest level to the highest. */
const LEVEL_COLOURS = ['red', 'orange', 'yellow', 'green', 'blue', 'indigo', 'violet', 'pink', 'rainbow'] as const

/**
 * The id is a number in a text and serves as an index from zero: '0' gives red, '3' green and '8'
 * rainbow. An absent id becomes NaN and '9' lies past the end; both find nothing and fall back to
 * red.
 */
const colourOf = (levelId?: string) => LEVEL_COLOURS[Number(levelId)] ?? 'red'
/**
 * Every name in LEVEL_COLOURS needs an entry in levelBackgrounds, and one in levelFonts for the
 * function below.
 */
export const getBackgroundColor = (levelId?: string) => metrics.colors.levelBackgrounds[colourOf(levelId)]
export const getFontColor = (levelId?: string) => metrics.colors.levelFonts[colourOf(levelId)]

const RAINBOW = [colors.tonal.darkLilac, colors.tonal.palePeach] as const

function Points({userLevelId, karmaPoints}: KarmaProps) {
  const t = useTexts('scenes.publicProfile')
  const text = (
    <Text hexColor={getFontColor(userLevelId)}>
      {t('karmaPill', {karmaPoints: formatNumber(karmaPoints, undefined, true, MILLION)})}
    </Text>
  )
  // A gradient cannot be given as a backgroundColor, so the highest level needs a container of its
  // own around the same text.
  if (colourOf(userLevelId) === 'rainbow')
    return (
      <Gradient colors={RAINBOW} horizontal style={styles.pill}>
        {text}
      </Gradient>
    )
  return <View style={[styles.pill, {backgroundColor: getBackgroundColor(userLevelId)}]}>{text}</View>
}

/** Somebody's level, and the points that have taken them there. */
export function KarmaSection(props: KarmaProps) {
  const t = useTexts('scenes.publicProfile')
  return (
    <ProfileSection title={t('karmaSection')}>
      <View style={styles.row}>
        <LevelTitle
          id={props.userLevelId}
          orientation="row"
          opacity={1}
          size="medium"
          backgroundColor={metrics.colors.offWhite}
          customMargin={metrics.halfSpacing}
          isPressable
        />
        <Points {...props} />
      </View>
    </ProfileSection>
  )
}

const {halfSpacing, quarterSpacing, borderRadius} = metrics

/**
 * The hidden overflow of the pill clips the gradient to its rounded corners.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: halfSpacing},
  pill: {
    paddingVertical: quarterSpacing,
    paddingHorizontal: halfSpacing,
    borderRadius: borderRadius.small,
    overflow: 'hidden',
  },
})
