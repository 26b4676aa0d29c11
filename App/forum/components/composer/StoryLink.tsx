/*
 * Binds a text input to the story's linkUrl field: each change of the text goes to the store, and
 * the value and its error come back from there.
 */
import {useTranslator} from '@/core/i18n/t'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {FormInput} from '@/ui/FormInput'
import {images} from '@/ui/images'
import {readStory} from '../../state/story'
import {setUrl} from '../../state/storyFields'

/** An address that the post leads to, if there is one. */
export function StoryLink() {
  const {t} = useTranslator()
  const dispatch = useDispatch()
  // The value may be missing, so the input gets an empty string then, and stays controlled. Of the
  // error only its presence counts; the message is a fixed text.
  const {value, error} = useSelector((state) => readStory(state, 'linkUrl'))
  return (
    <FormInput
      testID="linkUrl"
      label={t('components.storyLink.label')}
      leftIcon={images.LINK}
      placeholder={t('components.storyLink.placeholder')}
      value={value ?? ''}
      hasValue={Boolean(value)}
      onChangeText={(text) => dispatch(setUrl(text))}
      errorText={error ? t('global.error.story.link') : undefined}
      inputMode="url"
      autoCapitalize="none"
      autoCorrect={false}
      smallMarginBottom
    />
  )
}
