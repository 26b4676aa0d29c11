import type {FontColor} from './names'

const WHITE = 1
const DARK = 0.0185

/** How bright a colour such as "#3B1869" is to the eye, from 0 to 1. */
function luminance(hex: string) {
  const channels = hex.match(/[\da-f]{2}/gi) ?? []
  const [red = 0, green = 0, blue = 0] = channels.map((channel) => {
    const value = Number.parseInt(channel, 16) / 255
    return value <= 0.04045 ? value / 12.92 : ((value + 0.055) / 1.055) ** 2.4
  })
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue
}

const contrast = (light: number, dark: number) => (light + 0.05) / (dark + 0.05)

/** The text colour that is easier to read on a ground. */
export function readableOn(ground: string): FontColor {
  const brightness = luminance(ground)
  return contrast(WHITE, brightness) > contrast(brightness, DARK) ? 'white' : 'dark'
}
