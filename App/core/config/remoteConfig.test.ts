/*
 * Runs initialiseRemoteConfig once with a working client and once with a failing fetch, watching
 * what MixPanel receives and what the flag getters then return.
 */
import {MixPanel} from '@/analytics/providers/MixPanel'
import {remoteConfigClient} from '@/platform/remoteConfigClient'
import {articleBannerSpacing, browseDefaultSection, isUsageModelApplied, showEventsFeature} from './featureFlags'
import {initialiseRemoteConfig} from './remoteConfig'

const register = jest.spyOn(MixPanel, 'registerSuperProperties')

// The spy is shared by both tests, so calls left from the first would break the second.
beforeEach(() => register.mockClear())

test('product analytics hears of each value as text', async () => {
  await initialiseRemoteConfig()
  expect(register.mock.calls).toContainEqual([{article_banner_spacing: '5'}])
  expect(register.mock.calls).toContainEqual([{browse_default_section: 'not_in_test'}])
})

test('without the service the app goes by its defaults, and analytics hears nothing', async () => {
  // Defaults are set before the fetch, so the getters still answer after this rejection.
  jest.spyOn(remoteConfigClient, 'fetchAndActivate').mockRejectedValueOnce(new Error('unreachable'))
  await initialiseRemoteConfig()
  expect(register).not.toHaveBeenCalled()
  expect([articleBannerSpacing(), browseDefaultSection(), showEventsFeature(), isUsageModelApplied()]).toEqual([
    5,
    'browse-free-food',
    false,
    false,
  ])
})
