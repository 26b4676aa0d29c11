import {useState} from 'react'
import styled from 'styled-components/native'
import {useTexts} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {useDispatch, useSelector} from '@/core/store/hooks'
import type {RootState} from '@/core/store/types'
import {tellFailure} from '@/core/tellFailure'
import {alert} from '@/platform/alert'
import {Button, variant} from '@/ui/Button'
import {Divider} from '@/ui/Divider'
import {Image} from '@/ui/Image'
import {SafeKeyboardAvoid} from '@/ui/KeyboardSafeView'
import {Layout} from '@/ui/Layout'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {EmailButton} from '../components/EmailButton'
import {generateAuthenticationToken} from '../state/authentication'

const log = logger('app:scenes:check-email')

const Column = styled(Layout.MaxWidth)`
  flex-grow: 1;
`
const Content = styled.View`
  flex-grow: 1;
  align-items: center;
  justify-content: center;
  margin-bottom: ${metrics.tripleSpacing}px;
`
const Envelope = styled(Image)`
  width: 120px;
  height: 120px;
  margin-bottom: ${metrics.doubleSpacing}px;
`
const Subheader = styled.View`
  margin: ${metrics.spacing}px 0 ${metrics.tripleSpacing}px;
`

/** Shown once a login link is on its way. */
export function CheckEmail() {
  const t = useTexts('scenes.checkEmail')
  const dispatch = useDispatch()
  const email = useSelector(({authentication}: RootState) => authentication.email)
  const [sending, setSending] = useState(false)

  const resend = async () => {
    setSending(true)
    try {
      await dispatch(generateAuthenticationToken(email))
      alert('', t('resend.confirmation'))
    } catch {
      log('The link could not be sent again')
      tellFailure()
    } finally {
      setSending(false)
    }
  }

  return (
    <SafeKeyboardAvoid>
      <Layout.Scroll full>
        <Column mobile padded>
          <Content>
            <Envelope source={require('../../Assets/Envelope.png')} />
            <Text size="xlarge" weight="medium" align="center">
              {t('header')}
            </Text>
            <Subheader>
              <Text color="grey" align="center">
                {t('subheader', {email})}
              </Text>
            </Subheader>
            <Text color="grey" align="center">
              {t('body')}
            </Text>
          </Content>
          <EmailButton />
          <Divider vertical />
          <Button variant={variant.TERTIARY} disabled={sending} onPress={resend}>
            {t('resend.title')}
          </Button>
        </Column>
      </Layout.Scroll>
    </SafeKeyboardAvoid>
  )
}
