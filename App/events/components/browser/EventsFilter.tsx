/*
 * Shows a tray in which the user picks the order and the type of events. Choices are written to
 * storage at once and then read back into the component's state, so what is highlighted is what
 * was stored. The tray itself receives visible, toggle and submit unchanged from the parent.
 */
import {useState} from 'react'
import {View} from 'react-native'
import {useTexts, useTranslator} from '@/core/i18n/t'
import {FilterChips} from '@/discovery/components/filter/FilterChips'
import {Sort} from '@/discovery/components/filter/FilterControls'
import {eventsTypeFilters} from '@/discovery/state/filterOptions'
import {eventsFilters} from '@/discovery/state/orders'
import {TrayOverlay} from '@/ui/TrayOverlay'
import {metrics} from '@/ui/theme/metrics'
import {readEventFilters, storeEventOrder, storeEventType} from '../../state/eventFilters'

interface EventsFilterProps {
  visible: boolean
  toggle: () => void
  submit: () => void
}

/** The sheet with the order of the events and their kinds. The device remembers each choice as it is made. */
export function EventsFilter(props: EventsFilterProps) {
  const t = useTexts('scenes.community.eventsBrowse')
  return (
    <TrayOverlay {...props} showClose header={t('filterChip')} button={t('filterButton')}>
      <Choices />
    </TrayOverlay>
  )
}

function Choices() {
  const {t} = useTranslator()
  // The function is passed, not called, so storage is read for the first render only.
  const [{order, type}, setFilters] = useState(readEventFilters)
  // Storing has to come before reading, or the selection shown would lag one press behind.
  const choose = (store: (value: string) => void) => (value: string) => {
    store(value)
    setFilters(readEventFilters())
  }
  return (
    <View style={{paddingBottom: metrics.oneAndAHalfSpacing}}>
      <Sort options={eventsFilters(t)} value={order} onSelect={choose(storeEventOrder)} />
      <FilterChips
        label={t('scenes.community.eventsBrowse.filterHeadings.type')}
        options={eventsTypeFilters(t)}
        value={type}
        onSelect={choose(storeEventType)}
      />
    </View>
  )
}
