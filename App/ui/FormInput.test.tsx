/*
 * Checks the name that screen readers get for a form field, the error text that comes and goes
 * below it, and the ref through which an owner reaches the field.
 */
import {render, screen} from '@testing-library/react-native'
import {type ComponentRef, createRef} from 'react'
import type {TextInput} from 'react-native'
import {FormInput, spokenLabel} from './FormInput'
import {Text} from './Text'
import {TextWithLink} from './TextWithLink'

// The role word is added only to a name built from the label; a spoken label of its own is used
// unchanged.
test.each([
  ['a text', 'Email', undefined, 'Email textbox'],
  ['an element', <Text key="label">Email</Text>, undefined, 'Email textbox'],
  ['a spoken label of its own', 'Email', 'Your address', 'Your address'],
])('a field labelled by %s is read out by it', (_, label, accessibilityLabel, spoken) => {
  render(<FormInput label={label} accessibilityLabel={accessibilityLabel} placeholder="Field" />)
  expect(screen.getByPlaceholderText('Field')).toHaveAccessibleName(spoken)
})

test('of a link in the label only the visible words are spoken', () => {
  // The element is unwrapped to its string, the marked part shrinks to "Price", and the rest stays
  // as it is.
  const label = <TextWithLink>{'||https://example.org/fees|Price|| in pounds'}</TextWithLink>
  expect(spokenLabel(label)).toBe('Price in pounds')
})

test('the error appears under the field and goes with its text', () => {
  render(<FormInput label="Email" errorText="Email address in use" />)
  expect(screen.getByText('Email address in use')).toBeOnTheScreen()
  screen.rerender(<FormInput label="Email" errorText="" />)
  expect(screen.queryByText('Email address in use')).toBeNull()
})

test('the owner gets hold of the field, to focus it', () => {
  // FormInput does not read this ref itself but passes it on to Input with its remaining props.
  const field = createRef<ComponentRef<typeof TextInput>>()
  render(<FormInput label="Email" getInputRef={field} />)
  expect(field.current).toHaveProperty('focus')
})
