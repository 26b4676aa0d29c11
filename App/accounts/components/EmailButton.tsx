/*
 * A translated button that hands the user over to the mail app's inbox.
 */
import {useTranslator} from '@/core/i18n/t'
import {openInbox} from '@/platform/mailApp'
import {Button} from '@/ui/Button'

export function EmailButton() {
  const {t} = useTranslator()
  return <Button onPress={openInbox}>{t('components.emailButton.label')}</Button>
}
