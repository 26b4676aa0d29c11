import styled from 'styled-components/native'
import {LoadingSpinner} from '@/ui/LoadingSpinner'
import {metrics} from '@/ui/theme/metrics'

const Cover = styled.View`
  position: absolute;
  inset: 0;
  z-index: 200;
  align-items: center;
  justify-content: center;
  background-color: ${metrics.loader.backgroundColor};
`

/** Covers a screen while its request runs. */
export const Loader = ({visible}: {visible: boolean}) =>
  visible ? (
    <Cover>
      <LoadingSpinner size="large" />
    </Cover>
  ) : null
