/*
 * Provides the two fields of the offer form, the price and the collection notes. Both are
 * controlled: the value and its change handler come from the parent, which also decides when a
 * field is in error. The fields add the texts, and the notes put the seller's own times above the
 * input.
 */
import {StyleSheet, View} from 'react-native'
import {useTranslator} from '@/core/i18n/t'
import {Avatar, AvatarSize} from '@/profiles/components/Avatar'
import {useUser} from '@/profiles/state/useUser'
import {FormInput} from '@/ui/FormInput'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'

/**
 * The parent validates and passes the outcome as hasError. It is taken out before the remaining
 * props are spread onto the input, and chooses whether an error text appears.
 */
interface FieldProps {
  value: string
  onChangeText: (text: string) => void
  hasError: boolean
}

/** What the buyer would pay. */
export function ArticleOfferPrice({symbol, hasError, ...field}: FieldProps & {symbol: string}) {
  const {t} = useTranslator()
  // Used twice, because the visible label is an element and screen readers need the plain string.
  const label = t('scenes.articleOffer.price')
  return (
    <FormInput
      {...field}
      testID="article-offer-price"
      label={<Text weight="bold">{label}</Text>}
      accessibilityLabel={label}
      prefixInput={<Text>{symbol}</Text>}
      keyboardType="decimal-pad"
      errorText={hasError ? t('global.error.articleOffer.price.blank') : undefined}
    />
  )
}

/** The seller's times, and when the buyer can come. */
export function ArticleCollectionNotes({
  sellerId,
  times,
  hasError,
  ...field
}: FieldProps & {sellerId?: number; times?: string}) {
  const {t} = useTranslator()
  // The placeholder addresses the seller by first name, which is undefined until the user is
  // loaded or when there is no sellerId.
  const name = useUser(sellerId)?.firstName
  return (
    <View>
      {times ? (
        <View style={styles.seller}>
          <Text>{t('scenes.articleOffer.pickupTime')}</Text>
          <View style={styles.row}>
            {sellerId ? <Avatar userId={sellerId} avatarSize={AvatarSize.SMALL} showRating /> : null}
            <Text style={styles.times}>{`"${times}"`}</Text>
          </View>
        </View>
      ) : null}
      <FormInput
        {...field}
        testID="article-offer-collection-notes"
        multiline
        label={<Text weight="bold">{t('scenes.articleOffer.collectionNotes')}</Text>}
        accessibilityLabel={t('scenes.articleOffer.accessibilityLabel')}
        placeholder={t('scenes.articleOffer.placeholder', {name})}
        errorText={hasError ? t('global.error.articleOffer.collectionNotes.blank') : undefined}
      />
    </View>
  )
}

/**
 * The times take the width left beside the avatar, so that long ones wrap instead of running out
 * of the row.
 */
const styles = StyleSheet.create({
  seller: {gap: metrics.halfSpacing, marginBottom: metrics.oneAndAHalfSpacing},
  row: {flexDirection: 'row', gap: metrics.threeQuarterSpacing},
  times: {flex: 1, fontStyle: 'italic'},
})
