/**
 * Holds the button labels for a newly created event and the names of the event type filters.
 */
export default {
  components: {
    eventCreate: {success: {share: 'Share event', view: 'View event'}},
  },
  scenes: {
    community: {
      eventsBrowse: {
        eventTypeFilters: {all: 'All', interested: 'Interested', virtual: 'Virtual', inPerson: 'In person'},
      },
    },
  },
}
