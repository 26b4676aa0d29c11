/*
 * Draws one filter as a row of chips and does not remember the choice. A press hands the value of
 * the option to the owner, and the mark moves once the owner passes that value back in.
 */
import {StyleSheet, View} from 'react-native'
import {Chip} from '@/ui/Chip'
import {ChipGroup} from '@/ui/ChipGroup'
import {Image} from '@/ui/Image'
import type {Picture} from '@/ui/picture'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import type {FilterOption} from '../../state/filterOptions'

/**
 * Gives undefined for an option without a picture. The styles are declared further down, which
 * works because they are read only when chips are drawn.
 */
const icon = (picture?: Picture) => picture && <Image source={picture} resizeMode="contain" style={styles.icon} />

export interface FilterChipsProps {
  label?: string
  options: readonly FilterOption[]
  /**
   * A value that matches none of the options leaves every chip inactive.
   */
  value?: string
  onSelect: (value: string) => void
  scroll?: boolean
}

/** One filter: its name, and a chip for each choice. */
export const FilterChips = ({label, options, value, onSelect, scroll = true}: FilterChipsProps) => (
  <View role="group" aria-label={label} style={styles.filter}>
    {label ? (
      <Text weight="medium" style={styles.label}>
        {label}
      </Text>
    ) : null}
    <ChipGroup scroll={scroll}>
      {options.map((option) => (
        <Chip
          key={option.value}
          isActive={option.value === value}
          icon={icon(option.icon)}
          activeIcon={icon(option.iconSelected)}
          onPress={() => onSelect(option.value)}
        >
          {option.label}
        </Chip>
      ))}
    </ChipGroup>
  </View>
)

const styles = StyleSheet.create({
  filter: {gap: metrics.halfSpacing, paddingTop: metrics.oneAndAHalfSpacing},
  label: {marginHorizontal: metrics.spacing},
  icon: {width: 16, height: 16, marginRight: metrics.halfSpacing},
})
