/*
 * Finds the subject of a picture by uid, name or id and passes `render` a cache name, a function
 * that draws it and a width. Drawing happens only when `render` does not hold that picture yet.
 * Its cache knows pictures by name and width alone, so each kind puts its own word into the name.
 * Lookups that find nothing give undefined instead of a promise.
 */
import {readFileSync} from 'node:fs'
import {gunzipSync} from 'node:zlib'
import type {Person} from '../model.ts'
import {badges} from '../seed/badges.ts'
import {challenges, helps} from '../seed/challenges.ts'
import {drawChallenge, drawHelp} from './challenges.ts'
import {drawFace, NO_FACE} from './faces.ts'
import {SIZES, type Size} from './photos.ts'
import {render} from './render.ts'
import {drawBadge, levelPictures} from './rewards.ts'
import {type Drawings, drawScene, thingsOf} from './scene.ts'
import {readPictureUid} from './uids.ts'

let drawings: Drawings | undefined

const loadDrawings = () => {
  // The pack is read and unpacked at the first call, which blocks until it is done; later calls
  // reuse it.
  drawings ??= JSON.parse(String(gunzipSync(readFileSync(new URL('drawings.json.gz', import.meta.url))))) as Drawings
  return drawings
}

/** The picture behind a uid such as `pictureUid` makes, or nothing when the uid is not one of those. */
export function drawnPicture(uid: string, size: Size) {
  const subject = readPictureUid(uid)
  // Checks each drawing of the scene beforehand, so `drawScene` is not started with one that the
  // pack lacks.
  if (!subject || !thingsOf(subject.scene).every((name) => loadDrawings()[name])) return
  return render(uid, () => drawScene(subject.scene, subject.seed, loadDrawings()), SIZES[size])
}

/**
 * Fills the whole box, because the default format has no transparency and would turn empty ground
 * black.
 */
const FRAME = '<rect width="32" height="32" fill="#fbf4ea"/>'

/** One drawing alone: icons of categories, levels and businesses. */
export function drawing(name: string) {
  const found = loadDrawings()[name]
  if (!found) return
  const body = `${FRAME}<g transform="translate(5 5) scale(.69)">${found.body}</g>`
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="32" height="32" viewBox="0 0 32 32">${body}</svg>`
  return render(name, () => svg, 192)
}

const FACE_SIZES = {small: 96, large: 480}

/**
 * Everybody without a face shares the name "person unknown", so that picture is made once per
 * size.
 */
export const facePicture = (person: Person | undefined, size: keyof typeof FACE_SIZES) =>
  render(
    `person ${person?.face ? person.id : 'unknown'}`,
    () => (person?.face ? drawFace(person.id, person.face) : NO_FACE),
    FACE_SIZES[size],
  )

export function badgePicture(id: number, state: 'earned' | 'unearned') {
  const badge = badges.find((one) => one.id === id)
  // "clear" keeps the ground around the badge transparent.
  return badge && render(`badge ${id} ${state}`, () => drawBadge(badge, state === 'earned'), 480, 'clear')
}

export function levelPicture(level: number, name: keyof typeof levelPictures) {
  const {draw, width} = levelPictures[name]
  return render(`level ${level} ${name}`, () => draw(level), width, 'clear')
}

export function challengePicture(id: number) {
  const challenge = challenges.find((one) => one.id === id)
  // The drawing measures 200 × 140, so a width of 600 gives 600 × 420 pixels.
  return challenge && render(`challenge ${id}`, () => drawChallenge(challenge), 600, 'clear')
}

export function helpPicture(id: number) {
  const help = helps.find((one) => one.id === id)
  return help && render(`help ${id}`, () => drawHelp(help.picture), 192, 'clear')
}
