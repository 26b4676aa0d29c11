/*
 * Draws the list that useComments prepares, with one place above it for either a failure or the
 * button that loads earlier comments. The hook decides which ids show and in what order; each
 * Comment then reads its own content from the store.
 */
import {StyleSheet, View} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {Button} from '@/ui/Button'
import {Layout} from '@/ui/Layout'
import {LoadFailure} from '@/ui/LoadFailure'
import {LoadingSpinner} from '@/ui/LoadingSpinner'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {Comment} from './Comment'
import {useComments} from './useComments'

const Loader = () => (
  <View style={styles.loader}>
    <LoadingSpinner />
  </View>
)

/** The comments on a post, the newest last. Earlier ones are asked for above them. */
export function StoryComments({id}: {id: number}) {
  const t = useTexts('components.storyComments')
  const {order, isLoading, hasMore, failure, load} = useComments(id)
  // The spinner replaces the whole list, so the comments unmount during such a load and their
  // local state starts afresh. An unfinished change survives because its words are kept outside
  // the component.
  if (isLoading) return <Loader />
  // A failure takes precedence over the button, and both call the same load. The text for an empty
  // list waits until there is no failure, since after one it is not known whether there are
  // comments.
  return (
    <Layout.MaxWidth mobile>
      {failure ? (
        <LoadFailure reason={failure} onRetry={load} />
      ) : hasMore ? (
        <Layout.Padded>
          <Button variant="secondary" size="small" alignSelf="center" onPress={load}>
            {t('loadMore')}
          </Button>
        </Layout.Padded>
      ) : null}
      {order.map((commentId) => (
        <Comment key={`comment-${commentId}`} id={commentId} storyId={id} />
      ))}
      {order.length === 0 && !failure ? (
        <Text size="small" color="grey" align="center" style={styles.none}>
          {t('noComments')}
        </Text>
      ) : null}
    </Layout.MaxWidth>
  )
}

const styles = StyleSheet.create({
  loader: {
    alignItems: 'center',
    justifyContent: 'center',
    width: '100%',
    height: metrics.loader.height,
    backgroundColor: metrics.loader.backgroundColor,
  },
  none: {marginTop: metrics.quadrupleSpacing, lineHeight: 30},
})
