import {reader} from '@/core/store/records'
import type {Entry} from '@/creation/state/form'

export interface StoryPhoto {
  /** Where the picture lies on the device. */
  uri: string
  /** The file that is sent. */
  data: {uri: string; name: string; type: string}
}

/** A post while it is written. */
export interface StoryForm {
  /** As it was typed. */
  content: Entry<string>
  categoryId: Entry<number>
  /** False shares the post with everybody, true only with the neighbourhood. */
  local: Entry<boolean>
  linkUrl: Entry<string>
  banner: Entry<StoryPhoto>
}

export type StoryField = keyof StoryForm

const empty = {value: null, error: null}

export const newStory: StoryForm = {
  content: empty,
  categoryId: empty,
  local: empty,
  linkUrl: empty,
  banner: empty,
}

export const readStory = reader<StoryForm>()('story')

/** Whether there is anything to lose. */
export const isBegun = ({content, linkUrl, banner}: StoryForm) =>
  Boolean(content.value || linkUrl.value || banner.value)
