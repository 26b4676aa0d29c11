export default {
  components: {
    activeUserCard: {recentlyAdded: 'Recently added **{{title}}**'},
    articleCard: {justAdded: 'Just added', wanted: 'Wanted'},
    articleImage: {
      status: {
        expired: 'Expired',
        gone: 'Gone',
        inactive: 'Unlisted',
        makeLive: {anyMoment: 'Live any moment'},
        offer: {accept: 'Offer accepted', declined: 'Offer declined', pending: 'Offer pending'},
        pickupArranged: {borrow: 'Lending arranged', free: 'Pickup arranged', made: {bought: 'Bought', sold: 'Sold'}},
      },
    },
    expiringSoonLabel: {expiringSoon: 'Ends soon', rescueMe: 'Rescue me'},
    like: {accessibilityLabel: 'Like', verb: {pluralise_one: '{{count}} like', pluralise_other: '{{count}} likes'}},
    luckyDipLabel: {label: 'Lucky dip'},
    share: {callToAction: 'Share listing'},
  },
}
