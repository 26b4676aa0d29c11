import type {AnimationObject} from 'lottie-react-native'
import coin from '../Assets/Animations/coin.json'
import helperCharacter from '../Assets/Animations/helperCharacter.json'
import loading from '../Assets/Animations/loading.json'
import tick from '../Assets/Animations/tick.json'
import world from '../Assets/Animations/world.json'

/** The vector animations shipped with the app, as the animation player takes them for its source. */

export const HELPER_CHARACTER: AnimationObject = helperCharacter
export const COIN: AnimationObject = coin
export const TICK: AnimationObject = tick
export const LOADING: AnimationObject = loading
export const WORLD: AnimationObject = world
