/*
 * Lists a challenge's references as dotted, underlined links that open outside the app. The
 * challenge holds ids, and each link finds its title and address in the store.
 */
import {StyleSheet, View} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {redirectToExternalUrl} from '@/navigation/redirects/external'
import {Pressable} from '@/ui/Pressable'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'
import {type Challenge, readChallenges} from '../../state/challenge'
import {Section} from './Section'

function Link({id}: {id: number}) {
  const dispatch = useDispatch()
  const reference = useSelector((state) => readChallenges(state, 'references', id))
  // Without a record there is no address to open, so the whole row is dropped, dot included.
  if (!reference) return null
  return (
    <Pressable onPress={() => void dispatch(redirectToExternalUrl(reference.url))} style={styles.row}>
      <View style={styles.dot} />
      <Text weight="medium" underline hexColor={colors.core.primary} style={styles.title}>
        {reference.title}
      </Text>
    </Pressable>
  )
}

/** Where to read on. */
export function FindOutMore({challenge: {references = []}}: {challenge: Challenge}) {
  const t = useTexts('components.challenges.findOutMore')
  if (references.length === 0) return null
  return (
    <Section title={t('header')}>
      {references.map((id) => (
        <Link key={id} id={id} />
      ))}
    </Section>
  )
}

const DOT = 4

/**
 * A radius as large as the side makes the dot round. Its top margin sets it beside the first line
 * of the title, where it stays when a long title wraps.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', gap: metrics.halfSpacing, borderRadius: metrics.borderRadius.small},
  dot: {width: DOT, height: DOT, marginTop: 10, borderRadius: DOT, backgroundColor: metrics.colors.dark},
  title: {flex: 1},
})
