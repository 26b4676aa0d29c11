import {SceneView} from '@/listing/state/kinds'

/** What a person's listings can be narrowed down to. */
export const filters = [
  {value: SceneView.ARTICLE_FILTER_ALL, name: 'all'},
  {value: SceneView.ARTICLE_FILTER_FREE_ALL, name: 'free'},
  {value: SceneView.ARTICLE_FILTER_SELL_PRODUCT, name: 'sell'},
  {value: SceneView.ARTICLE_FILTER_BORROW, name: 'borrow'},
  {value: SceneView.ARTICLE_FILTER_WANTED_PRODUCT, name: 'wanted'},
] as const
