import {dismissAllNotificationsAsync} from 'expo-notifications'

/** Takes away every notification that the system still shows for the app. */
export const cancelAllNotifications = (): Promise<void> => dismissAllNotificationsAsync()
