/** A phone runs the app once. */
export const takeTurns = <Result>(task: () => Promise<Result>) => task()

/** Gives back what tells all other tabs of the app something. */
export const openTabChannel =
  <Message>(_name: string, _hear: (message: Message) => void) =>
  (_message: Message) => {}

export const announcePerson = () => {}

export const followPerson = () => () => {}
