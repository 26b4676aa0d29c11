/*
 * Looks up places by text, then the position and address of one of them by its id. Both lookups go
 * through `ask`, which builds the address, turns a refusal into an error and hands back the body
 * for the caller to reshape. An aborted signal rejects the promise as `fetch` does.
 */
import {EnvironmentConfig} from '@/core/config/EnvironmentConfig'
import type {Place, PlaceDetails} from './types'

/** The outside service reports even refusals with the status 200. */
const FINE = ['OK', 'ZERO_RESULTS']

async function ask(operation: 'autocomplete' | 'details', query: Record<string, string>, signal?: AbortSignal) {
  const key = EnvironmentConfig.GOOGLE_MAPS_API_KEY
  // Without a key the parameter is left out altogether.
  const parameters = new URLSearchParams({...query, ...(key && {key})})
  const response = await fetch(`${EnvironmentConfig.PLACES_URL}/${operation}/json?${parameters}`, {signal})
  const body = await response.json()
  // The status in the body decides, so an HTTP 200 with "REQUEST_DENIED" throws too.
  if (!FINE.includes(body.status)) throw new Error(`Places service: ${response.status} ${body.status}`)
  return body
}

/**
 * An empty object rather than an undefined language, which URLSearchParams would send as the text
 * "undefined".
 */
const withLanguage = (language?: string): Record<string, string> => (language ? {language} : {})

/** The places that a text can mean, the likeliest first. */
export async function findPlaces(input: string, language?: string, signal?: AbortSignal): Promise<Place[]> {
  const {predictions} = await ask('autocomplete', {input, ...withLanguage(language)}, signal)
  // Without structured formatting the whole description becomes the name, and the area stays
  // empty.
  return predictions.map((prediction: Prediction) => ({
    id: prediction.place_id,
    name: prediction.structured_formatting?.main_text ?? prediction.description,
    area: prediction.structured_formatting?.secondary_text ?? '',
  }))
}

export async function getPlaceDetails(id: string, language?: string, signal?: AbortSignal): Promise<PlaceDetails> {
  const fields = 'geometry,formatted_address'
  const {result} = await ask('details', {place_id: id, fields, ...withLanguage(language)}, signal)
  const {lat: latitude, lng: longitude} = result.geometry.location
  return {latitude, longitude, address: result.formatted_address}
}

interface Prediction {
  place_id: string
  description: string
  structured_formatting?: {main_text: string; secondary_text?: string}
}
