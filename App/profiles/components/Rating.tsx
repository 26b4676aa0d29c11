import styled from 'styled-components/native'
import {Image} from '@/ui/Image'
import {RATING_STAR} from '@/ui/images'
import {Text} from '@/ui/Text'
import {formatRatingScore} from '../state/rating'

const Row = styled.View`
  flex-direction: row;
  align-items: center;
`
const Star = styled(Image)`
  width: 11px;
  height: 11px;
  margin-right: 2px;
`

/** A star and the score. */
export function Rating({score}: {score?: number | null}) {
  const text = formatRatingScore(score)
  if (!text) return null
  return (
    <Row>
      <Star source={RATING_STAR} />
      <Text size="xsmall" weight="medium" color="grey" align="center" numberOfLines={1}>
        {text}
      </Text>
    </Row>
  )
}
