import type {ReactNode} from 'react'
import {StyleSheet, useWindowDimensions, View} from 'react-native'
import {Animation} from '@/platform/animation'
import {isWeb} from '@/platform/checks'
import {TICK} from '../animations'
import {CloseButton} from '../CloseButton'
import {Image} from '../Image'
import {EVENT_CREATE_SUCCESS, FORUM_POST_SUCCESS, GROUP_CHAT_SUCCESS, LISTING_SUCCESS} from '../images'
import {Layout} from '../Layout'
import {Text} from '../Text'
import {colors} from '../theme/colors'
import {metrics} from '../theme/metrics'
import {CENTER} from '../theme/names'
import type {SuccessIconName} from './successIconNames'

export interface SuccessParameters {
  iconName?: SuccessIconName
  /** Plays the icon once in place of showing a still picture. */
  animation?: boolean
  title?: string
  body?: string
  /** What stands below the texts. */
  button?: ReactNode
  /** A whole screen in place of this one. */
  component?: ReactNode
}

interface SuccessViewProps extends SuccessParameters {
  backgroundColor?: string
  onRequestClose?: () => void
}

const pictures = {
  'forum-post-success': FORUM_POST_SUCCESS,
  'group-chat-success': GROUP_CHAT_SUCCESS,
  'listing-success': LISTING_SUCCESS,
  'event-create-success': EVENT_CREATE_SUCCESS,
}

function SuccessIcon({name, animated}: {name?: SuccessIconName; animated?: boolean}) {
  const {height} = useWindowDimensions()
  if (!name) return null
  if (animated || name === 'tick') {
    return (
      <Animation
        source={TICK}
        autoPlay
        loop={false}
        speed={1}
        style={[styles.tick, isWeb() && {maxHeight: height / 2}]}
      />
    )
  }
  return <Image source={pictures[name]} resizeMode="contain" style={styles.picture} />
}

/** Confirms in a full screen that something has worked. */
export function SuccessView({backgroundColor = colors.tonal.darkLilac_50, onRequestClose, ...props}: SuccessViewProps) {
  if (props.component) return props.component
  return (
    <View style={[styles.screen, {backgroundColor}]}>
      <View style={styles.upper}>
        <SuccessIcon name={props.iconName} animated={props.animation} />
      </View>
      <CloseButton onPress={onRequestClose} />
      <View style={styles.lower}>
        <Layout.MaxWidth mobile>
          <Text accessibilityRole="header" size="xlarge" weight="medium" color="black" align={CENTER}>
            {props.title}
          </Text>
          {props.body ? (
            <Text color="black" align={CENTER} first>
              {props.body}
            </Text>
          ) : null}
          <View style={styles.button}>{props.button}</View>
        </Layout.MaxWidth>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: {flex: 1, alignItems: 'center', paddingHorizontal: metrics.oneAndAHalfSpacing},
  upper: {
    flex: 1,
    minHeight: 0,
    width: '100%',
    justifyContent: 'flex-end',
    alignItems: 'center',
    paddingBottom: metrics.doubleSpacing,
  },
  // Half the screen, but never less than its buttons need.
  lower: {minHeight: '50%', width: '100%', paddingBottom: metrics.spacing},
  picture: {maxWidth: '100%', flexShrink: 1},
  tick: {width: 100, height: 100},
  button: {marginTop: metrics.oneAndAHalfSpacing},
})
