import accounts from '@/accounts/texts'
import navigation from '@/navigation/texts'
import ui from '@/ui/texts'
import {mergeTexts} from './mergeTexts'
import shared from './texts/shared'

export const startTexts = [shared, ui, navigation, accounts] as const

/** The built-in English texts that the app starts with. Those of the signed-in screens join them with the screens. */
export const resources = {en: {translation: mergeTexts(...startTexts)}}
