import styled from 'styled-components/native'
import {useTexts} from '@/core/i18n/t'
import {Button} from '@/ui/Button'
import {Image} from '@/ui/Image'
import {EMAIL_SENT} from '@/ui/images'
import {Modal} from '@/ui/Modal'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'
import {FormPage} from './FormPage'

const Body = styled.View`
  padding-top: ${metrics.quadrupleSpacing}px;
`
const Summary = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  margin-bottom: ${metrics.oneAndAHalfSpacing}px;
`
const Words = styled.View`
  flex-shrink: 1;
  margin-right: ${metrics.spacing}px;
`
const Letter = styled(Image)`
  width: 82px;
  height: 82px;
`

interface ForgottenPasswordSuccessModalProps {
  visible: boolean
  email: string
  toggleModal: () => void
}

export function ForgottenPasswordSuccessModal({visible, email, toggleModal}: ForgottenPasswordSuccessModalProps) {
  const t = useTexts('scenes.forgottenPassword.success', {email})
  return (
    <Modal visible={visible} backgroundColor="white" accessibilityLabel={t('title')} onRequestClose={toggleModal}>
      <FormPage footer={<Button onPress={toggleModal}>{t('close')}</Button>}>
        <Body>
          <Summary>
            <Words>
              <Text size="large" weight="medium">
                {t('title')}
              </Text>
              <Text>{t('description')}</Text>
            </Words>
            <Letter source={EMAIL_SENT} tintColor={colors.core.primary} />
          </Summary>
          <Text size="small" weight="medium" color="black">
            {t('bulletIntroduction')}
          </Text>
          <Text size="small" color="black">
            {t('bullet1')}
          </Text>
          <Text size="small" color="black">
            {t('bullet2')}
          </Text>
        </Body>
      </FormPage>
    </Modal>
  )
}
