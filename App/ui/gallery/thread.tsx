/*
 * Draws a made-up conversation for trying out the list: bubbles of varying height, older pages
 * added at the far end and new messages at the front. One array holds it all, with ids falling
 * from front to back. Both ends take their next id from it, so that order must be kept.
 */
import {useRef, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {Button} from '../Button'
import {FlatList, type ListHandle} from '../List'
import {LoadingSpinner} from '../LoadingSpinner'
import {Text} from '../Text'
import {colors} from '../theme/colors'
import {metrics} from '../theme/metrics'

const PAGE = 25
const words = 'Could we meet at the door at six? I will bring a bag of my own, and the jars too. '

interface Message {
  id: number
  text: string
}

const page = (newest: number): Message[] =>
  Array.from({length: PAGE}, (_, index) => {
    // Length and repetition depend on the id alone. For 2000, 74000 % 70 is 10, so 22 characters
    // are cut, and 2000 % 3 is 2, so they appear three times.
    const id = newest - index
    return {id, text: `${id}: ${words.slice(0, 12 + ((id * 37) % 70)).repeat(1 + (id % 3))}`}
  })

const drawMessage = ({item: {id, text}}: {item: Message}) => (
  <View style={[styles.message, id % 3 === 0 && styles.own]}>
    <Text>{text}</Text>
  </View>
)

/** A conversation: newest first in the data, at the bottom on the screen. Older pages come in above. */
export function Thread() {
  // In an inverted list offset 0 is the bottom, so scrolling there shows the newest message.
  const list = useRef<ListHandle>(null)
  const [messages, setMessages] = useState(() => page(2000))
  // The last id is read inside the updater, so two overlapping calls add 1975 to 1951 and then
  // 1950 to 1926, not the same page twice.
  const loadOlder = () =>
    setTimeout(() => setMessages((known) => [...known, ...page((known.at(-1)?.id ?? 0) - 1)]), 300)
  const write = () => setMessages((known) => [{id: (known[0]?.id ?? 0) + 1, text: 'And one more.'}, ...known])
  return (
    <>
      <View style={styles.thread}>
        <FlatList
          testID="thread"
          flatlistRef={list}
          inverted
          padded
          data={messages}
          renderItem={drawMessage}
          onEndReached={loadOlder}
          ListFooterComponent={<LoadingSpinner />}
        />
      </View>
      <View style={styles.buttons}>
        <Button size="small" onPress={write}>
          Write
        </Button>
        <Button size="small" onPress={() => list.current?.scrollToOffset({offset: 0})}>
          Newest
        </Button>
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  thread: {height: 400, backgroundColor: colors.base.white},
  message: {
    alignSelf: 'flex-start',
    maxWidth: '80%',
    marginBottom: metrics.halfSpacing,
    padding: metrics.halfSpacing,
    borderRadius: metrics.borderRadius.normal,
    backgroundColor: colors.tonal.paleLilac_50,
  },
  own: {alignSelf: 'flex-end'},
  buttons: {flexDirection: 'row', gap: metrics.halfSpacing, marginTop: metrics.halfSpacing},
})
