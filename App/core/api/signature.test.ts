/*
 * Signs requests under a fixed key and compares the headers with known digests, then checks two
 * cases in which addSignatureHeader hands back its argument. Each row also reads the signed body,
 * which must survive signing.
 */
import {EnvironmentConfig} from '../config/EnvironmentConfig'
import {addSignatureHeader} from './signature'

/**
 * The letters outside ASCII make the digest depend on the body being hashed as UTF-8.
 */
const post = {method: 'POST', body: '{"text":"Grüße"}'}

beforeEach(() => {
  jest.replaceProperty(EnvironmentConfig, 'DIGEST_SHARED_KEY', 'ABCDEFGHIJ0123456789')
})

// The digests come from another implementation.
test.each([
  ['https://a.example/api/v2/stories', post, '7408d841a236e29e445afb08465fa5447f24015b08ab99106e2b19a36e69e85c'],
  [
    'https://a.example/xhr/api/v2/stories?q=1',
    post,
    '7408d841a236e29e445afb08465fa5447f24015b08ab99106e2b19a36e69e85c',
  ],
  ['https://a.example/a/xhr/b?page=2#top', {}, 'f0bc42c0c9379e77b79173a12894777d6eb0d9170c239f4af0c0dd2cac2a01e1'],
])('%s is signed by method, path and body', async (url, init, signature) => {
  // The first two rows share a digest because a leading /xhr and the query are left out of the
  // signed text. In the third, /a/xhr/b stays whole.
  const signed = await addSignatureHeader(new Request(url, init))
  expect(signed.headers.get('X-Tavo-Signature')).toBe(signature)
  expect(signed.headers.get('X-Tavo-Signature-Version')).toBe('tavo-app-v1')
  expect(await signed.text()).toBe('body' in init ? init.body : '')
})

test('form data and builds without a signature version go unsigned', async () => {
  const form = new Request('https://a.example/a', {...post, headers: {'content-type': 'multipart/form-data'}})
  // toBe compares identity: the very same request comes back, not a clone.
  expect(await addSignatureHeader(form)).toBe(form)

  jest.replaceProperty(EnvironmentConfig, 'DIGEST_SIGNATURE_VERSION', '')
  const request = new Request('https://a.example/a')
  expect(await addSignatureHeader(request)).toBe(request)
})
