/*
 * Binds the app's small pictures to names in two forms: constants that a screen imports directly,
 * and the `images` table for names put together at run time. The constants come first because the
 * aliases among them and the table at the end read values that must already be set. Four frame
 * pictures are imported here as well as passed on with `export *`, since passing them on creates
 * no local names for the table to list. A picture can be in one form or both: ICON_HOME is only a
 * constant, CUB only a table entry.
 */
import {CLOSE, CLOSE_BLACK, COG, HAMBURGER} from './frameImages'
import type {Picture} from './picture'

export * from './frameImages'

/** The small pictures shipped with the app: icons, markers and marks. Naming one loads nothing until it is shown. */

// Tabs, headers, success screens and marks
export const ICON_FEED: Picture = require('../Assets/FeedIcon.png')
/**
 * `require` gives `any`, so the `Picture` annotation is what lets the compiler check how these
 * constants are used. The path has to be a plain string, because React Native's bundler finds
 * assets by reading the source, not by running it.
 */
export const ICON_FEED_ACTIVE: Picture = require('../Assets/FeedIconActive.png')
export const ICON_CHALLENGES: Picture = require('../Assets/ChallengesIcon.png')
export const ICON_CHALLENGES_ACTIVE: Picture = require('../Assets/ChallengesIconActive.png')
/**
 * CONVERSATION and EMAIL below share this value, so a new path here changes the picture under all
 * three names. The active picture has its own file and stays as it is.
 */
export const ICON_CONVERSATIONS: Picture = require('../Assets/ConversationsIcon.png')
export const ICON_CONVERSATIONS_ACTIVE: Picture = require('../Assets/ConversationsIconActive.png')
export const ITEM_CREATE: Picture = require('../Assets/AddIcon.png')
export const ARROW_BACK: Picture = require('../Assets/ArrowBack.png')
export const VOLUNTEER: Picture = require('../Assets/Volunteer.png')
/**
 * An alias copies the value when the module loads, so it must stand below the constant it reads;
 * moved above, it would read one that has no value yet. ICON_CONVERSATIONS itself is not in the
 * table, so a computed name reaches this picture as CONVERSATION or EMAIL.
 */
export const CONVERSATION = ICON_CONVERSATIONS
export const EMAIL = ICON_CONVERSATIONS
export const ADD = ITEM_CREATE
/**
 * The four success pictures are in the table under these same names. Renaming a key breaks a
 * lookup that builds the old name, and the compiler can't see that when the name is put together
 * from plain strings.
 */
export const LISTING_SUCCESS: Picture = require('../Assets/SharingListingSuccess.png')
export const FORUM_POST_SUCCESS: Picture = require('../Assets/ForumPostSuccess.png')
export const GROUP_CHAT_SUCCESS: Picture = require('../Assets/GroupChat.png')
export const EVENT_CREATE_SUCCESS: Picture = require('../Assets/EventCreateSuccess.png')
export const ID_ICON: Picture = require('../Assets/IdIcon.png')
export const PLACEHOLDER_AVATAR: Picture = require('../Assets/PlaceholderAvatar.png')
export const RADIO_ON: Picture = require('../Assets/RadioOn.png')
export const RADIO_OFF: Picture = require('../Assets/RadioOff.png')
/**
 * RADIO_ON and RADIO_OFF are in the table but this one is not, so looking it up there by a
 * computed name gives undefined. It has to be imported.
 */
export const RADIO_DISABLED: Picture = require('../Assets/RadioDisabled.png')

// Menu rows
export const ARROW: Picture = require('../Assets/MenuItemIcons/Arrow.png')
/**
 * The constants in this group come from the MenuItemIcons folder, and they are in the table as
 * well. A similar name further down can mean another file: BELL and NOTIFICATION_BELL are
 * different pictures.
 */
export const BELL: Picture = require('../Assets/MenuItemIcons/Bell.png')
export const COMMENTS: Picture = require('../Assets/MenuItemIcons/Comments.png')
export const EYE: Picture = require('../Assets/MenuItemIcons/Eye.png')
export const FACE_MENU: Picture = require('../Assets/MenuItemIcons/Face.png')
export const HOUSE: Picture = require('../Assets/MenuItemIcons/House.png')
export const MENU: Picture = require('../Assets/MenuItemIcons/Menu.png')
export const PAPER: Picture = require('../Assets/MenuItemIcons/Paper.png')
export const PENCIL: Picture = require('../Assets/MenuItemIcons/Pencil.png')
/**
 * PEOPLE is the name of another picture, Icons/People.png. The ending keeps the two apart, both as
 * exports and as table keys.
 */
export const PEOPLE_MENU: Picture = require('../Assets/MenuItemIcons/PeopleBlack.png')
export const PIN: Picture = require('../Assets/MenuItemIcons/Pin.png')
export const REPLY: Picture = require('../Assets/MenuItemIcons/Reply.png')
/**
 * This and SHARE both point to a file called Share.png, but in different folders. Replacing one
 * leaves the other alone, so check the folder first.
 */
export const SHARE_MENU: Picture = require('../Assets/MenuItemIcons/Share.png')
export const THUMB: Picture = require('../Assets/MenuItemIcons/Thumb.png')
export const USER: Picture = require('../Assets/MenuItemIcons/User.png')

// Icons
export const ICON_HOME: Picture = require('../Assets/Icons/Home.png')
/**
 * Neither home tab picture is in the table, and the test relies on that for the plain one: it
 * expects `table.ICON_HOME` to be undefined. Listing ICON_HOME there would make it fail.
 */
export const ICON_HOME_ACTIVE: Picture = require('../Assets/Icons/HomeActive.png')
export const ICON_ARTICLES_MAP_BLACK: Picture = require('../Assets/Icons/ArticlesMapBlack.png')
export const ICON_ARTICLES_MAP_ACTIVE: Picture = require('../Assets/Icons/ArticlesMapActive.png')
export const NOTIFICATION_BELL: Picture = require('../Assets/Icons/NotificationBell.png')
/**
 * ICON_EDIT_FREE_FOOD and its active form read this constant and the next one, so a new file here
 * changes the edit icons too. To part them, give the alias a `require` of its own.
 */
export const ICON_FOOD: Picture = require('../Assets/Icons/FreeFood.png')
export const ICON_FOOD_ACTIVE: Picture = require('../Assets/Icons/FreeFoodActive.png')
export const ICON_PRODUCT: Picture = require('../Assets/Icons/FreeProduct.png')
/**
 * This name and the next two tell what is drawn, while the files are called after a use:
 * ICON_SHARING_HANDS is Borrow.png and ICON_LOUDSPEAKER is NotificationWanted.png. Go by the path
 * when replacing a file.
 */
export const ICON_SHARING_HANDS: Picture = require('../Assets/Icons/Borrow.png')
export const ICON_PRICE_TAG: Picture = require('../Assets/Icons/Sell.png')
export const ICON_LOUDSPEAKER: Picture = require('../Assets/Icons/NotificationWanted.png')
export const WANTED: Picture = require('../Assets/Icons/Wanted.png')
/**
 * ICON_SECTION_FREE_FOOD is an alias of this constant, which is why a create icon takes a file
 * called Section. The two uses stay the same picture until one gets its own `require`.
 */
export const ICON_CREATE_FREE: Picture = require('../Assets/Icons/SectionFreeFood.png')
export const ICON_CREATE_SELL: Picture = require('../Assets/Icons/SectionSellProduct.png')
export const ICON_CREATE_BORROW: Picture = require('../Assets/Icons/CreateBorrow.png')
/**
 * ICON_CREATE_WANTED and ICON_CREATE_EVENT are not in the table, while the other four ICON_CREATE
 * names are. A computed name with this beginning therefore finds nothing for WANTED or EVENT.
 */
export const ICON_CREATE_WANTED: Picture = require('../Assets/Icons/CreateWanted.png')
export const ICON_CREATE_STORY: Picture = require('../Assets/Icons/CreateStory.png')
export const ICON_CREATE_EVENT: Picture = require('../Assets/Icons/CreateEvent.png')
export const ICON_SECTION_FREE_FOOD = ICON_CREATE_FREE
export const ICON_SECTION_FREE_PRODUCT: Picture = require('../Assets/Icons/SectionFreeProduct.png')
export const ICON_EDIT_FREE_FOOD = ICON_FOOD
export const ICON_EDIT_FREE_FOOD_ACTIVE = ICON_FOOD_ACTIVE
/**
 * Shares the value of ICON_PRODUCT, whereas the active form below has its own `require`. Both edit
 * names for free products are in the table; those for free food are not.
 */
export const ICON_EDIT_FREE_PRODUCT = ICON_PRODUCT
export const ICON_EDIT_FREE_PRODUCT_ACTIVE: Picture = require('../Assets/Icons/FreeProductActive.png')
export const ICON_EDIT_MADE_FOOD: Picture = require('../Assets/Icons/EditMadeFood.png')
export const ICON_EDIT_MADE_FOOD_ACTIVE: Picture = require('../Assets/Icons/EditMadeFoodActive.png')
export const ICON_EDIT_MADE_PRODUCT: Picture = require('../Assets/Icons/EditMadeProduct.png')
export const ICON_EDIT_MADE_PRODUCT_ACTIVE: Picture = require('../Assets/Icons/EditMadeProductActive.png')
/**
 * The apple, lamp and hands files swap two colours between states: white on the colour when
 * active, the colour on white when not. Food and products use teal, borrowing uses purple. Of the
 * names beginning with MAP_ACTIVE or MAP_INACTIVE, only this one is in the table.
 */
export const MAP_ACTIVE_FREE_FOOD: Picture = require('../Assets/Icons/AppleWhiteOnTeal.png')
export const MAP_INACTIVE_FREE_FOOD: Picture = require('../Assets/Icons/AppleTealOnWhite.png')
export const MAP_ACTIVE_FREE_PRODUCT: Picture = require('../Assets/Icons/LampWhiteOnTeal.png')
export const MAP_INACTIVE_FREE_PRODUCT: Picture = require('../Assets/Icons/LampTealOnWhite.png')
export const MAP_ACTIVE_SELL_PRODUCT: Picture = require('../Assets/Icons/ForSaleActive.png')
export const MAP_INACTIVE_SELL_PRODUCT: Picture = require('../Assets/Icons/ForSaleInactive.png')
export const MAP_ACTIVE_BORROW: Picture = require('../Assets/Icons/HandsWhiteOnPurple.png')
export const MAP_INACTIVE_BORROW: Picture = require('../Assets/Icons/HandsPurpleOnWhite.png')
export const WANTED_MEGAPHONE_ACTIVE: Picture = require('../Assets/Icons/WantedMegaphoneActive.png')
export const WANTED_MEGAPHONE_INACTIVE: Picture = require('../Assets/Icons/WantedMegaphoneInactive.png')
export const MAP_CLUSTER_ACTIVE: Picture = require('../Assets/Icons/ClusterMarkerDark.png')
export const MAP_CLUSTER_INACTIVE: Picture = require('../Assets/Icons/ClusterMarkerLight.png')
export const MAPMARKER_OVAL: Picture = require('../Assets/Icons/MapmarkerOval.png')
/**
 * The home pictures have file names that are easy to mix up: HOME_MAP is HomeMapIcon.png,
 * HOME_LOCATION is HomeIcon.png, ICON_PAN_HOME is HomeMap.png and ICON_HOME is Home.png. Compare
 * the paths before swapping one for another.
 */
export const HOME_MAP: Picture = require('../Assets/Icons/HomeMapIcon.png')
export const HOME_LOCATION: Picture = require('../Assets/Icons/HomeIcon.png')
export const ICON_PAN_HOME: Picture = require('../Assets/Icons/HomeMap.png')
export const ICON_PAN_CURRENT_LOCATION: Picture = require('../Assets/Icons/LocateMeTriangle.png')
export const LOCATE: Picture = require('../Assets/Icons/Locate.png')
export const LOCATION: Picture = require('../Assets/Icons/Location.png')
export const LOCATION_PINK: Picture = require('../Assets/Icons/LocationPink.png')
export const LOCATION_WHITE: Picture = require('../Assets/Icons/LocationWhite.png')
/**
 * The names combine three choices: off or on, normal or small, dark or light, which makes 2 × 2 ×
 * 2 = 8. In the file names normal is left out and light is White, so on, small and light gives
 * WhiteLikedSmall.png. The table has all eight, so a name built from any combination finds a
 * picture.
 */
export const LIKE_OFF_NORMAL_DARK: Picture = require('../Assets/Icons/Like.png')
export const LIKE_ON_NORMAL_DARK: Picture = require('../Assets/Icons/Liked.png')
export const LIKE_OFF_NORMAL_LIGHT: Picture = require('../Assets/Icons/WhiteLike.png')
export const LIKE_ON_NORMAL_LIGHT: Picture = require('../Assets/Icons/WhiteLiked.png')
export const LIKE_OFF_SMALL_DARK: Picture = require('../Assets/Icons/LikeSmall.png')
export const LIKE_ON_SMALL_DARK: Picture = require('../Assets/Icons/LikedSmall.png')
export const LIKE_OFF_SMALL_LIGHT: Picture = require('../Assets/Icons/WhiteLikeSmall.png')
export const LIKE_ON_SMALL_LIGHT: Picture = require('../Assets/Icons/WhiteLikedSmall.png')
export const FLAME_RED: Picture = require('../Assets/Icons/FlameRed.png')
export const LUCKY_DIP_BAG: Picture = require('../Assets/Icons/LuckyDipBag.png')
export const VIEW: Picture = require('../Assets/Icons/View.png')
export const COLLECTION_WITH_DARK: Picture = require('../Assets/Icons/CollectionWithDark.png')
export const COLLECTION_WITH_WHITE: Picture = require('../Assets/Icons/CollectionWithWhite.png')
export const COLLECTION_WITHOUT_DARK: Picture = require('../Assets/Icons/CollectionWithoutDark.png')
export const COLLECTION_WITHOUT_WHITE: Picture = require('../Assets/Icons/CollectionWithoutWhite.png')
export const SHOPPING_BASKET_ICON: Picture = require('../Assets/Icons/ShoppingBasketIcon.png')
/**
 * All three files have Delivered in their name, so that word doesn't tell the states apart. Unread
 * is the one without Read, and partly read is the one with PartialRead.
 */
export const MESSAGE_UNREAD: Picture = require('../Assets/Icons/Delivered.png')
export const MESSAGE_PARTIAL_READ: Picture = require('../Assets/Icons/PartialReadAndDelivered.png')
export const MESSAGE_READ: Picture = require('../Assets/Icons/ReadAndDelivered.png')
export const QUICK_REPLY_BLACK: Picture = require('../Assets/Icons/QuickReplyBlack.png')
export const SEND_BLACK: Picture = require('../Assets/Icons/SendBlack.png')
export const UPLOAD_IMAGE_BLACK: Picture = require('../Assets/Icons/UploadImageBlack.png')
export const UPLOAD_IMAGE_GREY: Picture = require('../Assets/Icons/UploadImageGrey.png')
export const CAMERA_SMALL: Picture = require('../Assets/Icons/CameraSmall.png')
export const ARCHIVE: Picture = require('../Assets/Icons/Archive.png')
export const ARCHIVE_DARK: Picture = require('../Assets/Icons/ArchiveDark.png')
export const DELETED: Picture = require('../Assets/Icons/Deleted.png')
export const EXIT: Picture = require('../Assets/Icons/Exit.png')
export const THREE_DOTS: Picture = require('../Assets/Icons/ThreeDots.png')
export const THREE_DOTS_WHITE: Picture = require('../Assets/Icons/ThreeDotsWhite.png')
export const MORE: Picture = require('../Assets/Icons/More.png')
/**
 * All four of these are in the table, so a name built from COMMENT, LIKE, REPLY or STORY finds its
 * picture. The file for LIKE is NotificationHeart.png, so a path can't be worked out from the key.
 */
export const NOTIFICATION_COMMENT: Picture = require('../Assets/Icons/NotificationComment.png')
export const NOTIFICATION_LIKE: Picture = require('../Assets/Icons/NotificationHeart.png')
export const NOTIFICATION_REPLY: Picture = require('../Assets/Icons/NotificationReply.png')
export const NOTIFICATION_STORY: Picture = require('../Assets/Icons/NotificationStory.png')
export const ICON_FORUM_COMMENTS: Picture = require('../Assets/Icons/ForumComments.png')
export const ICON_FORUM_REPLIES: Picture = require('../Assets/Icons/ForumReplies.png')
export const COMMENT: Picture = require('../Assets/Icons/Comment.png')
export const ENVELOPE_BLACK: Picture = require('../Assets/Icons/EnvelopeBlack.png')
export const ICON_CLOCK_BLACK: Picture = require('../Assets/Icons/ClockBlack.png')
/**
 * REQUIRED, PENDING and COMPLETED each have a picture and a table entry. A further state needs
 * both, too, or a computed lookup for it gives undefined.
 */
export const VERIFICATION_REQUIRED: Picture = require('../Assets/Icons/VerificationRequired.png')
export const VERIFICATION_PENDING: Picture = require('../Assets/Icons/VerificationPending.png')
export const VERIFICATION_COMPLETED: Picture = require('../Assets/Icons/VerificationCompleted.png')
export const EMAIL_SENT: Picture = require('../Assets/Icons/Read.png')
export const ENVELOPE: Picture = require('../Assets/Icons/Envelope.png')
export const PHONE: Picture = require('../Assets/Icons/Phone.png')
export const FACEBOOK: Picture = require('../Assets/Icons/Facebook.png')
export const WHATSAPP: Picture = require('../Assets/Icons/Whatsapp.png')
export const NEXT_DOOR_ICON: Picture = require('../Assets/Icons/NextDoorIcon.png')
export const VISIBILITY_ON: Picture = require('../Assets/Icons/VisibilityOn.png')
export const VISIBILITY_OFF: Picture = require('../Assets/Icons/VisibilityOff.png')
export const PEOPLE: Picture = require('../Assets/Icons/People.png')
export const PEOPLE_GREY: Picture = require('../Assets/Icons/PeopleGrey.png')
export const PERSON: Picture = require('../Assets/Icons/Person.png')
export const RATING_STAR: Picture = require('../Assets/Icons/RatingStar.png')
export const RATING_STAR_WHITE: Picture = require('../Assets/Icons/RatingStarWhite.png')
/**
 * The test turns a status into a key by upper-casing it: 'Newbie' becomes NEWBIE and finds
 * Chick.png. So the key has to keep the spelling of the status, whatever the file is called. Cub
 * has no constant among these, because its picture is required inside the table.
 */
export const NEWBIE: Picture = require('../Assets/Icons/Chick.png')
export const CHAMPION: Picture = require('../Assets/Icons/Champion.png')
export const PANTRY_PAL: Picture = require('../Assets/Icons/PantryPal.png')
export const COIN_SMALL: Picture = require('../Assets/Icons/CoinSmall.png')
export const CHALLENGE_COMPLETED: Picture = require('../Assets/Icons/RoundCheckGreenFilled.png')
export const REMOVE: Picture = require('../Assets/Icons/Remove.png')
export const SWIPE_BUTTON_OVAL: Picture = require('../Assets/Icons/SwipeButtonOval.png')
export const VICTORY: Picture = require('../Assets/Icons/Victory.png')
export const VICTORY_PURPLE: Picture = require('../Assets/Icons/VictoryPurple.png')
export const VICTORY_WHITE: Picture = require('../Assets/Icons/VictoryWhite.png')
export const IMPACT_INTERACTIONS: Picture = require('../Assets/Icons/ImpactInteractions.png')
export const IMPACT_MEALS: Picture = require('../Assets/Icons/ImpactMeals.png')
export const IMPACT_MONEY: Picture = require('../Assets/Icons/ImpactMoney.png')
export const IMPACT_WATER: Picture = require('../Assets/Icons/ImpactWater.png')
export const ADD_WHITE: Picture = require('../Assets/Icons/AddWhite.png')
export const PLUS_GREY: Picture = require('../Assets/Icons/PlusGrey.png')
export const MINUS_GREY: Picture = require('../Assets/Icons/MinusGrey.png')
export const CLOSE_PILL: Picture = require('../Assets/Icons/ClosePill.png')
export const ROUND_CLOSE: Picture = require('../Assets/Icons/RoundClose.png')
export const ROUND_CLOSE_BLACK: Picture = require('../Assets/Icons/RoundCloseBlack.png')
export const TICK: Picture = require('../Assets/Icons/Tick.png')
export const TICK_DARK: Picture = require('../Assets/Icons/TickDark.png')
export const TICK_WHITE: Picture = require('../Assets/Icons/TickWhite.png')
export const ROUND_CHECK: Picture = require('../Assets/Icons/RoundCheck.png')
export const ROUND_TICK_PURPLE: Picture = require('../Assets/Icons/RoundTickPurple.png')
export const ARROW_RIGHT: Picture = require('../Assets/Icons/ArrowRight.png')
export const ARROW_RIGHT_BLACK: Picture = require('../Assets/Icons/ArrowRightBlack.png')
export const CHEVRON_LEFT: Picture = require('../Assets/Icons/ChevronLeft.png')
export const CHEVRON_RIGHT_BLACK: Picture = require('../Assets/Icons/ChevronRightBlack.png')
export const CHEVRON_RIGHT_GREY: Picture = require('../Assets/Icons/ChevronRightGrey.png')
export const CHEVRON_RIGHT_LIGHT_GREY: Picture = require('../Assets/Icons/ChevronRightLightGrey.png')
export const CHEVRON_DOWN: Picture = require('../Assets/Icons/ChevronDown.png')
export const DROPDOWN_ARROW_DARK: Picture = require('../Assets/Icons/DropdownArrowDark.png')
export const DROPDOWN_ARROW_WHITE: Picture = require('../Assets/Icons/DropdownArrowWhite.png')
export const CARDS_WITH_HEART: Picture = require('../Assets/Icons/CardsWithHeart.png')
export const FILTER: Picture = require('../Assets/Icons/Filter.png')
export const ICON_SEARCH_BLACK: Picture = require('../Assets/Icons/SearchBlack.png')
export const REFRESH: Picture = require('../Assets/Icons/Refresh.png')
export const EDIT: Picture = require('../Assets/Icons/PencilWhite.png')
export const DELETE: Picture = require('../Assets/Icons/Delete.png')
export const SHARE: Picture = require('../Assets/Icons/Share.png')
export const FLAG: Picture = require('../Assets/Icons/Flag.png')
/**
 * LIGHT does not point to a white file here as it does for the likes: this is BlackFlag.png. FLAG
 * is a separate picture.
 */
export const REPORT_LIGHT: Picture = require('../Assets/Icons/BlackFlag.png')
export const PLAY: Picture = require('../Assets/Icons/Play.png')
export const VIDEO: Picture = require('../Assets/Icons/Video.png')
export const VIDEO_OUTLINE: Picture = require('../Assets/Icons/VideoCamera.png')
export const TAG: Picture = require('../Assets/Icons/Tag.png')
export const INFORMATION: Picture = require('../Assets/Icons/Information.png')
export const INFORMATION_BLACK: Picture = require('../Assets/Icons/InformationBlack.png')
export const INFORMATION_WHITE: Picture = require('../Assets/Icons/InformationWhite.png')
export const EXCLAMATION_CIRCLE_RED: Picture = require('../Assets/Icons/ExclamationCircleRed.png')
export const WARNING: Picture = require('../Assets/Icons/Warning.png')
export const WARNING_ROUND: Picture = require('../Assets/Icons/WarningRound.png')
export const COMING_SOON_ICON: Picture = require('../Assets/Icons/ComingSoonIcon.png')
export const ALARM: Picture = require('../Assets/Icons/Alarm.png')
export const CALENDAR: Picture = require('../Assets/Icons/Calendar.png')
export const EVENT_CALENDAR: Picture = require('../Assets/Icons/EventCalendar.png')
export const CLOCK: Picture = require('../Assets/Icons/Clock.png')

/** The pictures that are looked up by a computed name. */
export const images = {
  ADD,
  ADD_WHITE,
  ALARM,
  ARCHIVE,
  ARCHIVE_DARK,
  ARROW,
  ARROW_BACK,
  ARROW_RIGHT,
  ARROW_RIGHT_BLACK,
  AVATAR_STAR: require('../Assets/Icons/AvatarStar.png') as Picture,
  BELL,
  CALENDAR,
  CAMERA_SMALL,
  CARDS_WITH_HEART,
  CHALLENGE_COMPLETED,
  CHAMPION,
  CHEVRON_LEFT,
  CHEVRON_RIGHT_BLACK,
  CHEVRON_RIGHT_GREY,
  CHEVRON_RIGHT_LIGHT_GREY,
  CLOCK,
  CLOSE,
  CLOSE_BLACK,
  CLOSE_PILL,
  COG,
  COIN_SMALL,
  COLLECTION_WITHOUT_DARK,
  COLLECTION_WITHOUT_WHITE,
  COLLECTION_WITH_DARK,
  COLLECTION_WITH_WHITE,
  COMMENT,
  COMMENTS,
  CONVERSATION,
  CUB: require('../Assets/Icons/Cub.png') as Picture,
  DELETE,
  DELETED,
  DOWN_ARROW: require('../Assets/Icons/DownArrow.png') as Picture,
  DOWN_ARROW_PINK: require('../Assets/Icons/DownArrowPink.png') as Picture,
  DROPDOWN_ARROW_DARK,
  DROPDOWN_ARROW_WHITE,
  EDIT,
  EMAIL,
  EMAIL_SENT,
  ENLARGE: require('../Assets/Icons/Enlarge.png') as Picture,
  ENVELOPE,
  ENVELOPE_TEAL: require('../Assets/Icons/EnvelopeTeal.png') as Picture,
  EVENT_CREATE_SUCCESS,
  EXCLAMATION_CIRCLE_RED,
  EXIT,
  EYE,
  FACEBOOK,
  FACE_MENU,
  FILTER,
  FLAG,
  FLAME: require('../Assets/Icons/Flame.png') as Picture,
  FLAME_RED,
  FORUM_POST_SUCCESS,
  GLOBE: require('../Assets/Icons/Globe.png') as Picture,
  GLOBE_ACTIVE: require('../Assets/Icons/GlobeActive.png') as Picture,
  GROUP_CHAT_SUCCESS,
  HAMBURGER,
  HOME_LOCATION,
  HOME_MAP,
  HOUSE,
  ICON_ARTICLES_MAP_BLACK,
  ICON_CREATE_BORROW,
  ICON_CREATE_FREE,
  ICON_CREATE_SELL,
  ICON_CREATE_STORY,
  ICON_EDIT_FREE_PRODUCT,
  ICON_EDIT_FREE_PRODUCT_ACTIVE,
  ICON_FOOD,
  ICON_PRODUCT,
  ICON_SEARCH_BLACK,
  ID_ICON,
  IMPACT_INTERACTIONS,
  IMPACT_MEALS,
  IMPACT_MONEY,
  IMPACT_WATER,
  INFORMATION,
  INFORMATION_BLACK,
  INFORMATION_WHITE,
  ITEM_CREATE,
  LIKE_OFF_NORMAL_DARK,
  LIKE_OFF_NORMAL_LIGHT,
  LIKE_OFF_SMALL_DARK,
  LIKE_OFF_SMALL_LIGHT,
  LIKE_ON_NORMAL_DARK,
  LIKE_ON_NORMAL_LIGHT,
  LIKE_ON_SMALL_DARK,
  LIKE_ON_SMALL_LIGHT,
  LINK: require('../Assets/Icons/Link.png') as Picture,
  LISTING_SUCCESS,
  LOCATE,
  LOCATION,
  LOCATION_PINK,
  LOCATION_WHITE,
  MAPMARKER_OVAL,
  MAPMARKER_PINK: require('../Assets/Icons/MapmarkerPink.png') as Picture,
  MAPMARKER_PINK_ROUND: require('../Assets/Icons/MapmarkerPinkRound.png') as Picture,
  MAP_ACTIVE_FREE_FOOD,
  MARKER_SMALL_ACTIVE: require('../Assets/Icons/MarkerSmallActive.png') as Picture,
  MARKER_SMALL_GREY: require('../Assets/Icons/MarkerSmallGrey.png') as Picture,
  MENU,
  MESSAGE_PARTIAL_READ,
  MESSAGE_READ,
  MESSAGE_UNREAD,
  MINUS_GREY,
  MORE,
  NEWBIE,
  NEXT_DOOR_ICON,
  NOTIFICATION_BELL,
  NOTIFICATION_COMMENT,
  NOTIFICATION_LIKE,
  NOTIFICATION_REPLY,
  NOTIFICATION_STORY,
  PANTRY_PAL,
  PAPER,
  PAPER_TEAL: require('../Assets/Icons/PaperTeal.png') as Picture,
  PENCIL,
  PEOPLE,
  PEOPLE_GREY,
  PEOPLE_MENU,
  PERSON,
  PHONE,
  PIN,
  PLACEHOLDER_AVATAR,
  PLAY,
  PLUS_GREY,
  QUICK_REPLY_BLACK,
  RADIO_OFF,
  RADIO_ON,
  RATING_STAR,
  RATING_STAR_WHITE,
  REFRESH,
  REMOVE,
  REPLY,
  REPORT_LIGHT,
  ROUND_CHECK,
  ROUND_CLOSE,
  SEND_BLACK,
  SHARE,
  SHARE_MENU,
  SHOPPING_BASKET_ICON,
  STAR_EMPTY: require('../Assets/StarEmpty.png') as Picture,
  STAR_FILLED: require('../Assets/StarFilled.png') as Picture,
  STAR_HALF_FILLED: require('../Assets/StarHalfFilled.png') as Picture,
  SWIPE_BUTTON_OVAL,
  TAG,
  THREE_DOTS,
  THREE_DOTS_WHITE,
  THUMB,
  TICK,
  TICK_DARK,
  TICK_WHITE,
  UPLOAD_IMAGE_BLACK,
  UPLOAD_IMAGE_GREY,
  USER,
  VERIFICATION_COMPLETED,
  VERIFICATION_PENDING,
  VERIFICATION_REQUIRED,
  VICTORY,
  VICTORY_PURPLE,
  VICTORY_WHITE,
  VIDEO,
  VIDEO_OUTLINE,
  VIEW,
  VISIBILITY_OFF,
  VISIBILITY_ON,
  VOLUNTEER,
  WANTED,
  WARNING,
  WARNING_ROUND,
} as const

/**
 * The union of the table's keys, so it follows the table by itself: a new entry is accepted, and a
 * removed one turns typed uses of its name into compile errors. 'CUB' fits, 'ICON_HOME' does not.
 * A plain string has to be narrowed or cast before it counts as one.
 */
export type ImageName = keyof typeof images
