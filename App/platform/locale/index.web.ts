/**
 * Takes the browser's first language as the tag; "en-GB" then gives the language "en".
 */
export const deviceLanguageTag: string | undefined = navigator.languages?.[0] ?? navigator.language

export const deviceLanguage = deviceLanguageTag?.split('-')[0]?.toLowerCase()
