/** Opens the inbox of the device's mail app. Does nothing where there is none. */
export type OpenInbox = () => void
