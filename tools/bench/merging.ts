import {registerHooks} from 'node:module'

const LISTINGS = 10_000
const PAGE = 25
const ROUNDS = 200

/** The app's modules are written for a bundler: "@/" for its folder, and no endings. */
function readAppModules() {
  const app = new URL('../../App/', import.meta.url)
  registerHooks({
    resolve(name, context, next) {
      if (!/^(@|\.\.?)\//.test(name) || /\.\w+$/.test(name)) return next(name, context)
      const {href} = name.startsWith('@/') ? new URL(name.slice(2), app) : new URL(name, context.parentURL)
      return next(`${href}.ts`, context)
    },
  })
}

const listing = (id: number) => ({
  id,
  title: `Listing ${id}`,
  section: 'product',
  user: {id: id % 500, first_name: 'Ana'},
  value: {payment_type: 'free', currency: 'GBP', price: 0},
  location: {latitude: '51.5', longitude: '-0.1', distance: 1.2, town: 'Ashcombe', country: 'GB'},
  photos: [],
  images: [{uid: `picture-${id}`}, {uid: `other-${id}`}],
  reactions: {by_user: [], likes: id % 7},
  status: 'active',
})
type Listing = ReturnType<typeof listing>

const listings = (count: number, from: number) => Array.from({length: count}, (_, index) => listing(from + index))

const idsOf = (page: Listing[]) => page.map(({id}) => id)

/** How long the next page of listings takes in milliseconds, in the quarter of cases that no clearing of memory slows. */
function time(merge: (page: Listing[], number: number) => void) {
  const times = Array.from({length: ROUNDS}, (_, round) => {
    const page = listings(PAGE, LISTINGS + round * PAGE)
    const start = performance.now()
    merge(page, LISTINGS / PAGE + round + 1)
    return performance.now() - start
  })
  return times.sort((a, b) => a - b)[ROUNDS / 4] ?? 0
}

/** Brings page after page into the app's store, and into a plain object with a plain list. */
export async function measureMerging() {
  readAppModules()
  const {articlesReducer} = await import('../../App/discovery/state/articlesReducer.ts')
  const fetched = (articles: Listing[], page: number, resultsPerPage: number) => ({
    type: 'ARTICLES_FETCH_BY_LOCATION_SUCCESS',
    payload: {sceneView: 'browse-free-product', articles, pagination: {page, resultsPerPage}},
  })
  const held = listings(LISTINGS, 0)

  let state = articlesReducer(undefined, fetched(held, 1, LISTINGS))
  const app = time((page, number) => {
    state = articlesReducer(state, fetched(page, number, PAGE))
  })

  let items = Object.fromEntries(held.map((item) => [item.id, item]))
  let order = idsOf(held)
  const plain = time((page) => {
    items = {...items, ...Object.fromEntries(page.map((item) => [item.id, {...items[item.id], ...item}]))}
    order = [...order, ...idsOf(page)]
  })
  return {app, plain}
}
