/**
 * Holds the English texts for badges, levels, karma points and community impact, as plain data.
 * The path to a text is its key, as in components.levelUpModal.title, so moving or renaming an
 * entry breaks whatever asks for it. Names in double braces are filled in by the caller and must
 * stay the same in both: with 20 and Gold, midLevels_other under description reads "20 points to
 * Gold level". Keys that end in _one and _other are the singular and plural of one text and belong
 * together. Their number has different names, such as points, neighbours, pointsNeeded or count.
 */
export default {
  components: {
    banner: {rating: {points: '+{{points}} karma points'}},
    communityImpact: {
      link: {
        header: 'Your neighbourhood',
        neighbours_one: '{{neighbours}} neighbour near you!',
        neighbours_other: '{{neighbours}} neighbours near you!',
        articles: 'They shared {{articles}} listings last month',
      },
    },
    badgesSuccessModal: {
      title: 'Congratulations 🎉',
      subtitle: {single: 'You unlocked this badge', multiple: 'You unlocked these badges'},
      shareMessage:
        'Boom 💥! I just unlocked badges on the Tavo app for sharing more and wasting less. You can too at https://tavo.example',
      viewAll: 'View all badges',
    },
    levelUpModal: {
      title: 'Level Up!',
      subtitle: '🎉 You made it to the next level',
      claimButton: 'Claim now',
    },
    levels: {
      levelsBreakdown: {
        gettingStarted: 'Getting started',
        level: 'Level',
        points: 'Karma points',
        howTo: 'How to get karma points?',
      },
      totalPoints_one: 'Total {{points}} karma point',
      totalPoints_other: 'Total {{points}} karma points',
      pointsModal: {
        whatTitle: 'What are karma points?',
        whatDescriptionOne:
          "Karma points are awarded when you've done something that's positive for the planet 🌍, or helps build our community 😍",
        whatDescriptionTwo: 'Find your karma points under My Levels in the menu.',
        howTitle: 'How to get karma points?',
        howDescription: 'You can earn karma points by doing these positive things:',
        points: 'points',
      },
    },
  },
  scenes: {
    badges: {title: "{{name}}'s badges", titleDefault: 'Badges', none: 'No badges yet'},
    userBadges: {
      unlockedAll: 'You’ve unlocked all current badges!',
      heading: 'These are the badges you can unlock',
      subheading: 'Please note, different countries may have different badges.',
    },
    levels: {
      progressBar: {
        description: {
          zeroPoints: 'Start sharing to earn karma points!',
          maxLevel: "Wow, amazing! You're a planet saver.",
          midLevels_one: '{{pointsNeeded}} point to {{nextLevel}} level',
          midLevels_other: '{{pointsNeeded}} points to {{nextLevel}} level',
        },
        pointsClue: {
          zeroPoints: '50 points = give away 1 free listing',
          maxLevel: "Woohoo! You've made it to the highest level 🥳",
          midLevels_one: 'For example, give away {{count}} free listing',
          midLevels_other: 'For example, give away {{count}} free listings',
        },
      },
    },
  },
}
