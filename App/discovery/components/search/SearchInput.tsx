import {type ComponentRef, useRef, useState} from 'react'
import {StyleSheet, TextInput, View} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {isIOS, isWeb} from '@/platform/checks'
import {Image} from '@/ui/Image'
import {ICON_SEARCH_BLACK, ROUND_CLOSE} from '@/ui/images'
import {Pressable} from '@/ui/Pressable'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'
import {useEffectOnce} from '@/ui/useEffectOnce'
import {clearSearch, lastTerms, MAX_SEARCH_LENGTH, search} from '../../state/searchActions'

const log = logger('app:components:search:input')

/** A field that takes the keyboard while its screen still slides in stops the slide. */
const FOCUS_DELAY = 300

/** Where people type what they look for. The search starts when they say so. */
export function SearchInput({autoFocus}: {autoFocus?: boolean}) {
  const t = useTexts('components.search.input')
  const dispatch = useDispatch()
  const [value, setValue] = useState(useSelector(lastTerms))
  const field = useRef<ComponentRef<typeof TextInput>>(null)

  useEffectOnce(() => {
    if (!autoFocus) return
    const timer = setTimeout(() => field.current?.focus(), FOCUS_DELAY)
    return () => clearTimeout(timer)
  })

  const clear = () => {
    log('Clearing search...')
    dispatch(clearSearch())
    setValue('')
    field.current?.focus()
  }
  return (
    <View style={styles.row}>
      <TextInput
        ref={field}
        value={value}
        onChangeText={setValue}
        onSubmitEditing={() => dispatch(search({terms: value}))}
        accessibilityLabel={t('accessibilityLabel')}
        role="searchbox"
        placeholder={t('placeholder')}
        placeholderTextColor={metrics.colors.darkGrey}
        selectionColor={isIOS() ? colors.core.primary : undefined}
        enablesReturnKeyAutomatically
        autoCapitalize="none"
        returnKeyType="search"
        maxLength={MAX_SEARCH_LENGTH}
        style={styles.input}
      />
      <Image source={ICON_SEARCH_BLACK} style={styles.icon} />
      {value !== '' && (
        <Pressable accessibilityLabel={t('clear')} onPress={clear} style={styles.clear}>
          <Image source={ROUND_CLOSE} style={styles.cross} />
        </Pressable>
      )}
    </View>
  )
}

// The field is the whole pill, so that its frame of focus is, too; the pictures lie over its ends.
const PICTURE = 24
const END = metrics.halfSpacing + PICTURE + metrics.quarterSpacing
const picture = {position: 'absolute', width: PICTURE, height: PICTURE} as const

const styles = StyleSheet.create({
  row: {justifyContent: 'center', height: 40},
  icon: {...picture, left: metrics.halfSpacing, pointerEvents: 'none'},
  clear: {position: 'absolute', right: 0, padding: metrics.halfSpacing},
  cross: {width: PICTURE, height: PICTURE},
  input: {
    height: '100%',
    paddingVertical: 0,
    paddingHorizontal: END,
    borderRadius: 40,
    backgroundColor: colors.base.greySoft,
    fontFamily: metrics.fonts.family,
    // Phones zoom a page into a field with smaller letters.
    fontSize: isWeb() ? metrics.fontSizes.normal : metrics.fontSizes.small,
    color: metrics.colors.dark,
  },
})
