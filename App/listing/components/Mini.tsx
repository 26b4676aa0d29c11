/*
 * Draws the compact card that ArticleCard shows for listings outside its active-user look. The
 * card values come ready from the parent and decide which parts appear, while the picture, the
 * price, the likes and the distance get just the id. Labels and likes lie over the picture and
 * have press handlers of their own, within a card that opens the listing as a whole. Mini is
 * memoised, which works because the parent's selector keeps the same card object while its fields
 * stay equal.
 */
import {memo} from 'react'
import {Dimensions, StyleSheet, View} from 'react-native'
import {ANALYTICS_EVENTS} from '@/analytics/events'
import {ArticleDistance} from '@/core/format/Distance'
import {useTranslator} from '@/core/i18n/t'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {useDispatch} from '@/core/store/hooks'
import {AvatarNameRating} from '@/profiles/components/AvatarNameRating'
import {Card, cardOutline} from '@/ui/Card'
import {Image} from '@/ui/Image'
import {VIEW} from '@/ui/images'
import {Pressable} from '@/ui/Pressable'
import {Text} from '@/ui/Text'
import {colors as palette} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'
import {formatNumber, TEN_THOUSAND} from '../format'
import {
  type ArticleCardValues,
  type CardLabel,
  cardLabels,
  getCardLabel,
  getCardNote,
  getIsInactive,
} from '../state/articleCard'
import {isFood, isWanted} from '../state/kinds'
import {toggleInformationOverlay} from '../state/toggleInformationOverlay'
import {ArticleCardImage} from './ArticleCardImage'
import {ArticleLike} from './ArticleLike'
import {ExpiringSoonLabel} from './ExpiringSoonLabel'
import {LuckyDipLabel} from './LuckyDipLabel'
import {Price} from './Price'

interface RowProps {
  id: number
  card: ArticleCardValues
}

/** The label on the picture. A press opens the sheet that explains it. */
function PictureLabel({label, subcategory}: {label: CardLabel; subcategory: string}) {
  const dispatch = useDispatch()
  // A label that is not the lucky dip is treated as expiring soon, in the sheet, the event and the
  // drawing alike. A further label would need a case in all three.
  const isLuckyDip = label === cardLabels.LUCKY_DIP
  // Matters just for expiring listings: a lucky dip of food reports its own label, not 'food'.
  const isAboutFood = isFood(subcategory)
  const type = isLuckyDip ? ACTION_TYPES.SHOW_LUCKY_DIP_INFO : ACTION_TYPES.SHOW_EXPIRING_SOON_INFO
  // Both labels send the same event, so its type parameter is what tells them apart.
  return (
    <Pressable
      event={ANALYTICS_EVENTS.VIEW_EXPIRING_SOON_INFO}
      eventParams={{type: isLuckyDip ? label : isAboutFood ? 'food' : 'non-food'}}
      onPress={() => dispatch(toggleInformationOverlay({type, visible: true}))}
      style={styles.label}
    >
      {isLuckyDip ? <LuckyDipLabel /> : <ExpiringSoonLabel isFood={isAboutFood} />}
    </Pressable>
  )
}

/** Distance, views, and whether the listing is new or a wish. */
function Meta({id, card}: RowProps) {
  const {t} = useTranslator()
  // The note is the last part of a translation key, so each value getCardNote can return needs a
  // text under components.articleCard.
  const note = getCardNote(card)
  // Views are left out only when the number is undefined; a listing with 0 views still shows the
  // 0.
  return (
    <View style={styles.meta}>
      <ArticleDistance id={id} short icon="locationGrey" />
      {card.impressions !== undefined && (
        <View style={styles.impressions}>
          <Image source={VIEW} style={styles.icon} />
          <Text size="xsmall" weight="medium" color="grey" maxFontSizeMultiplier={1}>
            {formatNumber(card.impressions, TEN_THOUSAND)}
          </Text>
        </View>
      )}
      {note && (
        <Text
          size="xsmall"
          weight="medium"
          hexColor={isWanted(card.subcategory) ? palette.core.primary : palette.base.green}
          maxFontSizeMultiplier={1}
          numberOfLines={1}
        >
          {t(`components.articleCard.${note}`)}
        </Text>
      )}
    </View>
  )
}

interface MiniProps extends RowProps {
  showAvatar: boolean
  /**
   * Gives the row a fixed width, since cards side by side have no list to stretch them.
   */
  inCarousel?: boolean
  sideMargin?: boolean
}

/** A listing in a compact row: its picture, and beside it the title, the lister and a line of figures. */
export const Mini = memo(function Mini({id, card, showAvatar, inCarousel, sideMargin}: MiniProps) {
  // Price and label share the top left corner, stacked in one box, which is drawn when at least
  // one of them is there.
  const label = getCardLabel(card)
  // Only the text column fades for an inactive listing. The picture lies outside it and has its
  // own white overlay in ArticleCardImage, so fading the whole row would dim it twice.
  return (
    <Card flush sideMargin={sideMargin}>
      <View style={[styles.row, inCarousel && styles.inCarousel]}>
        <View>
          <ArticleCardImage id={id} />
          {(card.hasPrice || label) && (
            <View style={styles.top}>
              {card.hasPrice && <Price articleId={id} />}
              {label && <PictureLabel label={label} subcategory={card.subcategory} />}
            </View>
          )}
          <View style={styles.like}>
            <ArticleLike id={id} theme="light" hideVerb />
          </View>
        </View>
        <View style={[styles.content, getIsInactive(card.status) && styles.inactive]}>
          <Text size="medium" weight="medium" numberOfLines={1} ellipsizeMode="tail">
            {card.title}
          </Text>
          {showAvatar && card.userId !== undefined && <AvatarNameRating userId={card.userId} />}
          <Meta id={id} card={card} />
        </View>
      </View>
    </Card>
  )
})

const {threeQuarterSpacing, halfSpacing, quarterSpacing, tripleSpacing, widescreen} = metrics

/**
 * The height of 108 equals that of the picture in ArticleCardImage, so the two must change
 * together. The carousel width is worked out once, when the module loads: the smaller of window
 * and widescreen.minWidth, less tripleSpacing. A window of 390 with a tripleSpacing of 48 would
 * give 342.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    height: 108,
    ...cardOutline,
  },
  inCarousel: {width: Math.min(Dimensions.get('window').width, widescreen.minWidth) - tripleSpacing},
  top: {position: 'absolute', top: halfSpacing, left: halfSpacing, alignItems: 'flex-start', gap: quarterSpacing},
  // What takes a press is larger than the label, and takes no more room for it.
  label: {padding: quarterSpacing, margin: -quarterSpacing},
  like: {position: 'absolute', bottom: quarterSpacing, left: halfSpacing},
  content: {flex: 1, justifyContent: 'center', gap: quarterSpacing, paddingHorizontal: threeQuarterSpacing},
  inactive: {opacity: 0.5},
  meta: {flexDirection: 'row', alignItems: 'center'},
  impressions: {flexDirection: 'row', alignItems: 'center', gap: quarterSpacing, marginRight: halfSpacing},
  icon: {width: 17, height: 16},
})
