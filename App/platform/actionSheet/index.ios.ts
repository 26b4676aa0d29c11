import {ActionSheetIOS} from 'react-native'
import {t} from '@/core/i18n/t'
import type {ShowActionSheet} from './types'

export type {ActionSheetOption, ActionSheetRequest} from './types'

/** Lets the user choose one of several things to do. */
export const showActionSheet: ShowActionSheet = ({title, message, options}) => {
  // Without a cancel entry the system's sheet cannot be closed on an iPhone.
  const entries = options.some(({cancel}) => cancel)
    ? options
    : [...options, {label: t('components.actionSheet.cancel'), cancel: true}]
  ActionSheetIOS.showActionSheetWithOptions(
    {
      title,
      message,
      options: entries.map(({label}) => label),
      cancelButtonIndex: entries.findIndex(({cancel}) => cancel),
      destructiveButtonIndex: entries.flatMap(({destructive}, index) => (destructive ? [index] : [])),
    },
    (index) => options[index]?.onPress?.(),
  )
}

/** The system draws the sheet itself. */
export const ActionSheetHost = () => null
