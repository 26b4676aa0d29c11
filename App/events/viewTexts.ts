/** What people read who find events, join them and look after their own. */
export default {
  components: {
    eventShare: {
      title: 'Share more. Waste less',
      message: 'Check out this event on the Tavo app, {{link}}',
      nextdoorContent:
        'I am sharing an event posted on Tavo which might be of interest to you.\n\n{{title}}\n\n{{dateAndTime}}\n\n{{location}}\n\n{{description}}\n',
    },
  },
  scenes: {
    community: {
      eventsBrowse: {
        filterChip: 'Filter events',
        filterButton: 'Save',
        filterHeadings: {type: 'Show'},
      },
      /** Those after the first are spoken, for the icons on a card. */
      eventsLabel: {
        interested: 'Interested',
        going: 'People interested',
        virtual: 'Virtual event',
        distance: 'Distance',
      },
      noEvents: {
        body: 'There are no events near you yet. Why not share one, or add your own?',
        body2: 'That’s everything near you for now. Know of something else? Share it, or add your own.',
        body3: 'No events match your filters. Choose “All” to see more.',
        body4: 'Is something going on near you? Share it with your neighbours, or plan an event of your own.',
        button: 'Create an event',
      },
    },
    eventDetail: {
      report: 'Report this event',
      actionBar: {share: 'Share', interested: '{{count}} interested'},
      headingSection: {userNotice: 'is spreading the word about', addedTime: 'Added'},
      description: {title: 'What’s happening'},
      linkTo: {title: 'Link to event'},
      numberInterested: {
        title: 'Who’s interested',
        collectiveNoun: {
          pluralise_zero: 'Nobody yet. Be the first!',
          pluralise_one: '{{count}} neighbour',
          pluralise_other: '{{count}} neighbours',
        },
      },
      map: {context: 'Where it is'},
      ctaButton: {actionInterested: 'Interested', actionNotInterested: 'No longer interested'},
      imageInfoBanner: {cancelled: 'This event has been cancelled'},
      gone: {
        title: 'This event isn’t here any more',
        body: 'It may have been taken down. There is plenty else going on nearby.',
        button: 'See other events',
      },
    },
    manageEvent: {
      edit: 'Edit event',
      view: 'View event',
      share: 'Share event',
      cancel: 'Cancel event',
      cancelAlert: {text: 'Are you sure you want to cancel this event?', no: 'No', yes: 'Yes'},
      cardOverlay: {cancelled: 'Cancelled', expired: 'Expired'},
    },
  },
}
