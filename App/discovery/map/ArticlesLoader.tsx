import type {RefObject} from 'react'
import styled from 'styled-components/native'
import {useTranslator} from '@/core/i18n/t'
import {useDispatch, useSelector} from '@/core/store/hooks'
import type {MapHandle} from '@/platform/map/types'
import {LoadingSpinner} from '@/ui/LoadingSpinner'
import {Pressable} from '@/ui/Pressable'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {getArticlesMap} from './articlesMapState'
import {FLOATING_SHADOW} from './constants'
import {searchThisArea} from './zoomArticlesMap'

const Pill = styled(Pressable)`
  align-items: center;
  justify-content: center;
  min-width: 130px;
  min-height: 42px;
  padding: 9px ${metrics.spacing}px;
  border-radius: ${metrics.borderRadius.xxlarge}px;
  background-color: ${metrics.colors.white};
  box-shadow: ${FLOATING_SHADOW};
`

/** Offers to load the listings where the map has been moved to, and shows that they are loading. */
export function ArticlesLoader({mapRef}: {mapRef: RefObject<MapHandle | null>}) {
  const {t} = useTranslator()
  const dispatch = useDispatch()
  const {hasLoaded, hasFailed, regionChanged} = useSelector(getArticlesMap)
  if (hasLoaded && !regionChanged && !hasFailed) return null
  const search = () => {
    if (hasLoaded) dispatch(searchThisArea(mapRef))
  }
  return (
    <Pill onPress={search}>
      {hasLoaded === false ? (
        <LoadingSpinner color={metrics.colors.dark} />
      ) : (
        <Text size="small" weight="medium">
          {t(`components.articlesMap.${hasFailed ? 'retry' : 'searchThisArea'}`)}
        </Text>
      )}
    </Pill>
  )
}
