/**
 * Holds the wording of the notice about a coming feature and of the overlay about being notified.
 * It shares the path components.usageModel with the other advert texts, so joining the two needs a
 * deep merge.
 */
export default {
  components: {
    usageModel: {
      comingSoonModal: {
        heading: 'Coming soon: Give to Get!',
        title:
          'We’re working on a version where you’ll be able to unlock more free pick-ups by giving more free things away, please bear with us 🙏',
        body: 'Tavo is powered by our sharing community. By giving and getting, lending and borrowing, we can create a waste-free world.',
        notifyMeButton: 'Notify me by email',
        giveFeedbackButton: 'Give feedback',
        overlayBody:
          "When we launch this feature we'll send an email to the email address on your Tavo account. Stay tuned!",
        overlayButton: 'Got it',
      },
    },
  },
}
