import {isWeb} from '@/platform/checks'
import {defaultNavigationOptions, navigationOptionsWithTitle} from './headerOptions'

/** Browsers have one bar above all screens instead. */
export const notOnWeb = () => !isWeb()

/** A page with a header on the web too, titled by the route's params, else by `title`. */
export const page = (title?: string) =>
  navigationOptionsWithTitle({...defaultNavigationOptions, headerShown: true, title})

export type Identified = {params?: object}

/** Pages of different people or listings stack up; the page of the same one is gone back to. */
export const byId = ({params}: Identified) => {
  const {id} = (params ?? {}) as {id?: number | string}
  return id === undefined ? undefined : String(id)
}

/** The same for events, which are listings. */
export const byArticle = ({params}: Identified) => byId({params: {id: (params as {articleId?: number})?.articleId}})
