import {randomUUID} from 'expo-crypto'

/** A name that nothing else has, and nobody can guess. */
export const randomId = (): string => randomUUID()
