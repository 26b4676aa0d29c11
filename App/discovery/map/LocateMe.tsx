import styled from 'styled-components/native'
import {useTranslator} from '@/core/i18n/t'
import {Image} from '@/ui/Image'
import {LOCATE} from '@/ui/images'
import {Pressable} from '@/ui/Pressable'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {theme} from '@/ui/theme/theme'
import {FLOATING_SHADOW} from './constants'

const Row = styled(Pressable)`
  flex-direction: row;
  align-items: center;
  align-self: center;
  margin-bottom: ${metrics.spacing}px;
  padding: ${metrics.halfSpacing}px ${metrics.spacing}px;
  border-radius: ${metrics.borderRadius.xxlarge}px;
  background-color: ${metrics.colors.white};
  box-shadow: ${FLOATING_SHADOW};
`
const Icon = styled(Image)`
  width: 24px;
  height: 24px;
  margin-right: 10px;
`

export function LocateMe({onLocate}: {onLocate: () => void}) {
  const {t} = useTranslator()
  return (
    <Row onPress={onLocate}>
      <Icon source={LOCATE} />
      <Text weight="bold" hexColor={theme.emphasisedColor}>
        {t('components.locateMe.label')}
      </Text>
    </Row>
  )
}
