export default {
  components: {
    challenges: {claimSuccess: {title: 'Great \njob', points: '+{{points}} Points', button: 'Claim now'}},
  },
}
