/*
 * Checks when an advert banner appears and when the consent service is left alone. Each test turns
 * on one remote switch, renders a place for a banner and looks for the library's BannerAd in the
 * tree. Consent is mocked to answer that none is required, so a banner that stays away does so
 * because of its switch or the build's settings.
 */
import {act, screen, waitFor} from '@testing-library/react-native'
import {AdsConsent, BannerAd} from 'react-native-google-mobile-ads'
import {EnvironmentConfig} from '@/core/config/EnvironmentConfig'
import {renderApp} from '@/core/testing/renderApp'
import {signIn} from '@/core/testing/signIn'
import {remoteConfigClient} from '@/platform/remoteConfigClient'
import {ArticleAdBanner, ConversationsAdBanner} from './BannerAdverts'

const consent = jest.mocked(AdsConsent)

beforeEach(() => {
  EnvironmentConfig.ADVERT_UNITS = 'article.ios=unit'
  // The reset also drops the calls of earlier tests, which the checks that nobody was asked depend
  // on.
  consent.requestInfoUpdate.mockReset().mockResolvedValue({status: 'NOT_REQUIRED'} as never)
  signIn({created_at: '2020-01-01T00:00:00Z'})
})
afterEach(() => jest.restoreAllMocks())

/**
 * Every other switch reads as false, so calling this turns on exactly one.
 */
const switchOn = (name: string) =>
  jest.spyOn(remoteConfigClient, 'getBoolean').mockImplementation((key) => key === name)
const banners = () => screen.UNSAFE_queryAllByType(BannerAd)

test('a banner takes no room until its advert has come', async () => {
  switchOn('article_banner_ads')
  renderApp(<ArticleAdBanner />)
  await waitFor(() => expect(banners()).toHaveLength(1))
  const [banner] = banners()
  // The banner is already mounted here, since it has to exist in order to load. Only its
  // surrounding style waits for the advert.
  expect(banner?.parent).not.toHaveStyle({paddingBottom: 32})
  // The test plays the library's part and reports the advert as loaded. The wrapper then gets the
  // article style, whose bottom padding is 32.
  act(() => banner?.props.onAdLoaded())
  expect(banner?.parent).toHaveStyle({paddingBottom: 32})
})

test('each place follows its own switch, and without it nobody is asked for consent', async () => {
  switchOn('conversations_banner_ad')
  renderApp(<ArticleAdBanner />)
  // Lets pending effects and promises run first. Without it the next check could pass merely
  // because nothing had happened yet.
  await act(async () => {})
  expect(consent.requestInfoUpdate).not.toHaveBeenCalled()
  renderApp(<ConversationsAdBanner />)
  await waitFor(() => expect(banners()).toHaveLength(1))
})

test('a build without advertising units never calls the network', async () => {
  EnvironmentConfig.ADVERT_UNITS = ''
  switchOn('article_banner_ads')
  renderApp(<ArticleAdBanner />)
  await act(async () => {})
  expect(consent.requestInfoUpdate).not.toHaveBeenCalled()
  expect(banners()).toHaveLength(0)
})
