/*
 * An input that turns text into tags, ended by a comma, the keyboard's submit key or the add
 * button. All three go through add, which hands over the tag and then empties the text held by the
 * caller.
 */
import {StyleSheet, View} from 'react-native'
import {Image} from '@/ui/Image'
import {Input} from '@/ui/Input'
import {ADD} from '@/ui/images'
import {Layout} from '@/ui/Layout'
import {Pressable} from '@/ui/Pressable'
import {metrics} from '@/ui/theme/metrics'
import {accessibilityRoles} from '@/ui/theme/names'

/** Ends a tag while it is typed. */
export const DELIMITER = ','

interface TagInputProps {
  placeholder: string
  accessibilityLabel: string
  /** What is typed and not yet a tag. */
  text: string
  onChangeText: (text: string) => void
  /**
   * Receives the tag as typed, with any spaces around it, and an empty string when nothing was
   * typed. Checking it is up to the caller.
   */
  onAdd: (tag: string) => void
}

/** Takes tags one by one. */
export function TagInput({placeholder, accessibilityLabel, text, onChangeText, onAdd}: TagInputProps) {
  const add = (typed: string) => {
    // Keeps what stands before the first comma: 'milk,' gives 'milk', and text without a comma
    // passes whole. The fallback only satisfies the type, as split yields at least one part here.
    onAdd(typed.split(DELIMITER)[0] ?? '')
    onChangeText('')
  }
  return (
    <Layout.Inline align="center">
      <View style={styles.field}>
        <Input
          placeholder={placeholder}
          accessibilityLabel={`${accessibilityLabel} ${accessibilityRoles.TEXT}`}
          value={text}
          onChangeText={(typed) => (typed.includes(DELIMITER) ? add(typed) : onChangeText(typed))}
          onSubmitEditing={() => add(text)}
          submitBehavior="submit"
          returnKeyType="done"
        />
      </View>
      <Pressable
        accessibilityLabel={`${accessibilityLabel} ${accessibilityRoles.BUTTON}`}
        onPress={() => add(text)}
        style={styles.button}
      >
        <Image source={ADD} style={styles.icon} />
      </Pressable>
    </Layout.Inline>
  )
}

const styles = StyleSheet.create({
  field: {flex: 1},
  button: {marginLeft: metrics.spacing},
  icon: {width: 36, height: 36},
})
