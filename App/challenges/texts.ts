/**
 * Holds the English wording for the goals feature as one nested object, split into the parts of
 * the interface under components and the scene's own titles under scenes. A text is found by its
 * path of keys, so renaming or moving a key breaks whoever asks for it. Names in double braces are
 * filled in by the caller and have to stay as they are: earned with 50 points reads "50 earned".
 * The keys that start with pluralise_ are forms of one text chosen by count, so the incomplete tab
 * reads "To-do" for 0 and "To-do 3" for 3.
 */
export default {
  components: {
    challenges: {
      card: {
        participants: {pluralise_one: '{{count}} person doing this', pluralise_other: '{{count}} people doing this'},
        earned: '{{points}} earned',
        notEarned: '+{{points}}',
        completeNow: 'Complete now',
        delete: 'Delete',
      },
      claimSuccess: {title: 'Great \njob', points: '+{{points}} Points', button: 'Claim now'},
      informationModal: {
        new: 'New',
        header: 'Goals',
        body: 'Small things to do, one at a time: a fun, easy way to lead a more planet-friendly life.',
        button: "Let's do this",
      },
      limitModal: {
        title: 'You have the maximum {{limit}} goals on your to-do list. Complete or delete goals to add more.',
        button: 'Go to',
      },
      lists: {
        tabs: {
          incomplete: {
            pluralise_zero: 'To-do',
            pluralise_one: 'To-do {{count}}',
            pluralise_other: 'To-do {{count}}',
          },
          completed: {pluralise_zero: 'Done', pluralise_one: 'Done {{count}}', pluralise_other: 'Done {{count}}'},
        },
        maximum:
          'You can have a maximum {{limit}} goals on your to-do list. Complete a goal or swipe left to delete a goal.',
        maximumInBrowsers:
          'You can have a maximum {{limit}} goals on your to-do list. Complete or delete a goal to add more.',
        empty: {
          incomplete: {
            header: 'Your to-do list is empty',
            body: 'Found a goal that you like? Swipe it to the right, and it waits for you here.',
            browse: 'Browse goals',
          },
          completed: {
            header: 'You can do it!',
            body: 'Every goal that you complete shows up here.',
          },
        },
      },
      stack: {
        empty:
          'Well done, you have taken on every goal there is! Why not encourage your friends and family to try some, too?',
        name: '{{name}}',
        open: 'Read more',
        takeOn: 'Take on “{{name}}”',
        skip: 'Skip “{{name}}”',
        keys: '{{name}}. Press the right arrow to take this goal on, the left one to skip it, or Enter to read more.',
      },
    },
  },
  scenes: {challenges: {title: 'Goals', toLists: 'Your to-do list', toStack: 'Browse goals'}},
}
