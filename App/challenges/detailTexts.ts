/** What people read who look at one goal, and claim it. */
export default {
  components: {
    challenges: {
      helps: {header: 'What will help you'},
      affiliates: {label: 'Things we recommend', buy: 'Buy', buyIt: 'Buy {{title}}'},
      findOutMore: {header: 'Find out more'},
      similarChallenges: {header: 'More goals like this'},
    },
  },
  scenes: {
    challengeDetail: {
      participate: 'Put on to-do list',
      complete: "I've done this",
      toDo: 'On your to-do list',
      done: 'Done',
      gone: {
        title: 'This goal is no longer here',
        body: 'Goals come and go. There are plenty of others to choose from.',
        button: 'Browse goals',
      },
    },
    challengeConfirm: {
      header: "Confirm you've completed this goal",
      body: '“Many small steps make a long journey.”',
      button: 'I confirm I’ve done this',
      footer: 'Swipe right to complete this goal',
    },
  },
}
