import {StyleSheet, View} from 'react-native'
import {ANALYTICS_EVENTS} from '@/analytics/events'
import {origin} from '@/analytics/vocabulary'
import {addTexts} from '@/core/i18n/i18n'
import {useTexts} from '@/core/i18n/t'
import {redirectToEventCreate} from '@/navigation/redirects/community'
import {Button} from '@/ui/Button'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'
import viewTexts from '../../viewTexts'

addTexts(viewTexts)

interface NoEventsCardProps {
  /** The forum has none to show. */
  zeroEvents?: boolean
  noFilterMatch?: boolean
  /** The user has not planned any. */
  isUserEvents?: boolean
}

/** What to say, and where an event is begun from here; a filter is better changed first. */
function sayNothing({zeroEvents, noFilterMatch, isUserEvents}: NoEventsCardProps) {
  if (noFilterMatch) return {body: 'body3', from: undefined} as const
  if (isUserEvents) return {body: 'body4', from: origin.MY_EVENTS} as const
  if (zeroEvents) return {body: 'body', from: origin.COMMUNITY_TAB} as const
  return {body: 'body2', from: origin.EVENTS_BROWSE} as const
}

/** Stands where there are no events, or no more, and invites people to add one. */
export function NoEventsCard(props: NoEventsCardProps) {
  const t = useTexts('scenes.community.noEvents')
  const {body, from} = sayNothing(props)
  return (
    <View style={[styles.card, !props.zeroEvents && styles.rounded]}>
      <Text weight="medium" align="center">
        {t(body)}
      </Text>
      {from && (
        <Button
          variant="secondary"
          alignSelf="center"
          event={ANALYTICS_EVENTS.EVENT_CREATE_STARTED}
          eventParams={{origin: from}}
          onPress={() => redirectToEventCreate()}
        >
          {t('button')}
        </Button>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  card: {
    gap: metrics.oneAndAHalfSpacing,
    marginTop: metrics.spacing,
    padding: metrics.doubleSpacing,
    backgroundColor: colors.tonal.paleLilac_50,
  },
  rounded: {borderRadius: metrics.borderRadius.xlarge},
})
