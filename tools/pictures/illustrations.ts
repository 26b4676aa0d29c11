/*
 * Gathers the drawings of the scenes into one table by asset path; where two groups share a path,
 * the later one wins.
 */
import type {Drawing} from './drawing.ts'
import {adverts} from './scenes/adverts.ts'
import {brand} from './scenes/brand.ts'
import {challenges} from './scenes/challenges.ts'
import {guides} from './scenes/guides.ts'
import {impact} from './scenes/impact.ts'
import {listings} from './scenes/listings.ts'
import {onboarding} from './scenes/onboarding.ts'
import {successes} from './scenes/successes.ts'

/**
 * The build also takes AppIcon from here for the browser, under a cast that hides from the
 * compiler whether it exists.
 */
export const illustrations: Record<string, Drawing> = {
  ...brand,
  ...successes,
  ...onboarding,
  ...listings,
  ...adverts,
  ...challenges,
  ...guides,
  ...impact,
}
