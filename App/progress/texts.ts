export default {
  components: {
    banner: {rating: {points: '+{{points}} karma points'}},
    levels: {
      levelsBreakdown: {gettingStarted: 'Getting started'},
      pointsModal: {
        whatTitle: 'What are karma points?',
        whatDescriptionOne:
          "Karma points are awarded when you've done something that's positive for the planet 🌍, or helps build our community 😍",
        whatDescriptionTwo: 'Check your karma points at the top of the home tab.',
        howTitle: 'How to get karma points?',
        howDescription: 'You can earn karma points by doing these positive things:',
        points: 'points',
      },
    },
  },
}
