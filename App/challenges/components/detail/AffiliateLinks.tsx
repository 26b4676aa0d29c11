/*
 * Lists the products linked to a challenge, each with a button that leads out to its address. The
 * challenge carries only ids; each row looks up its own record in the store. Pressing the button
 * dispatches the purchase together with the challenge it came from, and then the redirect.
 */
import {StyleSheet, View} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {redirectToExternalUrl} from '@/navigation/redirects/external'
import {Button} from '@/ui/Button'
import {Card, cardOutline} from '@/ui/Card'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {type Challenge, readChallenges} from '../../state/challenge'
import {purchase} from '../../state/choices'
import {Section} from './Section'

const log = logger('app:components:challenges:affiliate-links:link')

function Link({id, challengeId}: {id: number; challengeId: number}) {
  const t = useTexts('components.challenges.affiliates')
  const dispatch = useDispatch()
  const link = useSelector((state) => readChallenges(state, 'affiliates', id))
  // An id can be listed without a record in the store. Its row is then left out, though the
  // section's title still shows, since the section counts ids and not records.
  if (!link) return null
  const {title, description, url} = link
  const redirectToBuy = () => {
    log(`Redirecting to link ${id}`)
    // The purchase goes out before the redirect, and neither is awaited, so a slow purchase does
    // not hold up the page being opened.
    dispatch(purchase(id, url, challengeId))
    dispatch(redirectToExternalUrl(url))
  }
  return (
    <Card flush>
      <View style={styles.row}>
        <View style={styles.text}>
          <Text weight="medium">{title}</Text>
          <Text size="small" color="darkGrey">
            {description}
          </Text>
        </View>
        <Button variant="secondary" size="small" accessibilityLabel={t('buyIt', {title})} onPress={redirectToBuy}>
          {t('buy')}
        </Button>
      </View>
    </Card>
  )
}

/** What the service recommends to buy for a challenge. */
export function AffiliateLinks({challenge: {id: challengeId, affiliates = []}}: {challenge: Challenge}) {
  const t = useTexts('components.challenges.affiliates')
  if (affiliates.length === 0) return null
  return (
    <Section title={t('label')}>
      <View style={styles.cards}>
        {affiliates.map((id) => (
          <Link key={id} id={id} challengeId={challengeId} />
        ))}
      </View>
    </Section>
  )
}

const {spacing, shadow} = metrics

/**
 * The outline is spread last in the row, so it wins over any property of the same name before it.
 * The text's flex gives it the width that the button leaves.
 */
const styles = StyleSheet.create({
  // Cards keep a margin for their shadow.
  cards: {marginTop: -spacing, marginHorizontal: -shadow.spacing},
  row: {flexDirection: 'row', alignItems: 'center', gap: spacing, padding: spacing, ...cardOutline},
  text: {flex: 1},
})
