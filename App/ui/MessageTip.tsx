import styled from 'styled-components/native'
import {colors} from './theme/colors'
import {metrics} from './theme/metrics'

/** A lilac box for tips. */
export const MessageTip = styled.View`
  margin: ${metrics.spacing}px 0;
  padding: ${metrics.spacing}px;
  border: 1px solid ${colors.tonal.darkLilac};
  border-radius: ${metrics.borderRadius.normal}px;
  background-color: ${colors.tonal.darkLilac_50};
`
