/** The data of one push: texts by name. */
export type PushData = Record<string, unknown>

export interface PushPermission {
  hasPermission: boolean
  /** The user has refused, and only the system's settings can change that. */
  userDenied: boolean
}

export interface DeviceTokens {
  /** What the system itself calls the device. */
  token: string | null
  /** What the cloud-messaging service calls it. */
  FCMToken: string | null
}

export interface NotificationChannel {
  id: string
  name: string
  isImportant?: boolean
  showBadge?: boolean
}

type Unsubscribe = () => void

/** Pushes through the cloud-messaging service, and how the system shows them. */
export interface PushMessaging {
  /** Never asks the user. */
  getPermission(): Promise<PushPermission>
  requestPermission(): Promise<PushPermission>
  getTokens(): Promise<DeviceTokens>
  onTokenRefresh(listener: (FCMToken: string) => void): Unsubscribe
  /** The data of the notification that launched the app, if one did. */
  getInitialNotification(): Promise<PushData | undefined>
  /** Pushes that arrive while the app is in front. */
  onMessage(listener: (data: PushData) => void): Unsubscribe
  /** Notifications tapped while the app was in the background. */
  onNotificationOpened(listener: (data: PushData) => void): Unsubscribe
  /** Sorts notifications in the system's settings: channels on Android, categories on iOS. */
  createChannels(channels: readonly NotificationChannel[]): Promise<void>
  createCategories(ids: readonly string[]): Promise<void>
  setBadgeCount(count: number): Promise<void>
}
