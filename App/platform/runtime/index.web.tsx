// Parts of the app that load later come by this. The rest of Expo's engine is for phones.
import 'expo/build/async-require/index'
// In development, changes reach the page through this. A release leaves its content out.
import 'expo/build/async-require/setup'
import type {ReactNode} from 'react'

/** Browsers look after all that by themselves. */
export const PlatformRoot = ({children}: {children: ReactNode}) => children

/** Safari lays its keyboard over the page, and moves the page's top out of sight. Here the page ends above it. */
function stayAboveKeyboard() {
  const {visualViewport: visible} = window
  visible?.addEventListener('resize', () => {
    // Zooming in shows less of the page, too.
    if (visible.scale > 1) return
    const isCovered = visible.height < window.innerHeight
    document.documentElement.style.height = isCovered ? `${visible.height}px` : ''
    if (isCovered) window.scrollTo(0, 0)
  })
}
stayAboveKeyboard()
