/*
 * Shows a tray in which the inbox can be narrowed by listing, by person and by whether archived
 * conversations are shown. The rows and the switch write straight to the store, so `current` runs
 * ahead of `asked` until the conversations are fetched. That fetch follows either from the button,
 * which waits for it before closing, or from leaving the tray, which closes first and fetches only
 * if the two differ. The ids to choose from are loaded on mount and again after a filter has been
 * applied.
 */
import {type ComponentType, useEffect} from 'react'
import {StyleSheet, View} from 'react-native'
import {shallowEqual} from 'react-redux'
import {useTexts} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {tellFailure} from '@/core/tellFailure'
import {Switch} from '@/ui/Switch'
import {Text} from '@/ui/Text'
import {TrayOverlay} from '@/ui/TrayOverlay'
import {metrics} from '@/ui/theme/metrics'
import {useOneAtATime} from '@/ui/useOneAtATime'
import {readConversations} from '../../state/conversations'
import {fetchConversations} from '../../state/fetchConversations'
import {fetchArticleIds, fetchUserIds, toggleArchived} from '../../state/filters'
import {ArticleRow, UserRow} from './FilterRow'

const log = logger('app:components:conversations:filter-bar')

function ArchivedSwitch() {
  const t = useTexts('components.conversations.filterModal.archive')
  const dispatch = useDispatch()
  // The switch keeps no state of its own: it shows what the store holds and moves once
  // `toggleArchived` has changed that.
  const isShown = useSelector((state) => readConversations(state, 'parameters', 'current', 'archived'))
  return (
    <View style={styles.archive}>
      <View style={styles.line}>
        <Text size="xlarge">{t('heading')}</Text>
        <Switch
          accessibilityLabel={t('accessibilityLabel')}
          value={isShown}
          onValueChange={() => void dispatch(toggleArchived(!isShown))}
        />
      </View>
      <Text>{t('description')}</Text>
    </View>
  )
}

interface FilterByProps {
  header: string
  items: readonly number[]
  /**
   * Gets nothing but an id, so a row has to find its own texts, picture and selection. That lets
   * one list serve both listings and people.
   */
  Row: ComponentType<{id: number}>
}

function FilterBy({header, items, Row}: FilterByProps) {
  const t = useTexts('components.conversations.filterBy')
  return (
    <View role="radiogroup" aria-label={header}>
      <Text size="medium" style={styles.header}>
        {header}
      </Text>
      {items.length > 0 ? (
        items.map((id) => <Row key={id} id={id} />)
      ) : (
        <Text color="grey">{t('empty', {header: header.toLowerCase()})}</Text>
      )}
    </View>
  )
}

interface FilterModalProps {
  visible: boolean
  close: () => void
}

/** What the inbox can be narrowed to. Choices count at once; the list follows when they are applied, or else in the end. */
export function FilterModal({visible, close}: FilterModalProps) {
  const t = useTexts('components.conversations.filterModal')
  const dispatch = useDispatch()
  const {articles, users} = useSelector((state) => readConversations(state, 'filters'))
  // Compared field by field, since two separate objects with equal contents must count as
  // unchanged. If `asked` has listing 5 and the user picks 8 and then 5 again, the result is false
  // and leaving fetches nothing.
  const hasChanged = useSelector((state) => {
    const {current, asked} = readConversations(state, 'parameters')
    return !shallowEqual(current, asked)
  })

  // The people are asked for once the listings have arrived; if the first request fails, the
  // second is not made. A failure is merely logged, as the tray can still show the ids already in
  // the store.
  useEffect(() => {
    dispatch(fetchArticleIds())
      .then(() => dispatch(fetchUserIds()))
      .catch((failure: unknown) => log('Failed to load the choices', failure))
  }, [dispatch])

  const applyFilter = useOneAtATime(async () => {
    try {
      await dispatch(fetchConversations())
    } catch (failure) {
      // Returning here skips `close()`, so the tray stays open with the choices intact and the
      // user can try again.
      log('Failed to apply the filter', failure)
      tellFailure(failure)
      return
    }
    close()
    // The list is already applied and the tray closed by now, so a failure to refresh the choices
    // is logged and not shown.
    await dispatch(fetchUserIds())
      .then(() => dispatch(fetchArticleIds()))
      .catch((failure: unknown) => log('Failed to load the choices', failure))
  })
  // Choices are not undone by leaving. The tray closes without waiting for the conversations, and
  // a failure goes to the log, whereas `applyFilter` tells the user about it.
  const leave = () => {
    close()
    if (hasChanged) dispatch(fetchConversations()).catch((failure) => log('Failed to follow the filter', failure))
  }
  return (
    <TrayOverlay
      visible={visible}
      toggle={leave}
      header={t('accessibilityLabel')}
      button={t('button')}
      submit={applyFilter}
      hideOnSubmit={false}
    >
      <View style={styles.content}>
        <ArchivedSwitch />
        <Text size="xlarge">{t('filterBy.heading')}</Text>
        <FilterBy header={t('filterBy.article')} items={articles} Row={ArticleRow} />
        <FilterBy header={t('filterBy.user')} items={users} Row={UserRow} />
      </View>
    </TrayOverlay>
  )
}

const {spacing, oneAndAHalfSpacing} = metrics

const styles = StyleSheet.create({
  content: {padding: spacing},
  archive: {
    marginBottom: oneAndAHalfSpacing,
    paddingBottom: oneAndAHalfSpacing,
    borderBottomWidth: 1,
    borderBottomColor: metrics.colors.lighterGrey,
  },
  line: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  header: {marginTop: oneAndAHalfSpacing, marginBottom: 15},
})
