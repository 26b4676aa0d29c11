/**
 * Holds the English texts of the discovery screens as a nested object, grouped into components and
 * scenes. The path of keys is how a text is looked up, so renaming or moving a key breaks its
 * users, while the wording can change freely. In the cluster text, {{count}} is a slot that is
 * filled with a number and has to stay spelled like this. Two search texts promise results within
 * 50 km, the footer adding that this is from home; searchRequest.ts asks for FIFTY_KILOMETERS in
 * searches, so wording and range have to change together.
 */
export default {
  components: {
    expiringSoonInformationOverlay: {
      helpText: 'This label marks free things whose listing is about to end.',
      expiringSoon: {
        heading: 'Ends within a day',
        body: 'After that the listing closes. Ask now, and it may be yours instead of being thrown away.',
      },
      rescueMe: {
        heading: 'Save it from the bin',
        body: 'This food is listed for less than two more hours. If you can collect it soon, please do: somebody has to eat it!',
      },
    },
    luckyDipInformationOverlay: {
      helpText:
        'A lucky dip is a surprise bag: you find out what is inside when you collect it. Most hold a mix of good food that would otherwise go to waste.',
    },
    articlesMap: {
      privacyInformation: 'To keep homes private, places are up to 200 m off',
      searchThisArea: 'Search this area',
      retry: 'That didn’t work. Try again',
      refresh: 'Refresh the map',
      home: 'Go to my home',
      currentLocation: 'Go to where I am',
      cluster: '{{count}} listings',
    },
    articlesFilter: {
      apply: 'Apply',
      distance: 'Distance',
      sortedBy: 'Sorted by',
      header: {free: {food: 'Free food', product: 'Free things'}},
      availability: {label: 'Availability', all: 'All', available: 'Available', justGone: 'Just gone'},
      location: {label: 'Around', notification: 'Home', current: 'Where I am'},
    },
    filters: {
      labels: {food: 'Food', product: 'Products', free: 'Free', sell: 'Buy', borrow: 'Borrow', wanted: 'Wanted'},
    },
    furtherAway: {header: 'A little further away', button: 'Show listings further away'},
    furtherAwayArticles: {loadMore: 'Show more'},
    noResults: {body: 'Nothing near you right now'},
    locateMe: {label: 'Locate me'},
    map: {
      accessibilityLabel: 'Map. Move it with the arrow keys, zoom with plus and minus.',
      picture: 'Map',
      enlarge: 'Enlarge the map',
      failed: 'The map cannot be shown here.',
    },
    pickupInfo: {mapPreview: {adjustPin: 'Adjust pin'}},
    search: {
      filter: {all: 'All', free: 'Free', sell: 'Buy', borrow: 'Borrow', wanted: 'Wanted'},
      input: {
        accessibilityLabel: 'Search listings',
        placeholder: 'What are you looking for?',
        clear: 'Clear the search',
      },
      noResults: {
        insufficientCharacters: "You haven't typed enough characters.",
        title: 'Nothing found within 50 km',
        subtitle: 'Try another word, or look in again soon: neighbours add new things every day.',
      },
    },
    setLocation: {
      button: 'Set home location',
      searchPlaceholder: 'Search for an address or area',
      clear: 'Clear the search',
    },
  },
  scenes: {
    settingsNotifications: {switchOff: 'Off'},
    articleSearch: {footer: 'All results are within 50 km of your home'},
    articles: {
      // The chip shows its picture alone.
      filter: {text: '', accessibilityLabel: 'Sort and filter'},
      section: {all: 'All', free: 'Free', sell: 'Buy', borrow: 'Borrow', wanted: 'Wanted'},
    },
  },
}
