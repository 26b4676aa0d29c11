/** A press that comes so soon after another is its second half, even when something else now lies under the finger. */
export const DOUBLE_PRESS_MILLISECONDS = 350
