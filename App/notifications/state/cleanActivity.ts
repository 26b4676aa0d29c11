/**
 * Renames the server's snake_case fields to camelCase, for an activity and for each of its
 * interactions, and treats missing interactions as an empty list.
 */
interface ServerInteraction {
  id: number
  first_name: string
  user_id: number
  object: unknown
}

export interface ServerActivity {
  id: number
  created_at: string
  user_id: number
  interaction_count: number
  interactions?: ServerInteraction[]
  /**
   * Lets fields not named here, such as `type` or `meta`, pass through unchanged.
   */
  [field: string]: unknown
}

/** Turns an entry of the activity stream into the form the store keeps. */
export const cleanActivity = ({
  created_at,
  user_id,
  interaction_count,
  interactions = [],
  ...rest
}: ServerActivity) => ({
  ...rest,
  createdAt: created_at,
  userId: user_id,
  interactionCount: interaction_count,
  interactions: interactions.map(({first_name, id, object, user_id}) => ({
    firstName: first_name,
    id,
    object,
    userId: user_id,
  })),
})
