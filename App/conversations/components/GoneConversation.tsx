/*
 * Says that a conversation was not found and, below that, shows any words the user had still to
 * send. Those come from two places in the store, the outbox and the draft, and are joined into one
 * text that can be selected.
 */
import {StyleSheet, View} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {useSelector} from '@/core/store/hooks'
import {Layout} from '@/ui/Layout'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {readConversations} from '../state/conversations'
import {getUnsent} from '../state/outbox'

/** Stands in place of a conversation that is no longer there. What the user has written for it can still be copied. */
export function GoneConversation({id}: {id: number}) {
  const t = useTexts('scenes.messages')
  const unsent = useSelector((state) => getUnsent(state, id))
  const draft = useSelector((state) => readConversations(state, 'drafts', id))
  // Unsent messages come first and the draft last, with a blank line between them. Unsent "Hi" and
  // "Still there?" with no draft give two paragraphs; filter drops empty bodies and a missing
  // draft, so no stray gaps appear. With nothing left the result is an empty string, and the whole
  // box is left out.
  const words = [...unsent.map(({body}) => body), draft].filter(Boolean).join('\n\n')
  return (
    <Layout.Scroll style={styles.page} contentContainerStyle={styles.content}>
      <Text align="center" color="grey">
        {t('notFound')}
      </Text>
      {words ? (
        <Layout.MaxWidth mobile>
          <View style={styles.words}>
            <Text size="small" color="grey">
              {t('unsentWords')}
            </Text>
            <Text selectable>{words}</Text>
          </View>
        </Layout.MaxWidth>
      ) : null}
    </Layout.Scroll>
  )
}

const styles = StyleSheet.create({
  page: {flex: 1},
  content: {flexGrow: 1, justifyContent: 'center', gap: metrics.oneAndAHalfSpacing, padding: metrics.doubleSpacing},
  words: {
    gap: metrics.halfSpacing,
    padding: metrics.spacing,
    borderRadius: metrics.borderRadius.large,
    backgroundColor: metrics.colors.offWhite,
  },
})
