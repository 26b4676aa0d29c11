import type {OpenInbox} from './types'

/** Browsers can reach a mail app only by its address scheme. */
export const openInbox: OpenInbox = () => window.location.assign('mailto:')
