import {List} from 'immutable'
import type {Slice} from '@/core/store/types'

export const itemPath = (id: number | string) => ['items', String(id)]

const without = (state: Slice, id: number) => (state.get('order') as List<number>).filter((one) => one !== id)

/** A conversation with news stands first in the list, also when it was not in it. */
export const toFront = (state: Slice, id: number): Slice => state.set('order', List([id]).concat(without(state, id)))

export const removeFromOrder = (state: Slice, id: number): Slice => state.set('order', without(state, id))
