import type {List} from 'immutable'
import type {RootState} from '@/core/store/types'

/** What analytics tell of a challenge. Each is absent while the challenge is not loaded. */

const field = (id: number, state: RootState, ...path: string[]) =>
  state.challenges.getIn(['items', String(id), ...path])

export const getChallengeName = (id: number, state: RootState) => field(id, state, 'meta', 'name')

export const getDifficulty = (id: number, state: RootState) => field(id, state, 'level', 'title')

export const getParticipants = (id: number, state: RootState) => field(id, state, 'participants', 'total')

export const getHelps = (id: number, state: RootState) =>
  ((field(id, state, 'helps') as List<number> | undefined)?.toArray() ?? []).map((help) =>
    state.challenges.getIn(['helps', String(help), 'title']),
  )
