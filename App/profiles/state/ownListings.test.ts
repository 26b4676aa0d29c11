/*
 * Checks the menu of the user's own listings as a plain function, and the list itself through the
 * real store with a fake service. The list tests cover reloading several pages after listings have
 * gone, and two filters whose answers arrive in the wrong order.
 */
import {store} from '@/core/store/store'
import {fakeService} from '@/core/testing/fakeService'
import {signIn} from '@/core/testing/signIn'
import type {Subcategory} from '@/listing/state/kinds'
import {fetchMoreOwnArticles, getOwnArticles, reloadOwnArticles} from './fetchOwnArticles'
import {getOwnListingMenu} from './ownListingMenu'

/**
 * These three items are offered whatever the status, and stand next to each other in the menu.
 */
const always = 'clone view conversations'

// The expected items are written in menu order and compared as one text, so a changed order fails
// as well as a missing item. An unknown or absent status leaves just the three constant items.
test.each<[string | undefined, Subcategory, string]>([
  ['active', 'free_food', `edit ${always} share markPickedUp unlist`],
  ['active', 'sell_product', `edit ${always} share unlist flipToFree`],
  ['inactive', 'borrow', `edit ${always} markPickedUp relist`],
  ['inactive', 'sell_product', `edit ${always} relist`],
  ['pending', 'free_product', `edit ${always}`],
  ['pickup_arranged', 'wanted_product', `${always} share relist`],
  ['expired', 'free_food', `${always} relistCopy`],
  ['deleted', 'free_food', always],
  [undefined, 'free_food', always],
])('the menu of a listing that is %s and %s', (status, kind, items) => {
  expect(getOwnListingMenu(status, kind).join(' ')).toBe(items)
})

describe('the list', () => {
  const [ALL, SOLD] = ['article-filter-all', 'article-filter-sell-product']
  const MINE = 'GET /api/v2/articles/mine'
  const upTo = (count: number) => Array.from({length: count}, (_, index) => ({id: index + 1}))
  const shown = () => getOwnArticles(store.getState()).order

  /** The service has these listings, and pages of 25 of them. */
  const serve =
    (listings: readonly object[]) =>
    ({url}: Request) => {
      const page = Number(new URL(url).searchParams.get('page'))
      return {body: listings.slice((page - 1) * 25, page * 25)}
    }
  beforeEach(() => signIn())

  test('keeps its length when it is brought up to date, without what is no longer there', async () => {
    // With 55 listings, the reload brings 25 and the next page 25 more, which makes the 50
    // expected below.
    const service = fakeService({[MINE]: serve(upTo(55))})
    await store.dispatch(reloadOwnArticles(ALL))
    await store.dispatch(fetchMoreOwnArticles(ALL))
    expect(shown()).toHaveLength(50)
    // Listings 2 to 40 remain, so everything moves up by one: page 1 now holds 2 to 26, and page 2
    // the other 14.
    const left = upTo(40).slice(1)
    service.answer(MINE, serve(left))
    await store.dispatch(reloadOwnArticles(ALL))
    expect(shown()).toEqual(left.map(({id}) => id))
    await store.dispatch(fetchMoreOwnArticles(ALL))
    // Two requests for the first loading and two for the reload. The second page came back short,
    // so asking for more sends nothing.
    expect(service.sent(MINE)).toHaveLength(4)
  })

  test('shows the filter chosen last, although the earlier one answers later', async () => {
    let answerLate = () => {}
    const isAsked = new Promise<void>((resolve) => {
      answerLate = resolve
    })
    fakeService({
      async [MINE]({url}) {
        // Only the filter for things sold puts this payment type in the address, which is how the
        // fake tells the two requests apart.
        if (url.includes('payment_type=payment_suggested')) return {body: [{id: 7}]}
        await isAsked
        return {body: upTo(25)}
      },
    })
    // Not awaited, so that the first filter is still open when the second one is chosen and
    // answered.
    const everything = store.dispatch(reloadOwnArticles(ALL))
    await store.dispatch(reloadOwnArticles(SOLD))
    // The 25 listings of the first filter arrive only now and must not displace listing 7.
    answerLate()
    await everything
    expect(shown()).toEqual([7])
  })
})
