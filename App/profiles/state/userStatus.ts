/** How the community knows a person. */
export const userStatuses = Object.freeze({CHAMPION: 'Champion', CUB: 'Cub', NEWBIE: 'Newbie'} as const)
export const {CHAMPION, CUB, NEWBIE} = userStatuses

export type UserStatus = (typeof userStatuses)[keyof typeof userStatuses]
