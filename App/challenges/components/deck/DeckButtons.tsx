import type {Direction} from './useDeck'

export interface DeckButtonsProps {
  /** The goal on top. */
  id?: number
  onSwipe: (direction: Direction) => void
}

/** For browsers: fingers need none. */
export const DeckButtons = (_: DeckButtonsProps) => null

/** The height that they take. */
export const BUTTONS_ROOM = 0
