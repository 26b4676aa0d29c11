export interface AirshipPush {
  alert?: string
  extras?: Record<string, unknown>
}

export interface AirshipPushListeners {
  /** The service has given this installation a name of its own. */
  onChannelCreated(channelId: string): void
  onTokenReceived(): void
  onPushReceived(push: AirshipPush): void
  /** The user tapped a notification. */
  onNotificationResponse(push: AirshipPush): void
  onDeepLink(link: string): void
}

/** The messaging-automation service. Where it is missing or has not been set up, every call does nothing. */
export interface AirshipClient {
  enableFeatures(): Promise<void>
  identify(userId: string): Promise<void>
  reset(): Promise<void>
  addCustomEvent(name: string, properties: Record<string, unknown>): Promise<void>
  associateIdentifier(key: string, identifier: string): Promise<void>
  getChannelId(): Promise<string | undefined>
  enableNotifications(): Promise<void>
  listen(listeners: AirshipPushListeners): void
}
