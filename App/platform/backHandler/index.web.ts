/** Browsers keep their back button to themselves. */
export const onBackPress = (_handler: () => boolean) => () => {}
