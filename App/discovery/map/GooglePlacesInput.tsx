/*
 * Lets the user type a place, pick a suggestion and hand it to the owner. `usePlacesInput` holds
 * the state: each edit opens the list, and the open list is what lets the text reach the place
 * search. A press on a suggestion or submitting the field ends in `choose`, which closes the list
 * first and opens it again if the owner rejects the place. The component below it only draws that
 * state and forwards events.
 */
import {memo, useState} from 'react'
import {StyleSheet, TextInput, View} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {tellFailure} from '@/core/tellFailure'
import {isIOS} from '@/platform/checks'
import type {Place} from '@/platform/places/types'
import {ringElsewhere} from '@/ui/focusRing'
import {inputStyles} from '@/ui/formFieldStyles'
import {Image} from '@/ui/Image'
import {ICON_SEARCH_BLACK, ROUND_CLOSE} from '@/ui/images'
import {Pressable} from '@/ui/Pressable'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'
import {FLOATING_SHADOW} from './constants'
import {usePlaceSearch} from './usePlaceSearch'

const log = logger('app:components:google-places-input')

interface Props {
  /** Rejects when the place cannot be found. */
  onChoose: (place: Place) => Promise<void>
}

/** What the field and its suggestions do. The keyboard moves through the suggestions in browsers. */
function usePlacesInput({onChoose}: Props) {
  const [text, setText] = useState('')
  const [isOpen, setIsOpen] = useState(false)
  // Index of the highlighted suggestion, which is also the one that submitting the field chooses.
  const [active, setActive] = useState(0)
  const [isFocused, setIsFocused] = useState(false)
  // The typed text reaches the search only while the list is open. Without that condition, putting
  // a chosen name in the field would look that name up again.
  const places = usePlaceSearch(isOpen ? text : '')

  async function choose(place?: Place) {
    // Submitting passes `places[active]`, which is undefined when there are no suggestions.
    if (!place) return
    // Name and closed list are set before the wait, so the field answers at once even if the owner
    // takes long.
    setText(place.name)
    setIsOpen(false)
    try {
      await onChoose(place)
    } catch (failure) {
      log('Place not found', failure)
      tellFailure(failure)
      // The field still holds the chosen name, so the search resumes with it and the user can pick
      // another result.
      setIsOpen(true)
    }
  }

  function edit(next: string) {
    setText(next)
    setIsOpen(true)
    // The old index belonged to the previous results. Starting over at 0 makes submitting right
    // after typing take the first suggestion.
    setActive(0)
  }

  function pressKey(event: {preventDefault: () => void; nativeEvent: {key: string}}) {
    const {key} = event.nativeEvent
    // Closes the list but keeps the text; the next edit opens it again.
    if (key === 'Escape') setIsOpen(false)
    const step = key === 'ArrowDown' ? 1 : key === 'ArrowUp' ? -1 : 0
    // Other keys leave here untouched, so that typing still works, and the modulo below never
    // divides by zero.
    if (!step || !places.length) return
    // Keeps the browser from moving the text cursor with the same arrow key.
    event.preventDefault()
    // Wraps around at both ends. With 5 places, up from 0 gives (0 - 1 + 5) % 5 = 4, and down from
    // 4 gives (4 + 1 + 5) % 5 = 0. Without the added length, up from 0 would give -1.
    setActive((active + step + places.length) % places.length)
  }

  return {text, edit, places, active, isFocused, setIsFocused, choose, pressKey}
}

/** The search box over a map. Drawn once: nothing that its owner does may reset what the user types. */
export const GooglePlacesInput = memo(
  function GooglePlacesInput(props: Props) {
    const t = useTexts('components.setLocation')
    // The comparison at the end always says "equal", so these stay the props of the first render.
    // An `onChoose` that needs later values of its owner has to read them through something
    // stable, such as a ref.
    const {text, edit, places, active, isFocused, setIsFocused, choose, pressKey} = usePlacesInput(props)
    const placeholder = t('searchPlaceholder')
    return (
      <View style={styles.box}>
        <View style={[styles.field, isFocused ? styles.focused : styles.raised]}>
          <Image source={ICON_SEARCH_BLACK} style={styles.icon} />
          <TextInput
            {...ringElsewhere}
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
              <Image source={ROUND_CLOSE} style={styles.icon} />
            </Pressable>
          )}
        </View>
        {places.length > 0 && (
          <View style={[styles.suggestions, styles.raised]}>
            {places.map((place, index) => (
              <Pressable
                key={place.id}
                onPress={() => choose(place)}
                style={[styles.row, index === active && styles.active]}
              >
                <Text>{place.name}</Text>
                {place.area !== '' && (
                  <Text size="small" hexColor={colors.base.greyDark}>
                    {place.area}
                  </Text>
                )}
              </Pressable>
            ))}
          </View>
        )}
      </View>
    )
  },
  () => true,
)

/**
 * The field wears either `raised` or `focused`, so `focused` repeats the floating shadow next to
 * its 2px ring. `minWidth: 0` lets the input shrink beside the icons in browsers.
 */
const styles = StyleSheet.create({
  box: {margin: 10},
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: metrics.quarterSpacing,
    paddingHorizontal: metrics.halfSpacing,
    borderRadius: 50,
    backgroundColor: colors.base.greySoft,
  },
  icon: {width: 24, height: 24},
  suggestions: {
    marginTop: metrics.halfSpacing,
    overflow: 'hidden',
    borderRadius: metrics.borderRadius.large,
    backgroundColor: colors.base.white,
  },
  row: {paddingVertical: metrics.threeQuarterSpacing, paddingHorizontal: metrics.spacing},
  active: {backgroundColor: colors.tonal.paleLilac_50},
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
