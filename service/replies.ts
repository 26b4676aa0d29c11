import {addMessage, markRead} from './messages.ts'
import type {Conversation, Message, MessageMedia} from './model.ts'
import {sessions} from './sessions.ts'
import type {World} from './world.ts'

const READS_AFTER = 1000
/** The app looks for an answer three seconds after it has sent something. */
const ANSWERS_AFTER = 2300

const TO_KINDS: Partial<Record<MessageMedia, string>> = {
  image: 'Oh, that looks lovely! 😍',
  location: 'Found it on the map, thank you. See you there!',
  suggested_pickup_datetime: 'That works for me 👍',
}

const TO_QUESTIONS = [
  'Yes, of course! I’m home after six, does that suit you?',
  'Let me check and come back to you in a minute.',
  'It is! First come, first served, so you’re in luck.',
  'Yes! Just ring the bell, the dog only sounds big.',
]

const TO_WORDS = ['Perfect, thank you!', 'Sounds good to me 😊', 'Brilliant. See you then!', 'You’re a star, thanks.']

function answerTo({id, body, media}: Message) {
  const answers = body?.includes('?') ? TO_QUESTIONS : TO_WORDS
  return TO_KINDS[media] ?? answers[id % answers.length] ?? ''
}

/** Three neighbours of four write back. The rest read it, and keep people waiting. */
const isTalkative = (personId: number) => personId % 4 !== 3

/**
 * Lets somebody try a conversation alone: a neighbour whom nobody has signed in as reads a message, and answers it.
 */
export function answerLater(world: World, conversation: Conversation, message: Message) {
  const other = [...conversation.states.keys()].find((id) => id !== message.authorId)
  const isAway = () => other !== undefined && !sessions(world).isSignedIn(other)
  if (conversation.type !== 'standard' || other === undefined || !isAway()) return
  setTimeout(() => markRead(conversation, other), READS_AFTER).unref()
  const answer = () => {
    const isLatest = conversation.messages.at(-1) === message
    if (isLatest && isAway()) addMessage(world, conversation, {authorId: other, body: answerTo(message)})
  }
  if (isTalkative(other)) setTimeout(answer, ANSWERS_AFTER).unref()
}
