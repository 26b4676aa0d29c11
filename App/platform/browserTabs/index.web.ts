/** What one tab has stored reaches the others a moment later. */
const SETTLING_TIME = 100

/**
 * Runs a task while no other tab runs one, since all tabs share the stored tokens.
 * Browsers only offer this to pages on https and on the machine itself.
 */
export function takeTurns<Result>(task: () => Promise<Result>): Promise<Result> {
  if (!navigator.locks) return task()
  return new Promise((resolve, reject) => {
    const turn = async () => {
      await task().then(resolve, reject)
      await new Promise((next) => setTimeout(next, SETTLING_TIME))
    }
    navigator.locks.request('tavo.token', turn).catch(reject)
  })
}

/** Gives back what tells all other tabs of the app something. */
export function openTabChannel<Message>(name: string, hear: (message: Message) => void) {
  const tabs = new BroadcastChannel(name)
  tabs.onmessage = ({data}) => hear(data)
  return (message: Message) => tabs.postMessage(message)
}

const channel = new BroadcastChannel('tavo.person')

/** Tells the other tabs that somebody has signed in or out, once what they will read is stored. */
export const announcePerson = () => channel.postMessage('changed')

/** Without a connection the page would be gone, and nothing could be sent in the wrong name either. */
function startAnew() {
  if (navigator.onLine) location.reload()
  else window.addEventListener('online', () => location.reload(), {once: true})
}

/** Starts this tab anew when another has changed who is signed in: it would mix one person's data with another's. */
export function followPerson() {
  channel.onmessage = startAnew
  return () => {
    channel.onmessage = null
  }
}
