/*
 * Draws a challenge as a list row whose lower part depends on whether the user has completed it.
 * An open one gets a button to its page and can be deleted; a completed one shows the points
 * earned and a mark over its picture. Swipe, browser button and screen reader action share a
 * single remove function, which dispatches the deletion and reports a failure.
 */
import {StyleSheet, View} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {tellFailure} from '@/core/tellFailure'
import {redirectToChallengeDetail} from '@/navigation/redirects/challenges'
import {Button} from '@/ui/Button'
import {Card, cardOutline} from '@/ui/Card'
import {Image} from '@/ui/Image'
import {CHALLENGE_COMPLETED} from '@/ui/images'
import {Pressable} from '@/ui/Pressable'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {useOneAtATime} from '@/ui/useOneAtATime'
import {getStatus} from '../../state/challenge'
import {challengeStatus} from '../../state/constants'
import {deleteChallenge} from '../../state/participation'
import {DeleteButton, DeleteRow} from './DeleteRow'
import {type CardProps, Kinds, Participants, Points} from './parts'

/**
 * The mark is drawn after the picture and therefore lies on top of it.
 */
function Picture({challenge: {display}, isDone}: CardProps & {isDone: boolean}) {
  return (
    <View style={[styles.area, {backgroundColor: display?.colour}]}>
      <Image source={{uri: display?.image}} resizeMode="contain" style={styles.picture} />
      {isDone && <Image source={CHALLENGE_COMPLETED} style={styles.mark} />}
    </View>
  )
}

/** A row of the user's lists. What they have not done yet they can give up. */
export function MiniChallengeCard({challenge}: CardProps) {
  const t = useTexts('components.challenges.card')
  const dispatch = useDispatch()
  const {id, meta, participants} = challenge
  const isDone = useSelector((state) => getStatus(state, id) === challengeStatus.COMPLETED)
  const open = () => redirectToChallengeDetail(id)
  // The failure is caught here, so none of the ways to delete has to handle it for itself.
  const remove = useOneAtATime(() => dispatch(deleteChallenge(id)).catch(tellFailure))
  // One object for both DeleteRow and DeleteButton. On each platform one of the two ignores it:
  // the button draws nothing on phones, and the row adds nothing in browsers.
  const deletion = {label: t('delete'), onPress: remove}

  // The footer stands outside the pressable, so its buttons are not nested in another one.
  // "Complete now" and a press on the row lead to the same page.
  const card = (
    <Card flush>
      <View style={styles.card}>
        <Pressable
          triggerOpacity={false}
          onPress={open}
          // Screen readers cannot swipe a row.
          accessibilityActions={isDone ? undefined : [{name: 'delete', label: deletion.label}]}
          onAccessibilityAction={remove}
          style={styles.row}
        >
          <Picture challenge={challenge} isDone={isDone} />
          <View style={styles.content}>
            <View style={styles.pills}>
              <Kinds challenge={challenge} />
              <Points bare label={`+${meta?.points}`} background={metrics.colors.transparent} />
            </View>
            <Text weight="medium">{meta?.name}</Text>
            <Participants count={participants?.total} hideText />
          </View>
        </Pressable>
        {isDone ? (
          <View style={styles.earned}>
            <Points label={t('earned', {points: meta?.points})} background={metrics.colors.transparent} />
          </View>
        ) : (
          <View style={styles.footer}>
            <Button style={styles.button} onPress={open}>
              {t('completeNow')}
            </Button>
            <DeleteButton {...deletion} />
          </View>
        )}
      </View>
    </Card>
  )
  // Only an open challenge is wrapped. When it becomes completed the outermost element changes, so
  // React mounts the card anew and local state inside it would be lost.
  return isDone ? card : <DeleteRow {...deletion}>{card}</DeleteRow>
}

const {spacing, halfSpacing, quarterSpacing, borderRadius, colors} = metrics
const AREA = 80
/**
 * Centred on the area by half the difference: (80 - 40) / 2 leaves 20 on each side. Both sizes can
 * change without touching the offsets.
 */
const MARK = 40

const styles = StyleSheet.create({
  card: {padding: spacing, ...cardOutline},
  row: {flexDirection: 'row', paddingBottom: spacing},
  area: {width: AREA, height: AREA, marginRight: spacing, padding: halfSpacing, borderRadius: borderRadius.normal},
  picture: {flex: 1},
  mark: {position: 'absolute', top: (AREA - MARK) / 2, left: (AREA - MARK) / 2, width: MARK, height: MARK},
  content: {flex: 1, gap: quarterSpacing},
  pills: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: halfSpacing},
  footer: {flexDirection: 'row', alignItems: 'center', gap: halfSpacing},
  button: {flex: 1},
  earned: {
    flexDirection: 'row',
    justifyContent: 'center',
    padding: halfSpacing,
    borderRadius: borderRadius.normal,
    backgroundColor: colors.paleGrey,
  },
})
