import mobileAds from 'react-native-google-mobile-ads'

export const initialiseMobileAds = async (): Promise<void> => {
  await mobileAds().initialize()
}
