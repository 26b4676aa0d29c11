import type {ImageSourcePropType} from 'react-native'
import styled from 'styled-components/native'
import {useTranslator} from '@/core/i18n/t'
import {isIOS} from '@/platform/checks'
import {Image} from './Image'
import {CLOSE_BLACK} from './images'
import {Pressable} from './Pressable'
import {metrics} from './theme/metrics'

const Corner = styled(Pressable)`
  position: absolute;
  top: ${46 + (isIOS() ? metrics.spacing : 0)}px;
  right: ${metrics.halfSpacing + (isIOS() ? metrics.spacing : 22)}px;
  z-index: 1;
`

const iconStyle = {width: 24, height: 24}

interface CloseButtonProps {
  type?: ImageSourcePropType
  onPress?: () => void
}

/** The cross in the top right corner of a full-screen modal. */
export function CloseButton({type = CLOSE_BLACK, onPress}: CloseButtonProps) {
  const {t} = useTranslator()
  return (
    <Corner accessibilityLabel={t('components.modal.close.accessibilityLabel')} hitSlop={12} onPress={onPress}>
      <Image source={type} resizeMode="contain" style={iconStyle} />
    </Corner>
  )
}
