import accounts from './accounts.ts'
import activities from './activities.ts'
import adverts from './adverts.ts'
import articles from './articles.ts'
import auth from './auth.ts'
import avatars from './avatars.ts'
import challenges from './challenges.ts'
import conversations from './conversations.ts'
import events from './events.ts'
import features from './features.ts'
import feed from './feed.ts'
import hub from './hub.ts'
import listings from './listings.ts'
import maps from './maps.ts'
import media from './media.ts'
import messages from './messages.ts'
import newPassword from './newPassword.ts'
import outbox from './outbox.ts'
import pickups from './pickups.ts'
import places from './places.ts'
import progress from './progress.ts'
import reports from './reports.ts'
import reputation from './reputation.ts'
import requests from './requests.ts'
import site from './site.ts'
import storage from './storage.ts'
import storyWriting from './storyWriting.ts'
import test from './test.ts'
import users from './users.ts'
import verification from './verification.ts'

/** One entry for each family of endpoints; the order does not matter. */
export const families = [
  accounts,
  activities,
  adverts,
  articles,
  auth,
  avatars,
  challenges,
  conversations,
  events,
  features,
  feed,
  hub,
  listings,
  maps,
  media,
  messages,
  newPassword,
  outbox,
  pickups,
  places,
  progress,
  reports,
  reputation,
  requests,
  site,
  storage,
  storyWriting,
  test,
  users,
  verification,
]
