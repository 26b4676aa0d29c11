/*
 * Shows a card that leads to the neighbourhood screen, for people with neighbours who have started
 * the app only a few times. `Link` decides from the store whether the card has a place, and
 * `Invitation` draws it. Loading belongs to `Invitation`, so nobody who isn't invited causes a
 * request. The card appears with the neighbour count at once, and the line about listings joins it
 * when the store holds enough of them.
 */
import {useNavigation} from '@react-navigation/native'
import {useEffect} from 'react'
import {StyleSheet, View} from 'react-native'
import {shallowEqual} from 'react-redux'
import {useTexts} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {formatNumber} from '@/listing/format'
import {redirectToCommunityImpact} from '@/navigation/redirects/community'
import {Image} from '@/ui/Image'
import {CHEVRON_RIGHT_GREY} from '@/ui/images'
import {Pressable} from '@/ui/Pressable'
import type {Picture} from '@/ui/picture'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'
import {useFromOpening} from '@/ui/useFromOpening'
import {getCommunityImpact, getCommunityLinkProps} from '../../state/communityImpact'
import {fetchCommunityImpact} from '../../state/fetchCommunityImpact'

const log = logger('app:components:community-impact:link')

const HOUSES: Picture = require('../../../Assets/CommunityImpact/houses.png')

/** After that many starts of the app people have seen the invitation often enough. */
export const MAX_APP_OPENS = 10
/**
 * Below this the line about listings is left out: 9 show nothing, 10 show the line.
 */
const LEAST_ARTICLES = 10

/** The figures are fresh whenever the list comes back into view. */
function useFreshFigures() {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  // Selecting a boolean rather than the figures means that this hook causes a new render only when
  // they appear or vanish, not when they change.
  const isMissing = useSelector((state) => !getCommunityImpact(state))
  useEffect(() => {
    // Belongs to one run of the effect. It keeps the direct call below and a focus event that
    // comes at the same moment from sending two requests.
    let isBusy = false
    const load = async () => {
      if (isBusy) return
      isBusy = true
      // Because the failure is caught here, `load` doesn't reject and the next line runs in either
      // case. Without that, one failed request would block later attempts on focus.
      await dispatch(fetchCommunityImpact()).catch((failure) => log('Failed to load', failure))
      isBusy = false
    }
    // The list is drawn anew for each section, and may have missed the first time that the screen came into view.
    if (isMissing && navigation.isFocused()) load()
    // `addListener` returns the function that unsubscribes, which React then calls as the cleanup.
    // When the figures arrive, `isMissing` flips and the effect runs again: the listener is
    // replaced, but nothing is loaded until the next focus.
    return navigation.addListener('focus', load)
  }, [dispatch, navigation, isMissing])
}

/** Invites newcomers to see what their neighbourhood shares. */
export function Link({isOpening = true}: {isOpening?: boolean}) {
  const {neighbours, articles, appOpen} = useSelector(getCommunityLinkProps, shallowEqual)
  // Both ends count: 0 and 10 starts pass, while 11 and a negative count don't. Having no
  // neighbours rules the card out whatever the number of starts.
  const isInvited = appOpen >= 0 && appOpen <= MAX_APP_OPENS && neighbours > 0
  const hasPlace = useFromOpening(isInvited, isOpening)
  return hasPlace ? <Invitation neighbours={neighbours} articles={articles} /> : null
}

function Invitation({neighbours, articles}: {neighbours: number; articles: number}) {
  const dispatch = useDispatch()
  const t = useTexts('components.communityImpact.link')
  useFreshFigures()
  // The action is dispatched before the redirect, so the store hears of the press while this
  // screen is still in front.
  const open = () => {
    dispatch({type: ACTION_TYPES.COMMUNITY_IMPACT_REDIRECT})
    redirectToCommunityImpact()
  }
  // `count` picks the singular or plural text, while the formatted `neighbours` is what gets
  // printed. With 1 neighbour the line reads "1 neighbour near you!".
  return (
    <Pressable onPress={open} style={styles.card}>
      <View style={styles.lines}>
        <View style={styles.header}>
          <Text size="large" weight="medium">
            {t('header')}
          </Text>
          <Image source={CHEVRON_RIGHT_GREY} style={styles.chevron} />
        </View>
        <Text size="small" color="darkGrey">
          {t('neighbours', {count: neighbours, neighbours: formatNumber(neighbours)})}
        </Text>
        {articles >= LEAST_ARTICLES && (
          <Text size="small" color="darkGrey">
            {t('articles', {articles: formatNumber(articles)})}
          </Text>
        )}
      </View>
      <Image source={HOUSES} style={styles.houses} />
    </Pressable>
  )
}

const {spacing, halfSpacing, threeQuarterSpacing, shadow, borderRadius} = metrics

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    // As high as all its lines, so that the list stays in place when the last one arrives.
    minHeight: 104,
    marginTop: spacing,
    marginHorizontal: shadow.spacing,
    paddingHorizontal: threeQuarterSpacing,
    borderRadius: borderRadius.normal,
    backgroundColor: colors.tonal.darkLilac_50,
  },
  lines: {flex: 1, paddingVertical: halfSpacing},
  header: {flexDirection: 'row', alignItems: 'center', gap: halfSpacing},
  chevron: {width: 8, height: 12},
  houses: {width: 100, height: 64},
})
