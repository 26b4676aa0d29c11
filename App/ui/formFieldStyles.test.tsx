/*
 * Renders fields with various flags and compares the resulting styles, which fixes the flag that
 * wins when several are set.
 */
import {render, screen} from '@testing-library/react-native'
import {FormField} from './FormField'
import {TextInput} from './formFieldStyles'

// Each style lists only the properties that matter to its row. Error beats hasValue, and plain
// beats error. A padding for one side leaves the field's own 8 above and 4 beside the text.
test.each([
  ['empty', {}, {borderBottomWidth: 1, borderBottomColor: '#E3E3E3'}],
  ['filled', {hasValue: true}, {borderBottomColor: '#00A69C'}],
  ['filled and wrong', {hasValue: true, error: true}, {borderBottomColor: '#D4351C'}],
  ['plain and wrong', {plain: true, error: true}, {borderBottomWidth: 0}],
  ['padded', {style: {padding: 12}}, {paddingTop: 12, paddingHorizontal: 12, paddingBottom: 12}],
  ['padded below', {style: {paddingBottom: 8}}, {paddingTop: 8, paddingHorizontal: 4, paddingBottom: 8}],
  ['long', {multiline: true}, {minHeight: 36, maxHeight: 122}],
])('a field that is %s shows it', (_, props, style) => {
  render(<TextInput testID="field" {...props} />)
  expect(screen.getByTestId('field')).toHaveStyle(style)
})

test.each([
  [{}, {marginTop: 0, marginBottom: 32}],
  [
    {smallMarginBottom: true, marginTop: true},
    {marginTop: 16, marginBottom: 16},
  ],
])('a form field with %j keeps its distance', (flags, style) => {
  render(<FormField label="Title" {...flags} />)
  // The outermost element is the one that must carry the margins.
  expect(screen.toJSON()).toHaveStyle(style)
})
