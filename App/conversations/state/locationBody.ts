interface Place {
  latitude?: number
  longitude?: number
  address: string
  note: string
}

/** Phones' maps end the app over a place that is none, and anybody may have written it. */
const degrees = (text: string | undefined, most: number) =>
  text && Math.abs(Number(text)) <= most ? Number(text) : undefined

/** Reads the lines of a location message: "latitude: 51.5", and so on. */
export function readLocationBody(body = ''): Place {
  const lines = body.split('\n').map((line) => {
    const [key = '', ...value] = line.split(':')
    return [key.trim(), value.join(':').trim()]
  })
  const {latitude, longitude, address = '', note = ''} = Object.fromEntries(lines) as Record<string, string | undefined>
  return {latitude: degrees(latitude, 90), longitude: degrees(longitude, 180), address, note}
}

/** Writes them. Coordinates may be the texts that the service has kept. */
export const writeLocationBody = (latitude: number | string, longitude: number | string, address: string, note = '') =>
  [`latitude: ${latitude}`, `longitude: ${longitude}`, `address: ${address}`, `note: ${note}`].join('\n')
