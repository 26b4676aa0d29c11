/** Why a part of the app cannot be loaded: no answer from its host, or a newer release has taken its place. */
export type Obstacle = 'offline' | 'outdated'
