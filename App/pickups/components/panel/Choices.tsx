import {alignment, RadioButton} from '@/ui/RadioButton'
import {RadioGroup} from '@/ui/RadioGroup'

export interface Option<Value extends string> {
  value: Value
  label: string
}

interface ChoicesProps<Value extends string> {
  /** What is chosen, for screen readers. */
  title: string
  options: readonly Option<Value>[]
  selectedOption?: Value
  onChange: (value: Value) => void
}

/** One of several answers, each with its mark at the end of the row. */
export const Choices = <Value extends string>({title, options, selectedOption, onChange}: ChoicesProps<Value>) => (
  <RadioGroup accessibilityLabel={title}>
    {options.map(({value, label}) => (
      <RadioButton
        key={value}
        alignment={alignment.RIGHT}
        label={label}
        isSelected={value === selectedOption}
        onPress={() => onChange(value)}
      />
    ))}
  </RadioGroup>
)
