/*
 * Shows the panel in which a post is written: the user's avatar and first name, the image picker,
 * the text field and a banner below. Text and error both live in the story state: each change is
 * dispatched as updateContent and comes back through the selector. The error is a code, which is
 * turned into a text only when drawn.
 */
import {StyleSheet, type TextStyle, View} from 'react-native'
import {ERROR_CODES} from '@/core/api/errorCodes'
import {useTranslator} from '@/core/i18n/t'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {isWeb} from '@/platform/checks'
import {Avatar, AvatarSize} from '@/profiles/components/Avatar'
import {readAccount} from '@/profiles/state/account'
import {unlimited} from '@/ui/formFieldStyles'
import {Input} from '@/ui/Input'
import {Layout} from '@/ui/Layout'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {accessibilityRoles} from '@/ui/theme/names'
import {readStory} from '../../state/story'
import {updateContent} from '../../state/storyFields'
import {StoryCreateBanner} from './StoryCreateBanner'
import {StoryImagePicker} from './StoryImagePicker'

/**
 * The codes with a text of their own. The values are translation keys, not texts, and as const
 * keeps them literal.
 */
const ERROR_TEXTS = {
  [ERROR_CODES.user.SUSPENDED]: 'global.error.user.suspended',
  [ERROR_CODES.story.content.BLANK]: 'global.error.story.content.blank',
} as const

/**
 * Whatever code is not in the table is told as a problem of length. A new kind of content error
 * therefore needs an entry above, or it gets that text. Call it only with an actual error, as the
 * field below does; it has no answer for "no error".
 */
const errorText = (code: string) =>
  code in ERROR_TEXTS ? ERROR_TEXTS[code as keyof typeof ERROR_TEXTS] : 'global.error.story.content.length'

/** The words of a post and its photo. */
export function ComposeStory() {
  const {t} = useTranslator()
  const dispatch = useDispatch()
  const name = useSelector((state) => readAccount(state, 'name', 'firstName'))
  // The value may be unset, and the field then gets an empty string, so that it is controlled from
  // the first render on.
  const {value, error} = useSelector((state) => readStory(state, 'content'))
  return (
    <View style={styles.panel}>
      <Layout.MaxWidth mobile padded>
        <View style={styles.header}>
          <Avatar avatarSize={AvatarSize.MEDIUM} />
          <Text weight="medium" numberOfLines={1} style={styles.name}>
            {name}
          </Text>
          <StoryImagePicker />
        </View>
        <Input
          plain
          multiline
          value={value ?? ''}
          onChangeText={(text) => dispatch(updateContent(text))}
          placeholder={t('components.composeStory.placeholder')}
          accessibilityLabel={accessibilityRoles.TEXTBOX}
          errorText={error ? t(errorText(error)) : undefined}
          style={styles.text}
        />
        <StoryCreateBanner />
      </Layout.MaxWidth>
    </View>
  )
}

/**
 * Later entries win over the spreads: text gives up the side padding so that the words line up
 * with the header. The minimum height leaves room to write before there is any text. The line
 * below the panel is for browsers only.
 */
const styles = StyleSheet.create({
  panel: {
    backgroundColor: metrics.colors.white,
    ...metrics.shadow.small,
    ...(isWeb() && {borderBottomWidth: 1, borderBottomColor: metrics.colors.lighterGrey}),
  },
  header: {flexDirection: 'row', alignItems: 'center', gap: metrics.threeQuarterSpacing},
  name: {flex: 1},
  text: {
    ...unlimited,
    minHeight: 130,
    paddingHorizontal: 0,
    marginTop: metrics.halfSpacing,
    textAlignVertical: 'top',
  } as TextStyle,
})
