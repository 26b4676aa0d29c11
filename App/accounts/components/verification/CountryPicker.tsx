/*
 * Shows a sheet with a search field over a list of countries, one of which is marked.
 * useCountryChoice supplies the search text, the rows found, the marked code and its position;
 * typing, arrow keys and presses on rows act on them through find, move and mark. Nothing reaches
 * the parent until the user confirms, by the bar or the keyboard's submit key. The sheet is
 * visible for as long as it is mounted, so the parent has to remove it after onConfirm or
 * onCancel.
 */
import {type ComponentRef, useRef} from 'react'
import {StyleSheet, type TextInput, View} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {Flag} from '@/platform/flag'
import {PlatformModal} from '@/platform/modal'
import {callingCode} from '@/platform/phoneNumbers'
import {Image} from '@/ui/Image'
import {Input} from '@/ui/Input'
import {ROUND_CHECK} from '@/ui/images'
import {EndingAtKeyboard} from '@/ui/KeyboardSafeView'
import {FlatList, type ListHandle} from '@/ui/List'
import {Pressable} from '@/ui/Pressable'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'
import {theme} from '@/ui/theme/theme'
import type {Country} from '../../state/countries'
import {useCountryChoice} from '../../state/useCountryChoice'

/**
 * Shared by the row's style, the list's layout and the scrolling by keys. Rows must be exactly
 * this high, or the list would scroll to the wrong places.
 */
const ROW_HEIGHT = 52
/** Rows that stay in sight above the marked one. */
const ROWS_ABOVE = 2

/**
 * Gives the list a row's place without measuring it, so that it can start at a row that has not
 * been rendered: row 10 begins at 520.
 */
const layoutOf = (_: unknown, index: number) => ({length: ROW_HEIGHT, offset: ROW_HEIGHT * index, index})

interface RowProps {
  country: Country
  isMarked: boolean
  onPress: () => void
}

/**
 * Acts as a radio button, because one row is marked at a time. The box for the check keeps its
 * width when it is empty, so the calling codes stay in line.
 */
const CountryRow = ({country: {code, name}, isMarked, onPress}: RowProps) => (
  <Pressable
    accessibilityRole="radio"
    aria-checked={isMarked}
    accessibilityLabel={`${name} ${callingCode(code)}`}
    onPress={onPress}
    style={[styles.row, isMarked && styles.marked]}
  >
    <Flag country={code} width={27} />
    <Text numberOfLines={1} weight={isMarked ? 'medium' : 'family'} style={styles.name}>
      {name}
    </Text>
    <Text color="darkGrey">{callingCode(code)}</Text>
    <View style={styles.check}>{isMarked && <Image source={ROUND_CHECK} style={styles.checkIcon} />}</View>
  </Pressable>
)

interface CountryPickerProps {
  country: string
  /**
   * Gets the marked country's code, even if it is the one the sheet was opened with.
   */
  onConfirm: (country: string) => void
  onCancel: () => void
}

/** A sheet with every country, found by name or calling code. */
export function CountryPicker({country, onConfirm, onCancel}: CountryPickerProps) {
  const t = useTexts('components.telephoneInput')
  const {search, found, marked, position, mark, find, move} = useCountryChoice(country)
  const list = useRef<ListHandle>(null)
  // Focused from onShow, once the modal is on the screen and the field can take the focus.
  const field = useRef<ComponentRef<typeof TextInput>>(null)
  const confirm = () => onConfirm(marked)

  // Moves the mark with the arrow keys while the focus stays in the search field, so people can
  // type, step and submit without leaving it.
  function pressKey(event: {preventDefault: () => void; nativeEvent: {key: string}}) {
    // Other keys find undefined and leave at the next line, so ordinary typing is untouched.
    const by = {ArrowDown: 1, ArrowUp: -1}[event.nativeEvent.key]
    if (!by) return
    // In a browser the arrow keys would otherwise also send the caret to the start or end of the
    // text.
    event.preventDefault()
    move(by)
    // `position` is still the value of this render, from before the move, so the step is added by
    // hand. Arrow down from position 10 scrolls to (10 + 1 - 2) * 52 = 468, which leaves two rows
    // in sight above the marked one.
    list.current?.scrollToOffset({offset: (position + by - ROWS_ABOVE) * ROW_HEIGHT, animated: false})
  }

  // The list gets the mark as extraData, because `found` can stay the same when only the mark
  // moves and the rows would then not be drawn again. The starting index is held at zero or more:
  // position 1 gives max(1 - 2, 0) = 0. Handled taps let a row react to the first press while the
  // keyboard is open.
  return (
    <PlatformModal
      visible
      animationType="slide"
      accessibilityLabel={t('country')}
      onShow={() => field.current?.focus()}
      onRequestClose={onCancel}
    >
      <EndingAtKeyboard>
        <View style={styles.sheet}>
          <View style={styles.bar}>
            <BarButton label={t('cancel')} onPress={onCancel} />
            <Text weight="medium">{t('country')}</Text>
            <BarButton strong label={t('confirm')} onPress={confirm} />
          </View>
          <View style={styles.search}>
            <Input
              getInputRef={field}
              autoCorrect={false}
              value={search}
              onChangeText={find}
              onKeyPress={pressKey}
              onSubmitEditing={confirm}
              placeholder={t('search')}
              accessibilityLabel={t('search')}
            />
          </View>
          <FlatList
            flatlistRef={list}
            data={found}
            extraData={marked}
            keyExtractor={({code}) => code}
            getItemLayout={layoutOf}
            initialScrollIndex={Math.max(position - ROWS_ABOVE, 0)}
            keyboardShouldPersistTaps="handled"
            renderItem={({item}) => (
              <CountryRow country={item} isMarked={item.code === marked} onPress={() => mark(item.code)} />
            )}
            ListEmptyComponent={
              <Text align="center" color="darkGrey" first>
                {t('noCountry')}
              </Text>
            }
          />
        </View>
      </EndingAtKeyboard>
    </PlatformModal>
  )
}

const BarButton = ({label, strong, onPress}: {label: string; strong?: boolean; onPress: () => void}) => (
  <Pressable accessibilityLabel={label} onPress={onPress} style={styles.barButton}>
    <Text weight={strong ? 'bold' : 'family'} hexColor={theme.linkColor}>
      {label}
    </Text>
  </Pressable>
)

/**
 * The sheet is centred and no wider than the widescreen limit, so rows do not stretch across a
 * broad window.
 */
const styles = StyleSheet.create({
  sheet: {flex: 1, alignSelf: 'center', width: '100%', maxWidth: metrics.widescreen.minWidth},
  bar: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  barButton: {padding: metrics.spacing},
  search: {paddingHorizontal: metrics.spacing, paddingBottom: metrics.spacing},
  row: {flexDirection: 'row', alignItems: 'center', height: ROW_HEIGHT, paddingHorizontal: metrics.spacing},
  marked: {backgroundColor: colors.tonal.paleLilac_50},
  name: {flex: 1, marginHorizontal: metrics.threeQuarterSpacing},
  check: {width: 20, marginLeft: metrics.threeQuarterSpacing},
  checkIcon: {width: 20, height: 20},
})
