import styled from 'styled-components/native'
import {metrics} from '@/ui/theme/metrics'

export const Panel = styled.View`
  align-items: center;
  padding: 10px;
  border-bottom-width: 1px;
  border-bottom-color: ${metrics.colors.lighterGrey};
  background-color: ${metrics.colors.white};
`

export const Divider = styled.View`
  height: 10px;
`
