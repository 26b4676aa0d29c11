/*
 * Shows the rules for posting as two groups of checkboxes and lets the user go on once the boxes
 * are ticked. The ticked ids of both groups sit in one list in the screen's state, and the button
 * compares its length with the number of rules. Pressing the button registers the charter with the
 * service first and opens the form after that. A failure is told to the user, who stays here with
 * the ticks as they were and can press again.
 */
import {StackActions, useNavigation} from '@react-navigation/native'
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {STORY_CREATE_CHARTER_V1} from '@/core/config/charter'
import {addTexts} from '@/core/i18n/i18n'
import {useTranslator} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {useDispatch} from '@/core/store/hooks'
import {tellFailure} from '@/core/tellFailure'
import {redirectToStoryCreate} from '@/navigation/redirects/community'
import {isWeb} from '@/platform/checks'
import {Button} from '@/ui/Button'
import {Checkbox} from '@/ui/Checkbox'
import {Layout} from '@/ui/Layout'
import {SafeArea} from '@/ui/SafeArea'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {useLightStatusBar} from '@/ui/useLightStatusBar'
import {useOneAtATime} from '@/ui/useOneAtATime'
import {type CharterItem, doList, dontList} from '../charterItems'
import {registerCharter} from '../state/registerCharter'
import writingTexts from '../writingTexts'

addTexts(writingTexts)

const log = logger('scenes:story-create-charter')

/** Opens the form for a post once the service knows that the user keeps to the charter. */
function useAccept() {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  return useOneAtATime(async () => {
    try {
      // Awaited, so that the form cannot open before the service has answered. A rejection ends in
      // the catch, whose return skips the navigation.
      await dispatch(registerCharter(STORY_CREATE_CHARTER_V1))
    } catch (failure) {
      log('The charter is not accepted', failure)
      return tellFailure(failure)
    }
    // The request may outlast the visit: whoever has left in the meantime is not pulled into the
    // form, though the charter stays registered.
    if (!navigation.isFocused()) return
    // Goes before the redirect, so that the form takes the charter's place: Start, charter becomes
    // Start, form, and going back leads to Start.
    if (!isWeb()) navigation.dispatch(StackActions.pop())
    dispatch(redirectToStoryCreate())
  })
}

interface RulesProps {
  title: string
  items: readonly CharterItem[]
  selected: readonly string[]
  onToggle: (id: string) => void
}

const Rules = ({title, items, selected, onToggle}: RulesProps) => (
  <>
    <Text accessibilityRole="header" size="medium" weight="medium" color="white" style={styles.title}>
      {title}
    </Text>
    <View style={styles.box}>
      {items.map(({id, text}, index) => (
        <View key={id} style={[styles.rule, index > 0 && styles.border]}>
          <Checkbox
            label={text}
            accessibilityLabel={`${text} checkbox`}
            isSelected={selected.includes(id)}
            onPress={() => onToggle(id)}
          />
        </View>
      ))}
    </View>
  </>
)

/** What people promise before their first post. */
export function StoryCreateCharter() {
  const {t} = useTranslator()
  const [dos, donts] = [doList(t), dontList(t)]
  // The first rule starts out ticked. With an empty list `slice` gives an empty array, so no
  // undefined id gets in.
  const [selected, setSelected] = useState<readonly string[]>(() => dos.slice(0, 1).map(({id}) => id))
  // Builds on the latest list, so quick presses do not undo each other. An id is never in it
  // twice, which the button's count relies on: two and three rules open it at five ids.
  const toggle = (id: string) =>
    setSelected((ids) => (ids.includes(id) ? ids.filter((one) => one !== id) : [...ids, id]))
  const accept = useAccept()
  useLightStatusBar()
  const rules = {selected, onToggle: toggle}
  return (
    <SafeArea edges={['left', 'right', 'bottom']} style={styles.page}>
      <Layout.Scroll style={styles.scroll}>
        <Layout.MaxWidth mobile padded>
          <Text accessibilityRole="header" size="xlarge" weight="medium" color="white" align="center">
            {t('scenes.storyCreateCharter.header')}
          </Text>
          <Text size="small" color="white" align="center">
            {t('scenes.storyCreateCharter.subheader')}
          </Text>
          <Rules {...rules} title={t('scenes.storyCreateCharter.do')} items={dos} />
          <Rules {...rules} title={t('scenes.storyCreateCharter.doNot')} items={donts} />
        </Layout.MaxWidth>
      </Layout.Scroll>
      <Layout.MaxWidth mobile padded>
        <Button disabled={selected.length !== dos.length + donts.length} onPress={accept}>
          {t('scenes.storyCreateCharter.button')}
        </Button>
      </Layout.MaxWidth>
    </SafeArea>
  )
}

const styles = StyleSheet.create({
  page: {backgroundColor: metrics.colors.darkTeal},
  scroll: {flex: 1},
  title: {marginTop: metrics.oneAndAHalfSpacing, marginBottom: metrics.halfSpacing},
  box: {borderRadius: metrics.borderRadius.normal, backgroundColor: metrics.colors.white},
  rule: {padding: metrics.spacing, paddingTop: metrics.spacing + metrics.quarterSpacing},
  border: {borderTopWidth: 1, borderTopColor: metrics.colors.lighterGrey},
})
