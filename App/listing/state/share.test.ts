/*
 * Checks what a shared listing says on the neighbourhood network and how its address is built.
 * Each row lays its own details over one sample listing and runs it through the real `t`, so the
 * choice of kind, the fields that kind mentions and the format of the price are tested together.
 */
import {t} from '@/core/i18n/t'
import type {ArticleItem} from './article'
import {getNextDoorSharedContent, getShareURL} from './share'

const tea: Partial<ArticleItem> = {title: 'Tea & cake', description: 'For two', collectionNotes: 'After 6'}
/**
 * The suggested payment is what makes a listing in the `product` section a sale; without it
 * `subcategoryFromDetails` would answer with a free product.
 */
const sold = (value: Partial<ArticleItem['value']>) => ({
  section: 'product',
  value: {paymentType: 'payment_suggested', ...value},
})

// Prices are in the smallest unit of their currency: 1250 reads €12.50 in euros but ¥1,250 in yen,
// which has no smaller unit. Without a currency it reads as pounds. Sales and wanted listings
// leave out the pickup notes although the sample has them.
test.each<[string, Partial<ArticleItem>]>([
  ['Free to a good home: Tea & cake\n\nFor two\n\nPickup: After 6', {section: 'food'}],
  ['For sale: Tea & cake, €12.50\n\nFor two', sold({price: 1250, currency: 'EUR'})],
  ['For sale: Tea & cake, ¥1,250\n\nFor two', sold({price: 1250, currency: 'JPY'})],
  ['For sale: Tea & cake, £12.50\n\nFor two', sold({price: 1250})],
  ['Does anybody have this? Tea & cake\n\nFor two', {section: 'wanted_food'}],
  ['To borrow: Tea & cake\n\nFor two\n\nPickup: After 6', {section: 'borrow'}],
])('the neighbourhood reads %j', (text, details) => {
  expect(getNextDoorSharedContent({...tea, ...details} as ArticleItem, t)).toBe(text)
})

test('the address of the neighbourhood network carries the text and the link', () => {
  const {pathname, searchParams} = new URL(getShareURL(42, 'Tea & cake'))
  expect(pathname).toBe('/sharekit/')
  expect(Object.fromEntries(searchParams)).toEqual({
    source: 'tavo',
    body: expect.stringMatching(/^Tea & cake\n\nhttps:\/\/[^/]+\/articles\/42$/),
    hashtag: 'tavo',
  })
})
