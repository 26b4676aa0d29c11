import type {StyleProp, ViewStyle} from 'react-native'

/** Whether the law asks for the user's consent to adverts, and whether it has been given or refused. */
export type ConsentStatus = 'undetermined' | 'required' | 'not-required' | 'obtained'

export interface AdvertConsent {
  requestInfoUpdate(): Promise<{status: ConsentStatus; isFormAvailable: boolean}>
  /** Asks the user. */
  showForm(): Promise<{status: ConsentStatus}>
  /** Whether information may be stored and read on the device, without which there are no adverts. */
  mayStoreInformation(): Promise<boolean>
}

export interface BannerProps {
  /** Has its room from the start, where something below would move. Otherwise it takes none until there is an advert. */
  keepsPlace?: boolean
  unitId: string
  size: 'large' | 'mediumRectangle' | 'inlineAdaptive' | 'anchoredAdaptive'
  /** The room around the advert, once there is one. */
  style?: StyleProp<ViewStyle>
}
