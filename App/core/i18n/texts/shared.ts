export default {
  sortOrder: {
    newest: 'Newest',
    closest: 'Closest',
    highestPrice: 'Highest price',
    lowestPrice: 'Lowest price',
    soonest: 'Soonest',
    mostPopular: 'Most popular',
  },
}
