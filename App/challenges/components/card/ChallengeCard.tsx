/*
 * Picks one of four layouts for a challenge id and feeds it the challenge that useChallenge finds.
 * Until there is one, a placeholder of the same type holds its place, unless the challenge is
 * gone, when nothing is drawn.
 */
import {memo} from 'react'
import {type CardType, cardTypes} from '../../state/constants'
import {useChallenge} from '../../state/useChallenge'
import {CompactChallengeCard} from './CompactChallengeCard'
import {DetailChallengeCard} from './DetailChallengeCard'
import {LargeChallengeCard} from './LargeChallengeCard'
import {MiniChallengeCard} from './MiniChallengeCard'
import {CardPlaceholder} from './parts'

/**
 * The lookup has no fallback, so a new card type needs its entry here.
 */
const variants = {
  [cardTypes.COMPACT]: CompactChallengeCard,
  [cardTypes.DETAIL]: DetailChallengeCard,
  [cardTypes.LARGE]: LargeChallengeCard,
  [cardTypes.MINI]: MiniChallengeCard,
}

interface ChallengeCardProps {
  id: number
  type?: CardType
}

/** A challenge, in the look that its place asks for. */
export const ChallengeCard = memo(function ChallengeCard({id, type = cardTypes.LARGE}: ChallengeCardProps) {
  const {challenge, isGone} = useChallenge(id)
  const Variant = variants[type]
  // A challenge at hand is drawn whatever isGone says.
  if (challenge) return <Variant challenge={challenge} />
  return isGone ? null : <CardPlaceholder type={type} />
})
