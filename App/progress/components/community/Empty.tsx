/*
 * Fills the place of the neighbours list with a spinner or, once loading has ended, with two
 * suggestions: sharing a listing, and spreading the word through an external page. The caller
 * decides which state applies and should render this only when there are no neighbours to show.
 */
import {StyleSheet} from 'react-native'
import {links} from '@/core/config/links'
import {useTexts} from '@/core/i18n/t'
import {useDispatch} from '@/core/store/hooks'
import {ArticleCreateLink} from '@/creation/components/ArticleCreateLink'
import {redirectToExternalUrl} from '@/navigation/redirects/external'
import {Button} from '@/ui/Button'
import {Layout} from '@/ui/Layout'
import {LoadingSpinner} from '@/ui/LoadingSpinner'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'

/** Stands in place of active neighbours: while they load, and where there are none yet. */
export function Empty({loaded}: {loaded: boolean}) {
  const t = useTexts('components.communityImpact.activeUsers.empty')
  const dispatch = useDispatch()
  // Stands below the hooks, since they must run in the same order whether or not loading has
  // ended.
  if (!loaded) return <LoadingSpinner style={styles.loader} />
  return (
    <Layout.MaxWidth padded centerContent style={styles.column}>
      <Text size="small" color="darkGrey" align="center">
        {t('neighbours')}
      </Text>
      <ArticleCreateLink />
      <Text size="small" color="darkGrey" align="center">
        {t('spreadWord')}
      </Text>
      <Button
        size="small"
        variant="secondary"
        onPress={() => dispatch(redirectToExternalUrl(links.VOLUNTEER_AMBASSADORS))}
      >
        {t('moreInfo')}
      </Button>
    </Layout.MaxWidth>
  )
}

const {loader, oneAndAHalfSpacing} = metrics

/**
 * Only the height and the background are taken from the shared loader metrics, and the width is
 * set to fill the row.
 */
const styles = StyleSheet.create({
  loader: {width: '100%', height: loader.height, backgroundColor: loader.backgroundColor},
  column: {gap: oneAndAHalfSpacing},
})
