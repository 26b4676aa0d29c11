/**
 * Holds the words for the feed, its cards and the community screen, nested by the parts of their
 * dotted keys, as in `components.storyCard.gone`; the `pluralise_` entries give the forms for
 * zero, one and other counts.
 */
export default {
  components: {
    commentCount: {
      pluralise_zero: 'No comments',
      pluralise_one: '{{count}} comment',
      pluralise_other: '{{count}} comments',
    },
    feedFilter: {category: {all: 'All', label: 'Category'}},
    storyCard: {action: 'posted in', gone: 'Sorry, this has been deleted in the meantime.'},
    storyDelete: {
      areYouSure: 'Are you sure you want to delete this post?',
      label: 'Delete post',
      no: 'No',
      yes: 'Yes',
    },
    storyReport: {label: 'Report post'},
  },
  scenes: {
    community: {feedTitle: 'Posts', eventsCarousel: {title: 'Events', viewAll: 'All'}},
    storyFAQ: {title: 'Check FAQs', body: 'Find answers to ~~frequently asked questions~~'},
  },
}
