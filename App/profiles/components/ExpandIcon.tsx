/*
 * Shows a minus while a section is open and a plus while closed.
 */
import {Image} from '@/ui/Image'
import {MINUS_GREY, PLUS_GREY} from '@/ui/images'

export const ExpandIcon = ({isExpanded}: {isExpanded: boolean}) => (
  <Image source={isExpanded ? MINUS_GREY : PLUS_GREY} style={{width: 24, height: 24}} />
)
