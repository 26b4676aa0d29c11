import type {DynamicLinks} from './types'

/**
 * No service is chosen: the one that most apps used has closed. Put its client here once there is one; until then
 * links of campaigns arrive as ordinary links.
 */
export const dynamicLinks: DynamicLinks = {
  getInitialLink: async () => null,
  onLink: () => () => {},
}
