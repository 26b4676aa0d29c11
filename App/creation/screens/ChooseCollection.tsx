/*
 * Puts a short explanation above the list of collections, which is where the choosing happens.
 */
import {StyleSheet, View} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {CircleIcon} from '@/ui/CircleIcon'
import {SHOPPING_BASKET_ICON} from '@/ui/images'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'
import {CollectionList} from '../components/collections/CollectionList'

/** Where Pantry Keepers say from which collection they have the food. */
export const ChooseCollection = () => (
  <>
    <InfoCard />
    <CollectionList />
  </>
)

/**
 * A sibling of the list and not its first row, so it is no part of what the list scrolls.
 */
function InfoCard() {
  const t = useTexts('components.chooseCollection.infoCard')
  return (
    <View style={styles.card}>
      <CircleIcon icon={SHOPPING_BASKET_ICON} size={40} backgroundColor={colors.tonal.darkLilac} />
      <View style={styles.words}>
        <Text weight="medium">{t('header')}</Text>
        <Text size="small" color="grey">
          {t('description')}
        </Text>
      </View>
    </View>
  )
}

/**
 * `words` takes the width that the icon leaves over, so a long description wraps beside it and
 * does not run past the edge.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: metrics.spacing,
    padding: metrics.spacing,
    borderBottomWidth: 2,
    borderBottomColor: colors.core.primary,
    backgroundColor: colors.tonal.paleLilac_50,
  },
  words: {flex: 1},
})
