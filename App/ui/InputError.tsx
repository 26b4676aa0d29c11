import {ErrorContainer, ErrorText} from './formFieldStyles'
import {Image} from './Image'
import {images} from './images'

export interface InputErrorProps {
  /** By which the field names this as its description. */
  id?: string
  text?: string
  /** A warning icon after the message. */
  hasIcon?: boolean
  /** A warning icon before the message. */
  iconLeft?: boolean
}

/** What is wrong with a field, under that field. */
export function InputError({id, text, hasIcon = true, iconLeft = false}: InputErrorProps) {
  if (!text) return null
  return (
    <ErrorContainer id={id} accessibilityLiveRegion="polite">
      {iconLeft ? <Image source={images.WARNING} /> : null}
      <ErrorText size="xsmall" hasIcon={hasIcon} iconLeft={iconLeft}>
        {text}
      </ErrorText>
      {hasIcon ? <Image source={images.WARNING} /> : null}
    </ErrorContainer>
  )
}
