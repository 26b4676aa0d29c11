/*
 * Draws a button with a translated title and an icon, and dispatches `toggleItemCreate` at each
 * press. It keeps no state of its own, so what a press does rests with that action.
 */
import {StyleSheet} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {useDispatch} from '@/core/store/hooks'
import {Button} from '@/ui/Button'
import {Image} from '@/ui/Image'
import {ADD_WHITE} from '@/ui/images'
import {metrics} from '@/ui/theme/metrics'
import {toggleItemCreate} from '../state/toggleItemCreate'

/** Opens the menu of things to add from the middle of a page. */
export function ArticleCreateLink() {
  // With this prefix given, `title` is enough below.
  const t = useTexts('components.articleCreateLink')
  const dispatch = useDispatch()
  return (
    <Button leftContent={<Image source={ADD_WHITE} style={styles.plus} />} onPress={() => dispatch(toggleItemCreate())}>
      {t('title')}
    </Button>
  )
}

const styles = StyleSheet.create({plus: {width: 16, height: 16, marginRight: metrics.halfSpacing}})
