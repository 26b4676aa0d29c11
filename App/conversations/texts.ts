/**
 * Holds the English wording of the inbox and of a conversation's information page as one plain
 * object, split into components and scenes. Marks in double braces, such as {{title}}, are still
 * unfilled here, so whoever shows a text has to supply a value under exactly that name. The filter
 * line has three wordings, and the one for both needs a name as well as a title. The number of
 * participants has a singular and a plural form: a count of 1 belongs to “1 other person”, a count
 * of 3 to “3 other people”.
 */
export default {
  components: {
    conversationCard: {
      archive: 'Archive',
      unarchive: 'Restore',
      deleted: 'This message was deleted.',
      photo: 'Photo',
      unread: 'Unread',
    },
    conversations: {
      activeFilter: {
        article: 'Conversations about “{{title}}”',
        user: 'Conversations with {{name}}',
        both: 'Conversations with {{name}} about “{{title}}”',
        clear: 'Show all conversations',
      },
      filterBy: {empty: 'There are no {{header}} to choose from yet.'},
      filterModal: {
        accessibilityLabel: 'Filter conversations',
        button: 'Apply',
        archive: {
          heading: 'Archived',
          description: 'Show the conversations you have put away, too.',
          accessibilityLabel: 'Show archived conversations',
        },
        filterBy: {heading: 'Filter by', article: 'Listings', user: 'People'},
      },
    },
    messageThread: {archived: 'Archived'},
  },
  scenes: {
    conversations: {
      noResults: 'No conversations here yet. Ask a neighbour for something you like, and say hello!',
      noFilterResults: 'There are none yet. Close the line above to see your other conversations.',
      archive: {
        heading: 'A tidy inbox',
        body: 'Done with a conversation? Swipe it to the left, or press its box, to archive it. The filter shows it again.',
        close: 'Close this tip',
      },
    },
    conversationInformation: {
      description: 'Description',
      participants: {pluralise_one: '{{count}} other person', pluralise_other: '{{count}} other people'},
      leave: {
        label: 'Leave group',
        alert: {
          title: 'Leave this group?',
          message: 'You will no longer get its messages.',
          cancel: 'Stay',
          leave: 'Leave',
        },
      },
    },
  },
}
