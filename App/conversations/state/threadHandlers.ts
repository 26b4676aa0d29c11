/*
 * Reducers for what happens inside a conversation: messages, read marks, chat states, drafts and
 * photo previews. A fetched page or a sent message is merged into its conversation first; then
 * settle compares it with the unsent texts, open requests and previews, and takes out what has
 * evidently arrived. A fetched page also decides which older messages may stay and whether there
 * are more to load. The handlers that change a single preview find it by its path on the device
 * and hand the state back unchanged when it is gone.
 */
import {fromJS, Map as ImmutableMap, List} from 'immutable'
import {PAGINATION} from '@/core/api/pagination'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Pagination} from '@/core/store/pageOrder'
import {mergeReply, plain} from '@/core/store/records'
import type {Action, Handlers, Slice} from '@/core/store/types'
import {itemPath, toFront} from './order'
import {withoutArrived} from './outbox'
import {cleanMessage, cleanMessages, type RequestTry, type ServerMessage, type UnsentMessage} from './records'

const previewsOf = (id: number) => [...itemPath(id), 'photo', 'preview']

/**
 * Undefined until the conversation has been loaded with its people.
 */
const participantsOf = (state: Slice, id: number) =>
  plain<readonly number[] | undefined>(state.getIn([...itemPath(id), 'participants']))

/**
 * The stored participants are the other people only, so a sender who is not among them is the
 * user. While no participants are stored, every message passes.
 */
const ownOf = (state: Slice, id: number, messages: readonly ServerMessage[]) => {
  const others = participantsOf(state, id) ?? []
  return messages.filter(({user_id}) => !others.includes(user_id))
}

/** Takes what has arrived out of what waits to be sent. */
function settleUnsent(state: Slice, id: number, arrived: readonly ServerMessage[]): Slice {
  const path = ['unsent', String(id)]
  const unsent = plain<readonly UnsentMessage[] | undefined>(state.getIn(path))
  if (!unsent?.length) return state
  const left = withoutArrived(unsent, ownOf(state, id, arrived))
  // withoutArrived hands back the same array when nothing matched, so the state keeps its identity
  // then.
  return left === unsent ? state : state.setIn(path, fromJS(left))
}

/** Who has asked for the listing in these words has done so, and the same words again are another request. */
function settleRequests(state: Slice, id: number, arrived: readonly ServerMessage[]): Slice {
  const about = state.getIn([...itemPath(id), 'articleId'])
  const own = ownOf(state, id, arrived)
  const tries = Object.entries(plain<Record<string, RequestTry>>(state.get('requests')))
  // A try with after 40 is settled by an own message 41 with the same trimmed text, but not by
  // message 40, which was there before. Without a latest message any id counts.
  return tries.reduce((left, [draft, {articleId, body, after = 0}]) => {
    const isThere = own.some((one) => one.id > after && one.body?.trim() === body.trim())
    if (articleId !== about || !isThere) return left
    const settled = left.deleteIn(['requests', draft])
    // The draft goes only if it still holds the text that was sent; what the user has typed since
    // stays.
    return settled.getIn(['drafts', draft]) === body ? settled.deleteIn(['drafts', draft]) : settled
  }, state)
}

/** Takes away what stands for photos that have arrived. The reply to their message may have been lost, or still come. */
function settlePreviews(state: Slice, id: number, arrived: readonly ServerMessage[]): Slice {
  if (!state.hasIn(previewsOf(id))) return state
  const uids = new Set(arrived.map(({image}) => image?.uid))
  // Text messages have no image and put undefined into the set. Left there, it would match each
  // preview that is still uploading and has no uid yet.
  uids.delete(undefined)
  return state.updateIn(previewsOf(id), (shown) =>
    (shown as List<Slice>).filter((preview) => !uids.has(preview.get('uid') as string | undefined)),
  )
}

/** Nothing that has arrived still stands there as unsent. */
const settle = (state: Slice, id: number, arrived: readonly ServerMessage[]) =>
  settlePreviews(settleRequests(settleUnsent(state, id, arrived), id, arrived), id, arrived)

/**
 * Keys are message ids as strings. They go through Number before a comparison, since as text "9"
 * comes after "10".
 */
type Messages = ImmutableMap<string, Slice>

/**
 * What a page says of the thread as a whole. Only the page that reaches furthest back tells whether there is more. When
 * more has been written than a first page holds, older messages go, and come again page by page: there would be a hole.
 */
function placeInThread(state: Slice, id: number, messages: readonly ServerMessage[], pagination?: Pagination): Slice {
  const path = itemPath(id)
  // A page shorter than its limit is the last one. Without pagination the limit is 0, so the page
  // counts as full.
  const isFull = messages.length >= (pagination?.resultsPerPage ?? 0)
  const ids = messages.map((message) => message.id)
  // Infinity for an empty page, which is why the length is tested separately below.
  const oldest = Math.min(...ids)
  const known = (state.getIn([...path, 'messages']) as Messages | undefined) ?? (ImmutableMap() as Messages)
  const isFirst = pagination?.page === PAGINATION.INITIAL_PAGE
  // With completeUpTo 100, a full first page that ends at 105 may have skipped messages in
  // between, so there is a hole. One that ends at 100 or lower joins up with what is known.
  const hasHole = isFirst && isFull && oldest > Number(state.getIn([...path, 'completeUpTo']) ?? 0)
  // After a hole the older messages are dropped, which makes this page the furthest. An empty page
  // lies beyond the end.
  const isFurthest = hasHole || messages.length === 0 || !known.some((_, key) => Number(key) < oldest)
  const isNews = isFurthest || !state.hasIn([...path, 'hasMoreMessages'])
  // The merge is shallow, so the filtered messages replace the stored ones instead of being mixed
  // with them. The oldest id itself is filtered out too, but comes back with the page.
  return state.mergeIn(path, {
    messages: hasHole ? known.filter((_, key) => Number(key) > oldest) : known,
    ...(isNews && {hasMoreMessages: isFull}),
    ...(isFirst && messages.length > 0 && {completeUpTo: Math.max(...ids)}),
  })
}

function threadArrived(
  state: Slice,
  {payload: {id, messages}, pagination}: Action<'CONVERSATION_THREAD_FETCH_SUCCESS'>,
): Slice {
  const participants = participantsOf(state, id)
  const other = participants?.[0]
  // Who has read the newest message has read the others on its page, whatever their own marks say.
  const isRead = other !== undefined && messages[0]?.read_by?.[other] === true
  const page = isRead ? messages.map((one) => ({...one, read_by: {...one.read_by, [other]: true}})) : messages
  // Has to run before the page is merged: it compares the page with the messages that were known
  // until now. settle comes last and gets the messages as the service sent them.
  const placed = placeInThread(state, id, messages, pagination)
  const merged = settle(
    mergeReply(placed, {items: {[id]: {messages: cleanMessages(page, participants)}}}),
    id,
    messages,
  )
  // Loading the thread marks it as read at the service, so the stored state follows. Any state
  // other than unread stays.
  const statePath = [...itemPath(id), 'state']
  return merged.getIn(statePath) === 'unread' ? merged.setIn(statePath, 'active') : merged
}

function messageSent(state: Slice, {payload}: Action<'MESSAGE_CREATE_SUCCESS'>): Slice {
  // The tracking fields are for analytics. Left in, they would be stored with the message, as
  // cleanMessage keeps whatever it does not rename.
  const {articleId: _, conversationType: __, conversationOwnerId: ___, ...sent} = payload
  const id = sent.conversation_id
  const messages = {[sent.id]: cleanMessage(sent, participantsOf(state, id))}
  return settle(toFront(mergeReply(state, {items: {[id]: {messages}}}), id), id, [sent])
}

function chatStateHeard(state: Slice, {payload}: Action<'CONVERSATION_PARTICIPANT_CHAT_STATE_UPDATE'>): Slice {
  const path = itemPath(payload.conversation_id)
  const entry = fromJS({value: payload.chat_state, timestamp: payload.timestamp})
  // For an unknown conversation setIn would create an entry with nothing but a chat state.
  return state.hasIn(path) ? state.setIn([...path, 'chatState', String(payload.user_id)], entry) : state
}

function readByParticipant(state: Slice, {payload}: Action<'CONVERSATION_PARTICIPANT_LAST_READ_UPDATE'>): Slice {
  const path = [...itemPath(payload.conversation_id), 'messages']
  if (!state.hasIn(path)) return state
  const readUpTo = Date.parse(payload.timestamp)
  // Each message gets a mark, true or false: with a timestamp of 12:00, one from 11:59 becomes
  // read and one from 12:01 unread.
  return state.updateIn(path, (messages) =>
    (messages as ImmutableMap<string, Slice>).map((message) =>
      message.setIn(['readBy', String(payload.user_id)], Date.parse(String(message.get('createdAt'))) <= readUpTo),
    ),
  )
}

function previewsAdded(state: Slice, {payload: {files, conversationId}}: Action<'PHOTO_ADD_LOCAL_PREVIEW'>): Slice {
  // The listing form shows its own pictures with the same action.
  if (!conversationId) return state
  // fromJS turns each preview into a Map, which the lookups by get rely on.
  const added = fromJS(files.map((localImage) => ({localImage}))) as List<Slice>
  return state
    .updateIn(previewsOf(conversationId), List(), (shown) => (shown as List<Slice>).concat(added))
    .setIn([...itemPath(conversationId), 'photo', 'error'], null)
}

/** Where the picture stands that lies there on the device. */
function findPreview(state: Slice, {localImage, conversationId}: {localImage: string; conversationId?: number}) {
  const shown = conversationId && (state.getIn(previewsOf(conversationId)) as List<Slice> | undefined)
  const index = shown ? shown.findIndex((preview) => preview.get('localImage') === localImage) : -1
  // Minus one must not get into the path, because a List counts negative indexes from its end and
  // the last preview would be changed. The path holds an index, so it fits only the state it was
  // found in.
  return index < 0 ? undefined : [...previewsOf(Number(conversationId)), index]
}

/**
 * Finds nothing when settlePreviews has already removed the preview because its message arrived
 * first.
 */
function previewCleared(state: Slice, {payload}: Action<'PHOTO_PREVIEW_CLEAR'>): Slice {
  const path = findPreview(state, payload)
  return path ? state.deleteIn(path) : state
}

/**
 * From here on settlePreviews can recognise the photo's message by its uid.
 */
function previewStored(state: Slice, {payload}: Action<'CONVERSATION_PHOTO_STORED'>): Slice {
  const path = findPreview(state, payload)
  return path ? state.setIn([...path, 'uid'], payload.uid) : state
}

/**
 * The flag is never reset: sendPhotoAgain drops this preview and adds a new one without it.
 */
function previewFailed(state: Slice, {payload}: Action<'CONVERSATION_PHOTO_UPLOAD_FAIL'>): Slice {
  const path = findPreview(state, payload)
  return path ? state.setIn([...path, 'hasFailed'], true) : state
}

/** What happens inside a conversation. */
export const threadHandlers: Handlers<Slice> = {
  [ACTION_TYPES.CONVERSATION_THREAD_FETCH_SUCCESS]: threadArrived,
  [ACTION_TYPES.MESSAGE_CREATE_SUCCESS]: messageSent,
  // The message stays in the map and is only flagged, so getThread still counts it when the next
  // page is worked out.
  [ACTION_TYPES.MESSAGE_DELETE_SUCCESS]: (state, {payload: {conversationId, messageId}}) =>
    state.setIn([...itemPath(conversationId), 'messages', String(messageId), 'deleted'], true),
  [ACTION_TYPES.CONVERSATION_PARTICIPANT_CHAT_STATE_UPDATE]: chatStateHeard,
  [ACTION_TYPES.CONVERSATION_PARTICIPANT_LAST_READ_UPDATE]: readByParticipant,
  // An empty text is stored as a draft; only a missing one removes the entry.
  MESSAGE_DRAFTED: (state, {payload: {thread, text}}) =>
    text === undefined ? state.deleteIn(['drafts', thread]) : state.setIn(['drafts', thread], text),
  // Replaces the whole queue of the conversation, so the payload has to hold every text that still
  // waits.
  UNSENT_MESSAGES_CHANGED: (state, {payload: {conversationId, unsent}}) =>
    state.setIn(['unsent', String(conversationId)], fromJS(unsent)),
  [ACTION_TYPES.PHOTO_ADD_LOCAL_PREVIEW]: previewsAdded,
  [ACTION_TYPES.PHOTO_PREVIEW_CLEAR]: previewCleared,
  CONVERSATION_PHOTO_STORED: previewStored,
  [ACTION_TYPES.CONVERSATION_PHOTO_UPLOAD_FAIL]: previewFailed,
}
