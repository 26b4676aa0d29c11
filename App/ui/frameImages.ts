import type {Picture} from './picture'

/** The pictures of headers and modals, which stand before any screen has loaded. `images` offers them with the others. */

export const CLOSE: Picture = require('../Assets/Icons/Close.png')
export const CLOSE_BLACK: Picture = require('../Assets/Icons/CloseBlack.png')
export const COG: Picture = require('../Assets/Icons/Cog.png')
export const HAMBURGER: Picture = require('../Assets/Icons/Hamburger.png')
