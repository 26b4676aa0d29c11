const KEY = 'tavo.reload'

/** Keeps something for this very tab when its page is loaded again: what else is stored, all tabs write to. */
export const keepOverReload = (tell: () => object) =>
  window.addEventListener('pagehide', () =>
    sessionStorage.setItem(KEY, JSON.stringify({...tell(), page: location.pathname})),
  )

/** Gives back once what was kept, and tells whether it was on this page. */
export function takeKept() {
  const {page, ...kept} = JSON.parse(sessionStorage.getItem(KEY) ?? '{}')
  sessionStorage.removeItem(KEY)
  return {...kept, isSamePage: page === location.pathname}
}
