/** The account event that records that the user has accepted the forum's posting charter. */
export const STORY_CREATE_CHARTER_V1 = 'story-create-charter-v1'
