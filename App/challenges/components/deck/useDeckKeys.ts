import type {KeyDownEvent, ViewProps} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {useSelector} from '@/core/store/hooks'
import {redirectToChallengeDetail} from '@/navigation/redirects/challenges'
import {isWeb} from '@/platform/checks'
import {getChallenge} from '../../state/challenge'
import {type Direction, SKIP, TAKE_ON} from './useDeck'

const DIRECTIONS: Partial<Record<string, Direction>> = {
  ArrowLeft: SKIP,
  ArrowRight: TAKE_ON,
  skip: SKIP,
  takeOn: TAKE_ON,
}
const OPENS = ['Enter', 'activate']

/** What the card on top is called, with what can be done to it. */
export function useCardTexts(id = 0) {
  const name = useSelector((state) => getChallenge(state, id)?.meta?.name)
  return useTexts('components.challenges.stack', {name})
}

/** The deck for those who do not drag. It keeps the focus itself, since its cards come and go. */
export function useDeckKeys(id: number | undefined, swipe: (direction: Direction) => void): ViewProps {
  const t = useCardTexts(id)
  const act = (name: string) => {
    const direction = DIRECTIONS[name]
    if (direction) swipe(direction)
    else if (OPENS.includes(name) && id !== undefined) redirectToChallengeDetail(id)
    return direction !== undefined
  }
  if (!isWeb())
    return {
      accessible: true,
      accessibilityRole: 'button',
      accessibilityLabel: t('name'),
      accessibilityActions: [
        {name: 'activate', label: t('open')},
        {name: 'takeOn', label: t('takeOn')},
        {name: 'skip', label: t('skip')},
      ],
      onAccessibilityAction: ({nativeEvent}) => act(nativeEvent.actionName),
    }
  return {
    role: 'group',
    tabIndex: 0,
    'aria-label': t('keys'),
    onKeyDown: (event: KeyDownEvent) => {
      const {key, altKey, ctrlKey, metaKey, repeat} = event.nativeEvent as unknown as KeyboardEvent
      // With another key the arrows belong to the browser, and one that is held down must not take on goal after goal.
      if (!altKey && !ctrlKey && !metaKey && !repeat && act(key)) event.preventDefault()
    },
  }
}
