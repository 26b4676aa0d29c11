/*
 * Tells in one line, beside a clock, when somebody joined. The date comes through `useUserImpact`
 * and the first name from the users in the store, so the two may become known at different times.
 */
import {StyleSheet, View} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {useSelector} from '@/core/store/hooks'
import {readUsers} from '@/profiles/state/users'
import {Image} from '@/ui/Image'
import {images} from '@/ui/images'
import {Text} from '@/ui/Text'
import {Time} from '@/ui/Time'
import {metrics} from '@/ui/theme/metrics'
import {useUserImpact} from '../../state/useUserImpact'

/** Since when somebody has been here. The line keeps its place until that is known. */
export function TotalDays({userId}: {userId?: number}) {
  const t = useTexts('components.userImpact')
  const {impact, failure} = useUserImpact(userId)
  // Without a user id this gives the id itself, `undefined` or 0, rather than a name. The `name ||
  // ''` below turns that into nothing, so neither word nor digit ends up in the sentence.
  const name = useSelector((state) => userId && readUsers(state, 'items', userId, 'firstName'))
  // Has to stay below the hooks, since React needs the same hooks on each render. After a failure
  // the whole line goes, as no date is coming to fill it.
  if (failure) return null
  // The row and its clock are drawn even without a date, and only the words wait for it.
  return (
    <View style={styles.row}>
      <Image source={images.CLOCK} resizeMode="contain" style={styles.icon} />
      <Text size="small" weight="medium" color="grey">
        {impact?.createdAt && (
          <>
            {t('totalDays', {name: name || ''})}{' '}
            <Time limitedToMonth style={styles.time}>
              {impact.createdAt}
            </Time>
          </>
        )}
      </Text>
    </View>
  )
}

const {spacing, halfSpacing, colors, fontSizes} = metrics

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: spacing,
    borderBottomWidth: 1,
    borderBottomColor: colors.lighterGrey,
  },
  icon: {width: 24, height: 20, marginRight: halfSpacing},
  time: {fontSize: fontSizes.small, lineHeight: 1.5 * fontSizes.small, color: colors.black},
})
