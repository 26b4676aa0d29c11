import {reloadAppAsync} from 'expo'

/** Starts the app's code anew. */
export const restart = (): Promise<void> => reloadAppAsync('A new environment was chosen')
