export default {
  components: {
    eventCreate: {success: {share: 'Share event', view: 'View event'}},
  },
}
