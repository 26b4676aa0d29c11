/*
 * Draws the link and the picture of a post, both read from the store by the post's id. The caller
 * decides whether the link can be pressed and whether the picture opens full-screen. On a wide web
 * window the picture shrinks to a fixed size so that text fits beside it; `StoryCard` uses the
 * same width check for its own layout, so the two change together.
 */
import {Pressable, StyleSheet, useWindowDimensions, View} from 'react-native'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {isLink} from '@/navigation/links'
import {redirectToExternalUrl} from '@/navigation/redirects/external'
import {isWeb} from '@/platform/checks'
import {Photo} from '@/platform/photo'
import {ZoomableImage} from '@/ui/ImageGallery'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'
import {bannerExpanded} from '../../state/bannerExpanded'
import {readStories} from '../../state/stories'

/**
 * Both parts may be missing or null, and each is drawn only if it has text.
 */
interface Link {
  label?: string | null
  url?: string | null
}

const LinkText = ({label, url}: Link) => (
  <>
    {label ? (
      <Text weight="medium" hexColor={colors.core.primary} numberOfLines={1}>
        {label}
      </Text>
    ) : null}
    {url ? (
      <Text size="small" color="darkGrey" numberOfLines={1}>
        {url}
      </Text>
    ) : null}
  </>
)

function OpenLink(link: Link) {
  const dispatch = useDispatch()
  const {url} = link
  // An address that `isLink` does not accept is still shown, but as plain text without a press.
  if (!url || !isLink(url, 'people')) return <LinkText {...link} />
  return (
    <Pressable accessibilityRole="link" onPress={() => dispatch(redirectToExternalUrl(url))} style={styles.link}>
      <LinkText {...link} />
    </Pressable>
  )
}

/**
 * Serves both as the component of the zoomable picture and as a plain function. Defined out here,
 * it stays the same between renders, so React does not mount the picture anew each time.
 */
const draw = ({uri}: {uri: string}) => <Photo uri={uri} />

/** Wide enough for a picture beside the text rather than below it. */
export const useWideWindow = () => useWindowDimensions().width >= metrics.widescreen.minWidth && isWeb()

interface StoryBannerProps {
  id: number
  /** Leaves presses on the link to what lies around it. */
  ignoreLink?: boolean
  /** A tap on the picture shows it full-screen. */
  zoomable?: boolean
}

/** The link and the picture of a post, if it has any. */
export function StoryBanner({id, ignoreLink = false, zoomable = false}: StoryBannerProps) {
  const dispatch = useDispatch()
  const isWide = useWideWindow()
  const link = useSelector((state) => readStories(state, 'items', id, 'link'))
  const uri = useSelector((state) => readStories(state, 'items', id, 'banner')?.url)
  // Returns null rather than an empty block, which would still cost a gap in the layout of the
  // card around it.
  if (!link?.label && !link?.url && !uri) return null
  return (
    <View style={styles.block}>
      {ignoreLink ? <LinkText {...link} /> : <OpenLink {...link} />}
      {uri ? (
        <View style={[styles.picture, isWide && styles.wide]}>
          {zoomable ? (
            <ZoomableImage uris={[{uri}]} component={draw} onOpen={() => dispatch(bannerExpanded(id))} />
          ) : (
            draw({uri})
          )}
        </View>
      ) : null}
    </View>
  )
}

/**
 * In a narrow window the picture is 190 high and as wide as its block. `wide` comes later in the
 * style list, so its 200 by 150 wins.
 */
const styles = StyleSheet.create({
  block: {gap: metrics.quarterSpacing},
  link: {borderRadius: metrics.borderRadius.small},
  picture: {
    height: 190,
    overflow: 'hidden',
    borderRadius: metrics.borderRadius.small,
    backgroundColor: metrics.colors.paleGrey,
  },
  wide: {width: 200, height: 150},
})
