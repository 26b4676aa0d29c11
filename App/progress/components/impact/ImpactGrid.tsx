/*
 * Lays out up to four cards for one person's impact, each with a printed figure and a picture
 * whose height comes from `levelOf`. Every amount is first turned into a whole number, with 0 for
 * whatever is absent, so the grid can be drawn before the impact is known. The money card is the
 * exception to the fixed set: it depends on the amount and on the country in the reader's own
 * account.
 */
import {StyleSheet, View} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {useSelector} from '@/core/store/hooks'
import {formatMoney, formatNumber} from '@/listing/format'
import {readAccount} from '@/profiles/state/account'
import type {UserImpactStats} from '@/profiles/state/users'
import {IMPACT_INTERACTIONS, IMPACT_MEALS, IMPACT_MONEY, IMPACT_WATER} from '@/ui/images'
import type {Picture} from '@/ui/picture'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {ImpactGridItem} from './ImpactGridItem'
import {levelOf} from './Rise'

const PEOPLE: Picture = require('../../../Assets/CommunityImpact/peopleRise.png')
const MEALS: Picture = require('../../../Assets/CommunityImpact/mealsRise.png')
const WATER: Picture = require('../../../Assets/CommunityImpact/waterRise.png')
const MONEY: Picture = require('../../../Assets/CommunityImpact/moneyRise.png')

/** What somebody has after a year of sharing each week. */
const FULL = {people: 50, meals: 100, water: 5000, money: 20_000}

/** Where nothing saved shows, too: only their money reads right with a pound sign. */
const ALLOWED_COUNTRIES = ['United Kingdom', 'Jersey', 'Guernsey']

/**
 * Takes `unknown` so that a field of the wrong type does no harm: 2.6 becomes 3, while
 * `undefined`, `NaN` and the string "12" all become 0.
 */
const rounded = (value: unknown) => (typeof value === 'number' && !Number.isNaN(value) ? Math.round(value) : 0)

/** People, meals, water and money, each as a figure and as a picture that grows with it. */
export function ImpactGrid({impact}: {impact?: UserImpactStats}) {
  const t = useTexts('components.userImpact.impact')
  // This is the country of the account that is signed in, not of the person whose impact is shown.
  const country = useSelector((state) => readAccount(state, 'location', 'country'))
  const people = rounded(impact?.total?.distinctUserInteractions)
  const saved = impact?.total?.impact
  const meals = rounded(saved?.meals)
  const water = rounded(saved?.water)
  // Unlike the other amounts, money may come as a number or as a string, and is cut off rather
  // than rounded: "12.90" becomes 12. A missing amount parses to `NaN`, which `|| 0` turns into 0.
  const money = Number.parseInt(String(saved?.money_saved), 10) || 0
  // Levels use the whole numbers from above: 10 meals against 100 give ln 11 / ln 101, about 0.52.
  // With no money saved, the fourth card shows only in the allowed countries; any amount from 1 up
  // shows it everywhere.
  return (
    <View style={styles.grid}>
      <ImpactGridItem
        icon={IMPACT_INTERACTIONS}
        title={people}
        description={t('interactions')}
        picture={PEOPLE}
        level={levelOf(people, FULL.people)}
      />
      <ImpactGridItem
        icon={IMPACT_MEALS}
        title={formatNumber(meals)}
        description={t('meals')}
        picture={MEALS}
        level={levelOf(meals, FULL.meals)}
      />
      <ImpactGridItem
        icon={IMPACT_WATER}
        title={formatNumber(water)}
        description={t('water')}
        picture={WATER}
        level={levelOf(water, FULL.water)}
      />
      {(money > 0 || ALLOWED_COUNTRIES.includes(country ?? '')) && (
        <ImpactGridItem
          icon={IMPACT_MONEY}
          title={t('moneySaved', {amount: formatMoney(money)})}
          description={t('money')}
          picture={MONEY}
          level={levelOf(money, FULL.money)}
        />
      )}
      <Text size="xsmall" color="grey">
        {t('info')}
      </Text>
    </View>
  )
}

/**
 * Cards are 49% wide, so two fit in a row and `space-between` leaves the remaining 2% as the gap.
 */
const styles = StyleSheet.create({
  grid: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', marginBottom: metrics.spacing},
})
