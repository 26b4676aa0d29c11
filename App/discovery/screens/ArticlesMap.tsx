/*
 * Stacks the title, a note on privacy and the map itself. The screen holds no state and passes no
 * props, so each of the three parts finds what it needs by itself.
 */
import {useTranslator} from '@/core/i18n/t'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {ArticlesMapView} from '../map/ArticlesMapView'
import {ArticlesTitle} from '../map/ArticlesTitle'

export function PrivacyInformation() {
  const {t} = useTranslator()
  return (
    <Text size="xsmall" color="grey" align="center" style={{paddingBottom: metrics.halfSpacing}}>
      {t('components.articlesMap.privacyInformation')}
    </Text>
  )
}

/** What the neighbours share, on a map. */
export function ArticlesMap() {
  return (
    <>
      <ArticlesTitle />
      <PrivacyInformation />
      <ArticlesMapView />
    </>
  )
}
