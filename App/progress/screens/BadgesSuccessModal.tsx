/*
 * Draws the badges whose ids come with the route, with buttons to share the news, to see all
 * badges and to close. Everything follows from the list of ids: one badge gets a large picture and
 * its own message, several get a grid of two columns and a general message. Every way out runs
 * through close, which checks first that this modal is still open.
 */
import {Pressable, ScrollView, StyleSheet, View} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {useSelector} from '@/core/store/hooks'
import {DISPLAY_BUTTON, Share} from '@/listing/components/Share'
import {navigationService} from '@/navigation/navigationService'
import {redirectToUserBadges} from '@/navigation/redirects/profile'
import {ROUTE_NAMES} from '@/navigation/routeNames'
import {useParams} from '@/navigation/routeParams'
import {share} from '@/platform/share'
import {CloseButton} from '@/ui/CloseButton'
import {SafeArea} from '@/ui/SafeArea'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'
import {useCloseOnEscape} from '@/ui/useCloseOnEscape'
import {Badge} from '../components/Badge'
import {PopIn} from '../components/PopIn'
import {readBadges} from '../state/badges'

const log = logger('components:badge-success-modal')

/**
 * Of five new badges the first four are drawn, and they pop in after 0, 120, 240 and 360
 * milliseconds.
 */
const MAX_BADGES_TO_DISPLAY = 4
/** Between one badge and the next. */
const STAGGER_MILLISECONDS = 120

function close() {
  // Without this check a second press, or Escape after the modal has gone, would go back from
  // whichever screen lies there now.
  if (navigationService.isModalOpen(ROUTE_NAMES.MODAL_BADGE_EARNED)) navigationService.back()
}

function viewAll() {
  // The modal goes first. Going back after the redirect could leave the page that was just opened.
  close()
  redirectToUserBadges()
}

/** Celebrates badges that the user has just earned. */
export function BadgesSuccessModal() {
  const t = useTexts('components.badgesSuccessModal')
  const {badgeIds} = useParams('BadgesSuccessModal')
  // Route parameters may hold strings, while the records are looked up by number, so '5' becomes
  // 5. Anything but an array counts as no badges.
  const ids = Array.isArray(badgeIds) ? badgeIds.map(Number) : []
  // The 0 only stands in for an empty list, so that the selector below has an id to look up on
  // every render.
  const [first = 0] = ids
  const badge = useSelector((state) => readBadges(state, 'items', first))
  useCloseOnEscape(close)
  // This has to follow the hooks above, because React needs the same hooks in the same order on
  // each render.
  if (ids.length === 0) return null

  const isSingle = ids.length === 1
  const shareNews = async () => {
    // The badge's own text is used only when it stands alone. Several badges, a record that is not
    // loaded yet or an empty text all lead to the general message.
    const message = (isSingle && badge?.earned?.socialShareContent) || t('shareMessage')
    try {
      await share({message})
    } catch (failure) {
      // A failed share is only logged, and the modal stays open for another try.
      log('Nothing could be shared', failure)
    }
  }
  return (
    <SafeArea edges={['bottom']} style={styles.screen}>
      <ScrollView style={styles.scroll} contentContainerStyle={styles.content}>
        <Text accessibilityRole="header" size="xlarge" weight="bold" color="black" align="center">
          {t('title')}
        </Text>
        <Text size="xlarge" weight="bold" align="center">
          {t(isSingle ? 'subtitle.single' : 'subtitle.multiple')}
        </Text>
        <View style={styles.badges}>
          {ids.slice(0, MAX_BADGES_TO_DISPLAY).map((id, index) => (
            <PopIn
              key={`badge-${id}`}
              delay={index * STAGGER_MILLISECONDS}
              turn="-25deg"
              style={!isSingle && styles.half}
            >
              <Badge
                id={id}
                size={isSingle ? 'xlarge' : 'large'}
                showTitle
                disableTouch
                weight="bold"
                fontSize={isSingle ? 'large' : 'normal'}
              />
            </PopIn>
          ))}
        </View>
      </ScrollView>
      <View style={styles.footer}>
        <Share type={DISPLAY_BUTTON} share={shareNews} />
        <Pressable accessibilityRole="button" onPress={viewAll} style={styles.viewAll}>
          <Text weight="bold" hexColor={colors.core.primary} align="center">
            {t('viewAll')}
          </Text>
        </Pressable>
      </View>
      <CloseButton onPress={close} />
    </SafeArea>
  )
}

const {halfSpacing, oneAndAHalfSpacing, widescreen} = metrics

const styles = StyleSheet.create({
  screen: {flex: 1, justifyContent: 'center', backgroundColor: colors.tonal.palePeach_50},
  // Where there is little room this scrolls, and the buttons below stay in sight.
  scroll: {flexGrow: 0, flexShrink: 1},
  content: {
    width: '100%',
    maxWidth: widescreen.minWidth,
    alignSelf: 'center',
    padding: oneAndAHalfSpacing,
    // Clear of the cross in the corner.
    paddingTop: 80,
    paddingBottom: 0,
  },
  badges: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    rowGap: oneAndAHalfSpacing,
    marginVertical: oneAndAHalfSpacing,
  },
  half: {width: '50%', alignItems: 'center'},
  footer: {
    width: '100%',
    maxWidth: widescreen.minWidth,
    alignSelf: 'center',
    paddingHorizontal: oneAndAHalfSpacing,
    paddingVertical: halfSpacing,
  },
  viewAll: {padding: halfSpacing},
})
