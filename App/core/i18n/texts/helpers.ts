/**
 * Holds the wording for numbers, link failures and relative times, with the caller's values put
 * into the placeholders. A number comes already scaled: 2 in `thousand` reads "2k". Singular and
 * plural times are separate keys rather than `_one` and `_other` forms, so the engine does not
 * choose between them. `pre` words the past and `post` the future: a count of 5 in `minutes` gives
 * "5 minutes ago" or "in 5 minutes".
 */
export default {
  formatNumber: {
    thousand: '{{number}}k',
    thousandMaximum: '{{number}}k+',
    million: '{{number}}M',
    millionMaximum: '{{number}}M+',
    numberMaximum: '{{number}}+',
  },
  link: {
    error: 'An error occurred when attempting to open external link',
    notSupported: 'You do not have an application that can open this link',
  },
  time: {
    timeago: {
      now: {pre: 'just now', post: 'right now'},
      seconds: {pre: '{{count}} seconds ago', post: 'in {{count}} seconds'},
      minute: {pre: '{{count}} minute ago', post: 'in {{count}} minute'},
      minutes: {pre: '{{count}} minutes ago', post: 'in {{count}} minutes'},
      hour: {pre: '1 hour ago', post: 'in {{count}} hour'},
      hours: {pre: '{{count}} hours ago', post: 'in {{count}} hours'},
      day: {pre: '{{count}} day ago', post: 'in {{count}} day'},
      days: {pre: '{{count}} days ago', post: 'in {{count}} days'},
      week: {pre: '{{count}} week ago', post: 'in {{count}} week'},
      weeks: {pre: '{{count}} weeks ago', post: 'in {{count}} weeks'},
      month: {pre: '{{count}} month ago', post: 'in {{count}} month'},
      months: {pre: '{{count}} months ago', post: 'in {{count}} months', since: '{{date}}'},
      year: {pre: '{{count}} year ago', post: 'in {{count}} year', since: '{{date}}'},
      years: {pre: '{{count}} years ago', post: 'in {{count}} years', since: '{{date}}'},
    },
  },
}
