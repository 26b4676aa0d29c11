import styled from 'styled-components/native'
import {AnalyticsTouchableOpacity} from '@/analytics/AnalyticsTouchableOpacity'
import {ANALYTICS_EVENTS} from '@/analytics/events'
import {useTranslator} from '@/core/i18n/t'
import {useDispatch} from '@/core/store/hooks'
import {toggleItemCreate} from '@/creation/state/toggleItemCreate'
import {Image} from '@/ui/Image'
import {ITEM_CREATE} from '@/ui/images'

const Raised = styled(AnalyticsTouchableOpacity)`
  bottom: 7px;
`
const Circle = styled.View`
  overflow: hidden;
  border-radius: 50px;
`
const picture = {width: 40, height: 40}

/** Stands in place of the middle tab's picture, and opens or closes the menu of things to add. */
export function ItemCreateButton({origin}: {origin: string}) {
  const {t} = useTranslator()
  const dispatch = useDispatch()
  return (
    <Raised
      accessible
      accessibilityRole="button"
      accessibilityLabel={t('navigation.tabs.createArticle')}
      event={ANALYTICS_EVENTS.PRESS_PLUS}
      eventParams={{origin}}
      onPress={() => dispatch(toggleItemCreate())}
    >
      <Circle>
        <Image source={ITEM_CREATE} style={picture} />
      </Circle>
    </Raised>
  )
}
