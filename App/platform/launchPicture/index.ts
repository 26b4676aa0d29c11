/** Phones take away their own picture as soon as the app has drawn something. */
export const removeLaunchPicture = () => undefined
