/**
 * Holds English wording as nested keys. Names in double braces, such as {{firstName}}, are slots
 * filled with values under exactly that name, so renaming one here without its caller leaves the
 * slot unfilled. The asterisks and counts around them belong to the displayed sentence.
 */
export default {
  components: {
    nearbyUsers: {
      searchDistanceFilter: 'Search distance',
      map: {label: 'Showing Tavo-ers nearest to you (max 50 shown)', heading: 'Other Tavo-ers near you'},
    },
    newbieDescriptionModal: {
      body: '{{firstName}} has just joined your neighbourhood on Tavo. Everyone was new once, so please give {{firstName}} a warm welcome.',
    },
    pantryKeeperLabel: {
      squadCaptain: 'Volunteer (Squad Captain)',
      squadCaptainShort: 'Squad captain',
      volunteer: 'Volunteer (Pantry Pal)',
      volunteerShort: 'Pantry pal',
    },
    requestResponsiveness: {
      responseRate: 'Replies to **{{responseRate}}%** of requests',
      responseTime: 'Typically replies in **{{responseTime}}**',
      empty: 'Responsiveness data not yet available',
    },
  },
  scenes: {nearbyUsers: {button: {label: 'Help grow Tavo near you'}}},
}
