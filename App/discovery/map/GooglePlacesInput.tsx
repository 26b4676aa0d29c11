import {memo, useState} from 'react'
import {StyleSheet, TextInput} from 'react-native'
import styled from 'styled-components/native'
import {useTexts, useTranslator} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {isIOS} from '@/platform/checks'
import type {Place} from '@/platform/places/types'
import {inputStyles} from '@/ui/formFieldStyles'
import {Image} from '@/ui/Image'
import {ICON_SEARCH_BLACK, ROUND_CLOSE} from '@/ui/images'
import {Pressable} from '@/ui/Pressable'
import {Text} from '@/ui/Text'
import {Toast} from '@/ui/Toast'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'
import {FLOATING_SHADOW} from './constants'
import {usePlaceSearch} from './usePlaceSearch'

const log = logger('app:components:google-places-input')

const Box = styled.View`
  margin: 10px;
`
const Field = styled.View`
  flex-direction: row;
  align-items: center;
  padding: ${metrics.quarterSpacing}px ${metrics.halfSpacing}px;
  border-radius: 50px;
  background-color: ${colors.base.greySoft};
`
const Icon = styled(Image)`
  width: 24px;
  height: 24px;
`
const Suggestions = styled.View`
  margin-top: ${metrics.halfSpacing}px;
  overflow: hidden;
  border-radius: ${metrics.borderRadius.large}px;
  background-color: ${colors.base.white};
`
const Row = styled(Pressable)<{$active: boolean}>`
  padding: ${metrics.threeQuarterSpacing}px ${metrics.spacing}px;
  background-color: ${({$active}) => ($active ? colors.tonal.paleLilac_50 : colors.base.white)};
`

interface Props {
  /** Rejects when the place cannot be found. */
  onChoose: (place: Place) => Promise<void>
}

/** What the field and its suggestions do. The keyboard moves through the suggestions in browsers. */
function usePlacesInput({onChoose}: Props) {
  const {t} = useTranslator()
  const [text, setText] = useState('')
  const [isOpen, setIsOpen] = useState(false)
  const [active, setActive] = useState(0)
  const [isFocused, setIsFocused] = useState(false)
  const places = usePlaceSearch(isOpen ? text : '')

  async function choose(place?: Place) {
    if (!place) return
    setText(place.name)
    setIsOpen(false)
    try {
      await onChoose(place)
    } catch (failure) {
      log('Place not found', failure)
      Toast.show({type: 'successToast', text1: t('global.error.tryAgain')})
      setIsOpen(true)
    }
  }

  function edit(next: string) {
    setText(next)
    setIsOpen(true)
    setActive(0)
  }

  function pressKey(event: {preventDefault: () => void; nativeEvent: {key: string}}) {
    const {key} = event.nativeEvent
    if (key === 'Escape') setIsOpen(false)
    const step = key === 'ArrowDown' ? 1 : key === 'ArrowUp' ? -1 : 0
    if (!step || !places.length) return
    event.preventDefault()
    setActive((active + step + places.length) % places.length)
  }

  return {text, edit, places, active, isFocused, setIsFocused, choose, pressKey}
}

/** The search box over a map. Drawn once: nothing that its owner does may reset what the user types. */
export const GooglePlacesInput = memo(
  function GooglePlacesInput(props: Props) {
    const t = useTexts('components.setLocation')
    const {text, edit, places, active, isFocused, setIsFocused, choose, pressKey} = usePlacesInput(props)
    const placeholder = t('searchPlaceholder')
    return (
      <Box>
        <Field style={isFocused ? styles.focused : styles.raised}>
          <Icon source={ICON_SEARCH_BLACK} />
          <TextInput
            value={text}
            onChangeText={edit}
            onKeyPress={pressKey}
            onFocus={() => setIsFocused(true)}
            onBlur={() => setIsFocused(false)}
            onSubmitEditing={() => choose(places[active])}
            placeholder={placeholder}
            accessibilityLabel={placeholder}
            placeholderTextColor={colors.base.greyDark}
            selectionColor={isIOS() ? colors.core.primary : undefined}
            returnKeyType="search"
            autoCorrect={false}
            style={[styles.input, inputStyles]}
          />
          {text !== '' && (
            <Pressable accessibilityLabel={t('clear')} onPress={() => edit('')}>
              <Icon source={ROUND_CLOSE} />
            </Pressable>
          )}
        </Field>
        {places.length > 0 && (
          <Suggestions style={styles.raised}>
            {places.map((place, index) => (
              <Row key={place.id} $active={index === active} onPress={() => choose(place)}>
                <Text>{place.name}</Text>
                {place.area !== '' && (
                  <Text size="small" hexColor={colors.base.greyDark}>
                    {place.area}
                  </Text>
                )}
              </Row>
            ))}
          </Suggestions>
        )}
      </Box>
    )
  },
  () => true,
)

const styles = StyleSheet.create({
  raised: {boxShadow: FLOATING_SHADOW},
  focused: {boxShadow: `0 0 0 2px ${colors.core.primary}, ${FLOATING_SHADOW}`},
  input: {
    flex: 1,
    minWidth: 0,
    height: 35,
    marginHorizontal: metrics.halfSpacing,
    fontFamily: metrics.fonts.family,
    fontSize: metrics.fontSizes.small,
    color: colors.base.black,
  },
})
