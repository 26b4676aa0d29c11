type Properties = Record<string, unknown>

/** The product-analytics service. Without a project token every call does nothing. */
export interface MixpanelClient {
  identify(userId: string): Promise<void>
  setPeopleProperty(name: string, value: unknown): Promise<void>
  registerSuperProperties(properties: Properties): Promise<void>
  track(name: string, properties: Properties): Promise<void>
  getDistinctId(): Promise<string | undefined>
  getDeviceId(): Promise<string | undefined>
}

export type CreateMixpanelClient = (token?: string) => MixpanelClient
