export default {
  components: {
    share: {callToAction: 'Share listing'},
  },
}
