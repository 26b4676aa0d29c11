/*
 * Lists tips as questions that open to show their answers, under a heading with a button to the
 * support page. The questions come translated from the guide's content, and the accordion asks for
 * a header and a content view for each. Marked parts of an answer are turned into emphasis or
 * links before they are drawn.
 */
import {StyleSheet, View} from 'react-native'
import {links} from '@/core/config/links'
import {useTexts, useTranslator} from '@/core/i18n/t'
import {useDispatch} from '@/core/store/hooks'
import {redirectToExternalUrl} from '@/navigation/redirects/external'
import {Accordion} from '@/ui/Accordion'
import {Image} from '@/ui/Image'
import {INFORMATION} from '@/ui/images'
import {Pressable} from '@/ui/Pressable'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {answer} from '../answer'
import {ExpandIcon} from '../ExpandIcon'
import {tipsAndTricks} from './guideContent'

/** What newcomers ask. */
export function GuideTips() {
  // Takes full keys, as the drawer text and the tips need; the one below is bound to this
  // component's own texts.
  const {t} = useTranslator()
  const texts = useTexts('components.guideTips')
  const dispatch = useDispatch()
  // The icon is 22 wide, and a hitSlop of 12 on each side makes 46 that take a press, without
  // moving the heading. Answers are wrapped in a Text because the marked parts are meant to go
  // inside one.
  return (
    <View style={styles.tips}>
      <View style={styles.heading}>
        <Text accessibilityRole="header" size="large" weight="medium">
          {texts('header')}
        </Text>
        <Pressable
          accessibilityLabel={t('navigation.drawer.helpCentre')}
          hitSlop={12}
          onPress={() => dispatch(redirectToExternalUrl(links.SUPPORT))}
        >
          <Image source={INFORMATION} style={styles.information} />
        </Pressable>
      </View>
      <View style={styles.list}>
        <Accordion
          sections={tipsAndTricks(t)}
          header={({title}, index, isExpanded) => (
            <View style={[styles.question, index > 0 && styles.rule]}>
              <Text color="darkGrey" style={styles.words}>
                {title}
              </Text>
              <ExpandIcon isExpanded={isExpanded} />
            </View>
          )}
          content={({content}) => (
            <Text color="darkGrey" style={styles.answer}>
              {answer(content)}
            </Text>
          )}
        />
      </View>
    </View>
  )
}

/**
 * Each question but the first has a rule above it, and the list closes with a border below. A rule
 * under each question as well would draw double lines.
 */
const styles = StyleSheet.create({
  tips: {marginTop: metrics.doubleSpacing},
  heading: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  information: {width: 22, height: 22},
  list: {
    marginTop: metrics.halfSpacing,
    marginBottom: metrics.doubleSpacing,
    borderBottomWidth: 1,
    borderBottomColor: metrics.colors.lighterGrey,
  },
  question: {flexDirection: 'row', alignItems: 'center', gap: metrics.spacing, paddingVertical: metrics.spacing},
  rule: {borderTopWidth: 1, borderTopColor: metrics.colors.lighterGrey},
  words: {flex: 1},
  answer: {paddingBottom: metrics.spacing},
})
