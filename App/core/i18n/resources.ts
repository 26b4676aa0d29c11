import accounts from '@/accounts/texts'
import challenges from '@/challenges/texts'
import creation from '@/creation/texts'
import discovery from '@/discovery/texts'
import events from '@/events/texts'
import listing from '@/listing/texts'
import navigation from '@/navigation/texts'
import profiles from '@/profiles/texts'
import progress from '@/progress/texts'
import ui from '@/ui/texts'
import shared from './texts/shared'

export type Texts = {[segment: string]: string | Texts}

function merge(target: Texts, source: Texts): Texts {
  const result = {...target}
  for (const [segment, value] of Object.entries(source)) {
    const present = result[segment]
    result[segment] = typeof present === 'object' && typeof value === 'object' ? merge(present, value) : value
  }
  return result
}

const features: Texts[] = [
  ui,
  navigation,
  accounts,
  discovery,
  listing,
  creation,
  profiles,
  progress,
  challenges,
  events,
]

/** The built-in English texts: one table, gathered from the folders of the features that show them. */
export const resources = {en: {translation: features.reduce<Texts>(merge, shared)}}
