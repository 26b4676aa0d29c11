/**
 * Reads a CSS colour by letting a canvas normalise it, then calculates with its four parts. The
 * operations that change a colour return a new one, so calls can be chained until one of them
 * writes the result as rgba text. All reading goes through one shared canvas context.
 */
const pen = document.createElement('canvas').getContext('2d')

type Parts = readonly [red: number, green: number, blue: number, alpha: number]

/** Browsers write any colour that they know as "#rrggbb" or "rgba(r, g, b, a)". */
function read(text: string): Parts {
  if (!pen) return [0, 0, 0, 1]
  // A canvas ignores a colour it cannot read and keeps the last one, so without this reset an
  // unknown text would give the colour read before it, not black.
  pen.fillStyle = '#000'
  pen.fillStyle = text
  const hex = /^#(..)(..)(..)$/.exec(pen.fillStyle)
  const [red = 0, green = 0, blue = 0, alpha = 1] = hex
    ? hex.slice(1).map((part) => Number.parseInt(part, 16))
    : (pen.fillStyle.match(/[\d.]+/g) ?? []).map(Number)
  return [red, green, blue, alpha]
}

/** What the navigators ask of the colour library, which would weigh ten times as much. */
class Color {
  readonly parts: Parts

  constructor(color: string | Parts) {
    this.parts = typeof color === 'string' ? read(color) : color
  }

  alpha(): number
  alpha(value: number): Color
  alpha(value?: number) {
    const [red, green, blue, alpha] = this.parts
    return value === undefined ? alpha : new Color([red, green, blue, value])
  }

  fade = (share: number) => this.alpha(this.alpha() * (1 - share))
  /**
   * Black takes on the same alpha, so only the colour moves: a share of 0.25 turns 200 into 150.
   */
  darken = (share: number) => this.mix(new Color([0, 0, 0, this.alpha()]), share)

  mix(other: Color, share = 0.5) {
    const [red, green, blue, alpha] = this.parts.map((part, index) => part + ((other.parts[index] ?? 0) - part) * share)
    return new Color([red ?? 0, green ?? 0, blue ?? 0, alpha ?? 1])
  }

  isDark() {
    const [red, green, blue] = this.parts
    return red * 0.2126 + green * 0.7152 + blue * 0.0722 < 128
  }
  isLight = () => !this.isDark()

  rgb = () => this
  hex = () => this.toString()
  string = () => this.toString()
  toString = () => `rgba(${this.parts.map((part, index) => (index < 3 ? Math.round(part) : part)).join(', ')})`
}

export default (color: string) => new Color(color)
