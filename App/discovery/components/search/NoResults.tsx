/*
 * Explains an empty search from the search list in the store. It stays blank until that list has
 * loaded, then either asks for longer terms or says that nothing was found within the largest
 * distance.
 */
import {StyleSheet, View} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {useSelector} from '@/core/store/hooks'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {getSearch} from '../../state/articleLists'
import {MAX_RANGE} from '../../state/filters'
import {isLongEnough} from '../../state/searchActions'

/** Why a search shows no listings: too few letters, or nothing of the kind near. */
export function NoResults() {
  const t = useTexts('components.search.noResults')
  const {order, terms, hasLoaded} = useSelector(getSearch)
  if (!hasLoaded) return null
  // Terms that are too short get their own hint, whatever the order holds.
  const isTooShort = !isLongEnough(terms)
  // Only an order that is there and empty counts as no results. With [] the length is 0 and the
  // message shows; with [7], or with no order at all, nothing does.
  if (!isTooShort && order?.length !== 0) return null
  return (
    <View accessibilityLiveRegion="polite" style={styles.column}>
      <Text style={styles.emoji}>🙈</Text>
      {isTooShort ? (
        <Text color="darkGrey" align="center" style={styles.subtitle}>
          {t('insufficientCharacters')}
        </Text>
      ) : (
        <>
          <Text size="medium" weight="bold" align="center" style={styles.title}>
            {t('title', {distance: MAX_RANGE})}
          </Text>
          <Text color="darkGrey" align="center" style={styles.subtitle}>
            {t('subtitle')}
          </Text>
        </>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  column: {flex: 1, alignItems: 'center', paddingVertical: 60, paddingHorizontal: metrics.doubleSpacing},
  emoji: {fontSize: 60, lineHeight: 65},
  title: {marginTop: 22},
  subtitle: {marginTop: metrics.spacing},
})
