/** The environments a build can be made for. Compare `EnvironmentConfig.ENV` with these names. */
export const DEVELOPMENT = 'development'
export const STAGING = 'staging'
export const PRODUCTION = 'production'
export const TEST = 'test'
export const QA = 'qa'
export const MANGO = 'mango'
export const CHERRY = 'cherry'
export const BANANA = 'banana'

export type EnvironmentName =
  | typeof DEVELOPMENT
  | typeof STAGING
  | typeof PRODUCTION
  | typeof TEST
  | typeof QA
  | typeof MANGO
  | typeof CHERRY
  | typeof BANANA
