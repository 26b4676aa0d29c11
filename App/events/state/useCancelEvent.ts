import {useMutation, useQueryClient} from '@tanstack/react-query'
import {ANALYTICS_EVENTS} from '@/analytics/events'
import {MixPanel} from '@/analytics/providers/MixPanel'
import {origin} from '@/analytics/vocabulary'
import {tellFailure} from '@/core/tellFailure'
import {wait} from '@/core/wait'
import {refreshEvents} from './queries'
import {type EventIds, OCCURRENCE_STATUS} from './records'
import {updateEventOccurrenceMutation} from './requests'

/** The service needs a moment before all of it knows of the change. */
const MOMENT = 500

/** Calls an event off. It runs until whatever shows events has heard of it. */
export function useCancelEvent(ids: EventIds) {
  const client = useQueryClient()
  return useMutation({
    mutationFn: () => updateEventOccurrenceMutation(ids, {status: OCCURRENCE_STATUS.CANCELLED}),
    onSuccess: async () => {
      MixPanel.trackWithProperties(ANALYTICS_EVENTS.EVENT_CANCEL_SUCCESS, {origin: origin.EVENT_MANAGEMENT})
      await wait(MOMENT)
      await refreshEvents(client)
    },
    onError: (failure) => {
      tellFailure(failure)
      // Maybe only the reply was lost.
      refreshEvents(client)
    },
  })
}
