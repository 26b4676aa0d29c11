import {Mutex, withTimeout} from 'async-mutex'

const MAXIMUM_WAIT_MS = 1000

/** Guards the stored tokens: whoever renews them holds it, and everyone else reads them afterwards. */
export const mutex = withTimeout(new Mutex(), MAXIMUM_WAIT_MS)
