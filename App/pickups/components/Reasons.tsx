import {useTranslator} from '@/core/i18n/t'
import {getReasons, type ReasonType} from '@/pickups/state/reasons'
import {Choices} from './panel/Choices'

interface ReasonsProps {
  /** The question that they answer. */
  title: string
  reasonType: ReasonType
  selectedOption?: string
  onChange: (value: string) => void
}

/** Why a sale does not go on. */
export function Reasons({reasonType, ...props}: ReasonsProps) {
  const {t} = useTranslator()
  return <Choices {...props} options={getReasons(reasonType, t)} />
}
