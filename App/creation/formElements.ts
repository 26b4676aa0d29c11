import type {ComponentType} from 'react'
import {CollectionNotes} from './components/CollectionNotes'
import {Photos} from './components/photos/Photos'
import {Spacer} from './components/Spacer'
import {TitleAndDescription} from './components/TitleAndDescription'
import * as serialisers from './state/serialisers'

export interface FieldProps {
  /** The listing on the form; none while it is new. */
  articleId: number | null
}

/** A field of the listing form. It reads and changes the form itself. */
export interface FormElement {
  /** Takes the field to the service and back. */
  validate: serialisers.Serialiser
  component: ComponentType<FieldProps>
}

const element = (component: FormElement['component'], validate: serialisers.Serialiser): FormElement => ({
  validate,
  component,
})

// Takes the place of fields that are being written.
const Soon = () => null

export const SPACER = element(Spacer, serialisers.nothing)
export const FIELD_PHOTOS = element(Photos, serialisers.photos)
export const FIELD_SECTION = element(Soon, serialisers.section)
export const FIELD_TITLE_AND_DESCRIPTION = element(TitleAndDescription, serialisers.titleAndDescription)
export const FIELD_RESTRICTIONS = element(Soon, serialisers.tags)
export const FIELD_NUMBER_OF_ITEMS = element(Soon, serialisers.items)
export const FIELD_COLLECTION_NOTES = element(CollectionNotes, serialisers.collectionNotes)
export const FIELD_COLLECTION_SLOT_CHOOSER = element(Soon, serialisers.collectionSlot)
export const FIELD_ARTICLE_LOCATION = element(Soon, serialisers.pickupLocation)
export const FIELD_ARTICLE_DURATION = element(Soon, serialisers.expiry)
export const FIELD_USE_BY = element(Soon, serialisers.nothing)
export const FIELD_VETERAN_DELAY = element(Soon, serialisers.veteranDelay)
export const FIELD_PRICE = element(Soon, serialisers.price)
export const FIELD_PRICE_SELECT = element(Soon, serialisers.price)
export const FIELD_REGISTERED = element(Soon, serialisers.registered)
export const FIELD_MAKE_LIVE_IN = element(Soon, serialisers.lastListed)
