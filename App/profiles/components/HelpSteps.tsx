/*
 * Puts together two lists of help steps, one for everybody and one for food collectors, and
 * reports each step that is opened. Each list maps fixed ids to translated titles and contents,
 * and both go through one wrapper that dispatches the id of the opened step.
 */
import type {ComponentProps} from 'react'
import {addTexts} from '@/core/i18n/i18n'
import {type Translate, useTranslator} from '@/core/i18n/t'
import {useDispatch} from '@/core/store/hooks'
import helpTexts from '../helpTexts'
import {helpCentreQuestionExpand} from '../state/helpCentreQuestionExpand'
import {NumberedSteps} from './NumberedSteps'

// Runs on import, so the texts are added before either list renders and looks them up.
addTexts(helpTexts)

const STEPS = ['faq', 'ask', 'report', 'feedback'] as const
/**
 * Here the id and the text key differ: opening the first step reports 'pantry-pal.faq', which
 * keeps it apart from the 'faq' above, while its title is read from 'pantryPal.faq.title'.
 */
const PANTRY_PAL_STEPS = [
  {id: 'pantry-pal.faq', name: 'faq'},
  {id: 'pantry-pal.ask', name: 'ask'},
  {id: 'hub', name: 'hub'},
] as const

const helpSteps = (t: Translate) =>
  STEPS.map((id) => ({
    id,
    title: t(`components.helpSteps.${id}.title`),
    content: t(`components.helpSteps.${id}.content`),
  }))

const pantryPalHelpSteps = (t: Translate) =>
  PANTRY_PAL_STEPS.map(({id, name}) => ({
    id,
    title: t(`components.helpSteps.pantryPal.${name}.title`),
    content: t(`components.helpSteps.pantryPal.${name}.content`),
  }))

function TrackedSteps(props: Pick<ComponentProps<typeof NumberedSteps>, 'header' | 'steps'>) {
  const dispatch = useDispatch()
  return <NumberedSteps {...props} onExpand={(id) => dispatch(helpCentreQuestionExpand(id))} />
}

/** Where everybody finds help. */
export function HelpSteps() {
  const {t} = useTranslator()
  return <TrackedSteps header={t('components.helpSteps.header')} steps={helpSteps(t)} />
}

/** Where those who collect food for the neighbourhood find help with that. */
export function PantryPalHelpSteps() {
  const {t} = useTranslator()
  return <TrackedSteps header={t('components.helpSteps.pantryPal.header')} steps={pantryPalHelpSteps(t)} />
}
