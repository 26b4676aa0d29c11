import {send} from '@/core/api/http'
import {logger} from '@/core/log'
import {storage, VIDEO_CACHE_MAP} from '@/core/storage/storage'
import {fileCache} from '@/platform/fileCache'

const log = logger('services:video')

interface VideoCacheEntry {
  path: string
  /** When the service last changed the video, in milliseconds; 0 when it does not say. */
  timestamp: number
}

type Entries = Record<string, VideoCacheEntry>

const running = new Set<string>()

function readEntries(): Entries {
  const text = storage.getString(VIDEO_CACHE_MAP)
  return text ? JSON.parse(text) : {}
}

/** The system may clear its cache at any time: an entry whose file is gone is none. */
function findEntry(url: string): VideoCacheEntry | undefined {
  try {
    const entry = readEntries()[url]
    return entry && fileCache.has(entry.path) ? entry : undefined
  } catch (failure) {
    log('get Mapping failed', failure)
    return undefined
  }
}

function record(url: string, entry: VideoCacheEntry) {
  try {
    storage.set(VIDEO_CACHE_MAP, JSON.stringify({...readEntries(), [url]: entry}))
    log('set Mapping success')
  } catch (failure) {
    log('set Mapping failed', failure)
  }
}

async function lastModified(url: string) {
  const response = await send(new Request(url, {method: 'HEAD'}))
  if (!response.ok) throw new Error(`The video answered ${response.status}`)
  return Date.parse(response.headers.get('last-modified') ?? '') || 0
}

async function replace(url: string, timestamp: number, old?: VideoCacheEntry) {
  running.add(url)
  try {
    const path = await fileCache.download(url, 'mp4')
    if (!path) return
    record(url, {path, timestamp})
    log('download success in', path)
    if (old) fileCache.remove(old.path)
  } finally {
    running.delete(url)
  }
}

/** Sees to it that the video is on the device, in its newest form. Never rejects. */
export async function downloadVideo(url: string): Promise<void> {
  try {
    const timestamp = await lastModified(url)
    const entry = findEntry(url)
    if (entry && entry.timestamp >= timestamp) log('cache hit', entry.path)
    else if (!running.has(url)) await replace(url, timestamp, entry)
  } catch (failure) {
    log('downloadVideo failed', failure)
  }
}

/** Where the video is on the device, if it is. */
export const getVideoCache = (url: string): string | undefined => findEntry(url)?.path

function removeQuietly({path}: VideoCacheEntry) {
  try {
    fileCache.remove(path)
  } catch (failure) {
    log('The file was gone already', failure)
  }
}

export function cleanCache() {
  try {
    Object.values(readEntries()).forEach(removeQuietly)
    storage.set(VIDEO_CACHE_MAP, '')
    log('clean Mapping success')
  } catch (failure) {
    log('clean Mapping failed', failure)
  }
}
