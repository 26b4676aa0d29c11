/*
 * Lets the signed-in user edit their description, likes and dislikes, with their photo and
 * verifications shown alongside. Each time the screen gains focus, useOwnRecord fetches the user's
 * own record, and SettingsProfile shows a spinner or a failure until the store holds a full one.
 * That record then goes to ProfileForm, where useProfileForm holds the edits until a save sends
 * them through updateProfile and leads back to browsing.
 */
import {useFocusEffect} from '@react-navigation/native'
import {useCallback, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {errorType, UNKNOWN_ERROR} from '@/core/api/errors'
import {addTexts} from '@/core/i18n/i18n'
import {useTexts} from '@/core/i18n/t'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {LOADED} from '@/core/store/loadStatus'
import {failureText} from '@/core/tellFailure'
import {redirectToUserProfile} from '@/navigation/redirects/profile'
import {useUnsavedQuestion} from '@/navigation/useUnsavedQuestion'
import {Button} from '@/ui/Button'
import {FormInput} from '@/ui/FormInput'
import {Layout} from '@/ui/Layout'
import {LoadFailure} from '@/ui/LoadFailure'
import {LoadingSpinner} from '@/ui/LoadingSpinner'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'
import {useOneAtATime} from '@/ui/useOneAtATime'
import {RequestResponsiveness} from '../components/profile/RequestResponsiveness'
import {ProfilePhoto} from '../components/settings/ProfilePhoto'
import {SettingsForm} from '../components/settings/SettingsForm'
import {TagField} from '../components/settings/TagField'
import {useReturnToBrowse} from '../components/settings/useReturnToBrowse'
import {VerificationItem} from '../components/settings/VerificationItem'
import settingsTexts from '../settingsTexts'
import {getAccountId, readAccount} from '../state/account'
import {fetchListOfUsers} from '../state/fetchUsers'
import {updateProfile} from '../state/updateProfile'
import {DISLIKE, LIKE, useProfileForm} from '../state/useProfileForm'
import {getUser, type User} from '../state/users'

// Runs once as the module loads, so the texts are registered before a component here looks them up
// while rendering.
addTexts(settingsTexts)

/** Tells people without a photo what they miss. */
function CardWithText() {
  const t = useTexts('components.profilePhoto')
  return (
    <View style={styles.card}>
      <Text size="small">{t('prompt')}</Text>
    </View>
  )
}

function Verifications() {
  const t = useTexts('components.verificationItem')
  // An account without stored verifications counts as an empty list, and the section then
  // disappears together with its title.
  const verifications = Object.values(useSelector((state) => readAccount(state, 'verifications')) ?? {})
  if (verifications.length === 0) return null
  return (
    <>
      <Text size="small" paragraph>
        {t('title')}
      </Text>
      {verifications.map(({method, status}, index) => (
        <VerificationItem
          key={method}
          method={method}
          status={status}
          first={index === 0}
          last={index === verifications.length - 1}
        />
      ))}
    </>
  )
}

function ProfileForm({user}: {user: User}) {
  const t = useTexts('scenes.settingsProfile')
  const dispatch = useDispatch()
  // The fields draw from `profile`, and `typed` holds the text in each tag field's input. The
  // rest, gathered in `form`, are the calls that change them.
  const {profile, typed, ...form} = useProfileForm(user)
  const returnToBrowse = useReturnToBrowse()
  const [isSaving, setIsSaving] = useState(false)
  const settle = useUnsavedQuestion(form.hasChanges, form.reset, isSaving)
  const [failure, setFailure] = useState<string | null>(null)
  // A missing avatar or address counts as the default picture too. An address such as
  // "/default/large.png" gives true, "/photos/7.png" gives false, and no address at all falls
  // through to true, so the prompt for a photo shows.
  const hasDefaultAvatar =
    useSelector((state) => readAccount(state, 'current_avatar')?.large?.includes('default')) ?? true

  const save = useOneAtATime(async () => {
    // What is sent comes from `form.complete`, not from the `profile` that the fields display.
    const {description, likes, dislikes} = form.complete
    setIsSaving(true)
    setFailure(null)
    try {
      await dispatch(updateProfile(user.id, description, likes, dislikes))
      // Reached only once the service has taken the update. A rejection skips all three calls, so
      // the edits stay in the form and the user can submit again.
      form.reset()
      settle()
      returnToBrowse()
    } catch (reason) {
      setFailure(failureText(reason))
    }
    // The catch above does not rethrow, so this runs after success and failure alike and the form
    // never stays locked in its saving state.
    setIsSaving(false)
  })
  return (
    <SettingsForm failure={failure} isSaving={isSaving} submitText={t('form.submit')} onSubmit={save}>
      <ProfilePhoto hasDefaultAvatar={hasDefaultAvatar} />
      {hasDefaultAvatar ? <CardWithText /> : null}
      <Button variant="secondary" size="small" onPress={() => redirectToUserProfile(user.id)}>
        {t('publicProfile')}
      </Button>
      <RequestResponsiveness userId={user.id} padded />
      <Verifications />
      <FormInput
        label={t('form.aboutYou.label')}
        multiline
        value={profile.description}
        onChangeText={form.setDescription}
      />
      {([LIKE, DISLIKE] as const).map((name) => (
        <TagField
          key={name}
          name={name}
          entries={profile[name]}
          text={typed[name]}
          onChangeText={(text) => form.type(name, text)}
          onAdd={(entry) => form.add(name, entry)}
          onRemove={(entry) => form.remove(name, entry)}
        />
      ))}
    </SettingsForm>
  )
}

/** The user as others see them, brought up to date whenever the screen is opened. */
function useOwnRecord() {
  const dispatch = useDispatch()
  const id = useSelector(getAccountId)
  const user = useSelector((state) => getUser(state, id))
  const [outcome, setOutcome] = useState<string>()
  const load = useCallback(() => {
    // Without an account id there is nobody to ask for. `load` changes with the id, so the focus
    // effect runs again as soon as there is one.
    if (!id) return
    // Clearing the last outcome swaps the failure for the spinner while a retry is under way.
    setOutcome(undefined)
    // Success also sets an outcome, because it only matters if the record is still not usable
    // afterwards: the screen checks for the user first and then never looks at it. A request that
    // succeeds without bringing a full record thus ends in a failure with a retry, not in an
    // endless spinner.
    dispatch(fetchListOfUsers([id])).then(
      () => setOutcome(UNKNOWN_ERROR),
      (reason: unknown) => setOutcome(errorType(reason)),
    )
  }, [dispatch, id])
  useFocusEffect(load)
  // A record can be loaded and still lack a description, and the form must not start from that. An
  // empty description is not undefined, so it passes.
  const isKnown = user?.loadStatus === LOADED && user.description !== undefined
  return {user: isKnown ? user : undefined, outcome, load}
}

/** Where people shape what their neighbours see of them. */
export function SettingsProfile() {
  const {user, outcome, load} = useOwnRecord()
  // A known user wins over any outcome, so a refresh that fails leaves the form standing.
  if (user) return <ProfileForm user={user} />
  return <Layout.Center>{outcome ? <LoadFailure reason={outcome} onRetry={load} /> : <LoadingSpinner />}</Layout.Center>
}

const styles = StyleSheet.create({
  card: {
    marginBottom: metrics.spacing,
    padding: metrics.spacing,
    borderRadius: metrics.borderRadius.normal,
    backgroundColor: colors.tonal.palePeach,
  },
})
