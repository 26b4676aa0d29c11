export default {
  components: {itemCreateOverlay: {help: {header: '🧑‍🏫 Help! What can I add?'}}},
}
