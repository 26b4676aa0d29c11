/*
 * Checks the rules that decide whether adverts appear: pickup limits, eligibility, consent,
 * weights and units. Account data comes in through signIn, the consent service's answers through
 * consentIs, and the platform, environment and random number are replaced where a case needs it.
 * Hooks are rendered inside the app's providers, so that they read the signed-in account from the
 * store.
 */
import {renderHook, waitFor} from '@testing-library/react-native'
import {Platform} from 'react-native'
import {AdsConsent} from 'react-native-google-mobile-ads'
import {clearRecordedEvents, recordedEvents} from '@/analytics/recorder'
import {EnvironmentConfig} from '@/core/config/EnvironmentConfig'
import {InApp} from '@/core/testing/renderApp'
import {signIn} from '@/core/testing/signIn'
import type {ArticleItem} from '@/listing/state/article'
import {hasConsentForAdMobAds, useBanners} from './consent'
import {shouldShowAd, useAdsEligibility} from './eligibility'
import {randomWeightedChoice} from './houseAds'
import {usePickupQuotaCaps} from './pickupQuota'
import {getArticleBannerAdUnitId, getConversationsBannerAdUnitId} from './placements'

const consent = jest.mocked(AdsConsent)
/**
 * Gives the value right after rendering and does not wait for later answers, so it suits hooks
 * that read the store.
 */
const read = <Value>(hook: () => Value) => renderHook(hook, {wrapper: InApp}).result.current

/** What the consent service says first, then after its form, and what the user has chosen. */
function consentIs(status: string, {form = false, after = status, stores = false} = {}) {
  consent.requestInfoUpdate.mockResolvedValue({status, isConsentFormAvailable: form} as never)
  consent.showForm.mockResolvedValue({status: after} as never)
  consent.getUserChoices.mockResolvedValue({storeAndAccessInformationOnDevice: stores} as never)
}

// Puts back the replaced platform, environment and random number for the next test.
afterEach(() => jest.restoreAllMocks())

// Only whole numbers count, so a numeric string and a fraction fall back to 200, while 0 is a real
// limit and is kept.
test.each([
  [undefined, 200],
  ['150', 200],
  [150.5, 200],
  [150, 150],
  [0, 0],
])('a limit of %j pickups counts as %i', (supporter_request_limit, limit) => {
  signIn({usage_limits: {articles: {pickups: {supporter_request_limit}}}})
  expect(read(usePickupQuotaCaps)).toEqual({hardCapLimit: limit})
})

// Both thresholds include their own value: 10 given and 4 received are just enough. Missing counts
// are taken as 0.
test.each([
  [10, 4, true],
  [10, 3, false],
  [9, 4, false],
  [undefined, undefined, false],
])('%j given away and %j picked up: video adverts %s', (given, received, isEligible) => {
  signIn({activity: {articles: {pickups_offered_no_payment_type_90_days: given, recent_received_pickups: received}}})
  expect(read(useAdsEligibility)).toBe(isEligible)
  // The same account is never eligible on the web, whatever its counts.
  jest.replaceProperty(Platform, 'OS', 'web')
  expect(read(useAdsEligibility)).toBe(false)
})

// Eligibility must be exactly true, so an unknown one shows no advert, and neither does a section
// that is not free.
test.each([
  ['food', true, true],
  ['food', undefined, false],
  ['borrow', true, false],
  ['wanted_food', true, false],
])('before the request for %s, eligible %j: an advert %s', (section, isEligible, isShown) => {
  expect(shouldShowAd({section} as ArticleItem, isEligible)).toBe(isShown)
})

// The last column tells whether the result is sent to analytics, which happens only if the form
// was shown and consent obtained. Obtained consent still allows no adverts when storing
// information was declined.
test.each([
  ['NOT_REQUIRED', {}, true, false],
  ['UNKNOWN', {form: false}, false, false],
  ['REQUIRED', {form: true, after: 'OBTAINED', stores: true}, true, true],
  ['REQUIRED', {form: true, after: 'OBTAINED', stores: false}, false, true],
  ['OBTAINED', {form: true, stores: true}, true, false],
])('consent %s %j: adverts %s', async (status, rest, isAllowed, isTold) => {
  consentIs(status, rest)
  // An event left from an earlier row would make the check below pass or fail wrongly.
  clearRecordedEvents()
  expect(await hasConsentForAdMobAds()).toBe(isAllowed)
  expect(recordedEvents().some(({name}) => name === 'ADMOB_CONSENT_RESULT')).toBe(isTold)
})

const daysAgo = (days: number) => new Date(Date.now() - days * 86_400_000).toISOString()

// Seven days are 604,800,000 milliseconds, which is no longer less than a week, so the seventh day
// counts as old enough.
test.each([
  [6.9, false],
  [7, true],
])('%s days after joining, banners show: %s, and only then consent is asked for', async (days, isShown) => {
  EnvironmentConfig.ADVERT_UNITS = 'browse.ios=unit'
  consentIs('NOT_REQUIRED')
  consent.requestInfoUpdate.mockClear()
  signIn({created_at: daysAgo(days)})
  const {result} = renderHook(() => useBanners(true, 'unit'), {wrapper: InApp})
  // Banners start hidden and show only after the consent answer has come, hence the wait.
  await waitFor(() => expect(result.current).toBe(isShown))
  expect(consent.requestInfoUpdate).toHaveBeenCalledTimes(isShown ? 1 : 0)
})

test('adverts are chosen by their weight', () => {
  const adverts = [{weight: 1}, {weight: 0}, {weight: 3}]
  const drawn = jest.spyOn(Math, 'random')
  const choose = (fraction: number) => {
    drawn.mockReturnValue(fraction)
    return randomWeightedChoice(adverts)
  }
  expect([0, 0.24, 0.25, 0.99].map(choose)).toEqual([adverts[0], adverts[0], adverts[2], adverts[2]])
  // With no weight the draw is 0 and no sum lies above it, so nothing is found.
  expect(randomWeightedChoice([{weight: 0}])).toBeUndefined()
  expect(randomWeightedChoice()).toBeUndefined()
})

test('a released app asks for its own adverts only, where it has any', () => {
  jest.replaceProperty(EnvironmentConfig, 'ENV', 'production')
  jest.replaceProperty(EnvironmentConfig, 'ADVERT_UNITS', 'article.ios=ours')
  // Units are looked up by place and platform, and the conversations have no entry here.
  expect([getArticleBannerAdUnitId(), getConversationsBannerAdUnitId()]).toEqual(['ours', ''])
  consent.requestInfoUpdate.mockClear()
  // The account is old enough, so the missing unit alone keeps the banners away.
  signIn({created_at: daysAgo(30)})
  expect(read(() => useBanners(true, getConversationsBannerAdUnitId()))).toBe(false)
  expect(consent.requestInfoUpdate).not.toHaveBeenCalled()
})
