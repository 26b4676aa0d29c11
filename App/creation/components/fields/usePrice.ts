/*
 * Ties the form's price to a text input: it reads text and error, turns the error code into a
 * sentence and sends each edit back to the form.
 */
import {conversionOf, formatPrice, getCurrencies} from '@/core/format/money'
import {useTranslator} from '@/core/i18n/t'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {readForm} from '../../state/form'
import {numberBehind} from '../../state/mapArticleServerErrors'
import {setArticleField} from '../../state/setArticleField'

/** The price as it is typed, with what is wrong with it, and the symbol of its currency. */
export function usePrice(currencyCode: string) {
  const {t} = useTranslator()
  const dispatch = useDispatch()
  const {value, error} = useSelector((state) => readForm(state, 'price'))
  // Partial, since the code may be any string: an unknown one finds nothing here, and the symbol
  // is then that of GBP.
  const currencies: Partial<Record<string, {symbol: string}>> = getCurrencies(t)

  const errorText = () => {
    if (error?.includes('BELOW_MINIMUM')) {
      // The error text carries the minimum as a number, hence the search with includes above.
      // Dividing by the conversion puts it in the shown currency: 1 with a conversion of 0.5
      // becomes 2.
      const minimum = formatPrice(numberBehind(error) / conversionOf(currencyCode), currencyCode)
      return t('global.error.article.price.belowMinimum', {minimum})
    }
    if (error === 'PRICE_BLANK') return t('global.error.article.price.blank')
    return error === 'PRICE_INVALID' ? t('global.error.article.price.invalid') : undefined
  }
  return {
    symbol: (currencies[currencyCode] ?? getCurrencies(t).GBP).symbol,
    input: {
      testID: 'price',
      keyboardType: 'decimal-pad',
      value: value ?? '',
      hasValue: Boolean(value),
      errorText: errorText(),
      onChangeText: (text: string) => dispatch(setArticleField('price', text)),
    } as const,
  }
}
