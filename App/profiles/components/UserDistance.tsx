import type {ComponentProps} from 'react'
import {Distance} from '@/core/format/Distance'
import {useUser} from '../state/useUser'

interface UserDistanceProps extends Omit<ComponentProps<typeof Distance>, 'location'> {
  id: number
}

/** How far away somebody lives, once that is known. */
export function UserDistance({id, ...look}: UserDistanceProps) {
  const home = useUser(id)?.location?.home
  return home ? <Distance {...look} location={home} /> : null
}
