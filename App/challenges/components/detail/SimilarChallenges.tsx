/*
 * Fetches challenges similar to the one on show and draws them as a sideways row of compact cards.
 * The fetch is dispatched here, but its result is not used directly: the row is drawn from the ids
 * on the challenge passed in.
 */
import {useEffect} from 'react'
import {StyleSheet, View} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {useDispatch} from '@/core/store/hooks'
import {CardScroll} from '@/ui/CardScroll'
import {metrics} from '@/ui/theme/metrics'
import type {Challenge} from '../../state/challenge'
import {cardTypes, MIN_SIMILAR_CHALLENGES} from '../../state/constants'
import {fetchSimilarChallenges} from '../../state/fetchChallenges'
import {ChallengeCard} from '../card/ChallengeCard'
import {Section} from './Section'

const log = logger('app:components:challenges:similar')

/** Others of the same kind. One alone would look lost. */
export function SimilarChallenges({challenge: {id: challengeId, similar = []}}: {challenge: Challenge}) {
  const t = useTexts('components.challenges.similarChallenges')
  const dispatch = useDispatch()
  // The effect stands before the early return, so the fetch also happens while there is too little
  // to show. It runs again for another challenge, and a failure is only logged.
  useEffect(() => {
    dispatch(fetchSimilarChallenges(challengeId)).catch(() => log(`Nothing similar to challenge ${challengeId}`))
  }, [dispatch, challengeId])
  if (similar.length < MIN_SIMILAR_CHALLENGES) return null
  return (
    <Section title={t('header')}>
      <View style={styles.row}>
        <CardScroll style={styles.cards}>
          {similar.map((id) => (
            <ChallengeCard key={id} id={id} type={cardTypes.COMPACT} />
          ))}
        </CardScroll>
      </View>
    </Section>
  )
}

const {spacing, shadow} = metrics

/**
 * With a spacing of 16 and a shadow of 4, the row starts at -16, its padding adds 12 and the
 * card's margin 4, so the first card lines up with the section's title.
 */
const styles = StyleSheet.create({
  // To the edges of the screen. Cards keep a margin for their shadow.
  row: {marginTop: -spacing, marginHorizontal: -spacing},
  cards: {flexDirection: 'row', paddingHorizontal: spacing - shadow.spacing},
})
