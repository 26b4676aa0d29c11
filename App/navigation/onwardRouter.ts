import type {NavigationAction, ParamListBase, Router, StackNavigationState} from '@react-navigation/native'

type State = StackNavigationState<ParamListBase>
type StackRouter = Pick<Router<State, NavigationAction>, 'getStateForAction' | 'getStateForRouteFocus'>

/** Leads on from a page which closes thereby, but to which the user may want to return. */
export type OnwardAction = NavigationAction & {isOnward?: boolean}

/** More than one: a single step back would only look for something to close. */
const ONWARD_STEPS = 2

const stepsTo = ({history, routes}: State) => history?.length ?? routes.length

/**
 * For browsers, whose history grows and shrinks with the number of open pages. A page that closes when the user goes on
 * would be lost to the back button, and so would the one before it. So these steps are counted apart.
 */
export const onwardRouter = (router: StackRouter): StackRouter => {
  const count = (before: State, after: State, isOnward = false) => {
    // What the back button brings back has its own count.
    if (after === before || after.history !== before.history) return after
    if (!isOnward && !before.history) return after
    const steps = isOnward ? ONWARD_STEPS : after.routes.length - before.routes.length
    return {...after, history: Array.from({length: stepsTo(before) + steps})}
  }
  return {
    getStateForAction(state, action: OnwardAction, options) {
      const next = router.getStateForAction(state, action, options)
      return next && count(state, next as State, action.isOnward)
    },
    getStateForRouteFocus: (state, key) => count(state, router.getStateForRouteFocus(state, key)),
  }
}
