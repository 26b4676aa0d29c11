/**
 * Builds the outside addresses from two bases; shared.ts places them among the texts, so they are
 * looked up by key like any wording. Neither base ends in a slash, because each path joined to it
 * begins with one.
 */
const HELP = 'https://help.tavo.example'
const SITE = 'https://tavo.example'

/**
 * `volunteerHubJoin` is the one entry without a host, so it cannot be opened until the hub's
 * address is put before it.
 */
export default {
  impactFaq: `${HELP}/articles/impact-and-activity`,
  helpGrowTavo: `${SITE}/get-involved`,
  articleCreate: {
    help: `${HELP}/articles/what-can-i-add`,
    made: {
      food: `${HELP}/articles/adding-home-made-food`,
      product: `${HELP}/articles/adding-hand-made-goods`,
    },
  },
  adverts: {
    articles: {
      borrow: `${HELP}/articles/borrowing`,
      wanted: `${HELP}/articles/wanted-listings`,
    },
  },
  expiryDates: `${HELP}/articles/expiry-dates`,
  ratings: `${HELP}/articles/how-ratings-work`,
  unresponsive: `${HELP}/articles/unresponsive-neighbours`,
  blockUsers: `${HELP}/articles/blocking-someone`,
  support: HELP,
  terms: `${SITE}/terms-and-conditions`,
  allergenInformation: `${SITE}/allergens`,
  contact: `${SITE}/contact`,
  volunteerAmbassadors: `${SITE}/ambassadors`,
  /** A path on the volunteer hub, whose address is configuration. */
  volunteerHubJoin: '/pantry_keepers/join',
  hardCapFaq: `${HELP}/articles/pick-up-quotas`,
  addToLiftFeedbackForm: 'https://forms.tavo.example/add-to-lift',
}
