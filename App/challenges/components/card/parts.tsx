import {StyleSheet, useWindowDimensions, View, type ViewStyle} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {Card} from '@/ui/Card'
import {Image} from '@/ui/Image'
import {COIN_SMALL, PEOPLE_GREY} from '@/ui/images'
import {Pill} from '@/ui/Pill'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'
import type {Challenge} from '../../state/challenge'
import {type CardType, cardTypes} from '../../state/constants'

export interface CardProps {
  challenge: Challenge
}

/** Whether the window has room for large pictures and long texts. */
export const useIsTall = () => useWindowDimensions().height >= metrics.widescreen.height

/** How hard it is, and what kind of thing there is to do. */
export const Kinds = ({challenge: {level, action}}: CardProps) => (
  <View style={styles.kinds}>
    <Pill label={level?.title} background={level?.colour} color="white" weight="medium" />
    <Pill label={action?.title} background={metrics.colors.offWhite} color="dark" weight="medium" />
  </View>
)

interface PointsProps {
  label: string
  /** Without a ground of its own it stands on whatever is below. */
  background?: string
  bare?: boolean
}

export const Points = ({label, background = metrics.colors.white, bare}: PointsProps) => (
  <Pill
    label={label}
    icon={COIN_SMALL}
    background={background}
    color="darkGolden"
    weight="bold"
    size="normal"
    rounded={!bare}
    noPadding={bare}
    noMargin
  />
)

interface ParticipantsProps {
  count?: number
  /** Shows the number alone. */
  hideText?: boolean
  inLargeCard?: boolean
}

/** How many people are doing it. */
export function Participants({count = 0, hideText = false, inLargeCard = false}: ParticipantsProps) {
  const t = useTexts('components.challenges.card')
  const isTall = useIsTall()
  if (count === 0) return null
  const text = t('participants.pluralise', {count})
  return (
    <View style={styles.participants}>
      <Image source={PEOPLE_GREY} resizeMode="contain" style={styles.people} />
      <Text size={inLargeCard && isTall ? 'normal' : 'small'} color="darkGrey" aria-label={hideText ? text : undefined}>
        {hideText ? String(count) : text}
      </Text>
    </View>
  )
}

const heights: Record<CardType, ViewStyle> = {
  [cardTypes.COMPACT]: {width: 232, height: 230},
  [cardTypes.DETAIL]: {height: 260},
  [cardTypes.LARGE]: {height: '100%', borderRadius: metrics.borderRadius.xlarge},
  [cardTypes.MINI]: {height: 163},
}

/** Holds the place of a card until its challenge has arrived. */
export function CardPlaceholder({type}: {type: CardType}) {
  const area = <View aria-hidden style={[styles.placeholder, heights[type]]} />
  return type === cardTypes.COMPACT || type === cardTypes.MINI ? <Card flush>{area}</Card> : area
}

const styles = StyleSheet.create({
  kinds: {flexDirection: 'row', flexWrap: 'wrap', flexShrink: 1},
  participants: {flexDirection: 'row', alignItems: 'center', gap: metrics.halfSpacing},
  people: {width: 24, height: 24},
  placeholder: {backgroundColor: colors.tonal.paleLilac_50},
})
