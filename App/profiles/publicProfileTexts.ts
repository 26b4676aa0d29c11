/** The public profile brings them along. */
export default {
  components: {
    profileBadges: {
      header: 'Badges',
      viewAll: 'View all',
      unlocked: {single: '1 badge unlocked', multiple: '{{total}} badges unlocked'},
      none: 'No badges yet',
    },
    userArticleList: {noResults: 'When {{name}} adds a listing it will be shown here'},
    userConversationList: {
      noResults: "You don't have any messages with this user yet",
      viewMore: 'View more',
    },
    userDescription: {aboutMe: 'About me'},
    userLikesDislikes: {likes: 'Likes', dislikes: 'Dislikes'},
    userRating: {
      alert: {
        header: 'Liking Tavo?',
        body: 'Share the love by rating us on the app store! 😘',
        confirm: 'Rate us',
        cancel: 'No thanks',
      },
      notYetRated: 'Not yet rated',
      rate: {pluralise_one: 'Give {{count}} star', pluralise_other: 'Give {{count}} stars'},
      info: {
        totalRatings: '{{number}} ratings',
        notYetRated: '{{name}} hasn’t been rated yet. You need to have a share with {{name}} to give them a rating.',
        newRating:
          'Tap the stars to rate {{name}}. You can change your rating at any time.\n\nThink of how well you could agree things, whether {{name}} was on time for the pickup, and whether the listing was as described.\n\nAll ratings are anonymous. They show once at least 3 people have rated {{name}}.',
        giveRating: 'Tap to give {{name}} a rating.',
        changeRating: {
          pluralise_one: 'You gave {{count}} star to {{name}}. Tap to change.',
          pluralise_other: 'You gave {{count}} stars to {{name}}. Tap to change.',
        },
      },
    },
    userVerified: {
      header: 'Verified',
      email: 'Email verified',
      sms: 'Mobile verified',
      whatsapp: 'WhatsApp verified',
      none: 'Nothing verified yet',
    },
  },
  scenes: {
    publicProfile: {
      header: "{{name}}'s profile",
      headerDefault: 'Profile',
      report: 'Report this user',
      gone: {
        title: 'This profile is no longer here',
        body: 'There are plenty of other neighbours to share with.',
        button: 'See what is near you',
      },
      tab: {all: 'Listings', conversations: 'Messages'},
      id: 'I.D: ',
      userImpactHeader: "{{name}}'s impact",
      karmaSection: 'Karma points',
      karmaPill: '{{karmaPoints}} Karma points',
      totalCollections: {pluralise_one: '{{count}} collection', pluralise_other: '{{count}} total collections'},
    },
  },
}
