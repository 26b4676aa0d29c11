export const initialiseMobileAds = async () => {}
