/*
 * Shows the lister's own words, then the notes on pickup, then a box of rules. The subcategory
 * chooses the wording throughout, and things for sale get no rules. Listings from a collection
 * also link to allergen information.
 */
import {StyleSheet, View} from 'react-native'
import {links} from '@/core/config/links'
import {useTexts} from '@/core/i18n/t'
import {useDispatch} from '@/core/store/hooks'
import {redirectToExternalUrl} from '@/navigation/redirects/external'
import {Text} from '@/ui/Text'
import {TextWithEmphasis} from '@/ui/TextWithEmphasis'
import {TextWithLink} from '@/ui/TextWithLink'
import {metrics} from '@/ui/theme/metrics'
import {theme} from '@/ui/theme/theme'
import {isBorrow, isMade, isSell, isWanted, Subcategory} from '../../state/kinds'
import type {ListingPartProps} from './parts'

/** The rules of the house for this kind of listing. */
function Rules({subcategory}: Pick<ListingPartProps, 'subcategory'>) {
  const t = useTexts('scenes.articleDetail.info')
  if (isSell(subcategory)) return null
  // Kinds are tested from the special to the general, and the last branch is a fallback: a kind
  // that no test recognises gets the rules for free things. A new kind with rules of its own needs
  // a branch before it.
  const words = () => {
    if (isMade(subcategory)) {
      // Of the things made at home, only `MADE_PRODUCT` gets the product text; the others are
      // treated as food.
      const isProduct = subcategory === Subcategory.MADE_PRODUCT
      return <TextWithLink size="small">{t(isProduct ? 'made.product' : 'made.food')}</TextWithLink>
    }
    if (isBorrow(subcategory)) return <TextWithLink size="small">{t('borrow')}</TextWithLink>
    return isWanted(subcategory) ? t('wanted') : <TextWithEmphasis size="small">{t('free')}</TextWithEmphasis>
  }
  return (
    <View style={styles.rules}>
      <Text size="small" color="darkGrey">
        {words()}
      </Text>
    </View>
  )
}

/** What the lister says about the thing and about the pickup. */
export function ListingText({article, subcategory}: ListingPartProps) {
  const t = useTexts('scenes.articleDetail')
  const dispatch = useDispatch()
  // A missing collection counts as 0, so the comparison further down hides the allergen link.
  const {description, collectionId = 0, collectionNotes} = article
  // Chooses the heading above the pickup notes. Wanted things and things for sale have no heading
  // of their own and share `pickupTimes.free`.
  const kind = isBorrow(subcategory) ? 'borrow' : isMade(subcategory) ? 'made' : 'free'
  return (
    <>
      <View style={styles.part}>
        <Text selectable>{description}</Text>
        {collectionId > 0 && (
          <Text
            size="small"
            weight="bold"
            underline
            hexColor={theme.linkColor}
            onPress={() => dispatch(redirectToExternalUrl(links.ALLERGEN_INFORMATION))}
          >
            {t('allergen')}
          </Text>
        )}
      </View>
      <View style={styles.part}>
        <Text accessibilityRole="header" size="medium" weight="medium">
          {t(`pickupTimes.${kind}`)}
        </Text>
        <Text color="darkGrey">{collectionNotes}</Text>
      </View>
      <Rules subcategory={subcategory} />
    </>
  )
}

const styles = StyleSheet.create({
  part: {gap: metrics.quarterSpacing},
  rules: {
    padding: metrics.spacing,
    borderRadius: metrics.borderRadius.normal,
    backgroundColor: metrics.colors.paleGrey,
  },
})
