/*
 * Builds the report menus for users, stories, comments and messages, keyed by route like those for
 * listings. The first menu of each leads on to narrower ones through opens, and the entries made
 * by reports send a report about the id in the meta. Some entries send none: they open a help
 * page, or take the user to a profile. The help entries name their own menu as the route, so it
 * shows again and the choice beside them can still be made.
 */
import {redirectToExternalUrl} from '@/navigation/redirects/external'
import {redirectToUserProfile} from '@/navigation/redirects/profile'
import {ReportRoute} from '../state/reportTypes'
import {helps, menu, opens, type RouteTable, reports} from './menu'

const USER_TITLE = 'reporting.user.user.title'

/**
 * Blocking takes two steps, and the second files a report with the reason 'offensive' and the
 * description 'block'. It is the only entry here that files one.
 */
export const userRoutes: RouteTable = {
  [ReportRoute.USER]: menu(
    USER_TITLE,
    opens('reporting.user.user.block', ReportRoute.USER_BLOCK),
    opens('reporting.user.user.report', ReportRoute.USER_REPORT),
  ),
  [ReportRoute.USER_BLOCK]: menu(
    USER_TITLE,
    helps('reporting.user.block.how', 'urls.blockUsers', ReportRoute.USER_BLOCK),
    reports('user')('reporting.user.block.block', 'offensive', 'block'),
  ),
  // People are reported for what they did, which the help centre sorts out.
  [ReportRoute.USER_REPORT]: menu(USER_TITLE, (t) => ({
    title: t('reporting.user.report.report'),
    // The address is itself a translated text, so it can differ by language.
    action: ({dispatch}) => dispatch(redirectToExternalUrl(t('reporting.user.report.url'), false)),
  })),
}

const STORY_TITLE = 'reporting.story.story.title'
const reportStory = reports('story')

/**
 * Titles and codes do not always match by name: "exchanging" is reported as 'article', and
 * "helpWanted" as 'begging'.
 */
export const storyRoutes: RouteTable = {
  [ReportRoute.STORY]: menu(
    STORY_TITLE,
    reportStory('reporting.story.story.localise', 'content', 'localise'),
    reportStory('reporting.story.story.selling', 'money', 'selling'),
    reportStory('reporting.story.story.exchanging', 'content', 'article'),
    opens('reporting.story.story.offensive', ReportRoute.STORY_OFFENSIVE),
    reportStory('reporting.story.story.helpWanted', 'offensive', 'begging'),
    reportStory('reporting.story.story.other', 'other', 'other'),
  ),
  [ReportRoute.STORY_OFFENSIVE]: menu(
    STORY_TITLE,
    reportStory('reporting.story.offensive.test', 'offensive', 'test'),
    reportStory('reporting.story.offensive.report', 'offensive', 'report'),
  ),
}

const COMMENT_TITLE = 'reporting.comment.comment.title'
const reportComment = reports('comment')

/**
 * Only the offensive entry has a second menu. The other two report at once.
 */
export const commentRoutes: RouteTable = {
  [ReportRoute.COMMENT]: menu(
    COMMENT_TITLE,
    reportComment('reporting.comment.comment.safety', 'safety', 'personal_data'),
    opens('reporting.comment.comment.offensive', ReportRoute.COMMENT_OFFENSIVE),
    reportComment('reporting.comment.comment.other', 'other', 'other'),
  ),
  [ReportRoute.COMMENT_OFFENSIVE]: menu(
    COMMENT_TITLE,
    reportComment('reporting.comment.offensive.test', 'offensive', 'test'),
    reportComment('reporting.comment.offensive.inappropriate', 'offensive', 'inappropriate'),
  ),
}

const MESSAGE_TITLE = 'reporting.message.message.title'
const reportMessage = reports('message')

/**
 * The user can end at a "block" entry in two ways, and the codes keep them apart: through
 * MESSAGE_BLOCK it is 'block' and 'block', through MESSAGE_UNRESPONSIVE 'forbidden' and
 * 'unresponsive'. The true on the first entry marks it as destructive in the sheet.
 */
export const messageRoutes: RouteTable = {
  [ReportRoute.MESSAGE]: menu(
    MESSAGE_TITLE,
    opens('reporting.message.forbidden.reason', ReportRoute.MESSAGE_FORBIDDEN, true),
    opens('reporting.message.block.block', ReportRoute.MESSAGE_BLOCK),
  ),
  [ReportRoute.MESSAGE_BLOCK]: menu(
    MESSAGE_TITLE,
    helps('reporting.message.block.how', 'urls.blockUsers', ReportRoute.MESSAGE_BLOCK),
    reportMessage('reporting.message.block.block', 'block', 'block'),
  ),
  [ReportRoute.MESSAGE_FORBIDDEN]: menu(
    MESSAGE_TITLE,
    opens('reporting.message.forbidden.noShow', ReportRoute.MESSAGE_NO_SHOW),
    opens('reporting.message.forbidden.unresponsive', ReportRoute.MESSAGE_UNRESPONSIVE),
    reportMessage('reporting.message.forbidden.moneyUpfront', 'forbidden', 'moneyUpfront'),
    reportMessage('reporting.message.forbidden.communicateOutside', 'forbidden', 'communicateOutside'),
    reportMessage('reporting.message.forbidden.scam', 'forbidden', 'scam'),
    reportMessage('reporting.message.forbidden.violentGraphicSexualBanned', 'forbidden', 'violentGraphicSexualBanned'),
    reportMessage('reporting.message.forbidden.rude', 'forbidden', 'rude'),
    reportMessage('reporting.message.forbidden.other', 'forbidden', 'other'),
  ),
  // Somebody who did not turn up is rated, on their profile, rather than reported.
  [ReportRoute.MESSAGE_NO_SHOW]: menu(
    'reporting.message.noShow.title',
    helps('reporting.message.noShow.how', 'urls.ratings', ReportRoute.MESSAGE_NO_SHOW),
    (t) => ({
      title: t('reporting.message.noShow.rate'),
      // Needs userId, who wrote the message, because id is that of the message itself. A screen
      // that opens the message menus should pass both.
      action: ({meta}) => void redirectToUserProfile(meta.userId ?? ''),
    }),
  ),
  [ReportRoute.MESSAGE_UNRESPONSIVE]: menu(
    MESSAGE_TITLE,
    helps('reporting.message.unresponsive.how', 'urls.unresponsive', ReportRoute.MESSAGE_UNRESPONSIVE),
    reportMessage('reporting.message.unresponsive.block', 'forbidden', 'unresponsive'),
  ),
}
