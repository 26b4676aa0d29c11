import type {UseMessageField} from './types'

/** Phones' fields grow by themselves, and Enter on their keyboards breaks the line. */
export const useMessageField: UseMessageField = ({placeholder}) => ({placeholder})
