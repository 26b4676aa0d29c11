import {frozen} from './frozen.ts'

/** The design system's palette. Components take their colours from `theme`, which gives these values a role. */
export const colors = frozen({
  base: {
    black: '#252525',
    white: '#FFFFFF',
    greyDark: '#6F6F6F',
    greyMedium: '#B7B7B7',
    greyMediumLight: '#E3E3E3',
    greyLight: '#B7B7B7',
    greySoft: '#F3F3F3',
    transparent: 'rgba(0, 0, 0, 0)',
    greenTint: '#E6F1EC',
    green: '#00703C',
  },
  core: {
    primary: '#3B1869',
    primaryDark: '#261750',
    secondary: '#FF4C70',
  },
  // Of each pair the "background" is the strong colour, also used for texts and borders, the "foreground" its tint.
  system: {
    errorBackground: '#D4351C',
    errorForeground: '#FBEBE8',
    successBackground: '#00703C',
    successForeground: '#E6F1EC',
    warningBackground: '#F47738',
    warningForeground: '#FEF1EB',
    alertBackground: '#FFDD00',
    alertForeground: '#FFFCE6',
  },
  tonal: {
    darkLilac: '#DEDBEC',
    darkLilac_50: '#ECEBF3',
    paleLilac: '#ECE7EE',
    paleLilac_50: '#F3F1F4',
    palePeach: '#FFE9DB',
    palePeach_50: '#FDF2EB',
  },
})
