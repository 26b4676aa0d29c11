/** A phone runs the app once. */
export const takeTurns = <Result>(task: () => Promise<Result>) => task()

export const announcePerson = () => {}

export const followPerson = () => () => {}
