/*
 * Joins a country button and a text field into one input for a phone number. usePhoneInput holds
 * the rules for country and text and is given the parent's value and callback; the state kept here
 * is only whether the picker is open. Typing goes to setText, and a country confirmed in the
 * picker goes through `choose` to setCountry.
 */
import {useState} from 'react'
import {StyleSheet, TextInput, View} from 'react-native'
import {useTranslator} from '@/core/i18n/t'
import {Flag} from '@/platform/flag'
import {callingCode, type PhoneNumber} from '@/platform/phoneNumbers'
import {ringElsewhere, ringOnRowRule} from '@/ui/focusRing'
import {inputStyles} from '@/ui/formFieldStyles'
import {Image} from '@/ui/Image'
import {images} from '@/ui/images'
import {Pressable} from '@/ui/Pressable'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {FLAG_OFFSET, metrics} from '@/ui/theme/metrics'
import {getCountryName} from '../../state/countries'
import {usePhoneInput} from '../../state/usePhoneInput'
import {CountryPicker} from './CountryPicker'

interface PhoneInputProps {
  /**
   * Handed to usePhoneInput with value and onChange. The country on show is the one that the hook
   * returns, not this prop.
   */
  initialCountry: string
  /** The last valid number in the international form, or nothing. It never takes away what is being typed. */
  value: string
  onChange: (number: PhoneNumber) => void
  accessibilityLabel: string
  /**
   * Colours the line under the row and nothing more; the message is left to the parent.
   */
  error?: boolean
}

/** A phone number with the country it belongs to. */
export function PhoneInput({accessibilityLabel, error, ...options}: PhoneInputProps) {
  const {t} = useTranslator()
  const [isChoosing, setIsChoosing] = useState(false)
  const {country, text, setCountry, setText} = usePhoneInput(options)
  // Worked out from the current country on every render, so the flag, the code and the spoken name
  // change together.
  const code = callingCode(country)
  const countryName = getCountryName(country, t)

  // Confirming has to close the picker as well, since it stays up while isChoosing is true.
  // Cancelling only closes it, which leaves the country as it was.
  function choose(next: string) {
    setIsChoosing(false)
    setCountry(next)
  }
  // The button shows no more than a flag and a code, so its spoken label adds the country's name.
  // The picker is mounted anew each time it opens and starts from the country chosen at that
  // moment.
  return (
    <View {...ringOnRowRule} style={[styles.row, error && styles.wrong]}>
      <Pressable
        accessibilityLabel={`${t('components.telephoneInput.country')}: ${countryName} ${code}`}
        onPress={() => setIsChoosing(true)}
        style={styles.country}
      >
        <Flag country={country} width={27} />
        <Image source={images.DOWN_ARROW} style={styles.arrow} />
        <Text size="medium">{code}</Text>
      </Pressable>
      <TextInput
        {...ringElsewhere}
        autoFocus
        value={text}
        onChangeText={setText}
        keyboardType="phone-pad"
        autoComplete="tel"
        textContentType="telephoneNumber"
        accessibilityLabel={accessibilityLabel}
        style={[styles.number, inputStyles]}
      />
      {isChoosing && <CountryPicker country={country} onConfirm={choose} onCancel={() => setIsChoosing(false)} />}
    </View>
  )
}

/**
 * `wrong` follows `row` in the style array so that its border colour wins. The zero minWidth lets
 * the number field shrink in a narrow row, where a browser would otherwise keep a text input at
 * its natural width.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    marginVertical: metrics.halfSpacing,
    borderBottomWidth: 1,
    borderBottomColor: metrics.colors.lightGrey,
  },
  wrong: {borderBottomColor: colors.system.errorBackground},
  country: {flexDirection: 'row', alignItems: 'center', height: metrics.button.mediumHeight, marginRight: FLAG_OFFSET},
  arrow: {width: 10, height: 6, marginHorizontal: metrics.halfSpacing},
  number: {
    flex: 1,
    minWidth: 0,
    height: metrics.button.mediumHeight,
    fontFamily: metrics.fonts.family,
    fontSize: metrics.fontSizes.medium,
    color: metrics.colors.dark,
  },
})
