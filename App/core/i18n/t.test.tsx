/*
 * Checks that components get stable lookup functions, wait for the texts while they load, and that
 * wrong keys are refused both by the compiler and at run time.
 */
import {act, render, renderAsync, screen} from '@testing-library/react-native'
import i18next from 'i18next'
import {Suspense} from 'react'
import {Text, View} from 'react-native'
import {isTextKey, type KeyBelow, type TextKey, useTexts, useTranslator} from './t'

const seen = new Set<unknown>()

function Confirmation({value}: {value: string}) {
  const text = useTexts('components.verificationModal.confirm', {value})
  const lookUp = useTexts('global.time.day')
  // `text` is left out because `useTexts` wraps the shared function anew at each drawing when it
  // is given values. The set keeps one entry for each distinct function, so two drawings with the
  // same pair leave 2, and a renewed pair makes 4.
  seen.add(lookUp).add(useTranslator().t)
  return (
    <Text>
      {text('WhatsApp')} {lookUp('pluralise', {count: 2})}
    </Text>
  )
}

test('a component gets the same functions at each drawing, until the texts change', async () => {
  seen.clear()
  const {rerender} = render(<Confirmation value="+44 1" />)
  rerender(<Confirmation value="+44 2" />)
  expect(screen.getByText('Enter the 6-digit code we provided to +44 2 via WhatsApp. 2 days')).toBeOnTheScreen()
  expect(seen.size).toBe(2)

  i18next.addResource('en', 'translation', 'global.time.day.pluralise_other', '{{count}} días')
  // Adding a text does not renew the translator. Choosing the same language again does, through
  // the `languageChanged` event.
  await act(() => i18next.changeLanguage('en'))
  expect(screen.getByText(/ 2 días$/)).toBeOnTheScreen()
  expect(seen.size).toBe(4)
})

test('nothing is drawn while the texts load', async () => {
  // Set by hand, this makes the hook suspend until `initialized` is emitted below.
  i18next.isInitializing = true
  await renderAsync(
    <View>
      <Suspense fallback={<Text>waiting</Text>}>
        <Confirmation value="" />
      </Suspense>
    </View>,
  )
  expect(screen.getByText('waiting')).toBeOnTheScreen()
  i18next.isInitializing = false
  await act(async () => i18next.emit('initialized'))
  expect(screen.getByText(/^Enter/)).toBeOnTheScreen()
})

// The second key is found through its plural forms, as `isTextKey` looks it up with a count of 1.
test.each(['sortOrder.newest', 'global.time.day.pluralise'])('"%s" names a text', (key) => {
  expect(isTextKey(key)).toBe(true)
})

const group = 'scenes.login' as const
const ending = 'titel' as const
const wrong: TextKey[] = [
  // @ts-expect-error: the type check fails once one of these compiles.
  'scenes.login.titel',
  // @ts-expect-error
  `${group}.${ending}`,
  // @ts-expect-error
  group,
]
// @ts-expect-error
const wrongBelow: KeyBelow<typeof group> = ending

// `group` does exist in the table, but as a group of texts, which `isTextKey` does not accept.
test('a misspelt key is none, neither for the compiler nor while the app runs', () => {
  expect([...wrong, `${group}.${wrongBelow}`].filter(isTextKey)).toEqual([])
})
