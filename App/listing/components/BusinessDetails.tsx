/*
 * Draws a business's round logo and its name after a translated prefix, from the collections part
 * of the store. It does not ask for the business itself, so it stays empty until something else
 * has put it there.
 */
import {StyleSheet} from 'react-native'
import {ANALYTICS_EVENTS} from '@/analytics/events'
import {origin} from '@/analytics/vocabulary'
import {useTexts} from '@/core/i18n/t'
import {useSelector} from '@/core/store/hooks'
import {readCollections} from '@/creation/state/collections'
import {Image} from '@/ui/Image'
import {Pressable} from '@/ui/Pressable'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'

interface BusinessDetailsProps {
  businessId: number
  articleId: number
  /**
   * Goes into the analytics event and nowhere else.
   */
  collectionId?: number
  displayLogo?: boolean
  isLightFont?: boolean
}

/** The business that a listing was collected from. Pressing it leads nowhere, but is counted. */
export function BusinessDetails(props: BusinessDetailsProps) {
  const {businessId, articleId, collectionId, displayLogo = true, isLightFont = false} = props
  const t = useTexts('scenes.articleDetail.businessInformation')
  const business = useSelector((state) => readCollections(state, 'businesses', businessId))
  if (!business) return null
  // The two names have separate uses: name is sent to analytics, while display_name is what people
  // see and what the logo's label says. The logo may be missing, and its resized file is preferred
  // to url.
  const {name, display_name, logo} = business
  return (
    <Pressable
      triggerOpacity={false}
      accessibilityRole="text"
      event={ANALYTICS_EVENTS.PRESS_BUSINESS_LOGO}
      eventParams={{
        origin: origin.ARTICLE_DETAILS,
        article_id: articleId,
        collection_id: collectionId,
        business_id: businessId,
        business_name: name,
      }}
      style={styles.row}
    >
      {displayLogo && (
        <Image
          source={{uri: logo?.resized || logo?.url}}
          accessibilityLabel={`${display_name} logo`}
          style={styles.logo}
        />
      )}
      <Text size="small" color="darkGrey" weight={isLightFont ? 'family' : 'medium'} style={styles.name}>
        {t('prefix')} {display_name}
      </Text>
    </Pressable>
  )
}

/**
 * Half of it is the corner radius, 14 for a side of 28, which makes the logo a circle.
 */
const SIDE = 28

const styles = StyleSheet.create({
  row: {flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: metrics.halfSpacing, cursor: 'auto'},
  logo: {width: SIDE, height: SIDE, borderRadius: SIDE / 2},
  name: {flexShrink: 1},
})
