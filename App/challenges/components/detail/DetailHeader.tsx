/*
 * Draws a band in the challenge's colour with its picture in the middle and, depending on the
 * user's status, a sticker in the lower corner. Colour and picture come from the challenge, the
 * status from the store by id. On low screens the band and picture shrink through styles laid over
 * the normal ones.
 */
import {StyleSheet, View} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {useSelector} from '@/core/store/hooks'
import {isWeb} from '@/platform/checks'
import {Image} from '@/ui/Image'
import {CHALLENGE_INCOMPLETE_SMALL} from '@/ui/illustrations'
import {CHALLENGE_COMPLETED} from '@/ui/images'
import {Layout} from '@/ui/Layout'
import {metrics} from '@/ui/theme/metrics'
import {useIsLow} from '@/ui/useIsLow'
import {type Challenge, getStatus} from '../../state/challenge'
import {challengeStatus} from '../../state/constants'

/**
 * Every status has an entry, and an undefined one means that no sticker is drawn. The name is the
 * text key read out for the picture, so it must exist among the scene's texts.
 */
const stickers = {
  [challengeStatus.INCOMPLETE]: {source: CHALLENGE_INCOMPLETE_SMALL, side: 80, name: 'toDo'},
  [challengeStatus.COMPLETED]: {source: CHALLENGE_COMPLETED, side: 40, name: 'done'},
  [challengeStatus.STARTED]: undefined,
} as const

/** The challenge's picture on its colour, stamped with how the user stands in it. */
export function DetailHeader({challenge: {id, display}}: {challenge: Challenge}) {
  const t = useTexts('scenes.challengeDetail')
  const status = useSelector((state) => getStatus(state, id))
  // The status itself may be missing, which also gives no sticker.
  const sticker = status && stickers[status]
  const isLow = useIsLow()
  return (
    <View style={[styles.band, isLow && styles.lowBand, {backgroundColor: display?.colour}]}>
      <Image source={{uri: display?.image}} resizeMode="contain" style={[styles.picture, isLow && styles.lowPicture]} />
      {sticker && (
        <Layout.MaxWidth mobile style={styles.corner}>
          <Image
            source={sticker.source}
            accessibilityLabel={t(sticker.name)}
            style={[styles.sticker, {width: sticker.side, height: sticker.side}]}
          />
        </Layout.MaxWidth>
      )}
    </View>
  )
}

/**
 * Both heights count the header in. With a header of 56, the app draws a band of 266 pulled up by
 * 56, and a browser draws one of 210 with no shift; 210 shows below the header either way.
 */
const HEIGHT = 266
const LOW_HEIGHT = 166
/** It goes on behind the header, which has its colour. Browsers have a bar of their own there. */
const behindHeader = isWeb() ? 0 : metrics.headerHeight
const {headerHeight, spacing} = metrics

const styles = StyleSheet.create({
  band: {
    height: HEIGHT - headerHeight + behindHeader,
    marginTop: -behindHeader,
    alignItems: 'center',
    justifyContent: 'center',
  },
  lowBand: {height: LOW_HEIGHT - headerHeight + behindHeader},
  picture: {width: '100%', height: 120},
  lowPicture: {height: 88},
  corner: {position: 'absolute', bottom: spacing},
  sticker: {alignSelf: 'flex-end', marginRight: spacing},
})
