import {navigationService} from '@/navigation/navigationService'
import {redirectToStories} from '@/navigation/redirects/community'
import {ROUTE_NAMES} from '@/navigation/routeNames'

/** The page of a post that is gone gives way to the feed. Whoever has gone elsewhere meanwhile stays there. */
export function leaveStory(id: number) {
  const route = navigationService.getCurrentRoute()
  if (route?.name === ROUTE_NAMES.STORY_DETAIL && Number(route.params?.id) === id) redirectToStories()
}
