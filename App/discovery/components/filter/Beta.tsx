import type {ReactNode} from 'react'
import {isAdmin} from '@/core/config/roles'
import {useSelector} from '@/core/store/hooks'
import {getAccount} from '@/profiles/state/account'
import {isBeta} from '../../state/beta'

interface BetaProps {
  /** Last digits of the ids of people who see the feature, too. */
  testGroups?: readonly number[]
  children?: ReactNode
}

/** Shows a feature that is being tried out to those who try it. */
export function Beta({testGroups, children}: BetaProps) {
  const {id, roles} = useSelector(getAccount)
  return isBeta({admin: isAdmin(roles), testGroups, userId: id}) ? children : null
}
