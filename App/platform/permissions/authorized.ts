import type {PermissionStatus} from './types'

/** Permissions by name, as the system reports them. */
export type PermissionResults = Record<string, PermissionStatus | undefined>

export const isAuthorized = (status?: PermissionStatus) => status === 'granted' || status === 'limited'

export const someAuthorized = (results: PermissionResults) => Object.values(results).some(isAuthorized)
