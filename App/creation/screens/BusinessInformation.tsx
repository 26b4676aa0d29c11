/*
 * Explains to businesses how surplus food is collected and makes two offers, one for a single
 * occasion and one for regular collections. Each offer is a card whose button opens an outside
 * page.
 */
import {StyleSheet, View} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {useDispatch} from '@/core/store/hooks'
import {redirectToExternalUrl} from '@/navigation/redirects/external'
import {Button} from '@/ui/Button'
import {Card, cardOutline} from '@/ui/Card'
import {Image} from '@/ui/Image'
import {Layout} from '@/ui/Layout'
import type {Picture} from '@/ui/picture'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'

export const FRUIT_BOWL: Picture = require('../../Assets/FruitBowl.png')

/** Tells businesses how their surplus food can be collected. */
export function BusinessInformation() {
  const t = useTexts('scenes.businessInformation')
  const dispatch = useDispatch()
  // Called while rendering, this only makes the handler; the redirect is dispatched when the
  // button is pressed. The addresses come from the texts, so a translation can lead to a page of
  // its own.
  const open = (address: string) => () => dispatch(redirectToExternalUrl(address))
  return (
    <Layout.Scroll>
      <Layout.MaxWidth mobile padded>
        <Text accessibilityRole="header" size="xlarge" weight="medium">
          {t('header')}
        </Text>
        <Image source={FRUIT_BOWL} style={styles.picture} />
        <Text color="darkGrey">{t('subheader')}</Text>
        <Text accessibilityRole="header" size="large" weight="medium" style={styles.help}>
          {t('help')}
        </Text>
        <Offer title={t('oneOff')} examples={t('oneOffEg')} button={t('book')} onPress={open(t('oneOffLink'))} />
        <Offer title={t('regular')} examples={t('regularEg')} button={t('learn')} onPress={open(t('retailersLink'))} />
      </Layout.MaxWidth>
    </Layout.Scroll>
  )
}

interface OfferProps {
  title: string
  examples: string
  button: string
  onPress: () => void
}

/**
 * Knows nothing of addresses: it shows the texts it is given and leaves the press to its caller.
 * `cardOutline` comes first in the list of styles, so the padding set here wins over one in the
 * outline.
 */
const Offer = ({title, examples, button, onPress}: OfferProps) => (
  <Card flush noSideMargins>
    <View style={[cardOutline, styles.offer]}>
      <Text size="medium" weight="bold" hexColor={colors.core.primary}>
        {title}
      </Text>
      <Text size="small" color="grey" paragraph>
        {examples}
      </Text>
      <Button onPress={onPress}>{button}</Button>
    </View>
  </Card>
)

const styles = StyleSheet.create({
  picture: {width: 198, height: 145, alignSelf: 'center', marginVertical: metrics.doubleSpacing},
  offer: {padding: metrics.spacing},
  help: {marginTop: metrics.doubleSpacing},
})
