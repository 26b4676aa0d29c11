/*
 * Draws a card with a picture, a few words and a button that opens the user's impact page. On wide
 * browser windows picture and words stand side by side; on narrow ones and in apps the picture
 * goes on top. The layout follows the window as it is resized.
 */
import {StyleSheet, useWindowDimensions, View} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {redirectToUserImpact} from '@/navigation/redirects/profile'
import {isWeb} from '@/platform/checks'
import {Button} from '@/ui/Button'
import {Card, cardOutline} from '@/ui/Card'
import {Image} from '@/ui/Image'
import type {Picture} from '@/ui/picture'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'

const PICTURE: Picture = require('../../../Assets/GuideImpact.png')
/**
 * Height divided by width, close to the 172 / 331 of the fixed picture in the row layout.
 */
const SHAPE = 0.52

/** Leads to what the user's sharing has saved. */
export function GuideImpact() {
  const t = useTexts('components.guideImpact')
  const {width} = useWindowDimensions()
  // When stacked, the picture's height is computed from the window less a spacing on either side:
  // with a width of 390 and a spacing of 16, 0.52 * 358 is about 186.
  const isBeside = isWeb() && width >= metrics.widescreen.minWidth
  return (
    <View style={styles.frame}>
      <Card flush noSideMargins>
        <View style={[cardOutline, isBeside && styles.row]}>
          <Image
            source={PICTURE}
            resizeMode="cover"
            style={isBeside ? styles.picture : {width: '100%', height: SHAPE * (width - 2 * metrics.spacing)}}
          />
          <View style={styles.words}>
            <Text weight="bold" hexColor={colors.core.primary}>
              {t('title')}
            </Text>
            <Text size="small" color="darkGrey" paragraph>
              {t('body')}
            </Text>
            <Button size="small" alignSelf="flex-start" onPress={() => redirectToUserImpact()}>
              {t('button')}
            </Button>
          </View>
        </View>
      </Card>
    </View>
  )
}

const styles = StyleSheet.create({
  frame: {marginBottom: metrics.spacing},
  row: {flexDirection: 'row', alignItems: 'center'},
  picture: {width: 331, height: 172},
  words: {flexShrink: 1, padding: metrics.spacing},
})
