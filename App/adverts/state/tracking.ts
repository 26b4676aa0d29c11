import {useEffect, useState} from 'react'
import {logger} from '@/core/log'
import {isIOS} from '@/platform/checks'
import {facebookEvents} from '@/platform/facebookEvents'
import {permissions} from '@/platform/permissions'
import type {PermissionStatus} from '@/platform/permissions/types'

const log = logger('app:hooks:useRequestIosTrackingPermission')

export const TrackingPermissionStatus = {
  NOT_DETERMINED: 'not-determined',
  AUTHORIZED: 'authorized',
  DENIED: 'denied',
  /** The device does not let the app ask. */
  RESTRICTED: 'restricted',
  /** The system knows no such permission. */
  UNAVAILABLE: 'unavailable',
  /** Nothing is known yet. */
  LOADING: '(loading)',
} as const
export type TrackingPermissionStatus = (typeof TrackingPermissionStatus)[keyof typeof TrackingPermissionStatus]

const {NOT_DETERMINED, AUTHORIZED, DENIED, UNAVAILABLE, LOADING} = TrackingPermissionStatus

const statuses: Record<PermissionStatus, TrackingPermissionStatus> = {
  // That is: may still be asked for.
  denied: NOT_DETERMINED,
  blocked: DENIED,
  granted: AUTHORIZED,
  limited: AUTHORIZED,
  unavailable: UNAVAILABLE,
}

async function askToTrack() {
  const status = await permissions.check('advertTracking')
  if (statuses[status] !== NOT_DETERMINED) return statuses[status]
  return statuses[await permissions.request('advertTracking').catch(() => status)]
}

/** Asks, on iPhones and once switched on, whether advertisers may follow the user. */
export function useRequestIosTrackingPermission(isOn: boolean) {
  const [trackingStatus, setTrackingStatus] = useState<TrackingPermissionStatus>(LOADING)
  useEffect(() => {
    if (!isOn || !isIOS()) return
    askToTrack().then(setTrackingStatus, (failure) => log('Error', failure))
  }, [isOn])
  return {trackingStatus}
}

/** Hands the user's permission on to the social network's advertising. */
export function useManualIosFBTrackingSetup(isOn: boolean) {
  const {trackingStatus} = useRequestIosTrackingPermission(isOn)
  useEffect(() => {
    if (trackingStatus !== AUTHORIZED) return
    facebookEvents.allowAdvertiserTracking().catch((failure) => log('Failed to allow tracking', failure))
  }, [trackingStatus])
}
