/*
 * Draws the notes field of the listing form for whichever category is chosen. The category selects
 * both the stored notes and the wording, and typing dispatches a field change that comes back
 * through the selector as the new value.
 */
import {useTranslator} from '@/core/i18n/t'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {Subcategory} from '@/listing/state/kinds'
import {FormInput} from '@/ui/FormInput'
import {TextWithLink} from '@/ui/TextWithLink'
import {accessibilityRoles} from '@/ui/theme/names'
import {readForm} from '../state/form'
import {FieldFrame} from './FieldFrame'

/**
 * Shared by two kinds, and the fallback for a kind without an entry.
 */
const free = {label: 'free', placeholder: 'free'} as const
const TEXTS = {
  [Subcategory.FREE_FOOD]: free,
  [Subcategory.FREE_PRODUCT]: free,
  [Subcategory.WANTED_PRODUCT]: {label: 'free', placeholder: 'wanted'},
  [Subcategory.BORROW]: {label: 'borrow', placeholder: 'borrow'},
  [Subcategory.SELL_PRODUCT]: {label: 'sell', placeholder: 'sell'},
} as const

/** When things can be picked up, or how they are lent. Each kind of listing keeps its own notes. */
export function CollectionNotes() {
  const {t} = useTranslator()
  const dispatch = useDispatch()
  const kind = useSelector((state) => readForm(state, 'category'))
  // The kind is part of the path, so another category brings up its own notes, or undefined if it
  // has none yet.
  const notes = useSelector((state) => readForm(state, 'pickupTimes', kind))
  // Names only the current kind, and sends a null error so that a complaint does not outlast the
  // next edit.
  const change = (value: string) =>
    dispatch({type: ACTION_TYPES.ARTICLE_FIELD_CHANGE, payload: {pickupTimes: {[kind]: {value, error: null}}}})

  // The cast only satisfies the compiler: `kind` may be missing from the table. A wanted product
  // gets the `free` label with the `wanted` placeholder.
  const {label, placeholder} = TEXTS[kind as keyof typeof TEXTS] ?? free
  const isBorrow = kind === Subcategory.BORROW
  return (
    <FieldFrame rule={isBorrow ? t('components.articleCreate.collectionNotes.rules.borrow') : undefined}>
      <FormInput
        label={
          <TextWithLink size="xsmall">{t(`components.articleCreate.collectionNotes.label.${label}`)}</TextWithLink>
        }
        placeholder={t(`components.articleCreate.collectionNotes.placeholder.${placeholder}`)}
        accessibilityLabel={`${t(`components.articleCreate.collectionNotes.accessibilityLabel.${label}`)} ${accessibilityRoles.TEXTBOX}`}
        errorText={
          notes?.error ? t(`global.error.article.collectionNotes.${isBorrow ? 'borrow' : 'generic'}.blank`) : undefined
        }
        value={notes?.value ?? ''}
        hasValue={Boolean(notes?.value)}
        onChangeText={change}
        multiline
        smallMarginBottom
      />
    </FieldFrame>
  )
}
