/*
 * Fills the photo area of a listing's page, working from the id alone and reading the images and
 * the card from the store. Banners take their height first and the photos get what is left. Price,
 * note and the strip for ended listings lie over the photos in a layer that ignores presses, so
 * swiping and opening still work beneath them. Opening a photo dispatches `photoExpanded`. Without
 * images a placeholder with a short text takes the gallery's place.
 */
import {StyleSheet, View} from 'react-native'
import {shallowEqual} from 'react-redux'
import {useTexts, useTranslator} from '@/core/i18n/t'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {isWeb} from '@/platform/checks'
import {Photo} from '@/platform/photo'
import {ZoomableImage} from '@/ui/ImageGallery'
import {PLACEHOLDER_ARTICLE_IMAGE} from '@/ui/illustrations'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'
import {type ArticlePhoto, readArticles} from '../../state/article'
import {cardLabels, getArticleCard, getCardLabel, getCardNote} from '../../state/articleCard'
import {isFood, isWanted} from '../../state/kinds'
import {getGoneInTime, isGone} from '../../state/listingTimes'
import {photoExpanded} from '../../state/photoExpanded'
import {ARTICLE_STATUS} from '../../state/status'
import {isActive} from '../../state/subcategory'
import {Price} from '../Price'
import {ExpiringSoonBanner, LuckyDipBanner} from './ListingBanner'

/** Browsers show photos larger. The medium file is the one of the cards, so mostly it is there already. */
const pictureOf = ({files}: ArticlePhoto) =>
  isWeb() ? {uri: files.large, preview: files.medium} : {uri: files.medium, preview: undefined}

/**
 * Kept outside the component so that the gallery is given the same function on each render.
 */
const draw = (picture: ReturnType<typeof pictureOf>) => <Photo {...picture} placeholder={PLACEHOLDER_ARTICLE_IMAGE} />

/** Across the photos of a listing that is no longer to be had. */
function GoneStrip({id}: {id: number}) {
  // The whole translator is needed rather than one scope of texts: the keys below come from
  // several scopes, and `getGoneInTime` takes `t` as well.
  const {t} = useTranslator()
  const article = useSelector((state) => readArticles(state, 'items', id))
  // With `shallowEqual` a card whose fields are unchanged causes no new render, even if the
  // selector builds a new object.
  const {subcategory} = useSelector((state) => getArticleCard(state, id), shallowEqual)
  // The order matters: the status is asked first, so an inactive or expired listing is never
  // described by how fast it went. Only then does the time count, and without one the general
  // words are used. For a wanted listing with a time, the key becomes
  // `scenes.articleDetail.foundIn`.
  const words = () => {
    if (article?.status === ARTICLE_STATUS.INACTIVE) return t('components.articleHeaderImage.articleUnavailable')
    if (article?.status === ARTICLE_STATUS.EXPIRED) return t('components.articleImage.status.expired')
    const time = getGoneInTime(article ?? {}, t)
    if (!time) return t('components.articleHeaderImage.justGone')
    return t(`scenes.articleDetail.${isWanted(subcategory) ? 'foundIn' : 'goneIn'}`, {time})
  }
  return (
    <View style={styles.strip}>
      <Text size="small" weight="bold" color="dark" align="center" uppercase>
        {words()}
      </Text>
    </View>
  )
}

/** The photos of a listing to swipe through and to open, with what they should say at a glance: price, wish, gone. */
export function HeaderImage({id}: {id: number}) {
  const t = useTexts('components.articleHeaderImage')
  const dispatch = useDispatch()
  // The fallback stands outside the selector on purpose: an empty array made inside it would be a
  // new value each time and cause needless renders.
  const images = useSelector((state) => readArticles(state, 'items', id, 'images')) ?? []
  const card = useSelector((state) => getArticleCard(state, id), shallowEqual)

  const label = getCardLabel(card)
  const note = getCardNote(card)
  // A wish is marked whatever the status, but other notes need an active listing. So `justAdded`
  // disappears once the listing is no longer active, while `wanted` stays beside the strip.
  const hasNote = note === 'wanted' || (note && isActive(card.status))
  // Expired listings are asked for separately, and GoneStrip has words of its own for them.
  const hasGone = isGone(card.status) || card.status === ARTICLE_STATUS.EXPIRED
  return (
    <View style={styles.column}>
      {label === cardLabels.LUCKY_DIP && <LuckyDipBanner />}
      {label === cardLabels.EXPIRING_SOON && <ExpiringSoonBanner isFood={isFood(card.subcategory)} />}
      <View style={styles.photos}>
        {images.length > 0 ? (
          <ZoomableImage
            uris={images.map(pictureOf)}
            component={draw}
            uniqueKey={id}
            onOpen={() => dispatch(photoExpanded(id))}
          />
        ) : (
          <View style={styles.empty}>
            <Photo placeholder={PLACEHOLDER_ARTICLE_IMAGE} />
            <Text size="small" weight="medium" color="grey" style={styles.noPhoto}>
              {t('noPhoto')}
            </Text>
          </View>
        )}
        <View style={styles.top}>
          {hasGone && <GoneStrip id={id} />}
          <View style={styles.badges}>
            <Price articleId={id} size="xlarge" weight="medium" />
            {hasNote && (
              <View style={[styles.note, styles[note]]}>
                <Text
                  size="xsmall"
                  weight="bold"
                  hexColor={note === 'wanted' ? colors.core.primary : 'white'}
                  uppercase
                >
                  {t(note)}
                </Text>
              </View>
            )}
          </View>
        </View>
      </View>
    </View>
  )
}

const {spacing, threeQuarterSpacing, halfSpacing, quarterSpacing, borderRadius} = metrics

/**
 * `wanted` and `justAdded` are looked up by the value of the note, so a new note needs an entry of
 * the same name here, besides its text. The automatic margin in `note` pushes the badge to the far
 * side from the price.
 */
const styles = StyleSheet.create({
  column: {flex: 1},
  photos: {flex: 1, backgroundColor: metrics.colors.paleGrey},
  empty: {flex: 1, justifyContent: 'flex-end', alignItems: 'center', padding: spacing},
  noPhoto: {
    paddingVertical: quarterSpacing,
    paddingHorizontal: threeQuarterSpacing,
    borderRadius: borderRadius.large,
    overflow: 'hidden',
    backgroundColor: metrics.colors.white,
  },
  // Lets presses through to the photos.
  top: {position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'none'},
  strip: {paddingVertical: halfSpacing, backgroundColor: metrics.colors.yellow},
  badges: {flexDirection: 'row', alignItems: 'flex-start', padding: spacing},
  note: {
    marginLeft: 'auto',
    paddingVertical: quarterSpacing,
    paddingHorizontal: halfSpacing,
    borderRadius: borderRadius.small,
  },
  wanted: {backgroundColor: metrics.colors.white},
  justAdded: {backgroundColor: colors.base.green},
})
