import {useState} from 'react'
import {StyleSheet, TouchableOpacity} from 'react-native'
import {useTranslator} from '@/core/i18n/t'
import {tellFailure} from '@/core/tellFailure'
import {ringInside} from '@/ui/focusRing'
import {Image} from '@/ui/Image'
import {images} from '@/ui/images'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import type {FontColor} from '@/ui/theme/names'

export const heart = {
  normal: {
    dark: {off: images.LIKE_OFF_NORMAL_DARK, on: images.LIKE_ON_NORMAL_DARK},
    light: {off: images.LIKE_OFF_NORMAL_LIGHT, on: images.LIKE_ON_NORMAL_LIGHT},
  },
  small: {
    dark: {off: images.LIKE_OFF_SMALL_DARK, on: images.LIKE_ON_SMALL_DARK},
    light: {off: images.LIKE_OFF_SMALL_LIGHT, on: images.LIKE_ON_SMALL_LIGHT},
  },
}

export interface LikeLook {
  hideVerb?: boolean
  /** The colour of what lies under the control: light text goes on pictures. */
  theme?: 'dark' | 'light'
  size?: 'normal' | 'small'
}

interface LikeProps extends LikeLook {
  count?: number
  liked: boolean
  toggleLike: () => Promise<unknown>
}

function textColor({theme, size}: LikeLook): FontColor {
  if (theme === 'light') return 'white'
  return size === 'small' ? 'grey' : 'darkGrey'
}

/** A heart and how many people like something. It answers a press at once, before the service has. */
export function Like({count, liked, toggleLike, hideVerb, theme = 'dark', size = 'normal'}: LikeProps) {
  const {t} = useTranslator()
  const [pendingLiked, setPendingLiked] = useState<boolean>()
  if (count === undefined) return null

  const toggleLikes = async () => {
    if (pendingLiked !== undefined) return
    setPendingLiked(!liked)
    try {
      await toggleLike()
    } catch (failure) {
      tellFailure(failure)
    }
    setPendingLiked(undefined)
  }

  const isLiked = pendingLiked ?? liked
  const delta = Number(isLiked) - Number(liked)
  const isNumber = hideVerb || size === 'small'
  const shown = isNumber ? String(count + delta) : t('components.like.verb.pluralise', {count})
  return (
    <TouchableOpacity
      {...ringInside}
      accessibilityRole="button"
      accessibilityLabel={`${t('components.like.accessibilityLabel')}, ${shown}`}
      accessibilityState={{selected: isLiked}}
      onPress={toggleLikes}
      style={styles.control}
    >
      <Image source={heart[size][theme][isLiked ? 'on' : 'off']} style={styles[size]} />
      <Text size={size === 'small' ? 'xsmall' : 'small'} weight="medium" color={textColor({theme, size})}>
        {shown}
      </Text>
    </TouchableOpacity>
  )
}

const {halfSpacing, quarterSpacing} = metrics

const styles = StyleSheet.create({
  // The area that takes a press is larger than what is drawn, and takes no more room for it.
  control: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: halfSpacing,
    margin: -halfSpacing,
    // Cards cut off what reaches over their edge, and browsers would scroll them to show it.
    paddingBottom: quarterSpacing,
    marginBottom: -quarterSpacing,
  },
  normal: {width: 22, height: 20, marginRight: quarterSpacing},
  small: {width: 24, height: 24},
})
