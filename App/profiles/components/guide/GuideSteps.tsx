import {useTranslator} from '@/core/i18n/t'
import {NumberedSteps} from '../NumberedSteps'
import {getStarted} from './guideContent'

/** How to begin, step by step. */
export function GuideSteps() {
  const {t} = useTranslator()
  return <NumberedSteps header={t('components.guideSteps.header')} steps={getStarted(t)} />
}
