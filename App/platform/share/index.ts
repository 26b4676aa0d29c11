/*
 * Opens the system's share sheet and tells how it ended.
 */
import {Platform, Share as SystemShare} from 'react-native'
import type {Share} from './types'

export const share: Share = async ({title, message, url}, options) => {
  // Android's sheet ignores url, so the message must carry it.
  const text = url && Platform.OS === 'android' ? `${message} ${url}` : message
  const {action} = await SystemShare.share({title, message: text, ...(url && {url})}, options)
  return action === SystemShare.dismissedAction ? 'dismissed' : 'shared'
}
