/**
 * Holds the wording around a user's own listings as plain data: short texts for components, and
 * those of the settings scene with its actions. Counted texts come as a pair, pluralise_one and
 * pluralise_other, and both need {{count}}: 1 gives “1 request”, 3 gives “3 requests”. Under
 * pickedUp there is one sentence for each of four kinds of listing.
 */
export default {
  components: {
    banner: {flipToFree: {title: 'Success! You have flipped to a free listing.'}},
    userArticleCard: {
      wanted: 'Wanted',
      requests: {pluralise_one: '{{count}} request', pluralise_other: '{{count}} requests'},
    },
    userArticlesEmpty: {
      title: 'Oops! There’s nothing here',
      description: 'As soon as you start to add listings to Tavo they will appear here',
      button: 'Add listing',
    },
  },
  scenes: {
    settingsUserArticles: {
      edit: 'Edit',
      clone: 'Copy listing',
      view: 'View listing',
      conversations: 'Messages',
      unlist: 'Unlist',
      relist: 'Relist',
      pickedUp: {
        wanted: 'Someone is offering this',
        made: 'Someone is buying this',
        borrow: 'Someone is borrowing this',
        offered: 'Someone is collecting this',
      },
      flipToFree: {
        title: 'Flip to a free listing',
        modal: {
          header: 'Flip to free!',
          body: 'Your listing will appear as free for everyone. Any pending offers you have will automatically be declined.',
        },
      },
      unlistReasons: {reasonHeader: 'Please tell us why you’re unlisting'},
    },
  },
}
