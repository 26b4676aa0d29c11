/** In headlines "~~" marks the person or the category, "**" what happened; `count` leaves out the person named. */
export default {
  components: {
    activityCard: {
      unread: 'New',
      somebody: 'A neighbour',
      forum: 'the forum',
      liked: {
        article: {
          pluralise_zero: '~~{{name}}~~ **liked** your listing',
          pluralise_one: '~~{{name}}~~ and {{count}} other **liked** your listing',
          pluralise_other: '~~{{name}}~~ and {{count}} others **liked** your listing',
        },
        story: {
          pluralise_zero: '~~{{name}}~~ **liked** your post',
          pluralise_one: '~~{{name}}~~ and {{count}} other **liked** your post',
          pluralise_other: '~~{{name}}~~ and {{count}} others **liked** your post',
        },
        comment: {
          pluralise_zero: '~~{{name}}~~ **liked** your comment',
          pluralise_one: '~~{{name}}~~ and {{count}} other **liked** your comment',
          pluralise_other: '~~{{name}}~~ and {{count}} others **liked** your comment',
        },
      },
      reply: {
        story: {
          pluralise_zero: '~~{{name}}~~ **replied** to your comment',
          pluralise_one: '~~{{name}}~~ and {{count}} other **replied** to your comment',
          pluralise_other: '~~{{name}}~~ and {{count}} others **replied** to your comment',
        },
      },
      comment: {
        story: {
          pluralise_one: '{{count}} **new comment** on your post in ~~{{category}}~~',
          pluralise_other: '{{count}} **new comments** on your post in ~~{{category}}~~',
        },
      },
      createStory: 'You **posted** in ~~{{category}}~~',
      event: {
        interested: {
          pluralise_zero: '~~{{name}}~~ **is interested** in your event',
          pluralise_one: '~~{{name}}~~ and {{count}} other **are interested** in your event',
          pluralise_other: '~~{{name}}~~ and {{count}} others **are interested** in your event',
        },
      },
    },
  },
  scenes: {
    activityStream: {
      markAllRead: 'Mark all as read',
      noNewNotifications: 'You’re all caught up',
      loadMore: 'Show more',
      noResults: {
        title: 'Nothing here yet',
        description:
          'When neighbours like what you share, or answer what you write, you’ll find it here. Why not say hello?',
        button: 'Write a post',
      },
    },
  },
}
