/*
 * Shows one list of the profile form as removable pills above an input for adding to it. Both the
 * list and the half-typed text belong to the caller, and each change goes out through a callback.
 */
import {StyleSheet, View} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {FormField} from '@/ui/FormField'
import {Pill} from '@/ui/Pill'
import {colors} from '@/ui/theme/colors'
import type {EntryKey} from '../../state/useProfileForm'
import {TagInput} from './TagInput'

interface TagFieldProps {
  /**
   * Also the prefix of the text keys, so a new kind of entry needs its own label and placeholder.
   */
  name: EntryKey
  /**
   * Must hold no duplicates, since each entry is the key of its pill and also what onRemove
   * receives to identify it.
   */
  entries: readonly string[]
  text: string
  onChangeText: (text: string) => void
  onAdd: (entry: string) => void
  onRemove: (entry: string) => void
}

/** What the user likes or dislikes, each thing with a way to take it off the list. */
export function TagField({name, entries, text, onChangeText, onAdd, onRemove}: TagFieldProps) {
  const t = useTexts('scenes.settingsProfile.form')
  // Serves as the visible label and again as the spoken name of the input, which has no label of
  // its own.
  const label = t(`${name}.label`)
  return (
    <FormField label={label}>
      <View style={styles.entries}>
        {entries.map((entry) => (
          <Pill
            key={entry}
            label={entry}
            lowerCase
            rounded
            background={colors.tonal.paleLilac}
            closeLabel={t('remove', {entry})}
            onClosePress={() => onRemove(entry)}
          />
        ))}
      </View>
      <TagInput
        placeholder={t(`${name}.placeholder`)}
        accessibilityLabel={label}
        text={text}
        onChangeText={onChangeText}
        onAdd={onAdd}
      />
    </FormField>
  )
}

const styles = StyleSheet.create({entries: {flexDirection: 'row', flexWrap: 'wrap'}})
