import {useContext} from 'react'
import {initialWindowMetrics, SafeAreaInsetsContext} from 'react-native-safe-area-context'
import styled from 'styled-components/native'
import {hideToast, showToast, type ToastBoxProps, ToastHost, type ToastRequest} from '@/platform/toast'
import {Text} from './Text'
import {colors} from './theme/colors'
import {metrics} from './theme/metrics'
import {CENTER} from './theme/names'

const Box = styled.View<{$inset: number}>`
  width: 100%;
  min-height: 60px;
  justify-content: center;
  padding: ${metrics.spacing}px;
  padding-bottom: ${({$inset}) => metrics.spacing + $inset}px;
  background-color: ${colors.core.primary};
`

export function SuccessToast({text}: ToastBoxProps) {
  // The toast lies outside the navigators, which are what usually provides the insets.
  const inset = useContext(SafeAreaInsetsContext)?.bottom ?? initialWindowMetrics?.insets.bottom ?? 0
  return (
    <Box $inset={inset}>
      <Text hexColor={colors.base.white} size="xsmall" weight="medium" align={CENTER} style={{lineHeight: 25}}>
        {text}
      </Text>
    </Box>
  )
}

const types = {successToast: SuccessToast}

/** The host of the app's passing messages: mounted once, beside the main tree. */
export const Toast = () => <ToastHost types={types} />

Toast.show = (request: ToastRequest<keyof typeof types>) => showToast(request)
Toast.hide = hideToast
