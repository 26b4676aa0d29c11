import {useWindowDimensions} from 'react-native'

const LOW_WINDOW = 500

/** Whether a phone lies on its side: then things stand beside each other, and only what matters most shows. */
export const useIsLow = () => useWindowDimensions().height < LOW_WINDOW
