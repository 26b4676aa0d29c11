/*
 * Hands the client its defaults, has it fetch and activate remote values, then passes what it
 * holds to MixPanel. The getters in featureFlags ask the same client, so they need no result from
 * here.
 */
import {MixPanel} from '@/analytics/providers/MixPanel'
import {remoteConfigClient} from '@/platform/remoteConfigClient'
import {logger} from '../log'

const log = logger('app:core:config:remote-config')

export const REMOTE_CONFIG_DEFAULTS = {
  allow_hyperlinks_forum_comments: false,
  article_banner_ads: false,
  article_banner_spacing: 5,
  browse_default_section: 'not_in_test',
  show_events: 'not_in_test',
}

/** Fetches the remote values once per start, and tells product analytics which ones this person has. Never rejects. */
export async function initialiseRemoteConfig() {
  try {
    // Must come before the fetch, or a failed one would leave the getters without these defaults.
    remoteConfigClient.setDefaults(REMOTE_CONFIG_DEFAULTS)
    const isNew = await remoteConfigClient.fetchAndActivate()
    log(isNew ? 'New remote values are active' : 'The remote values have not changed')
    for (const [key, value] of Object.entries(remoteConfigClient.getAll())) {
      MixPanel.registerSuperProperties({[key]: value})
    }
  } catch (failure) {
    log('remote config error:', failure)
  }
}
