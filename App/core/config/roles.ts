export const userRoles = {
  CONSUMER: 'Consumer',
  PANTRY_KEEPER: 'Pantry Keeper',
  AMBASSADOR: 'Ambassador',
  COMMUNITY_LEAD: 'Community Lead',
  VOLUNTEER: 'Volunteer',
  BUSINESS: 'Business',
  SQUAD_CAPTAIN: 'Squad Captain',
} as const

export type UserRole = (typeof userRoles)[keyof typeof userRoles]

export const ADMIN = 'Administrator'

/** Statuses of a subscription to a forum category: may post, may only comment. */
export const PUBLISHER = 'publisher'
export const COMMENTER = 'commenter'

export const isAdmin = (roles: readonly string[] = []) => roles.includes(ADMIN)

export const isPantryKeeper = (roles: readonly string[] = []) => roles.includes(userRoles.PANTRY_KEEPER)
