/**
 * Holds the wording of the help steps as plain data, looked up by paths that begin with
 * components.helpSteps. Each step is a pair of title and content. A link inside a content is
 * written as ||address|label||, the address first, and the template strings fill in the two base
 * addresses once, when the module is loaded.
 */
const HELP = 'https://help.tavo.example'
const HUB = 'https://volunteers.tavo.example'

/**
 * Four general steps stand directly under helpSteps, and pantryPal adds three more under a header
 * of its own. Its faq and ask repeat the names of general steps, so the full path is needed to
 * tell them apart.
 */
export default {
  components: {
    helpSteps: {
      header: 'Need help?',
      faq: {
        title: 'Check FAQs',
        content: `Most questions have come up before. You’ll find clear answers in our ||${HELP}|Help Centre||, day and night.`,
      },
      ask: {
        title: 'Ask another Tavo-er',
        content:
          'Somebody nearby has probably been there too. Tap Community in the bar at the bottom and choose the category Questions. Your answer may be there already. If not, post your question!',
      },
      report: {
        title: 'Submit a report',
        content: `Has somebody been rude, not turned up or made you feel unsafe? ||${HELP}/articles/reporting-someone|Here’s how to report them||. They won’t be told that it was you.`,
      },
      feedback: {
        title: 'Submit feedback',
        content:
          'Still stuck, or got an idea for us? Write to ||mailto:support@tavo.example|support@tavo.example||. A real person reads every e-mail.',
      },
      pantryPal: {
        header: 'For Pantry Keepers',
        faq: {
          title: 'Check Pantry Keeper FAQs',
          content: `What to bring, how to store food safely and what to do with leftovers: it’s all in the ||${HELP}/collections/pantry-keepers|Pantry Keeper guides||.`,
        },
        ask: {
          title: 'Ask a Pantry Keeper',
          content:
            'Other Pantry Keepers know the shops and their little ways. Tap Community in the bar at the bottom and choose the category Pantry Keepers.',
        },
        hub: {
          title: 'Access the Volunteer Hub',
          content: `See your collections, find cover when you can’t make it, and report urgent problems with a collection in the ||${HUB}|Volunteer Hub||.`,
        },
      },
    },
  },
}
