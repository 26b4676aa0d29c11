import {StyleSheet, View} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {DateTimeField} from '@/platform/dateTimeField'
import {metrics} from '@/ui/theme/metrics'
import {getFormattedDate, getFormattedTime, isSameDay} from '../../state/dateTexts'
import type {DayAndTime} from '../../state/eventForm'

interface DateTimePickerProps {
  /** Which end of the event this is. */
  name: 'start' | 'end'
  value: DayAndTime
  onChange: (value: DayAndTime) => void
  minimum?: Date
}

/** A day, and beside it a time of day. */
export function DateTimePicker({name, value, onChange, minimum}: DateTimePickerProps) {
  const t = useTexts('components.eventCreate.dateTimePicker')
  const {date, time} = value
  return (
    <View style={styles.row}>
      <DateTimeField
        mode="date"
        value={date}
        minimum={minimum}
        onChange={(next) => onChange({time, date: next})}
        text={date ? getFormattedDate(date) : t('date')}
        accessibilityLabel={t(`${name}.date`)}
      />
      <DateTimeField
        mode="time"
        value={time}
        // The time of day of a later minimum is only when its day was chosen.
        minimum={date && isSameDay(date, new Date()) ? minimum : undefined}
        onChange={(next) => onChange({date, time: next})}
        text={time ? getFormattedTime(time) : t('time')}
        accessibilityLabel={t(`${name}.time`)}
      />
    </View>
  )
}

const styles = StyleSheet.create({row: {flexDirection: 'row', gap: metrics.threeQuarterSpacing}})
