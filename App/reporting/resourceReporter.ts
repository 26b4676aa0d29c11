import {messageHelper} from '@/conversations/state/messageMenu'
import type {Translate} from '@/core/i18n/t'
import {logger} from '@/core/log'
import type {Thunk} from '@/core/store/types'
import {showActionSheet} from '@/platform/actionSheet'
import {articleSafety, borrowRoutes, madeRoutes, offeredRoutes, sellRoutes, wantedRoutes} from './menus/articleMenus'
import {commentRoutes, messageRoutes, storyRoutes, userRoutes} from './menus/communityMenus'
import type {ReportContext, ReportMenu, ReportMeta, RouteTable} from './menus/menu'
import {ReportRoute} from './state/reportTypes'

const log = logger('app:services:resource-reporter')

export const reportRoutes: RouteTable = {
  ...offeredRoutes,
  ...madeRoutes,
  ...borrowRoutes,
  ...wantedRoutes,
  ...userRoutes,
  ...storyRoutes,
  ...commentRoutes,
  ...messageRoutes,
  ...messageHelper,
  [ReportRoute.ARTICLE_SAFETY]: articleSafety,
  ...sellRoutes,
}

function build(route: string, t: Translate): ReportMenu | undefined {
  const menu = reportRoutes[route]?.(t)
  if (!menu) log('There is no menu for', route)
  return menu
}

/** Shows one menu. Its entries report, or lead to further menus about the same thing. */
function triggerOptions(route: string, context: ReportContext, t: Translate) {
  const menu = build(route, t)
  if (!menu) return
  showActionSheet({
    title: menu.title,
    options: [
      ...menu.options.map(({title, action, destructiveButton}) => ({
        label: title,
        destructive: destructiveButton,
        onPress: () => action({...context, triggerOptions}),
      })),
      {label: t('reporting.cancel'), cancel: true},
    ],
  })
}

/**
 * Lets the user report something, or block somebody, for a reason from the menus: `articleRoute(kind)` for a listing,
 * `ReportRoute.USER`, `STORY`, `COMMENT` or `MESSAGE` for others. `meta` holds its id; a message also needs the sender's.
 */
export const resourceReporter =
  (route: string, meta: ReportMeta, t: Translate): Thunk =>
  (dispatch, getState) => {
    log('Launching reporting', route, meta.id)
    triggerOptions(route, {meta, dispatch, getState}, t)
  }
