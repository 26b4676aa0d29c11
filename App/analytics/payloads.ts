declare module '@/core/store/types' {
  interface Payloads {
    'Navigation/NAVIGATE': undefined
    REFRESHING_CONTENT: string
    // What the persistence dispatches about itself.
    'persist/FLUSH': unknown
    'persist/PERSIST': unknown
    'persist/PURGE': unknown
    'persist/REHYDRATE': unknown
  }
}

export {}
