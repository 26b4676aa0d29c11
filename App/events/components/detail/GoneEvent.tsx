import {addTexts} from '@/core/i18n/i18n'
import {useTexts} from '@/core/i18n/t'
import {redirectToEventBrowseScreen} from '@/navigation/redirects/community'
import {Gone} from '@/ui/Gone'
import viewTexts from '../../viewTexts'

addTexts(viewTexts)

/** Stands in place of an event that is no longer there, or never was. */
export function GoneEvent() {
  const t = useTexts('scenes.eventDetail.gone')
  return (
    <Gone title={t('title')} button={t('button')} onPress={() => redirectToEventBrowseScreen()}>
      {t('body')}
    </Gone>
  )
}
