/** The page shows it until there is a screen to see. */
export const removeLaunchPicture = () => document.getElementById('launch')?.remove()
