/*
 * Builds the fields of the listing form as plain records, each joining a component with its
 * serialiser and with the error keys it answers for. The form screen draws the components in the
 * order of its list and hands each one the listing's id. After a failed save it goes through the
 * same list by error keys, to find the field to scroll to.
 */
import type {ComponentType} from 'react'
import {CollectionNotes} from './components/CollectionNotes'
import {ArticleCreateSection} from './components/fields/ArticleCreateSection'
import {ArticleDuration} from './components/fields/ArticleDuration'
import {ArticleLocation} from './components/fields/ArticleLocation'
import {CollectionSlotChooser} from './components/fields/CollectionSlotChooser'
import {MakeLiveIn} from './components/fields/MakeLiveIn'
import {NumberOfItems} from './components/fields/NumberOfItems'
import {Price} from './components/fields/Price'
import {PriceSelect} from './components/fields/PriceSelect'
import {Registered} from './components/fields/Registered'
import {Restrictions} from './components/fields/Restrictions'
import {UseBy} from './components/fields/UseBy'
import {Photos} from './components/photos/Photos'
import {Spacer} from './components/Spacer'
import {TitleAndDescription} from './components/TitleAndDescription'
import type {ErrorKey} from './state/articleFormReducer'
import * as serialisers from './state/serialisers'

export interface FieldProps {
  /** The listing on the form; none while it is new. */
  articleId: number | null
}

/** A field of the listing form. It reads and changes the form itself. */
export interface FormElement {
  /**
   * Serves as the React key when the form is drawn, so it has to be unique within one list of
   * elements.
   */
  name: string
  /** Takes the field to the service and back. */
  validate: serialisers.Serialiser
  component: ComponentType<FieldProps>
  /** What of the form can be wrong here. */
  members: readonly ErrorKey[]
}

/**
 * Whatever follows the serialiser is gathered into `members`. The section field passes no key and
 * gets an empty list, while the title field gets `['title', 'description']`.
 */
const element = (
  name: string,
  component: FormElement['component'],
  validate: serialisers.Serialiser,
  ...members: ErrorKey[]
): FormElement => ({name, validate, component, members})

/** Nobody chooses it any more, but the service still asks for it. */
const VeteranDelay = () => null

export const SPACER = element('spacer', Spacer, serialisers.nothing)
export const FIELD_PHOTOS = element('photos', Photos, serialisers.photos, 'photo')
export const FIELD_SECTION = element('section', ArticleCreateSection, serialisers.section)
export const FIELD_TITLE_AND_DESCRIPTION = element(
  'title-and-description',
  TitleAndDescription,
  serialisers.titleAndDescription,
  'title',
  'description',
)
export const FIELD_RESTRICTIONS = element('restrictions', Restrictions, serialisers.tags)
export const FIELD_NUMBER_OF_ITEMS = element('number-of-items', NumberOfItems, serialisers.items, 'items')
/**
 * Its errors are looked up under `pickupTimes`, not under the element's own name; the two need not
 * match.
 */
export const FIELD_COLLECTION_NOTES = element(
  'collection-notes',
  CollectionNotes,
  serialisers.collectionNotes,
  'pickupTimes',
)
export const FIELD_COLLECTION_SLOT_CHOOSER = element(
  'collection-slot-chooser',
  CollectionSlotChooser,
  serialisers.collectionSlot,
  'collectionSlot',
)
export const FIELD_ARTICLE_LOCATION = element(
  'article-location',
  ArticleLocation,
  serialisers.pickupLocation,
  'pickupLocation',
)
export const FIELD_ARTICLE_DURATION = element('article-duration', ArticleDuration, serialisers.expiry)
export const FIELD_USE_BY = element('use-by', UseBy, serialisers.nothing)
export const FIELD_VETERAN_DELAY = element('veteran-delay', VeteranDelay, serialisers.veteranDelay)
export const FIELD_PRICE = element('price', Price, serialisers.price, 'price')
/**
 * Has the serialiser and the error key of FIELD_PRICE, so both stand for the same value. In a list
 * with both, the search for an error in `price` would stop at the earlier one.
 */
export const FIELD_PRICE_SELECT = element('price-select', PriceSelect, serialisers.price, 'price')
export const FIELD_REGISTERED = element('registered', Registered, serialisers.registered, 'registered')
export const FIELD_MAKE_LIVE_IN = element('make-live-in', MakeLiveIn, serialisers.lastListed)
