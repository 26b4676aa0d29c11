import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {Tag} from '@/ui/Tag'
import {Time} from '@/ui/Time'
import {metrics} from '@/ui/theme/metrics'
import type {StoryComment} from '../../state/stories'
import {CommentLike} from './CommentLike'

interface CommentFrameProps {
  comment: StoryComment
  avatar: ReactNode
  name: ReactNode
  /** The words, or the field in which they are changed. */
  children: ReactNode
  /** What can be done with the words, after their age and likes. */
  actions?: ReactNode
  /** The button in the corner. */
  corner?: ReactNode
}

/** What a comment looks like, whether it is read or changed. */
export const CommentFrame = ({comment, avatar, name, children, actions, corner}: CommentFrameProps) => (
  <View style={styles.row}>
    {avatar}
    <View style={styles.column}>
      <View style={styles.name}>{name}</View>
      {children}
      <View style={styles.footer}>
        <Tag icon="clock">
          <Time>{comment.createdAt}</Time>
        </Tag>
        <CommentLike id={comment.id} storyId={comment.storyId} size="small" />
        {actions}
      </View>
    </View>
    {corner}
  </View>
)

const {spacing, threeQuarterSpacing, quarterSpacing, doubleSpacing, colors} = metrics

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: threeQuarterSpacing,
    paddingVertical: threeQuarterSpacing,
    paddingHorizontal: spacing,
    borderBottomWidth: 1,
    borderBottomColor: colors.lighterGrey,
    backgroundColor: colors.white,
  },
  column: {flex: 1, gap: quarterSpacing},
  // Clear of the corner.
  name: {flexDirection: 'row', alignItems: 'center', marginRight: doubleSpacing},
  footer: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: spacing,
    rowGap: threeQuarterSpacing,
  },
})
