/*
 * Answers address searches, place details and location requests from a fixed list of places.
 * Autocomplete ranks the matches and gives out ids made from each place's position in that list,
 * and details turns such an id back into its entry. Ids therefore stay right only as long as the
 * list keeps its order.
 */
import {type FastifyPluginAsyncTypebox, Type} from '@fastify/type-provider-typebox'
import {CENTRE} from '../geo.ts'
import {places as known, type Place} from '../seed/places.ts'

/** In the form of the outside places service, whose key, session and field parameters are let through unread. */
const key = {key: Type.Optional(Type.String()), language: Type.Optional(Type.String())}

const MOST = 5

/**
 * Turns every run of other characters into one space, so 'St. Mary-le-Bow' becomes 'st mary le
 * bow'. Input and addresses must both go through here to be comparable.
 */
const simple = (text: string) =>
  text
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, ' ')
    .trim()
const addressOf = ([name, area]: Place) => (area.endsWith('UK') ? `${name}, ${area}` : `${name}, ${area}, UK`)

function predictionsFor(input: string) {
  const wanted = simple(input)
  const ranked = known.flatMap((place, index) => {
    // The space put before both texts lets a match begin only at the start of a word. In ' high
    // road uk', 'ro' is found at 5 but 'oad' is not found.
    const at = ` ${simple(addressOf(place))}`.indexOf(` ${wanted}`)
    // Input without letters or digits shrinks to nothing and would match every address at 0, so it
    // is ruled out here.
    return at < 0 || !wanted ? [] : [{place, index, at}]
  })
  // The earliest match comes first, and equal positions keep the order of the list.
  return ranked.sort((a, b) => a.at - b.at || a.index - b.index).slice(0, MOST)
}

const places: FastifyPluginAsyncTypebox = async (app) => {
  const autocomplete = Type.Object({input: Type.String(), ...key})
  const details = Type.Object({place_id: Type.String(), ...key})

  for (const url of ['/places/autocomplete', '/places/autocomplete/json'])
    app.get(url, {schema: {querystring: autocomplete}, config: {access: 'public'}}, async ({query}) => {
      // The secondary text skips the name and the comma and space after it: for 'Mill Lane', nine
      // characters long, it starts at 11.
      const predictions = predictionsFor(query.input).map(({place, index}) => ({
        description: addressOf(place),
        place_id: `place-${index}`,
        structured_formatting: {main_text: place[0], secondary_text: addressOf(place).slice(place[0].length + 2)},
        types: ['geocode'],
      }))
      return {status: predictions.length ? 'OK' : 'ZERO_RESULTS', predictions}
    })

  for (const url of ['/places/details', '/places/details/json'])
    app.get(url, {schema: {querystring: details}, config: {access: 'public'}}, async ({query}) => {
      // An id of another form becomes -1 and a number past the end finds nothing; both give
      // undefined and so NOT_FOUND.
      const place = known[Number(/^place-(\d+)$/.exec(query.place_id)?.[1] ?? -1)]
      if (!place) return {status: 'NOT_FOUND'}
      const [name, , lat, lng] = place
      const result = {
        place_id: query.place_id,
        name,
        formatted_address: addressOf(place),
        geometry: {location: {lat, lng}},
      }
      return {status: 'OK', result}
    })

  // Everybody gets the same point, a fixed step from the centre, whatever the request contains.
  for (const url of ['/geolocation', '/geolocation/v1/geolocate'])
    app.post(url, {config: {access: 'public'}}, async () => ({
      location: {lat: CENTRE.latitude + 0.0021, lng: CENTRE.longitude - 0.0034},
      accuracy: 850,
    }))
}

export default places
