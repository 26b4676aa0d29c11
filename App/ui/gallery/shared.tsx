/*
 * Draws the controls that screens have in common, each under a title and filled with made-up
 * content. Most parts are fixed samples; the long list keeps a refreshing state of its own. The
 * sample photos and rows are built once as the module loads, so drawing again hands on the same
 * objects. One part throws on purpose and stands inside an error boundary, so that its failure
 * stays within its own place on the page.
 */
import {type ReactNode, useState} from 'react'
import {Image as Picture, StyleSheet, View} from 'react-native'
import {ActionBar} from '../ActionBar'
import {Button} from '../Button'
import {Card} from '../Card'
import {Divider} from '../Divider'
import {ErrorBoundaryContainer} from '../ErrorBoundary'
import {HeaderButton} from '../HeaderButton'
import {HeaderButtons} from '../HeaderButtons'
import {HeaderTitle} from '../HeaderTitle'
import {ZoomableImage} from '../ImageGallery'
import {
  COG,
  EXCLAMATION_CIRCLE_RED,
  HAMBURGER,
  ICON_ARTICLES_MAP_BLACK,
  ICON_SEARCH_BLACK,
  NOTIFICATION_BELL,
} from '../images'
import {FlatList} from '../List'
import {MessageTip} from '../MessageTip'
import {NoticeMessage} from '../NoticeMessage'
import {SuccessView} from '../success/SuccessView'
import {Tab, TabBar} from '../TabBar'
import {Tag} from '../Tag'
import {Text} from '../Text'
import {TextWithEmphasis} from '../TextWithEmphasis'
import {Time} from '../Time'
import {Toast} from '../Toast'
import {colors} from '../theme/colors'
import {metrics} from '../theme/metrics'
import {Thread} from './thread'

/**
 * Counts back from the present: 12 minutes are 720,000 milliseconds. It is called while drawing,
 * so each new drawing takes a fresh time.
 */
const minutesAgo = (minutes: number) => new Date(Date.now() - minutes * 60_000)

const Part = ({title, children}: {title: string; children: ReactNode}) => (
  <View style={styles.part}>
    <Text size="small" weight="medium" color="grey" style={styles.title}>
      {title}
    </Text>
    {children}
  </View>
)

/**
 * Buttons with just an icon are given an accessibility label, since they have no text to be read
 * out. The settings button is passed as not visible between two others, where a gap left behind
 * would show.
 */
const Headers = () => (
  <View style={styles.header}>
    <HeaderTitle title="Forum" tabScene />
    <HeaderButtons>
      <HeaderButton icon={NOTIFICATION_BELL} accessibilityLabel="Activity" dot />
      <HeaderButton icon={ICON_SEARCH_BLACK} accessibilityLabel="Search" />
      <HeaderButton icon={ICON_ARTICLES_MAP_BLACK} accessibilityLabel="Map" />
      <HeaderButton icon={COG} accessibilityLabel="Settings" visible={false} />
      <HeaderButton label="Log out" hexColor={colors.core.primary} weight="medium" />
      <HeaderButton icon={HAMBURGER} accessibilityLabel="Menu" align="right" />
    </HeaderButtons>
  </View>
)

const Tags = () => (
  <Card>
    <View style={styles.row}>
      <Tag icon="locationGrey">0.4 mi</Tag>
      <Tag icon="clock">
        <Time>{minutesAgo(12)}</Time>
      </Tag>
      <Tag icon="calendar">Sat 12 July</Tag>
      <Tag icon="tag" color="pink">
        For sale
      </Tag>
      <Tag backgroundColor="pink" color="white" rounded uppercase flush>
        Just added
      </Tag>
    </View>
    <Text first>
      <TextWithEmphasis>{'Ana has **three bags of apples** to give away.'}</TextWithEmphasis>
    </Text>
  </Card>
)

/**
 * The tabs of the first bar carry content to show below them; those of the small bar are labels
 * alone, and that bar is given a tab from outside.
 */
const Tabs = () => (
  <>
    <TabBar>
      <Tab icon="free" content={<Text style={styles.content}>Everything Ana shares</Text>}>
        Listings
      </Tab>
      <Tab icon="conversations" content={<Text style={styles.content}>What you two wrote</Text>}>
        Messages
      </Tab>
    </TabBar>
    <Divider vertical />
    <TabBar small tab={1}>
      <Tab small>To do</Tab>
      <Tab small>Completed</Tab>
    </TabBar>
  </>
)

const Notices = () => (
  <>
    <NoticeMessage
      icon={EXCLAMATION_CIRCLE_RED}
      text="Error: Sorry we can't submit this right now. Please try again later."
      color={metrics.colors.darkErrorRed}
      backgroundColor={colors.system.errorForeground}
    />
    <MessageTip>
      <Text weight="bold">Top tip</Text>
      <Text size="small">Meet at the door and bring a bag of your own.</Text>
    </MessageTip>
    <ActionBar hasLeftContent>
      <Tag icon="id">Corner Bakery</Tag>
      <Tag icon="wanted">4 interested</Tag>
    </ActionBar>
  </>
)

/**
 * Builds a picture in memory, so the gallery needs neither a file nor the network. The hue is an
 * angle on the colour wheel, such as 120 for green; the circle has the same hue as its ground but
 * is lighter.
 */
const photo = (hue: number) => {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 4 3"><rect width="4" height="3" fill="hsl(${hue},60%,60%)"/><circle cx="2" cy="1.5" r="1" fill="hsl(${hue},60%,80%)"/></svg>`
  // The markup must be encoded to stand in a data address. Its percent signs are one reason: '60%'
  // becomes '60%25', where a bare sign would be read as the start of an escape.
  return {uri: `data:image/svg+xml,${encodeURIComponent(svg)}`}
}
const photos = [photo(120), photo(30), photo(260)]

/**
 * The gallery passes each source to the given function, which decides how it is drawn. The picture
 * fills its parent absolutely, so it takes its size from there and not from the image.
 */
const Photos = () => (
  <View style={styles.photos}>
    <ZoomableImage
      uris={photos}
      infoBanner={{text: 'This event has been cancelled', variant: 'error'}}
      component={(source) => <Picture source={source} resizeMode="cover" style={StyleSheet.absoluteFill} />}
    />
  </View>
)

/**
 * Throws as soon as it is rendered, so it may only stand inside an error boundary. The return type
 * has to be written out: a function that just throws is inferred as void, which JSX does not
 * accept as a component.
 */
function Broken(): ReactNode {
  throw new Error('A map without a key')
}

/**
 * The ids run from 0 to 1999 and the titles from 'Listing 1' to 'Listing 2000', so a title is one
 * ahead of its id. The ids are unique, as the list's keys require.
 */
const manyRows = Array.from({length: 2000}, (_, index) => ({id: index, title: `Listing ${index + 1}`}))

/**
 * Stands outside Rows to stay the same function on each render; one created inside would be new
 * whenever refreshing changes.
 */
const drawRow = ({item}: {item: (typeof manyRows)[number]}) => (
  <Card smallPadding smallShadow noSideMargins>
    <Text weight="medium">{item.title}</Text>
    <Tag icon="locationGrey">0.4 mi</Tag>
  </Card>
)

function Rows() {
  const [refreshing, setRefreshing] = useState(false)
  // Stands in for loading: the indicator is on for a second and a half, and the rows stay as they
  // are. The flag has to be set back, or the list would go on showing that it refreshes.
  const refresh = () => {
    setRefreshing(true)
    setTimeout(() => setRefreshing(false), 1500)
  }
  return (
    <View style={styles.list}>
      <FlatList
        data={manyRows}
        keyExtractor={({id}) => String(id)}
        renderItem={drawRow}
        onRefresh={refresh}
        refreshing={refreshing}
        noTopPadding
        web
      />
    </View>
  )
}

/** The controls that screens share, in the states they can take. */
export const SharedGallery = () => (
  <>
    <Part title="Headers">
      <Headers />
    </Part>
    <Part title="Tags and texts on a card">
      <Tags />
    </Part>
    <Part title="Tab bars">
      <Tabs />
    </Part>
    <Part title="Notices and actions">
      <Notices />
    </Part>
    <Part title="Photos">
      <Photos />
    </Part>
    <Part title="A long list">
      <Rows />
    </Part>
    <Part title="A conversation">
      <Thread />
    </Part>
    <Part title="A part that failed">
      <ErrorBoundaryContainer>
        <Broken />
      </ErrorBoundaryContainer>
    </Part>
    <Part title="Success">
      <View style={styles.success}>
        <SuccessView
          iconName="forum-post-success"
          title="Thank you for contributing to the Tavo Community!"
          button={<Button alignSelf="stretch">Done</Button>}
        />
      </View>
    </Part>
    <Part title="Toast">
      <Button
        variant="secondary"
        alignSelf="flex-start"
        onPress={() => Toast.show({type: 'successToast', text1: '✅ Your request has been sent!'})}
      >
        Show a toast
      </Button>
    </Part>
  </>
)

/**
 * The photos, the list and the success view get fixed heights because a scrolling page offers no
 * height to fill. Without its limit of 400, the list would have no bounded frame of its own to
 * scroll in.
 */
const styles = StyleSheet.create({
  part: {marginBottom: metrics.doubleSpacing},
  title: {marginBottom: metrics.halfSpacing},
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    backgroundColor: colors.base.white,
  },
  row: {flexDirection: 'row', flexWrap: 'wrap', rowGap: metrics.halfSpacing},
  content: {padding: metrics.spacing},
  photos: {height: 320},
  list: {height: 400},
  success: {height: 640},
})
