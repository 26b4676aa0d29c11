/*
 * Lists the lender's conditions for borrowing, taken from the listing's tags, and links to a
 * profile. The link opens the reader's own profile, not the lender's, since it is the reader's
 * stars and shares that are to be compared with the conditions.
 */
import {StyleSheet, View} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {useSelector} from '@/core/store/hooks'
import {redirectToUserProfile} from '@/navigation/redirects/profile'
import {getAccountId} from '@/profiles/state/account'
import {useUser} from '@/profiles/state/useUser'
import {MessageTip} from '@/ui/MessageTip'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'
import type {ArticleItem} from '../../state/article'
import {BORROW_LIMIT_2_KM, BORROW_LIMIT_OVER_4_STARS, BORROW_LIMIT_OVER_5_SHARES} from '../../state/listingTags'

/**
 * Pairs each tag with the key of its text. The order here is the order on screen, whatever the
 * order of the listing's tags; a tag that is not in this table adds no line.
 */
const criteria = [
  [BORROW_LIMIT_OVER_4_STARS, 'stars'],
  [BORROW_LIMIT_OVER_5_SHARES, 'shares'],
  [BORROW_LIMIT_2_KM, 'distance'],
] as const

/** What a lister asks of those who borrow, and the way to see whether one meets it. */
export function LendingCriteria({userId, tags = []}: Pick<ArticleItem, 'userId' | 'tags'>) {
  // The id may be null, which is turned into undefined for the hook. Until a first name is known,
  // the texts get an empty one.
  const name = useUser(userId ?? undefined)?.firstName ?? ''
  const t = useTexts('components.arrangePickup.lendingCriteria', {name})
  const ownId = useSelector(getAccountId)
  if (tags.length === 0) return null
  return (
    <MessageTip>
      <Text weight="bold">{t('header')}</Text>
      <Text size="small">{t('subheader')}</Text>
      <View style={styles.list}>
        {criteria.map(
          ([tag, key]) =>
            tags.includes(tag) && (
              <Text key={tag} size="small" weight="medium">
                {`•  ${t(key)}`}
              </Text>
            ),
        )}
      </View>
      <Text
        size="small"
        weight="bold"
        underline
        hexColor={colors.core.primary}
        onPress={() => ownId !== undefined && redirectToUserProfile(ownId)}
      >
        {t('checkProfile')}
      </Text>
    </MessageTip>
  )
}

const styles = StyleSheet.create({list: {marginVertical: metrics.halfSpacing}})
