import {useFocusEffect} from '@react-navigation/native'
import {useCallback, useMemo} from 'react'
import {StyleSheet, View} from 'react-native'
import {errorType} from '@/core/api/errors'
import {tellFailure} from '@/core/tellFailure'
import {redirectToManageEvent} from '@/navigation/redirects/community'
import {Layout} from '@/ui/Layout'
import {LoadFailure} from '@/ui/LoadFailure'
import {metrics} from '@/ui/theme/metrics'
import {useRefresh} from '@/ui/useRefresh'
import {EventList, EventPlaceholders} from '../components/browser/EventList'
import {NoEventsCard} from '../components/card/NoEventsCard'
import {useUserEvents} from '../state/queries'
import {sortEvents} from '../state/sortEvents'

/** In place of the list: what is on its way, why it does not come, or that there is nothing. */
function Nothing({error, isPending, refetch}: ReturnType<typeof useUserEvents>) {
  if (error) return <LoadFailure reason={errorType(error)} onRetry={refetch} />
  if (isPending) return <EventPlaceholders />
  return (
    <View style={styles.invitation}>
      <NoEventsCard isUserEvents />
    </View>
  )
}

/** The events that the user organises, each of which leads to what can be done with it. */
export function UserEvents() {
  const events = useUserEvents()
  const {data, refetch} = events
  const sorted = useMemo(() => sortEvents(data ?? []), [data])
  const {isRefreshing, refresh} = useRefresh(() => refetch({throwOnError: true}).catch(tellFailure))
  useFocusEffect(useCallback(() => void refetch({cancelRefetch: false}), [refetch]))
  return (
    <Layout.Full>
      <EventList
        data={sorted}
        onOpen={redirectToManageEvent}
        refreshing={isRefreshing}
        onRefresh={refresh}
        ListEmptyComponent={<Nothing {...events} />}
      />
    </Layout.Full>
  )
}

const styles = StyleSheet.create({invitation: {margin: metrics.shadow.spacing}})
