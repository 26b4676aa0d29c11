/** A picture that the user has chosen, with the size and type in which it is sent (see `makeSmall`). */
export interface PickedImage {
  /** Where it lies on the device. No two choices share one, not even of the same picture. */
  path: string
  width: number
  height: number
  mime: string
  filename?: string
}

export interface ImagePickerOptions {
  /** How many pictures may be chosen at once; one, when nothing is said. */
  limit?: number
  /** Lets the user choose the part of one picture that shows in a circle. */
  circle?: boolean
}

/**
 * Resolves with what was chosen: an empty list, when the user turned back or did not allow it, and nothing at all, when
 * no picture could be read, which the user has been told.
 */
export type ShowImagePicker = (options?: ImagePickerOptions) => Promise<PickedImage[] | undefined>
