/*
 * Shows the requested listing in a header strip, with a line about who offers it. A listing with a
 * business id gets the business details without the logo; otherwise a text calls it a personal
 * listing.
 */
import {StyleSheet, View} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {BusinessDetails} from '@/listing/components/BusinessDetails'
import {useArticle} from '@/listing/state/useArticle'
import {Text} from '@/ui/Text'
import {HeaderStrip, ListingLine} from '../header/ListingLine'

/** The listing that is being asked for. */
export function RequestHeaderCard({articleId}: {articleId: number}) {
  const t = useTexts('components.requestHeaderCard')
  // While the listing is undefined the business test fails, so the personal text also stands in
  // until a business listing has loaded.
  const listing = useArticle(articleId)
  return (
    <HeaderStrip>
      <View style={styles.line}>
        <ListingLine id={articleId}>
          {listing?.business?.id ? (
            <BusinessDetails
              businessId={listing.business.id}
              articleId={articleId}
              collectionId={listing.collectionId}
              displayLogo={false}
              isLightFont
            />
          ) : (
            <Text size="small" color="darkGrey">
              {t('personalListing')}
            </Text>
          )}
        </ListingLine>
      </View>
    </HeaderStrip>
  )
}

const styles = StyleSheet.create({line: {flex: 1}})
