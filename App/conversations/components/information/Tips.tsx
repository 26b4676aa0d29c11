/*
 * Shows short advice about a listing in a tip box: a header, some tips and a footer with a link.
 * Which texts appear depends on the side the reader is on and on the subcategory. Someone asking
 * for a listing gets the first matching set, or else the one for free things, while the owner gets
 * a set only when selling. Both ways end in the same component, which translates the keys while
 * rendering, so the tables hold no finished text.
 */
import {StyleSheet, View} from 'react-native'
import {type TextKey, useTranslator} from '@/core/i18n/t'
import {isBorrow, isSell, isWanted} from '@/listing/state/kinds'
import {MessageTip} from '@/ui/MessageTip'
import {Text} from '@/ui/Text'
import {TextWithLink} from '@/ui/TextWithLink'
import {metrics} from '@/ui/theme/metrics'

interface TipTexts {
  header: TextKey
  /**
   * The keys double as React keys, so none may occur twice in one set.
   */
  tips: readonly TextKey[]
  /** A link to the guide. */
  footer: TextKey
}

/**
 * The fallback of `TopTips`, used when none of the checks in `byKind` accepts the subcategory.
 */
const free: TipTexts = {
  header: 'components.requesterTips.free.header',
  tips: [
    'components.requesterTips.free.tip1',
    'components.requesterTips.free.tip2',
    'components.requesterTips.free.tip3',
  ],
  footer: 'components.requesterTips.free.safeSharing',
}

/**
 * Pairs rather than an object, because a kind is recognised by a function and not by a fixed name.
 * The search stops at the first check that returns true, so a broader check placed higher up would
 * hide those after it. `PickupTips` also tells `made` apart; here such a subcategory gets the free
 * texts unless one of these three checks accepts it.
 */
const byKind: [(subcategory: string) => boolean, TipTexts][] = [
  [
    isBorrow,
    {
      header: 'components.requesterTips.borrow.header',
      tips: ['components.requesterTips.borrow.tip1', 'components.requesterTips.borrow.tip2'],
      footer: 'components.requesterTips.borrow.safeSharing',
    },
  ],
  [
    isWanted,
    {
      header: 'components.requesterTips.wanted.header',
      tips: ['components.requesterTips.wanted.tip1'],
      footer: 'components.requesterTips.wanted.safeSharing',
    },
  ],
  [
    isSell,
    {
      header: 'components.requesterTips.sell.header',
      tips: ['components.requesterTips.sell.tips'],
      footer: 'components.requesterTips.sell.footer',
    },
  ],
]

/**
 * For the owner. The person asking about the same listing gets the `isSell` entry above.
 */
const selling: TipTexts = {
  header: 'components.adderTips.sell.header',
  tips: ['components.adderTips.sell.tips'],
  footer: 'components.adderTips.sell.footer',
}

function Tips({header, tips, footer}: TipTexts) {
  const {t} = useTranslator()
  return (
    <MessageTip>
      <Text size="small" weight="medium" color="darkGrey">
        {t(header)}
      </Text>
      {tips.map((tip) => (
        <View key={tip} style={styles.tip}>
          <Text size="small" color="darkGrey">
            {t(tip)}
          </Text>
        </View>
      ))}
      <Text size="small">
        <TextWithLink size="small" weight="medium">
          {t(footer)}
        </TextWithLink>
      </Text>
    </MessageTip>
  )
}

interface ForListing {
  subcategory: string
}

/** What to mind when asking for a listing. */
export const TopTips = ({subcategory}: ForListing) => (
  <Tips {...(byKind.find(([isKind]) => isKind(subcategory))?.[1] ?? free)} />
)

/** What to mind when selling something. Other listings need no such tips. */
export const AdderTips = ({subcategory}: ForListing) => (isSell(subcategory) ? <Tips {...selling} /> : null)

const styles = StyleSheet.create({tip: {marginLeft: metrics.quarterSpacing}})
