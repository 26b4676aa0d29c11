/*
 * Gives a conversation's archive control its label and its action, both chosen by whether the
 * conversation is archived now.
 */
import {useTexts} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {useDispatch} from '@/core/store/hooks'
import {tellFailure} from '@/core/tellFailure'
import {useOneAtATime} from '@/ui/useOneAtATime'
import {archive, unarchive} from '../state/changeState'

const log = logger('app:components:conversation-card')

/** Puts a conversation away, or back into the inbox. */
export function useArchive(id: number, isArchived: boolean) {
  const t = useTexts('components.conversationCard')
  const dispatch = useDispatch()
  const change = useOneAtATime(async () => {
    try {
      // A rejected change ends in the catch below, which logs it and tells the user, so callers of
      // `change` need no error handling for it.
      await dispatch(isArchived ? unarchive(id) : archive(id))
    } catch (failure) {
      log('Failed to archive or restore a conversation', failure)
      tellFailure(failure)
    }
  })
  return {label: t(isArchived ? 'unarchive' : 'archive'), change}
}

export interface ArchiveRowProps extends ReturnType<typeof useArchive> {
  children: React.ReactNode
}
