import {startActivityAsync} from 'expo-intent-launcher'
import {Linking, Platform} from 'react-native'
import {logger} from '@/core/log'
import type {OpenInbox} from './types'

const log = logger('app:platform:mail-app')

const open = () =>
  Platform.OS === 'android'
    ? startActivityAsync('android.intent.action.MAIN', {category: 'android.intent.category.APP_EMAIL'})
    : Linking.openURL('message://')

export const openInbox: OpenInbox = () => {
  open().catch(() => log('No mail app to open'))
}
