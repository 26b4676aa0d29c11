import {useMutation} from '@tanstack/react-query'
import {tellFailure} from '@/core/tellFailure'
import type {useEvent} from './queries'
import type {EventIds, EventOccurrence} from './records'
import {switchAttendance} from './requests'

type Load = ReturnType<typeof useEvent>['load']

/**
 * Whether the user wants to come, and the way to change their mind. The change runs until the event has been read
 * again: a press on the answer of before would ask for the same once more.
 */
export function useInterest(ids: EventIds, occurrence: EventOccurrence, load: Load) {
  const {mutate, isPending} = useMutation({
    mutationFn: () => switchAttendance(ids, occurrence),
    onSuccess: () => load({throwOnError: true}),
    onError: (failure) => {
      tellFailure(failure)
      // It may be off by now, or only the reply was lost.
      load()
    },
  })
  return {isInterested: occurrence.current_user_attending === 'interested', isPending, toggle: () => mutate()}
}
