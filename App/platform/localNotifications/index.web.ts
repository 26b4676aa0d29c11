/**
 * Resolves without doing anything, so callers can await it as on phones.
 */
export const cancelAllNotifications = async () => {}
