/*
 * Fills a screen with a picture in the upper half and a title, an optional body and the caller's
 * button in the lower half. The outer view reports its height through `onLayout`, and that one
 * number sets the size of both halves. The icon's name and the animation flag decide between an
 * animation, a still picture and nothing.
 */
import {type ReactNode, useState} from 'react'
import {ScrollView, StyleSheet, useWindowDimensions, View} from 'react-native'
import {Animation} from '@/platform/animation'
import {isWeb} from '@/platform/checks'
import {TICK} from '../animations'
import {CloseButton} from '../CloseButton'
import {Image} from '../Image'
import {EVENT_CREATE_SUCCESS, FORUM_POST_SUCCESS, GROUP_CHAT_SUCCESS, LISTING_SUCCESS} from '../images'
import {Layout} from '../Layout'
import {Clearance} from '../SafeArea'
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
  /**
   * An empty string counts as absent: no text element is drawn for it.
   */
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
  // The upper half keeps its height without an icon, so the texts stay where they are.
  if (!name) return null
  // 'tick' has no entry in `pictures`, so it must leave here before the lookup below. With
  // `animated` set, other names play this same animation: 'listing-success' then shows the tick,
  // not its own picture.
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
  const window = useWindowDimensions()
  // The window's height serves until the first layout. If the view turns out 700 high in a window
  // of 800, the halves go from 400 to 350.
  const [height, setHeight] = useState(window.height)
  // Stands after the hooks, which must run in the same order on every render. The given screen
  // also replaces the close button, so `onRequestClose` is not called from here.
  if (props.component) return props.component
  return (
    <View
      style={[styles.screen, {backgroundColor}]}
      onLayout={({nativeEvent}) => setHeight(nativeEvent.layout.height || window.height)}
    >
      <ScrollView contentContainerStyle={styles.content}>
        <View style={[styles.upper, {height: height / 2}]}>
          <SuccessIcon name={props.iconName} animated={props.animation} />
        </View>
        <View style={[styles.lower, {minHeight: height / 2}]}>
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
          <Clearance edge="bottom" />
        </View>
      </ScrollView>
      <CloseButton onPress={onRequestClose} />
    </View>
  )
}

const styles = StyleSheet.create({
  screen: {flex: 1},
  content: {alignItems: 'center', paddingHorizontal: metrics.oneAndAHalfSpacing},
  // Half the screen for the picture and half for the words, which scroll when they need more.
  upper: {
    width: '100%',
    justifyContent: 'flex-end',
    alignItems: 'center',
    paddingBottom: metrics.doubleSpacing,
  },
  lower: {width: '100%', paddingBottom: metrics.spacing},
  picture: {maxWidth: '100%', flexShrink: 1},
  tick: {width: 100, height: 100},
  button: {marginTop: metrics.oneAndAHalfSpacing},
})
