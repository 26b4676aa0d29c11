/*
 * Shows a strip with the listing and the person that the inbox is filtered by, and renders nothing
 * when neither is set. The ids come from the current parameters of the conversations state, while
 * the title and first name are looked up by those ids in the listing and profile states. Pressing
 * the cross empties both parameters and then loads the conversations again.
 */
import {StyleSheet, View} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {readArticles} from '@/listing/state/article'
import {readUsers} from '@/profiles/state/users'
import {Image} from '@/ui/Image'
import {CLOSE_BLACK} from '@/ui/images'
import {Pressable} from '@/ui/Pressable'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'
import {readConversations} from '../../state/conversations'
import {fetchConversations} from '../../state/fetchConversations'
import {setArticle, setUser} from '../../state/filters'

const log = logger('app:components:conversations:active-filter')

/** Says what the inbox is narrowed to, and shows all of it again. */
export function ActiveFilter() {
  const t = useTexts('components.conversations.activeFilter')
  const dispatch = useDispatch()
  const {articleId, userId} = useSelector((state) => readConversations(state, 'parameters', 'current'))
  // Without a listing id the lookup is skipped and the value stays falsy, which the choice of
  // wording below relies on. The name works alike.
  const title = useSelector((state) => articleId && readArticles(state, 'items', articleId, 'title'))
  const name = useSelector((state) => userId && readUsers(state, 'items', userId, 'firstName'))
  if (!articleId && !userId) return null

  const clear = () => {
    // Both parameters are emptied before the fetch starts, because `fetchConversations` is handed
    // no filter and the store has to hold the new one by then.
    dispatch(setArticle())
    dispatch(setUser())
    dispatch(fetchConversations()).catch((failure: unknown) => log('Failed to clear the filter', failure))
  }
  // Goes by the texts found, not by the ids: title "Drill" with name "Ana" gives `both`, and the
  // title alone gives `article`.
  const kind = title && name ? 'both' : title ? 'article' : 'user'
  return (
    <View style={styles.strip}>
      <Text size="small" style={styles.text}>
        {t(kind, {title: title ?? '', name: name ?? ''})}
      </Text>
      <Pressable accessibilityLabel={t('clear')} onPress={clear} style={styles.clear}>
        <Image source={CLOSE_BLACK} style={styles.cross} />
      </Pressable>
    </View>
  )
}

const {spacing, halfSpacing, shadow} = metrics

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: spacing,
    marginHorizontal: shadow.spacing,
    borderRadius: metrics.borderRadius.normal,
    backgroundColor: colors.tonal.darkLilac_50,
  },
  text: {flex: 1, paddingVertical: halfSpacing, paddingLeft: spacing},
  clear: {padding: spacing},
  cross: {width: 16, height: 16},
})
