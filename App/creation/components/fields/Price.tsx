/*
 * Draws the price field for an article whose currency cannot be changed here. The currency is
 * looked up first, and usePrice then ties the input to the form.
 */
import {GBP} from '@/core/format/money'
import {useTexts} from '@/core/i18n/t'
import {useSelector} from '@/core/store/hooks'
import {getArticle} from '@/listing/state/article'
import {readAccount} from '@/profiles/state/account'
import {FormInput} from '@/ui/FormInput'
import {FieldFrame} from '../FieldFrame'
import {CurrencySymbol} from './CurrencySymbol'
import {usePrice} from './usePrice'

/** The price of something home-made, in the currency that it has or else in the user's. */
export function Price({articleId}: {articleId: number | null}) {
  const t = useTexts('components.articleCreate.price')
  const listing = useSelector((state) => getArticle(state, articleId ?? undefined))
  const preferred = useSelector((state) => readAccount(state, 'preferences', 'currency'))
  // An article that is found decides alone: if it has no currency the result is GBP, and the
  // user's preference counts only when there is no article.
  const {symbol, input} = usePrice((listing ? listing.value?.currency : preferred) ?? GBP)
  return (
    <FieldFrame>
      <FormInput {...input} label={t('title')} maxLength={5} prefixInput={<CurrencySymbol>{symbol}</CurrencySymbol>} />
    </FieldFrame>
  )
}
