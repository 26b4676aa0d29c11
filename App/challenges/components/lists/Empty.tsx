/*
 * Fills an empty list with a picture, a heading and a text chosen by the list's status. For goals
 * still to do it adds a link to the offer, where new ones can be found; the completed list gets no
 * such link.
 */
import {StyleSheet, View} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {useDispatch} from '@/core/store/hooks'
import {redirectToChallengesStack} from '@/navigation/redirects/challenges'
import {Image} from '@/ui/Image'
import {CHALLENGES_COMPLETED_EMPTY, CHALLENGES_INCOMPLETE_EMPTY} from '@/ui/illustrations'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'
import type {ListedStatus} from '../../state/challenge'
import {challengeStatus} from '../../state/constants'

/**
 * Each entry is spread straight into the image, so its keys must be props of Image. A further
 * listed status would need an entry here.
 */
const pictures = {
  [challengeStatus.INCOMPLETE]: {source: CHALLENGES_INCOMPLETE_EMPTY, style: {width: 137, height: 126}},
  [challengeStatus.COMPLETED]: {source: CHALLENGES_COMPLETED_EMPTY, style: {width: 139, height: 130}},
}

/** Stands for the goals of a list that has none. */
export function Empty({status}: {status: ListedStatus}) {
  // The status value becomes part of the text keys, as in the header and body below, so changing
  // such a value means changing the texts with it.
  const t = useTexts('components.challenges.lists.empty')
  const dispatch = useDispatch()
  return (
    <View style={styles.column}>
      <Image {...pictures[status]} />
      <Text
        accessibilityRole="header"
        size="medium"
        weight="bold"
        color="darkGrey"
        align="center"
        style={styles.header}
      >
        {t(`${status}.header`)}
      </Text>
      <Text color="grey" align="center" paragraph>
        {t(`${status}.body`)}
      </Text>
      {status === challengeStatus.INCOMPLETE && (
        <Text
          weight="medium"
          hexColor={colors.core.primary}
          underline
          onPress={() => void dispatch(redirectToChallengesStack())}
        >
          {t('incomplete.browse')}
        </Text>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  column: {alignItems: 'center', paddingTop: metrics.tripleSpacing, paddingHorizontal: metrics.spacing},
  header: {marginTop: metrics.doubleSpacing},
})
