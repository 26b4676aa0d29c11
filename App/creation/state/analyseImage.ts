import {callService} from '@/core/api/callService'
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'
import {getMaximumListItemForTime} from '@/listing/state/listingTimes'
import {getSectionFromSubcategory} from '@/listing/state/subcategory'
import {type FormChange, readForm} from './form'

const log = logger('app:redux:modules:article:analyse-image')

interface Description {
  photo: {result: {title?: string; description?: string; use_by_date?: string | null}}
}

/** What a photo has told about its listing. Without a date to use it by there is no duration. */
export interface Analysis {
  title?: string
  description?: string
  listItemFor?: number
}

/** Lets the service describe a photo, and fills in the form with what it says. */
export const analyseImage =
  (uid: string): Thunk<Promise<Analysis>> =>
  async (dispatch, getState) => {
    const before = readForm(getState())
    try {
      const body = {query: {section: getSectionFromSubcategory(before.category)}, instance: {type: 'Article'}}
      const reply = await dispatch(callService<Description>('POST', `/api/v2/photos/${uid}/describe`, body))
      const {title, description, use_by_date: useBy} = reply.photo.result
      const listItemFor = useBy ? getMaximumListItemForTime(useBy) : undefined
      const now = readForm(getState())
      const change: FormChange = {}
      // What somebody has written while they waited is theirs.
      if (now.title.value === before.title.value) change.title = {value: title, error: null}
      if (now.description.value === before.description.value) change.description = {value: description, error: null}
      if (listItemFor !== undefined) Object.assign(change, {listItemFor, isDurationChosen: true})
      // Meanwhile the form may have gone over to another listing.
      const isThere = now.key === before.key && now.photo.photos.some((photo) => photo.uid === uid)
      if (!isThere) throw new Error('No such photo')
      dispatch({type: ACTION_TYPES.ARTICLE_FIELD_CHANGE, payload: change})
      log('Article create image analyse success')
      return {title, description, listItemFor}
    } catch (failure) {
      log('Failed article create image analyse', failure)
      throw failure
    }
  }
