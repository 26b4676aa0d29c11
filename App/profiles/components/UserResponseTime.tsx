/*
 * Turns a user's response time in seconds into a translated sentence, drawn in a dark colour by
 * default.
 */
import {getResponseTime} from '@/core/format/time'
import {useTranslator} from '@/core/i18n/t'
import {Text, type TextProps} from '@/ui/Text'
import {useUser} from '../state/useUser'

type UserResponseTimeProps = {id: number} & Pick<TextProps, 'size' | 'weight' | 'color'>

/** How soon somebody usually answers, once that is known. */
export function UserResponseTime({id, color = 'dark', ...look}: UserResponseTimeProps) {
  const {t} = useTranslator()
  const seconds = useUser(id)?.statistics?.['response-time']
  // Tests the type and not the truth of the value, so that 0 seconds still counts as an answer
  // time.
  if (typeof seconds !== 'number') return null
  return (
    <Text color={color} {...look}>
      {t('components.userResponseTime.responseTime', {responseTime: getResponseTime(seconds, t)})}
    </Text>
  )
}
