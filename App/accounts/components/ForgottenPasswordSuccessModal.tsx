/*
 * Confirms in a modal that mail for a forgotten password is on its way to the given address. The
 * words come from one translation scope, while FormPage supplies the scrolling frame and places
 * the close button passed as its footer. No state is kept here: the parent owns the visibility, so
 * the modal stays up until the parent passes `visible` as false.
 */
import {StyleSheet, View} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {Button} from '@/ui/Button'
import {Image} from '@/ui/Image'
import {EMAIL_SENT} from '@/ui/images'
import {Modal} from '@/ui/Modal'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'
import {FormPage} from './FormPage'

interface ForgottenPasswordSuccessModalProps {
  visible: boolean
  email: string
  /**
   * Runs for the close button and for the modal's own close request, such as Android's back
   * button. Both happen while the modal is open, so the parent has to turn `visible` from true to
   * false here.
   */
  toggleModal: () => void
}

export function ForgottenPasswordSuccessModal({visible, email, toggleModal}: ForgottenPasswordSuccessModalProps) {
  // The address is handed over once for the whole scope, so the calls of t below pass nothing but
  // keys.
  const t = useTexts('scenes.forgottenPassword.success', {email})
  return (
    <Modal visible={visible} backgroundColor="white" accessibilityLabel={t('title')} onRequestClose={toggleModal}>
      <FormPage footer={<Button onPress={toggleModal}>{t('close')}</Button>}>
        <View style={styles.body}>
          <View style={styles.summary}>
            <View style={styles.words}>
              <Text size="large" weight="medium">
                {t('title')}
              </Text>
              <Text>{t('description')}</Text>
            </View>
            <Image source={EMAIL_SENT} tintColor={colors.core.primary} style={styles.letter} />
          </View>
          <Text size="small" weight="medium" color="black">
            {t('bulletIntroduction')}
          </Text>
          <Text size="small" color="black">
            {t('bullet1')}
          </Text>
          <Text size="small" color="black">
            {t('bullet2')}
          </Text>
        </View>
      </FormPage>
    </Modal>
  )
}

const styles = StyleSheet.create({
  body: {paddingTop: metrics.quadrupleSpacing},
  summary: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: metrics.oneAndAHalfSpacing,
  },
  words: {flexShrink: 1, marginRight: metrics.spacing},
  letter: {width: 82, height: 82},
})
