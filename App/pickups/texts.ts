const reasons = {
  modalHeader: "Please tell us why you're cancelling",
  buyerRequestedCancellation: 'Buyer decided not to purchase / asked to cancel',
  buyerUnresponsive: 'Buyer became unresponsive',
  buyerRequestedDelivery: 'Buyer broke rules (e.g. requested shipping)',
  suspectedScam: 'Suspected scam',
  sellingToOtherUser: 'Selling to another Tavo user instead',
  sellingOutsideTavo: 'Sold outside of Tavo',
  other: 'Other',
  submit: 'Confirm',
}

const unlistReasons = {
  soldOnTavo: 'Sold item to someone through Tavo',
  soldOutsideOfTavo: 'Sold item outside of Tavo',
  unableToSell: "Wasn't able to sell the item",
  decidedNotToSell: 'Decided not to sell item',
  other: 'Other',
}

export default {
  components: {pickupModal: {cancel: {reason: reasons, warning: 'Please select an option'}}},
  scenes: {settingsUserArticles: {unlistReasons: {reason: unlistReasons}}},
}
