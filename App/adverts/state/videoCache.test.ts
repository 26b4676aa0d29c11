/*
 * Runs the video cache against a pretend device and a pretend service. The set of files plays the
 * device's storage, and the date in the HEAD answer plays the video's version. Downloads are
 * numbered, so a path tells how many have succeeded since the test began.
 */
import {fakeService} from '@/core/testing/fakeService'
import {fileCache} from '@/platform/fileCache'
import {cleanCache, downloadVideo, getVideoCache} from './videoCache'

const VIDEO = 'https://videos.example/a.mp4'
const HEAD = 'HEAD /a.mp4'
const files = new Set<string>()

jest.mock('@/platform/fileCache', () => ({fileCache: {}}))

const changedAt = (day: number) => ({headers: {'last-modified': new Date(Date.UTC(2025, 0, day)).toUTCString()}})

beforeEach(() => {
  files.clear()
  let count = 0
  Object.assign(fileCache, {
    download: jest.fn(async () => {
      count += 1
      files.add(`file:///${count}.mp4`)
      return `file:///${count}.mp4`
    }),
    has: (path: string) => files.has(path),
    remove: (path: string) => files.delete(path),
  })
  // The entries live in the app's storage and not in the fake, so clearing the files alone would
  // leave them behind.
  cleanCache()
})

test('a video is loaded once, and again only when it has changed', async () => {
  const service = fakeService({[HEAD]: changedAt(1)})
  // Whichever call comes second finds the download running or done, and starts none of its own.
  await Promise.all([downloadVideo(VIDEO), downloadVideo(VIDEO)])
  await downloadVideo(VIDEO)
  expect(getVideoCache(VIDEO)).toBe('file:///1.mp4')

  service.answer(HEAD, changedAt(2))
  await downloadVideo(VIDEO)
  expect(getVideoCache(VIDEO)).toBe('file:///2.mp4')
  // The old file is removed once the new one is recorded.
  expect([...files]).toEqual(['file:///2.mp4'])
})

test('a video whose file the system has removed is loaded anew', async () => {
  fakeService({[HEAD]: changedAt(1)})
  await downloadVideo(VIDEO)
  // The entry stays behind, but counts for nothing without its file.
  files.clear()
  expect(getVideoCache(VIDEO)).toBeUndefined()
  await downloadVideo(VIDEO)
  expect(getVideoCache(VIDEO)).toBe('file:///2.mp4')
  cleanCache()
  expect(getVideoCache(VIDEO)).toBeUndefined()
  expect(files.size).toBe(0)
})

test('a failed download is tried again the next time', async () => {
  fakeService({[HEAD]: changedAt(1)})
  // The failure is caught and the address is no longer marked as running, so the next call may try
  // again.
  jest.mocked(fileCache.download).mockRejectedValueOnce(new Error('full'))
  await downloadVideo(VIDEO)
  expect(getVideoCache(VIDEO)).toBeUndefined()
  await downloadVideo(VIDEO)
  expect(getVideoCache(VIDEO)).toBeDefined()
})
