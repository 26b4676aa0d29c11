import type {Picture} from '@/ui/picture'

/** Drawings that only the first steps show. */
export const WAVE: Picture = require('../Assets/Onboarding/wave.png')
export const SUCCESS: Picture = require('../Assets/Onboarding/success.png')
