/*
 * Shows a checkbox whose tick is kept in the form's registered field, with wording that depends on
 * the category. A press dispatches the opposite value, and the field's error decides whether a
 * message appears.
 */
import {StyleSheet} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {isBorrow} from '@/listing/state/kinds'
import {Checkbox} from '@/ui/Checkbox'
import {Layout} from '@/ui/Layout'
import {metrics} from '@/ui/theme/metrics'
import {isUpdating, readForm} from '../../state/form'
import {setArticleField} from '../../state/setArticleField'

/** What people confirm before they lend something, or sell food that they have made. */
export function Registered() {
  const t = useTexts('components.articleCreate.registered')
  const dispatch = useDispatch()
  const {value, error} = useSelector((state) => readForm(state, 'registered'))
  // The result is a prefix for translation keys: a category for borrowing reads borrow.text,
  // borrow.label and borrow.error, any other made.text and so on.
  const kind = useSelector((state) => (isBorrow(readForm(state, 'category')) ? 'borrow' : 'made'))
  const isStored = useSelector(isUpdating)
  // Must stay below the selectors, since hooks may not be skipped between renders.
  if (isStored) return null
  return (
    <Layout.MaxWidth style={styles.field}>
      <Checkbox
        label={t(`${kind}.text`)}
        accessibilityLabel={t(`${kind}.label`)}
        isSelected={value === true}
        error={error === 'NOT_REGISTERED' ? t(`${kind}.error`) : undefined}
        onPress={() => dispatch(setArticleField('registered', !value))}
      />
    </Layout.MaxWidth>
  )
}

const styles = StyleSheet.create({field: {padding: metrics.spacing, paddingTop: metrics.oneAndAHalfSpacing}})
