/*
 * Draws the cards that explain the wanted and the borrow section, each of which opens an article
 * outside the app. `Wanted` and `BorrowAdverts` only supply settings; `SectionAdvert` does the
 * drawing and checks whether the user has hidden that category. Nothing is loaded first, so there
 * is no `useOffer` here.
 */
import {StyleSheet, View} from 'react-native'
import {links} from '@/core/config/links'
import {useTexts} from '@/core/i18n/t'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {readPreferences} from '@/core/store/preferences'
import {ArticleCategory} from '@/listing/state/kinds'
import {redirectToExternalUrl} from '@/navigation/redirects/external'
import {Image} from '@/ui/Image'
import type {Picture} from '@/ui/picture'
import {Text} from '@/ui/Text'
import {type ColorName, metrics, namedColor} from '@/ui/theme/metrics'
import {readableOn} from '@/ui/theme/readableOn'
import {Advert} from './Advert'

interface SectionAdvertProps {
  /**
   * Decides both which preference is read and which adverts the cross hides. The two have to
   * agree, or the cross would leave its own card standing.
   */
  articleCategory: ArticleCategory
  /**
   * Also the name of the group of texts under `components`, which has to hold `header`, `body` and
   * `more`.
   */
  name: 'wantedAdvert' | 'borrowAdvert'
  backgroundColor: ColorName
  picture: Picture
  /** The article of the help centre that tells more. */
  link: string
}

/** Explains a section to people who have not hidden it. */
function SectionAdvert({articleCategory, name, backgroundColor, picture, link}: SectionAdvertProps) {
  const t = useTexts(`components.${name}`)
  const dispatch = useDispatch()
  const isHidden = useSelector((state) => readPreferences(state, 'hideAdverts', articleCategory))
  if (isHidden) return null
  // `readableOn` works on the colour's value, so the name is resolved first. `Advert` does the
  // same for its cross, which keeps the text and the cross in step.
  const color = readableOn(namedColor(backgroundColor))
  return (
    <Advert
      blackClose
      articleCategory={articleCategory}
      backgroundColor={backgroundColor}
      onPress={() => dispatch(redirectToExternalUrl(link))}
    >
      <Text weight="bold" size="medium" color={color}>
        {t('header')}
      </Text>
      <View style={styles.row}>
        <View style={styles.words}>
          <Text size="small" color={color}>
            {t('body')}
          </Text>
          <Text size="small" weight="bold" color={color}>
            {t('more')}
          </Text>
        </View>
        <Image source={picture} resizeMode="contain" style={styles.picture} />
      </View>
    </Advert>
  )
}

/**
 * The picture is passed in ready because the bundler needs a literal path in `require`; it could
 * not be built from `name`.
 */
export const Wanted = () => (
  <SectionAdvert
    articleCategory={ArticleCategory.WANTED}
    name="wantedAdvert"
    backgroundColor="coinGold"
    picture={require('../../../Assets/WantedAdvert.png')}
    link={links.WANTED_ADVERT_LINK}
  />
)

export const BorrowAdverts = () => (
  <SectionAdvert
    articleCategory={ArticleCategory.BORROW}
    name="borrowAdvert"
    backgroundColor="lightPurple"
    picture={require('../../../Assets/BorrowAdvert.png')}
    link={links.BORROW_ADVERT_LINK}
  />
)

/**
 * The picture has a fixed size and the words take the width that is left. They start at the top
 * while the picture stands at the bottom.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'flex-end', gap: metrics.spacing},
  words: {flex: 1, alignSelf: 'flex-start', gap: metrics.halfSpacing, paddingTop: metrics.quarterSpacing},
  picture: {width: 110, height: 92},
})
