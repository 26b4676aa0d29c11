/*
 * Draws one event as a card for lists, in a compact or a standard size. The picture carries a veil
 * when the event is cancelled or expired, a label when the user is interested, and tags for
 * attendance and place; date and title follow below. A press hands the ids of event and occurrence
 * to the parent. The sizes are computed from shared constants at the end, and some are exported so
 * that lists can work out positions without measuring.
 */
import {memo} from 'react'
import {Dimensions, StyleSheet, View} from 'react-native'
import {Distance} from '@/core/format/Distance'
import {addTexts} from '@/core/i18n/i18n'
import {useTexts} from '@/core/i18n/t'
import {Touchable} from '@/listing/components/Touchable'
import {Photo} from '@/platform/photo'
import {Card, cardOutline} from '@/ui/Card'
import {Image} from '@/ui/Image'
import {PLACEHOLDER_ARTICLE_IMAGE} from '@/ui/illustrations'
import {ICON_ARTICLES_MAP_BLACK, PERSON, VIDEO} from '@/ui/images'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'
import type {EventCardItem} from '../../state/eventCards'
import {type EventIds, OCCURRENCE_STATUS} from '../../state/records'
import viewTexts from '../../viewTexts'

// Runs when the module loads, so the texts are registered before a card is first drawn.
addTexts(viewTexts)

/**
 * The constant and the type share a name: CardType.COMPACT is the value, CardType as a type is
 * 'compact' | 'standard'.
 */
export const CardType = {COMPACT: 'compact', STANDARD: 'standard'} as const
type CardType = (typeof CardType)[keyof typeof CardType]

interface EventCardProps {
  item: EventCardItem
  type: CardType
  smallShadow?: boolean
  onPress: (ids: EventIds) => void
}

/** What keeps people from coming. */
function overlayStatus({status, parentStatus}: EventCardItem) {
  // The occurrence's own cancellation goes before the expiry of its parent: a cancelled date of an
  // expired event reads as cancelled.
  if (status === OCCURRENCE_STATUS.CANCELLED) return 'cancelled'
  return parentStatus === 'expired' ? 'expired' : undefined
}

/**
 * The status doubles as the key of its text, so a new status needs an entry below cardOverlay. The
 * veil covers the whole picture, but the label and the tags come after it in the card and are
 * therefore drawn on top of it.
 */
function CardOpacityWithStatus({status, type}: {status: 'cancelled' | 'expired'; type: CardType}) {
  const t = useTexts('scenes.manageEvent.cardOverlay')
  return (
    <View style={styles.veil}>
      <View style={styles.status}>
        <Text size={type === CardType.COMPACT ? 'xsmall' : 'small'} hexColor={colors.base.white}>
          {t(status)}
        </Text>
      </View>
    </View>
  )
}

/** How many come, and where to: online, or how far away. */
function Tags({going, isVirtual, location}: EventCardItem) {
  const t = useTexts('scenes.community.eventsLabel')
  // The coordinates are compared with undefined further down because 0 is a valid latitude or
  // longitude. A virtual event shows no distance, even if it has a location.
  const {latitude, longitude} = location ?? {}
  return (
    <View style={styles.tags}>
      {going > 0 && (
        <View style={styles.tag}>
          <Image source={PERSON} resizeMode="contain" accessibilityLabel={t('going')} style={styles.icon} />
          <Text size="small" hexColor={colors.base.black} maxFontSizeMultiplier={1}>
            {going}
          </Text>
        </View>
      )}
      {isVirtual && (
        <View style={[styles.tag, styles.round]}>
          <Image source={VIDEO} resizeMode="contain" accessibilityLabel={t('virtual')} style={styles.video} />
        </View>
      )}
      {!isVirtual && latitude !== undefined && longitude !== undefined && (
        <View style={styles.tag}>
          <Image
            source={ICON_ARTICLES_MAP_BLACK}
            resizeMode="contain"
            accessibilityLabel={t('distance')}
            style={styles.icon}
          />
          <Distance location={{latitude, longitude}} short flush color="black" />
        </View>
      )}
    </View>
  )
}

/** An event in a list: its picture with what matters at a glance, when it takes place, and its title. */
export const EventCard = memo(function EventCard({item, type, smallShadow, onPress}: EventCardProps) {
  // memo compares props by reference, so a card is skipped only while item and onPress stay the
  // same objects. The arrow function given to Touchable does not matter for this, as it is made
  // inside the card.
  const t = useTexts('scenes.community.eventsLabel')
  const status = overlayStatus(item)
  return (
    <Touchable
      onPress={() => onPress({articleId: item.id, occurrenceId: item.occurrence_id})}
      style={type === CardType.COMPACT && styles.compact}
    >
      <Card flush smallShadow={smallShadow}>
        <View style={cardOutline}>
          <View style={styles.picture}>
            <Photo uri={item.imgUri} placeholder={PLACEHOLDER_ARTICLE_IMAGE} />
            {status && <CardOpacityWithStatus status={status} type={type} />}
            {item.isInterested && (
              <View style={styles.label}>
                <Text size="xsmall" weight="bold" hexColor={colors.base.green} maxFontSizeMultiplier={1}>
                  {t('interested')}
                </Text>
              </View>
            )}
            <Tags {...item} />
          </View>
          <View style={styles.words}>
            <Text size="xsmall" hexColor={colors.base.black} numberOfLines={1} style={styles.line}>
              {item.dateHeader}
            </Text>
            <Text size="small" weight="medium" numberOfLines={1} style={styles.line}>
              {item.title}
            </Text>
          </View>
        </View>
      </Card>
    </Touchable>
  )
})

const {spacing, doubleSpacing, halfSpacing, quarterSpacing, eighthSpacing, borderRadius, shadow} = metrics

const LINE_HEIGHT = 20
const WORDS_PADDING = 10
const LARGE_PHONE = 430
/**
 * The style of the picture and CARD_HEIGHT both use this, and EventList derives its row offsets
 * from CARD_HEIGHT in browsers. Change the constant rather than the style, or rows would be placed
 * wrongly.
 */
export const PICTURE_HEIGHT = 119
/**
 * Two lines of 20, padding of 10 above and below, and the gap between the lines: 2 * (20 + 10) =
 * 60, plus quarterSpacing. This holds only while date and title are limited to one line each.
 */
export const WORDS_HEIGHT = 2 * (LINE_HEIGHT + WORDS_PADDING) + quarterSpacing
/** With the room around it and, in browsers, its outline. */
export const CARD_HEIGHT = spacing + PICTURE_HEIGHT + WORDS_HEIGHT + shadow.spacing + 2
/**
 * Also the width of the round tag, which makes it 26 by 26.
 */
const TAG_HEIGHT = 26
/**
 * Worked out once, when the module loads. A window 390 wide gives 390 less doubleSpacing; one 800
 * wide is capped and gives 430 less doubleSpacing.
 */
const STANDARD_WIDTH = Math.min(Dimensions.get('window').width, LARGE_PHONE) - doubleSpacing
/** Two thirds as wide, so that the next card can be seen to follow; with the room for the shadow at both sides. */
export const COMPACT_WIDTH = STANDARD_WIDTH / 1.5 + 2 * shadow.spacing

const styles = StyleSheet.create({
  compact: {width: COMPACT_WIDTH},
  picture: {height: PICTURE_HEIGHT, overflow: 'hidden', backgroundColor: colors.base.greySoft},
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.5)',
  },
  status: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: '40%',
    height: 41,
    borderRadius: borderRadius.normal,
    backgroundColor: colors.base.black,
  },
  label: {
    position: 'absolute',
    top: halfSpacing,
    left: halfSpacing,
    paddingVertical: eighthSpacing,
    paddingHorizontal: halfSpacing,
    borderRadius: borderRadius.large,
    backgroundColor: colors.base.greenTint,
  },
  tags: {position: 'absolute', right: halfSpacing, bottom: halfSpacing, flexDirection: 'row', gap: quarterSpacing},
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: eighthSpacing,
    minWidth: 36,
    height: TAG_HEIGHT,
    paddingHorizontal: 6,
    borderRadius: borderRadius.large,
    backgroundColor: colors.tonal.paleLilac_50,
  },
  round: {minWidth: 0, width: TAG_HEIGHT, paddingHorizontal: 0, backgroundColor: colors.base.greenTint},
  icon: {width: 12, height: 12},
  video: {width: 14, height: 14},
  words: {gap: quarterSpacing, padding: WORDS_PADDING, backgroundColor: colors.base.white},
  line: {lineHeight: LINE_HEIGHT},
})
