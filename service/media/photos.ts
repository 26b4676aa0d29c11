import sharp from 'sharp'

/** How wide a picture is at most in each of its sizes. */
export const SIZES = {small: 320, medium: 640, large: 1080, original: 1600}
export type Size = keyof typeof SIZES

/** A photo that somebody has sent, upright. */
export const photo = (sent: Buffer, size: Size) =>
  sharp(sent).rotate().resize({width: SIZES[size], withoutEnlargement: true}).webp().toBuffer()
