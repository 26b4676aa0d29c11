let touchedAt = 0

for (const touch of ['pointerdown', 'keydown', 'wheel', 'touchmove'])
  window.addEventListener(touch, () => (touchedAt = Date.now()), {capture: true, passive: true})

const isWriting = () => document.activeElement?.matches('input, textarea, select, [contenteditable]') ?? false

/**
 * Whether the user is writing, answering a dialog, in another tab, or has used the page within this time: nothing may
 * get in their way now.
 */
export const isUserBusy = (milliseconds: number) =>
  document.hidden ||
  Date.now() - touchedAt < milliseconds ||
  isWriting() ||
  document.querySelector('dialog[open]') !== null
