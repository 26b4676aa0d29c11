import styled from 'styled-components/native'
import {BANANA, CHERRY, type EnvironmentName, MANGO, PRODUCTION, QA, STAGING, TEST} from '@/core/config/environments'
import {DEVELOPMENT_ENV_KEY, storage} from '@/core/storage/storage'
import {hasIOSNotch} from '@/platform/checks'
import {metrics} from '@/ui/theme/metrics'

const COLOURS: Partial<Record<string, string>> = {
  [STAGING]: 'orange',
  [QA]: 'black',
  [TEST]: 'purple',
  [PRODUCTION]: 'red',
  [MANGO]: 'mediumvioletred',
  [CHERRY]: 'deepskyblue',
  [BANANA]: 'pink',
}

const Badge = styled.View.attrs({pointerEvents: 'none'})<{$colour: string}>`
  position: absolute;
  left: 4px;
  bottom: ${hasIOSNotch() ? 42 : 56}px;
  width: 16px;
  height: 18px;
  align-items: center;
  justify-content: center;
  border-radius: 4px;
  background-color: ${({$colour}) => $colour};
`

const Letter = styled.Text`
  font-size: 12px;
  font-weight: bold;
  color: ${metrics.colors.white};
`

/** Tells testers which environment the app talks to. The public never sees it. */
export function Environment({env}: {env: EnvironmentName}) {
  if (env === PRODUCTION) return null
  const shown = storage.getString(DEVELOPMENT_ENV_KEY) || env
  return (
    <Badge $colour={COLOURS[shown] ?? 'green'}>
      <Letter>{shown.charAt(0).toUpperCase()}</Letter>
    </Badge>
  )
}
