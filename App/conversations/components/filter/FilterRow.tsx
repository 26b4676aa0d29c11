/*
 * Provides the rows from which `FilterModal` builds its two lists, one for listings and one for
 * people. Both get an id, read from the store whether it is the chosen one, and hand picture,
 * label and selection to a shared layout. A press dispatches the id to the filter state and
 * fetches no conversations; the modal sees to that later.
 */
import {memo} from 'react'
import {StyleSheet, View} from 'react-native'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {ArticleImage} from '@/listing/components/ArticleImage'
import {useArticle} from '@/listing/state/useArticle'
import {Avatar} from '@/profiles/components/Avatar'
import {useUser} from '@/profiles/state/useUser'
import {Radio} from '@/ui/Radio'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {readConversations} from '../../state/conversations'
import {setArticle, setUser} from '../../state/filters'

interface RowProps {
  id: number
}

interface ChoiceProps {
  picture: React.ReactNode
  /**
   * Missing when the record or its text is not there; the row then still shows its picture and can
   * be chosen.
   */
  label?: string
  selected: boolean
  onPress: () => void
}

/**
 * The label is passed to the radio as well, so that a screen reader can say what is being chosen.
 * The radio is what takes the press.
 */
const Choice = ({picture, label, selected, onPress}: ChoiceProps) => (
  <View style={styles.row}>
    {picture}
    <Text size="medium" numberOfLines={1} style={styles.label}>
      {label}
    </Text>
    <Radio noMargin accessibilityLabel={label} selected={selected} onPress={onPress} style={styles.radio} />
  </View>
)

/**
 * The id is a plain number, so `memo` spares the rows when the modal renders again, for instance
 * because its `hasChanged` flips. A change of selection still gets through by way of the selector.
 */
export const ArticleRow = memo(function ArticleRow({id}: RowProps) {
  const dispatch = useDispatch()
  const selected = useSelector((state) => readConversations(state, 'parameters', 'current', 'articleId') === id)
  return (
    <Choice
      picture={<ArticleImage id={id} small />}
      label={useArticle(id)?.title}
      selected={selected}
      onPress={() => dispatch(setArticle(id))}
    />
  )
})

/**
 * Uses a parameter of its own, so a person can be chosen along with a listing.
 */
export const UserRow = memo(function UserRow({id}: RowProps) {
  const dispatch = useDispatch()
  const selected = useSelector((state) => readConversations(state, 'parameters', 'current', 'userId') === id)
  return (
    <Choice
      picture={<Avatar userId={id} />}
      label={useUser(id)?.firstName}
      selected={selected}
      onPress={() => dispatch(setUser(id))}
    />
  )
})

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 62,
    borderBottomWidth: 1,
    borderBottomColor: metrics.colors.lighterGrey,
  },
  label: {flex: 1, marginLeft: 10},
  // All of it can be pressed, not only the picture.
  radio: {alignSelf: 'stretch', justifyContent: 'flex-end', width: 35},
})
