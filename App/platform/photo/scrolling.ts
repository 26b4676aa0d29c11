/** Longer than the time between two events of one scroll. */
const PAUSE = 150

let last = Number.NEGATIVE_INFINITY

document.addEventListener(
  'scroll',
  ({timeStamp}) => {
    last = timeStamp
  },
  {capture: true, passive: true},
)

export const isScrolling = () => performance.now() - last < PAUSE
