/*
 * Turns three fixed lists of ids into translated content: two sets of accordion sections and the
 * entries of the video row. The texts are registered while the module loads, and each function
 * looks them up through the translator it is given, so nothing translated is kept here.
 */
import {addTexts} from '@/core/i18n/i18n'
import type {Translate} from '@/core/i18n/t'
import type {AccordionSection} from '@/ui/Accordion'
import {GUIDE_GET_STARTED, GUIDE_HOW, GUIDE_PANTRY_KEEPER, GUIDE_SAVE_WORLD, GUIDE_SHARE} from '@/ui/illustrations'
import type {Picture} from '@/ui/picture'
import guideTexts from '../../guideTexts'

addTexts(guideTexts)

export interface GuideVideo {
  id: string
  title: string
  backgroundImage: Picture
  /** A path of the web site, or the whole address in a language that has a page elsewhere. */
  videoUrl: string
}

const STEPS = ['decide', 'add', 'verified', 'choose', 'rate'] as const
/**
 * Each id is also part of its text keys: renaming 'how' means renaming
 * components.guideTips.how.title and components.guideTips.how.content as well.
 */
const QUESTIONS = ['how', 'where', 'will', 'share', 'trust', 'little', 'homeless'] as const
/**
 * The id goes out to the caller, while the name picks the texts: 'get-started' is the id of the
 * entry whose title is components.videoList.getStarted.title.
 */
const VIDEOS = [
  {id: 'how', name: 'how', backgroundImage: GUIDE_HOW},
  {id: 'get-started', name: 'getStarted', backgroundImage: GUIDE_GET_STARTED},
  {id: 'share', name: 'share', backgroundImage: GUIDE_SHARE},
  {id: 'pantry-keeper', name: 'pantryKeeper', backgroundImage: GUIDE_PANTRY_KEEPER},
  {id: 'save-world', name: 'saveWorld', backgroundImage: GUIDE_SAVE_WORLD},
] as const

/** The first steps, in order. */
export const getStarted = (t: Translate): AccordionSection[] =>
  STEPS.map((id) => ({
    id,
    title: t(`components.guideSteps.${id}.title`),
    content: t(`components.guideSteps.${id}.content`),
  }))

export const tipsAndTricks = (t: Translate): AccordionSection[] =>
  QUESTIONS.map((id) => ({
    id,
    title: t(`components.guideTips.${id}.title`),
    content: t(`components.guideTips.${id}.content`),
  }))

export const watchNow = (t: Translate): GuideVideo[] =>
  VIDEOS.map(({id, name, backgroundImage}) => ({
    id,
    backgroundImage,
    title: t(`components.videoList.${name}.title`),
    videoUrl: t(`components.videoList.${name}.video`),
  }))
