/*
 * Builds a flat table from asset path to drawing, which the build turns into files. Glyphs are
 * looked up while the module loads, so an unknown name throws on import, before a picture is
 * written. An icon keeps the margins of its glyph's grid of 256, so that icons of one size line up
 * in a row; small and disc instead measure what the glyph shows and fit that to a box or a round
 * ground. The other helpers settle names, colours and shares for recurring cases, and the groups
 * are spread into one table at the end.
 */
import {type Drawing, disc, fitted, glyph, icon, object} from './drawing.ts'
import {ink} from './palette.ts'

/**
 * The key is a path below the assets folder, without density or extension: Icons/Home becomes
 * Icons/Home.svg, Icons/Home.png and so on, while AddIcon lands in the folder itself. The build
 * deletes nothing, so after a key is renamed the files under its old name stay until they are
 * removed by hand.
 */
type Icons = Record<string, Drawing>

/** An icon for a box that is not square, or so small that it must fill it. */
const small = (name: string, color: string, width: number, height: number) => fitted(glyph(name, color), width, height)

/** An unselected icon is a dark line, the selected one filled in the brand's colour. */
const pair = (file: string, name: string, size = 24, filled = `${name}-fill`): Icons => ({
  [file]: icon(name, ink.dark, size),
  [`${file}Active`]: icon(filled, ink.primary, size),
})

/** A kind of listing, or a kind of news, on its own soft ground. */
const badge = (name: string, color: string, ground: string, size = 40) =>
  disc(glyph(name, color), {size, ground, share: 0.55})

/**
 * A pair makes two files from one glyph name: Icons/Home from house and Icons/HomeActive from
 * house-fill. AddIcon is a single picture on a disc of 40, where a share of 0.44 leaves an inset
 * of 40 × 0.56 / 2 = 11.2 and so at most 17.6 points for the plus.
 */
const tabs: Icons = {
  ...pair('Icons/Home', 'house'),
  ...pair('ChallengesIcon', 'target'),
  ...pair('FeedIcon', 'users-three'),
  ...pair('ConversationsIcon', 'chats-circle'),
  AddIcon: disc(glyph('plus-bold', ink.white), {size: 40, ground: ink.coral, share: 0.44}),
}

/**
 * At the usual 24 points a glyph is scaled by 24 / 256, rounded to 0.094, so that a line of 16 on
 * the grid becomes about 1.5 points wide. A fitted icon has a scale of its own, and its line
 * differs accordingly.
 */
const headers: Icons = {
  ArrowBack: small('arrow-right-bold', ink.dark, 16, 16),
  Volunteer: icon('hand-heart', ink.dark),
  'Icons/Hamburger': icon('list', ink.dark),
  'Icons/NotificationBell': icon('bell', ink.dark),
  'Icons/SearchBlack': icon('magnifying-glass', ink.dark),
  'Icons/ArticlesMapBlack': icon('map-pin', ink.dark),
  'Icons/Cog': icon('gear-six', ink.dark),
  'Icons/More': icon('dots-three-outline-vertical-fill', ink.dark),
  'Icons/BlackFlag': icon('flag', ink.dark),
}

/** The drawer shows the selected row in the second brand colour. */
const drawerPair = (file: string, name: string, active = file): Icons => ({
  [`MenuItemIcons/${file}`]: icon(name, ink.dark),
  [`MenuItemIcons/${active}Active`]: icon(`${name}-fill`, ink.coral),
})

/**
 * The third argument of drawerPair renames the selected picture: PeopleBlack goes with
 * PeopleActive, where the default would have given PeopleBlackActive. Rows entered through icon
 * have one dark picture and no selected one.
 */
const menus: Icons = {
  ...drawerPair('House', 'house'),
  ...drawerPair('MyImpact', 'leaf'),
  ...drawerPair('UserBadges', 'medal'),
  ...drawerPair('UserLevels', 'ranking'),
  ...drawerPair('Menu', 'list-dashes'),
  ...drawerPair('Face', 'smiley'),
  ...drawerPair('User', 'user'),
  ...drawerPair('Bell', 'bell'),
  ...drawerPair('Pin', 'map-pin'),
  ...drawerPair('PeopleBlack', 'users', 'People'),
  ...drawerPair('HelpCentre', 'lifebuoy'),
  'MenuItemIcons/Arrow': small('caret-right-bold', ink.lightGrey, 8, 12),
  'MenuItemIcons/Comments': icon('chat-circle-text', ink.dark),
  'MenuItemIcons/Eye': icon('eye', ink.dark),
  'MenuItemIcons/Paper': icon('file-text', ink.dark),
  'MenuItemIcons/Pencil': icon('pencil-simple', ink.dark),
  'MenuItemIcons/Reply': icon('arrow-bend-up-left', ink.dark),
  'MenuItemIcons/Share': icon('share-network', ink.dark),
  'MenuItemIcons/Thumb': icon('thumbs-up', ink.dark),
  'Icons/CardsWithHeart': icon('list-heart', ink.dark),
  'Icons/ClockBlack': icon('clock', ink.dark),
  'Icons/RoundCheck': icon('check-circle', ink.dark),
}

/**
 * The pairs are drawn at 26 points rather than 24. The apple comes from our own glyphs, which are
 * looked up before the set, and since pair and badge ask for apple-fill as well, both shapes must
 * stay there. A badge of 40 with a share of 0.55 has an inset of 9 and leaves 22 points for its
 * glyph. The gift keeps its several colours, because object takes no ink.
 */
const listings: Icons = {
  ...pair('Icons/FreeFood', 'apple', 26),
  ...pair('Icons/EditMadeFood', 'cooking-pot', 26),
  ...pair('Icons/EditMadeProduct', 'yarn', 26),
  ...pair('Icons/FreeProduct', 'lamp', 26),
  'Icons/Borrow': icon('handshake', ink.dark),
  'Icons/Sell': icon('tag', ink.dark),
  'Icons/NotificationWanted': icon('megaphone', ink.dark),
  'Icons/SectionFreeFood': badge('apple-fill', ink.teal, '#DDF3F1'),
  'Icons/SectionFreeProduct': badge('lamp-fill', ink.teal, '#DDF3F1'),
  'Icons/SectionSellProduct': badge('tag-fill', ink.coral, ink.palePink),
  'Icons/CreateBorrow': badge('handshake-fill', ink.primary, ink.lilac),
  'Icons/CreateWanted': badge('megaphone-fill', '#C97A00', '#FDEBCB'),
  'Icons/CreateStory': badge('chat-circle-text-fill', '#3c50c1', '#DEE3FA'),
  'Icons/CreateEvent': badge('calendar-star-fill', ink.pink, '#F6DFEE'),
  'Icons/ShoppingBasketIcon': icon('basket', ink.primary),
  'Icons/CollectionWithDark': icon('basket', ink.dark),
  'Icons/CollectionWithWhite': icon('basket', ink.white),
  'Icons/CollectionWithoutDark': icon('house-line', ink.dark),
  'Icons/CollectionWithoutWhite': icon('house-line', ink.white),
  'Icons/Flame': icon('fire', ink.grey, 20),
  'Icons/FlameRed': icon('fire-fill', ink.red, 20),
  'Icons/View': small('eye', ink.grey, 17, 16),
  'Icons/LuckyDipBag': fitted(object('wrapped-gift'), 20, 20),
}

/** Hearts on photographs are white, those on paper dark; a given like is coral on both. */
const likes: Icons = {
  'Icons/Like': small('heart-bold', '#474747', 22, 20),
  'Icons/Liked': small('heart-fill', ink.coral, 22, 20),
  'Icons/WhiteLike': small('heart-bold', ink.white, 22, 20),
  'Icons/WhiteLiked': small('heart-fill', ink.coral, 22, 20),
  'Icons/LikeSmall': icon('heart', ink.grey),
  'Icons/LikedSmall': icon('heart-fill', ink.coral),
  'Icons/WhiteLikeSmall': icon('heart', ink.white),
  'Icons/WhiteLikedSmall': icon('heart-fill', ink.coral),
}

/**
 * The pins of 11 by 14 are fitted by their outline, and the tighter side decides. An outline of
 * 160 by 200 would be scaled by the smaller of 11 / 160 = 0.06875 and 14 / 200 = 0.07: it would
 * touch left and right and keep a sliver free above and below. The white ones vanish on a white
 * ground.
 */
const places: Icons = {
  'Icons/Location': small('map-pin-fill', ink.grey, 11, 14),
  'Icons/LocationPink': small('map-pin-fill', ink.pink, 11, 14),
  'Icons/LocationWhite': small('map-pin-fill', ink.white, 11, 14),
  'Icons/Locate': icon('gps-fix', ink.primary),
  'Icons/MarkerSmallGrey': icon('map-pin', ink.lightGrey),
  'Icons/MarkerSmallActive': icon('map-pin-fill', ink.white),
  'Icons/Globe': icon('globe-hemisphere-west', ink.lightGrey),
  'Icons/GlobeActive': icon('globe-hemisphere-west-fill', ink.white),
}

/**
 * The size scales the line together with the glyph: a line of 16 on the grid is about 1.5 points
 * wide at 24, but 1 point at 16. A smaller icon therefore looks lighter, not just smaller, beside
 * its neighbours.
 */
const conversations: Icons = {
  'Icons/QuickReplyBlack': icon('chat-centered-dots', ink.dark),
  'Icons/SendBlack': icon('paper-plane-right-fill', ink.primary),
  'Icons/UploadImageBlack': icon('image', ink.dark),
  'Icons/UploadImageGrey': icon('image', ink.lightGrey),
  'Icons/CameraSmall': small('camera', ink.dark, 24, 20),
  'Icons/Archive': icon('archive', ink.white),
  'Icons/ArchiveDark': icon('archive', ink.dark),
  'Icons/Deleted': icon('prohibit', ink.grey, 16),
  'Icons/Exit': icon('sign-out', ink.red),
  'Icons/ThreeDots': icon('dots-three-bold', ink.grey, 26),
  'Icons/ThreeDotsWhite': icon('dots-three-bold', ink.white, 26),
}

/**
 * At 38 points a badge has an inset of 38 × 0.45 / 2 = 8.55, which leaves 20.9 for the glyph. The
 * soft grounds and the blue are written out here and again among the listings, so a change of tint
 * has to be made in both places to keep a story or a reply in its family of colours.
 */
const activity: Icons = {
  'Icons/NotificationComment': badge('chat-circle-text-fill', ink.primary, ink.lilac, 38),
  'Icons/NotificationHeart': badge('heart-fill', ink.coral, ink.palePink, 38),
  'Icons/NotificationReply': badge('arrow-bend-up-left-bold', ink.teal, '#DDF3F1', 38),
  'Icons/NotificationStory': badge('pencil-simple-fill', '#3c50c1', '#DEE3FA', 38),
  'Icons/ForumComments': icon('chat-circle-text', ink.dark),
  'Icons/ForumReplies': icon('arrow-bend-up-left', ink.dark),
  'Icons/Comment': small('chat-circle', '#474747', 24, 22),
  'Icons/EnvelopeBlack': icon('envelope-simple', ink.dark),
}

/**
 * Fitting centres a glyph and never stretches it. VisibilityOn and Icons/View hold the same grey
 * eye in boxes of 17 by 12 and 17 by 16; where the width is the tighter side, they differ just in
 * the empty space above and below. The three verification seals share size and grid, so one can
 * replace another without a jump.
 */
const accounts: Icons = {
  IdIcon: small('identification-card', ink.grey, 19, 14),
  'Icons/VerificationRequired': icon('seal-question', ink.primary, 20),
  'Icons/VerificationPending': icon('seal-warning-fill', ink.red, 20),
  'Icons/VerificationCompleted': icon('seal-check-fill', ink.green, 20),
  'Icons/Read': icon('envelope-simple-open', ink.primary, 82),
  'Icons/Envelope': icon('envelope-simple', ink.grey),
  'Icons/Phone': icon('device-mobile', ink.dark),
  'Icons/Facebook': icon('facebook-logo', ink.dark),
  'Icons/Whatsapp': icon('whatsapp-logo', ink.dark),
  'Icons/VisibilityOn': small('eye', ink.grey, 17, 12),
  'Icons/VisibilityOff': small('eye-slash', ink.grey, 17, 12),
  'Icons/People': small('users-fill', ink.grey, 19, 14),
  'Icons/PeopleGrey': small('users-fill', ink.grey, 22, 16),
  'Icons/Person': small('user-fill', ink.dark, 12, 12),
}

/**
 * StarEmpty and StarFilled keep the full grid at 24 points, as the half star among the markers
 * does, so that the three meet exactly in a row of ratings; fitting one of them would shift it.
 * The white border of the round check is 2 wide by default: the radius shrinks from 20 to 19, and
 * the border ends at the canvas instead of being cut off.
 */
const progress: Icons = {
  'Icons/AvatarStar': small('star-fill', ink.gold, 10, 10),
  'Icons/RatingStar': small('star-fill', ink.gold, 11, 11),
  'Icons/RatingStarWhite': small('star-fill', ink.white, 11, 11),
  StarEmpty: icon('star', ink.gold),
  StarFilled: icon('star-fill', ink.gold),
  'Icons/Remove': icon('trash', ink.white),
  'Icons/Victory': icon('trophy', ink.dark, 30),
  'Icons/VictoryPurple': icon('trophy-fill', ink.primary, 30),
  'Icons/VictoryWhite': icon('trophy-fill', ink.white, 24),
  'Icons/ImpactInteractions': small('users-three-fill', ink.primary, 24, 22),
  'Icons/ImpactMeals': small('fork-knife-fill', ink.coral, 18, 22),
  'Icons/ImpactMoney': small('piggy-bank-fill', ink.pink, 24, 22),
  'Icons/ImpactWater': small('drop-fill', ink.teal, 18, 22),
  'Icons/RoundCheckGreenFilled': disc(glyph('check-bold', ink.white), {
    size: 40,
    ground: ink.green,
    border: ink.white,
    share: 0.5,
  }),
}

/**
 * Two icons call fitted directly because small takes no inset. The light chevron has 24 - 12 = 12
 * by 25 - 12 = 13 points to fill, the filter 35 - 16 = 19 each way, and the rest stays empty
 * around them. The play sign gets a share of 0.42 of its disc, at most 16.8 of 40 points.
 */
const marks: Icons = {
  'Icons/AddWhite': icon('plus-bold', ink.white),
  'Icons/PlusGrey': icon('plus', ink.grey),
  'Icons/MinusGrey': icon('minus', ink.grey),
  'Icons/Close': small('x-bold', ink.white, 18, 18),
  'Icons/CloseBlack': icon('x', ink.dark),
  'Icons/ClosePill': icon('x-bold', ink.dark, 14),
  'Icons/RoundClose': small('x-circle-fill', ink.grey, 18, 18),
  'Icons/RoundCloseBlack': small('x-circle-fill', ink.dark, 18, 18),
  'Icons/Tick': small('check-bold', ink.primary, 16, 12),
  'Icons/TickDark': small('check-bold', ink.dark, 16, 12),
  'Icons/TickWhite': small('check-bold', ink.white, 14, 10),
  'Icons/RoundTickPurple': icon('check-circle-fill', ink.primary, 20),
  'Icons/ArrowRight': icon('arrow-right-bold', ink.white, 22),
  'Icons/ArrowRightBlack': icon('arrow-right-bold', ink.dark, 22),
  'Icons/ChevronLeft': icon('caret-left', ink.dark),
  'Icons/ChevronRightBlack': icon('caret-right', ink.dark),
  'Icons/ChevronRightGrey': small('caret-right-bold', ink.grey, 8, 12),
  'Icons/ChevronRightLightGrey': fitted(glyph('caret-right-bold', ink.lightGrey), 24, 25, 6),
  'Icons/ChevronDown': icon('caret-down-bold', ink.grey, 16),
  'Icons/DownArrow': small('caret-down-bold', ink.grey, 10, 6),
  'Icons/DownArrowPink': small('caret-down-bold', ink.pink, 10, 6),
  'Icons/DropdownArrowDark': icon('caret-down-bold', ink.dark, 16),
  'Icons/DropdownArrowWhite': icon('caret-down-bold', ink.white, 16),
  'Icons/Filter': fitted(glyph('sliders-horizontal-bold', ink.dark), 35, 35, 8),
  'Icons/PencilWhite': small('pencil-simple', ink.grey, 16, 16),
  'Icons/Delete': small('trash', ink.grey, 19, 19),
  'Icons/Flag': small('flag', ink.grey, 16, 16),
  'Icons/Link': icon('link', ink.grey),
  'Icons/Share': icon('share-network', '#474747', 22),
  'Icons/Video': small('video-camera-fill', ink.green, 14, 10),
  'Icons/VideoCamera': icon('video-camera', ink.dark),
  'Icons/Play': disc(glyph('play-fill', ink.primary), {size: 40, ground: ink.white, share: 0.42}),
}

/**
 * The same sign can come in two manners. Icons/Calendar fills its box of 14, while
 * Icons/EventCalendar stands on the grid's margins at 24, so swapping them in a layout changes the
 * space around the sign as well as its size. WarningRound is a badge of 50, with 27.5 points for
 * its glyph.
 */
const notices: Icons = {
  'Icons/Information': icon('info', ink.grey, 22),
  'Icons/InformationBlack': icon('info', ink.dark),
  'Icons/InformationWhite': icon('info', ink.white),
  'Icons/ExclamationCircleRed': icon('warning-circle-fill', ink.red),
  'Icons/Warning': small('warning-fill', ink.red, 18, 15),
  'Icons/WarningRound': badge('warning-fill', '#F47738', '#FEE6DA', 50),
  'Icons/Alarm': icon('alarm', ink.dark, 20),
  'Icons/Calendar': small('calendar-blank', ink.grey, 14, 14),
  'Icons/EventCalendar': icon('calendar-blank', ink.dark),
  'Icons/Clock': icon('clock', ink.grey, 16),
  'Icons/Wanted': small('megaphone-simple-fill', ink.grey, 14, 14),
  'Icons/Tag': small('tag-fill', ink.grey, 14, 14),
}

/**
 * A path that stands in two groups keeps the drawing of the later one, and no error tells of it.
 * The build spreads this table before the markers and the illustrations, so they win over it in
 * the same way.
 */
export const icons: Icons = {
  ...tabs,
  ...headers,
  ...menus,
  ...listings,
  ...likes,
  ...places,
  ...conversations,
  ...activity,
  ...accounts,
  ...progress,
  ...marks,
  ...notices,
}
