/** The screen about the neighbourhood brings them along. */
export default {
  components: {
    communityImpact: {
      impact: {
        header: "Your community's impact",
        water: 'Litres of water saved \n(all time)',
        articles: 'Listings given away \n(all time)',
      },
      activeUsers: {
        header: 'Recently active neighbours',
        empty: {
          neighbours: "Your neighbours haven't been sharing recently. \nWhy not get it started?",
          spreadWord: 'Or, why not get more neighbours to join Tavo! \nSpread the word now 📢',
          moreInfo: 'Find out more',
        },
      },
      informationModal: {
        header: 'Information',
        community: {title: 'Community', body: 'Your community is a 2km radius from your set location.'},
        waterSaved: {
          title: 'Water saved',
          body: "Water saved is based on food listings only. It's based on data from WRAP report “The water and carbon footprint of household food and drink waste in the UK”. This report provides the number of litres of water used to produce a typical kg of food waste.",
        },
      },
    },
  },
}
