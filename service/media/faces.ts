/*
 * Draws a person's face as an SVG avatar. The id is the seed, so the same person gets the same
 * face each time, while `woman` and `skin` narrow the lists that the generator picks from. Adding,
 * removing or reordering entries can change the faces of existing people.
 */
import * as avataaars from '@dicebear/avataaars'
import {createAvatar} from '@dicebear/core'
import type {Face} from '../model.ts'

/**
 * `skin` is an index into this list. An index outside it falls back to the second tone, and the
 * last one, 4, also unlocks extra hairstyles.
 */
const SKINS = ['ffdbb4', 'edb98a', 'd08b5b', 'ae5d29', '614335']
/**
 * Used from skin 2 upwards. A colour listed twice is twice as likely: the first one fills two of
 * four places.
 */
const DARK_HAIR = ['2c1b18', '4a312c', '2c1b18', '724133']
const FAIR_HAIR = ['a55728', 'b58143', 'd6b370', '724133', '4a312c', 'e8e1e1']
/**
 * `as const` keeps the exact names as types, which the `top` option needs; plain strings would not
 * be accepted.
 */
const WOMEN = [
  'bob',
  'bun',
  'curly',
  'longButNotTooLong',
  'straight01',
  'straight02',
  'straightAndStrand',
  'miaWallace',
  'bigHair',
] as const
const MEN = [
  'shortFlat',
  'shortRound',
  'shortWaved',
  'theCaesar',
  'theCaesarAndSidePart',
  'shortCurly',
  'sides',
  'shaggy',
] as const

/** The drawings are "Avataaars" by Pablo Stanley, free for any use. */
export const drawFace = (id: number, {woman, skin}: Face) =>
  createAvatar(avataaars, {
    seed: `neighbour ${id}`,
    size: 280,
    backgroundColor: ['f6d9c9', 'cfe6e2', 'f4e3b8', 'd9d4ec', 'f5cfd6', 'cfe3f0'],
    skinColor: [SKINS[skin] ?? 'edb98a'],
    hairColor: skin < 2 ? FAIR_HAIR : DARK_HAIR,
    facialHairColor: skin < 2 ? ['724133'] : ['2c1b18'],
    top: woman
      ? [...WOMEN, ...(skin > 3 ? (['fro', 'froBand'] as const) : [])]
      : [...MEN, ...(skin > 3 ? (['dreads01'] as const) : [])],
    mouth: ['smile', 'smile', 'twinkle', 'default'],
    eyes: ['default', 'happy', 'default'],
    eyebrows: ['default', 'defaultNatural', 'raisedExcitedNatural'],
    accessories: ['prescription01', 'prescription02', 'round'],
    accessoriesColor: ['262e33', '3c4f5c', 'c93305'],
    accessoriesProbability: 22,
    facialHair: ['beardLight', 'beardMedium', 'beardMajestic'],
    facialHairProbability: woman ? 0 : 38,
    clothing: [
      'blazerAndShirt',
      'blazerAndSweater',
      'collarAndSweater',
      'hoodie',
      'overall',
      'shirtCrewNeck',
      'shirtVNeck',
    ],
    clothesColor: ['3c4f5c', '5199e4', 'ff5c5c', 'ffafb9', 'a7ffc4', 'e6e6e6', '25557c', 'ffdeb5'],
  }).toString()

/** For people who have not chosen a picture yet. */
export const NO_FACE = `<svg xmlns="http://www.w3.org/2000/svg" width="280" height="280" viewBox="0 0 280 280"><rect width="280" height="280" fill="#e4ebea"/><g fill="#a9bcba"><circle cx="140" cy="112" r="50"/><path d="M44 280c0-66 40-100 96-100s96 34 96 100z"/></g></svg>`
