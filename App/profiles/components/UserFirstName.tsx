import {useEffect} from 'react'
import {logger} from '@/core/log'
import {useDispatch, useSelector} from '@/core/store/hooks'
import type {RootState} from '@/core/store/types'
import {Text, type TextProps} from '@/ui/Text'
import {fontColors} from '@/ui/theme/names'
import {fetchUser} from '../state/fetchUsers'
import {getUser} from '../state/users'

const log = logger('components:user-first-name')

type Props = {id?: number} & Pick<TextProps, 'size' | 'weight' | 'color' | 'hexColor' | 'numberOfLines'>

export function UserFirstName({id, color = fontColors.DARK, ...look}: Props) {
  const dispatch = useDispatch()
  const user = useSelector((state: RootState) => getUser(state, id))
  const isMissing = !user || user.loadStatus === 'NOT_LOADED'

  useEffect(() => {
    if (isMissing) dispatch(fetchUser(id)).catch((failure: unknown) => log('Failed to load the user', failure))
  }, [dispatch, id, isMissing])

  return (
    <Text color={color} {...look}>
      {user?.firstName ?? ''}
    </Text>
  )
}
