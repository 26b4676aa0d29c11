/*
 * Builds the two lists of the forum's charter, pairing fixed ids with translated texts.
 */
import type {Translate} from '@/core/i18n/t'

/**
 * Maps an item's id to the last part of its text key. The order here is the order of the list.
 */
const DO = {'do-contributions': 'contributions'} as const

/**
 * The item 'dont-request', for example, reads `scenes.storyCreateCharter.dontList.request`.
 */
const DO_NOT = {
  'dont-request': 'request',
  'dont-share-items': 'shareItems',
  'dont-share-personal-information': 'sharePersonalInformation',
} as const

export interface CharterItem {
  id: string
  text: string
}

/** What the forum is for. */
export const doList = (t: Translate): CharterItem[] =>
  Object.entries(DO).map(([id, key]) => ({id, text: t(`scenes.storyCreateCharter.doList.${key}`)}))

/** What does not belong there. */
export const dontList = (t: Translate): CharterItem[] =>
  Object.entries(DO_NOT).map(([id, key]) => ({id, text: t(`scenes.storyCreateCharter.dontList.${key}`)}))
