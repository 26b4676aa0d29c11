import type {Picture} from './picture'

/** The larger pictures shipped with the app. Naming one loads nothing until it is shown. */

// Listings and photographs
export const ADD_PHOTO: Picture = require('../Assets/AddPhoto.png')
export const ADD_PHOTO_DISABLED: Picture = require('../Assets/AddPhotoDisabled.png')
export const FLIP_TO_FREE: Picture = require('../Assets/FlipToFree.png')
export const GRADIENT_OVERLAY: Picture = require('../Assets/GradientOverlay.png')
export const GRADIENT_OVERLAY_CORNER: Picture = require('../Assets/GradientOverlayCorner.png')
export const PLACEHOLDER_ARTICLE_IMAGE: Picture = require('../Assets/PlaceholderArticleImage.png')

// Conversations
export const BORROW_OVERLAY: Picture = require('../Assets/BorrowNotice.png')

// Launch, landing and onboarding
export const I_LOVE_TAVO: Picture = require('../Assets/ILoveTavo.png')
export const TAVO_LOGO: Picture = require('../Assets/Logo.png')
export const LANDING_BACKGROUND: Picture = require('../Assets/LandingBackground.png')
export const MARKETING_PREFERENCE: Picture = require('../Assets/Megaphone.png')
export const ONBOARDING_PLEDGE: Picture = require('../Assets/CommunityAgreement.png')

// Guide videos
export const GUIDE_HOW: Picture = require('../Assets/Guide/How.jpg')
export const GUIDE_GET_STARTED: Picture = require('../Assets/Guide/GetStarted.jpg')
export const GUIDE_SHARE: Picture = require('../Assets/Guide/Share.jpg')
export const GUIDE_PANTRY_KEEPER: Picture = require('../Assets/Guide/PantryKeeper.jpg')
export const GUIDE_SAVE_WORLD: Picture = require('../Assets/Guide/SaveWorld.jpg')

// Challenges and levels
export const CHALLENGE_ACCEPTED: Picture = require('../Assets/Challenges/AcceptedSmall.png')
/**
 * Shares its value with the accepted picture, so a new AcceptedSmall.png changes both. It needs no
 * annotation, since the type comes with the value, and it has to stay below the constant it reads.
 */
export const CHALLENGE_INCOMPLETE_SMALL = CHALLENGE_ACCEPTED
export const CHALLENGES_COMPLETED_EMPTY: Picture = require('../Assets/Challenges/DoneEmpty.png')
export const CHALLENGES_INCOMPLETE_EMPTY: Picture = require('../Assets/Challenges/TodoEmpty.png')
export const CHALLENGES_INTRODUCTION: Picture = require('../Assets/Challenges/ChallengesIntroduction.png')
export const LIMIT: Picture = require('../Assets/Challenges/Limit.png')
export const LEVEL_UP_MODAL_SPARKLES: Picture = require('../Assets/LevelUpSparkles.png')

// Elsewhere
export const ERROR_BOUNDARY_NOTIFICATION: Picture = require('../Assets/DisgruntledCarrot.png')
export const PICKUP_INFO_BANNER: Picture = require('../Assets/Houses.png')
