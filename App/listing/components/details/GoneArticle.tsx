import {StyleSheet, View} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {useDispatch} from '@/core/store/hooks'
import {redirectToBrowse} from '@/navigation/redirects/articles'
import {Button} from '@/ui/Button'
import {Image} from '@/ui/Image'
import {ERROR_BOUNDARY_NOTIFICATION} from '@/ui/illustrations'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'

/** Stands in place of a listing that is no longer there, or never was. */
export function GoneArticle() {
  const t = useTexts('scenes.articleDetail.gone')
  const dispatch = useDispatch()
  return (
    <View style={styles.page}>
      <Image source={ERROR_BOUNDARY_NOTIFICATION} resizeMode="contain" style={styles.picture} />
      <Text accessibilityRole="header" size="large" weight="bold" align="center">
        {t('title')}
      </Text>
      <Text color="darkGrey" align="center">
        {t('body')}
      </Text>
      <Button alignSelf="center" onPress={() => dispatch(redirectToBrowse())} style={styles.button}>
        {t('button')}
      </Button>
    </View>
  )
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: metrics.halfSpacing,
    padding: metrics.doubleSpacing,
  },
  picture: {width: 120, height: 120},
  button: {marginTop: metrics.spacing},
})
