import {StyleSheet, View} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {redirectToSettingsProfile} from '@/navigation/redirects/settings'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'
import {theme} from '@/ui/theme/theme'
import {Advert} from './Advert'

/** Asks people without a picture for one. It stays until they have added it. */
export function ProfilePhoto() {
  const t = useTexts('components.articleAdverts.profilePhoto')
  return (
    <Advert
      hideClose
      triggerOpacity={false}
      backgroundColorHex={colors.tonal.darkLilac}
      onPress={() => redirectToSettingsProfile(true)}
    >
      <View style={styles.words}>
        <Text weight="bold">{t('title')}</Text>
        <Text size="small">{t('body')}</Text>
        {/* Only looks like a button: the whole card is one, and none can stand in another. */}
        <View style={styles.button}>
          <Text size="small" weight="medium" color="white">
            {t('button')}
          </Text>
        </View>
      </View>
    </Advert>
  )
}

const styles = StyleSheet.create({
  words: {gap: metrics.quarterSpacing},
  button: {
    alignSelf: 'flex-start',
    justifyContent: 'center',
    height: metrics.button.smallHeight,
    marginTop: metrics.halfSpacing,
    paddingHorizontal: metrics.spacing,
    borderRadius: metrics.button.smallHeight / 2,
    backgroundColor: theme.buttonPrimaryBackground,
  },
})
