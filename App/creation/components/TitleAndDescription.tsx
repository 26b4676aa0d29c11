/*
 * Renders the title and description inputs of the listing form, with wording that follows the
 * chosen kind. Values and errors come from the form in the store, and each change of text is
 * dispatched straight back to it, so no copy is kept here. Two tables map a kind to its
 * description placeholder and to the rule shown by the surrounding frame. An error on a field is
 * worded by whether its text is blank or was refused.
 */
import {type TextKey, useTranslator} from '@/core/i18n/t'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {Subcategory} from '@/listing/state/kinds'
import {FormInput} from '@/ui/FormInput'
import {readForm} from '../state/form'
import {setArticleField} from '../state/setArticleField'
import {FieldFrame} from './FieldFrame'

/**
 * Entries are optional, so a kind may be left out of a table. Readers must cope with undefined.
 */
type KindTexts = {readonly [Kind in Subcategory]?: TextKey}

/**
 * Both wanted kinds share these two keys, so food and products read the same.
 */
const WANTED = 'components.articleCreate.titleAndDescription.placeholder.wanted.product'
const WANTED_RULE = 'components.articleCreate.titleAndDescription.rules.wanted.product'

const PLACEHOLDERS: KindTexts = {
  [Subcategory.FREE_FOOD]: 'components.articleCreate.titleAndDescription.placeholder.free.food',
  [Subcategory.FREE_PRODUCT]: 'components.articleCreate.titleAndDescription.placeholder.free.product',
  [Subcategory.WANTED_PRODUCT]: WANTED,
  [Subcategory.WANTED_FOOD]: WANTED,
  [Subcategory.BORROW]: 'components.articleCreate.titleAndDescription.placeholder.borrow',
  [Subcategory.SELL_PRODUCT]: 'components.articleCreate.titleAndDescription.placeholder.sell.product',
}

/**
 * Kinds without an entry, such as `FREE_FOOD`, give the frame an undefined rule.
 */
const RULES: KindTexts = {
  [Subcategory.WANTED_PRODUCT]: WANTED_RULE,
  [Subcategory.WANTED_FOOD]: WANTED_RULE,
  [Subcategory.BORROW]: 'components.articleCreate.titleAndDescription.rules.borrow',
}

/** The service refuses more than what is missing, such as a text that is too long. */
const reasonFor = (text?: string | null) => (text?.trim() ? 'refused' : 'blank')

export function TitleAndDescription() {
  const {t} = useTranslator()
  const dispatch = useDispatch()
  const kind = useSelector((state) => readForm(state, 'category'))
  const title = useSelector((state) => readForm(state, 'title'))
  const description = useSelector((state) => readForm(state, 'description'))
  // Looks up the key for the current kind and translates it only if there is one. For
  // `SELL_PRODUCT` this yields a placeholder from `PLACEHOLDERS` but undefined from `RULES`.
  const textOf = (texts: KindTexts) => texts[kind] && t(texts[kind])
  return (
    <FieldFrame rule={textOf(RULES)}>
      <FormInput
        testID="title"
        label={t('components.articleCreate.titleAndDescription.title')}
        placeholder={
          kind === Subcategory.SELL_PRODUCT ? t('components.articleCreate.title.placeholder.sell.product') : undefined
        }
        errorText={title.error ? t(`global.error.article.title.${reasonFor(title.value)}`) : undefined}
        value={title.value ?? ''}
        hasValue={Boolean(title.value)}
        onChangeText={(text) => dispatch(setArticleField('title', text))}
      />
      <FormInput
        testID="description"
        label={t('components.articleCreate.titleAndDescription.description')}
        placeholder={textOf(PLACEHOLDERS)}
        errorText={
          description.error ? t(`global.error.article.description.${reasonFor(description.value)}`) : undefined
        }
        value={description.value ?? ''}
        hasValue={Boolean(description.value)}
        onChangeText={(text) => dispatch(setArticleField('description', text))}
        multiline
        smallMarginBottom
      />
    </FieldFrame>
  )
}
