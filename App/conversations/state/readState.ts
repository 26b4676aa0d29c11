/*
 * Sums up the read marks of a message in one value, which applies to the user's own messages only.
 */
import type {Message} from './records'

/** Whether the others have read a message. */
export const MessageReadState = {NOT_APPLICABLE: -1, UNREAD: 0, PARTIAL_READ: 1, FULLY_READ: 2} as const
export type MessageReadState = (typeof MessageReadState)[keyof typeof MessageReadState]

const {NOT_APPLICABLE, UNREAD, PARTIAL_READ, FULLY_READ} = MessageReadState

export function readStateOf({readBy = {}}: Pick<Message, 'readBy'>, isOwn: boolean): MessageReadState {
  if (!isOwn) return NOT_APPLICABLE
  const marks = Object.values(readBy)
  const count = marks.filter((hasRead) => hasRead === true).length
  // Without marks both numbers are 0, so this must come before the test for UNREAD. One of two
  // gives PARTIAL_READ.
  if (count === marks.length) return FULLY_READ
  return count === 0 ? UNREAD : PARTIAL_READ
}
