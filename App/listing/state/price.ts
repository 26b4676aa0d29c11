import {conversionOf, formatPrice, GBP} from '@/core/format/money'
import type {ArticleItem} from './article'

/** What a listing costs, written as money; nothing for one that is free. */
export function getPrice(value: ArticleItem['value']) {
  if (!value?.price) return undefined
  const currency = value.currency || GBP
  return formatPrice(value.price / conversionOf(currency), currency)
}
