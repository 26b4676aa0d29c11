/** The account event that records that the user has accepted the forum's posting charter. */
export const STORY_CREATE_CHARTER_V1 = 'story-create-charter-v1'

export const hasAgreedToCharter = (events: readonly {name: string}[], charter: string) =>
  events.some(({name}) => name === charter)
