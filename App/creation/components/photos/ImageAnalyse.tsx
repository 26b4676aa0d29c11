/*
 * Asks the service to analyse the first photo, with one button that either starts this or undoes
 * it. A feature flag decides whether the button exists. A press dispatches analyseImage with the
 * photo's uid and keeps the reply in local state; useIsShown compares that reply with the form, so
 * the button offers to clear while they match and to analyse again once the user has edited a
 * field.
 */
import {useQuery} from '@tanstack/react-query'
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {enabledBackendFeatureFlagsQuery, queryKeys} from '@/core/config/featureFlags'
import {useTexts} from '@/core/i18n/t'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {DEFAULT_EXPIRY_BY_SUBCATEGORY} from '@/listing/state/listingDurations'
import {Button} from '@/ui/Button'
import {LoadingSpinner} from '@/ui/LoadingSpinner'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'
import {type Analysis, analyseImage} from '../../state/analyseImage'
import {readForm} from '../../state/form'

const FEATURE = 'api_ai_image_analyze'

/** Lets the service fill in the form from the first photo, and takes back what it has written. */
export function ImageAnalyse() {
  const {data: features} = useQuery({queryKey: [queryKeys.ENABLED], queryFn: enabledBackendFeatureFlagsQuery})
  return features?.includes(FEATURE) ? <Analyser /> : <View style={styles.off} />
}

function Analyser() {
  const t = useTexts('scenes.articleCreate.analyseButton')
  const dispatch = useDispatch()
  // Undefined while there is no first photo or it has no uid yet; the button is then disabled.
  const uid = useSelector((state) => readForm(state, 'photo', 'photos', 0)?.uid)
  const kind = useSelector((state) => readForm(state, 'category'))
  const [status, setStatus] = useState<'idle' | 'loading' | 'failed'>('idle')
  const [reply, setReply] = useState<Analysis>()
  const isShown = useIsShown(reply)
  const isLoading = status === 'loading'

  const analyse = async () => {
    if (!uid) return
    setStatus('loading')
    try {
      // Kept for comparison with the form. The status turns idle only after this has succeeded, as
      // a rejection goes straight to the catch.
      setReply(await dispatch(analyseImage(uid)))
      setStatus('idle')
    } catch {
      // Drops an older reply as well, so that after a failure the button offers to analyse and not
      // to clear.
      setReply(undefined)
      setStatus('failed')
    }
  }
  const discard = () => {
    // Clearing returns to the default duration of the category, not to one that the user may have
    // set before the analysis.
    const listItemFor = DEFAULT_EXPIRY_BY_SUBCATEGORY[kind]
    const payload = {title: {value: null}, description: {value: null}, listItemFor, isDurationChosen: false}
    dispatch({type: ACTION_TYPES.ARTICLE_FIELD_CHANGE, payload})
    // A reply without title, description and duration would still match the cleared form and keep
    // the button on clearing, so it has to go.
    setReply(undefined)
  }
  return (
    <View style={styles.field}>
      <View accessibilityLiveRegion="polite" style={styles.error}>
        {status === 'failed' ? (
          <Text size="small" weight="medium" align="center" hexColor={colors.system.errorBackground}>
            {t('error')}
          </Text>
        ) : null}
      </View>
      <Button
        disabled={!uid || isLoading}
        onPress={isShown ? discard : analyse}
        rightContent={isLoading ? <LoadingSpinner style={styles.spinner} /> : undefined}
      >
        {t(isShown ? 'clear' : isLoading ? 'loading' : 'analyse')}
      </Button>
    </View>
  )
}

/** Whether the form still holds exactly what the photo has told. */
function useIsShown(reply?: Analysis) {
  const title = useSelector((state) => readForm(state, 'title', 'value'))
  const description = useSelector((state) => readForm(state, 'description', 'value'))
  const hours = useSelector((state) => readForm(state, 'listItemFor'))
  if (!reply) return false
  // A reply without a duration does not stand in the way of a match. For title and description
  // null and undefined are equal: a reply with no title matches an unset one, while a reply of
  // "Lamp" stops matching once the user makes it "Lamps".
  const isSameDuration = reply.listItemFor === undefined || reply.listItemFor === hours
  return (
    isSameDuration && (reply.title ?? null) === (title ?? null) && (reply.description ?? null) === (description ?? null)
  )
}

const styles = StyleSheet.create({
  off: {height: 16},
  // The room for the error is room enough below the photos.
  field: {margin: metrics.spacing, marginTop: -metrics.spacing},
  error: {height: 30},
  spinner: {marginLeft: metrics.halfSpacing},
})
