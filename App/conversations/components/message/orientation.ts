import {useEffect, useState} from 'react'
import {Image, StyleSheet} from 'react-native'

export const orientation = Object.freeze({LANDSCAPE: 'landscape', PORTRAIT: 'portrait'} as const)

export const determineImageOrientation = (width: number, height: number) =>
  width > height ? orientation.LANDSCAPE : orientation.PORTRAIT

interface Size {
  width: number
  height: number
}

/** Rows come and go while a thread scrolls; a frame that is known must not change its size again. */
const known = new Map<string, Size>()

/** How a picture lies. Until its size is known it counts as upright. */
export function useDetectImageOrientation(uri: string) {
  const [, setSize] = useState<Size>()
  useEffect(() => {
    if (known.has(uri)) return
    Image.getSize(
      uri,
      (width, height) => {
        known.set(uri, {width, height})
        setSize({width, height})
      },
      // The frame stays upright.
      () => undefined,
    )
  }, [uri])
  const {width, height} = known.get(uri) ?? {width: 0, height: 0}
  return determineImageOrientation(width, height)
}

export const MESSAGE_WIDTH = 270
export const MESSAGE_HEIGHT = 480

/** The frames of photos, sent and on their way. */
export const frames = StyleSheet.create({
  [orientation.PORTRAIT]: {width: MESSAGE_WIDTH, height: MESSAGE_HEIGHT},
  [orientation.LANDSCAPE]: {width: 300, height: 200},
})
