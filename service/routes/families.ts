import accounts from './accounts.ts'
import articles from './articles.ts'
import auth from './auth.ts'
import media from './media.ts'

/** One entry for each family of endpoints; the order does not matter. */
export const families = [accounts, articles, auth, media]
