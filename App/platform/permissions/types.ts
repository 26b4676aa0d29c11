export type PermissionName = 'locationAlways' | 'locationWhenInUse' | 'camera' | 'photoLibrary' | 'advertTracking'

/** "denied" can be asked again, "blocked" only changes in the system's settings, "limited" is part of the photos. */
export type PermissionStatus = 'unavailable' | 'blocked' | 'denied' | 'granted' | 'limited'

export interface Permissions {
  check(name: PermissionName): Promise<PermissionStatus>
  request(name: PermissionName): Promise<PermissionStatus>
  /** Opens the app's page in the system's settings. */
  openSettings(): Promise<void>
}
