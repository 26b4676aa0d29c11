/*
 * Draws the number of comments on a post beside a small picture.
 */
import {StyleSheet, View} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {Image} from '@/ui/Image'
import {COMMENT} from '@/ui/images'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'

export function CommentCount({count}: {count: number}) {
  // The count goes to the translation, which picks the wording: 0 reads 'No comments', as the test
  // of `StoryCard` shows.
  const t = useTexts('components.commentCount')
  return (
    <View style={styles.row}>
      <Image source={COMMENT} style={styles.picture} />
      <Text size="small" weight="medium" color="darkGrey">
        {t('pluralise', {count})}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: metrics.quarterSpacing},
  picture: {width: 24, height: 22},
})
