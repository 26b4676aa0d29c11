/** The section a listing has at the service. */
export const Section = {
  FOOD: 'food',
  PRODUCT: 'product',
  BORROW: 'borrow',
  WANTED_PRODUCT: 'wanted_product',
  MADE_FOOD: 'made_food',
  MADE_PRODUCT: 'made_product',
  WANTED_FOOD: 'wanted_food',
  EVENT: 'event',
} as const

export type Section = (typeof Section)[keyof typeof Section]
