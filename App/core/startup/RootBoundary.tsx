import type {ReactElement} from 'react'
import styled from 'styled-components/native'
import {useTexts} from '@/core/i18n/t'
import {Button} from '@/ui/Button'
import {ErrorBoundaryContainer, ErrorBoundaryFallback} from '@/ui/ErrorBoundary'
import {metrics} from '@/ui/theme/metrics'

const Page = styled.View`
  flex: 1;
  justify-content: center;
  background-color: ${metrics.colors.paleGrey};
`

const Action = styled.View`
  align-items: center;
`

function Failed({retry}: {retry: () => void}) {
  const t = useTexts('components.errorBoundary')
  return (
    <Page>
      <ErrorBoundaryFallback message={t('restart')} />
      <Action>
        <Button onPress={retry}>{t('retry')}</Button>
      </Action>
    </Page>
  )
}

/** Catches what fails around the screens, such as a header, which would otherwise leave nothing but a blank page. */
export class RootBoundary extends ErrorBoundaryContainer {
  retry = () => this.setState({failed: false})

  override render() {
    return this.state.failed ? <Failed retry={this.retry} /> : (this.props.children as ReactElement)
  }
}
