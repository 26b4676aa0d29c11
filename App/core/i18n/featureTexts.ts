/*
 * Adds the text tables of the signed-in features to the built-in texts as soon as it is imported;
 * that side effect needs no call from the importer. Tables imported with `import type` are erased
 * when compiled, so they add nothing to what is loaded here and only lend their shape to
 * `LaterTexts`. Whoever needs one of those has to import it for real and pass it to `addTexts`.
 */
import type countries from '@/accounts/countryTexts'
import accounts from '@/accounts/signedInTexts'
import adverts from '@/adverts/texts'
import type usageModel from '@/adverts/usageModelTexts'
import type challengeDetail from '@/challenges/detailTexts'
import challenges from '@/challenges/texts'
import conversations from '@/conversations/texts'
import thread from '@/conversations/threadTexts'
import creation from '@/creation/texts'
import discovery from '@/discovery/texts'
import type eventForm from '@/events/formTexts'
import events from '@/events/texts'
import type eventViews from '@/events/viewTexts'
import forum from '@/forum/texts'
import type writing from '@/forum/writingTexts'
import listing from '@/listing/texts'
import type activity from '@/notifications/activityTexts'
import type preferences from '@/notifications/preferenceTexts'
import pickups from '@/pickups/texts'
import type guide from '@/profiles/guideTexts'
import type help from '@/profiles/helpTexts'
import ownListings from '@/profiles/ownListingTexts'
import type publicProfile from '@/profiles/publicProfileTexts'
import type settings from '@/profiles/settingsTexts'
import profiles from '@/profiles/texts'
import type communityImpact from '@/progress/communityImpactTexts'
import type impact from '@/progress/impactTexts'
import progress from '@/progress/texts'
import reporting from '@/reporting/texts'
import {addTexts} from './i18n'

/**
 * Groups that several tables share are merged, but where two give the same full key the later
 * table wins. `as const` keeps the exact type of each table instead of one array type for them
 * all.
 */
export const featureTexts = [
  accounts,
  adverts,
  challenges,
  conversations,
  creation,
  discovery,
  events,
  forum,
  listing,
  ownListings,
  pickups,
  profiles,
  progress,
  reporting,
  thread,
] as const

/** Tables that a single screen brings along. */
export type LaterTexts =
  | typeof activity
  | typeof challengeDetail
  | typeof communityImpact
  | typeof countries
  | typeof eventForm
  | typeof eventViews
  | typeof guide
  | typeof help
  | typeof impact
  | typeof preferences
  | typeof publicProfile
  | typeof settings
  | typeof usageModel
  | typeof writing

// Loaded together with the signed-in screens, so that the first page stays small.
addTexts(...featureTexts)
