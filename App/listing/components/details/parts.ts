import type {ArticleItem} from '../../state/article'

/** What the parts of a listing's page are given. */
export interface ListingPartProps {
  article: ArticleItem
  subcategory: string
}
