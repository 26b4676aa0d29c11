/** What only people need who add or change an event. */
export default {
  components: {
    eventCreate: {
      form: {
        eventName: {
          label: 'Event name',
          placeholder: 'What is it called?',
          error: {required: 'Please enter the event name', minLength: 'Minimum length is 3 characters'},
        },
        dateAndTime: {
          label: 'Date and time',
          error: {required: 'Please enter the start date and time', endBeforeStart: 'End cannot be before start'},
        },
        type: 'Type of event',
        url: {label: 'Web link', placeholder: 'Add the link to join', error: 'Please enter a valid URL'},
        location: {placeholder: 'Search for an address', error: 'In-person events must have a location'},
        description: {
          label: 'Description',
          placeholder: 'What will happen, who is it for, and what should people bring?',
          error: 'Please add some information about your event',
        },
      },
      buttons: {inPerson: 'In person', virtual: 'Virtual', addEndTime: 'Add end time'},
      dateTimePicker: {
        date: 'Date',
        time: 'Time',
        start: {date: 'Start date', time: 'Start time'},
        end: {date: 'End date', time: 'End time'},
      },
      tips: {
        header: 'Tips for your event',
        tip1: 'Does anybody need a link? Put it in the description.',
        tip2: 'Add an e-mail address or a phone number if people may need to reach you.',
        tip3: 'If it costs something, say how much and how to pay.',
        tip4: 'There is more about events in our ||https://help.tavo.example/articles/events|help centre||.',
      },
    },
    eventLocationMap: {selectAddressButton: 'Choose this address'},
  },
  scenes: {
    eventCreate: {buttons: {create: 'Add event'}},
    eventEdit: {
      buttons: {update: 'Update'},
      alerts: {
        yes: 'Yes',
        no: 'No',
        cancelled: {
          title: 'Back on?',
          message: 'This event is cancelled, do you want to make it active again?',
        },
        inactive: {title: 'Relist?', message: 'This event is not listed, do you want to list it now?'},
      },
    },
  },
}
