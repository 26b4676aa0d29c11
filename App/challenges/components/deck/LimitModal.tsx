/*
 * Warns in a tray when the store holds a limit above zero and the surrounding screen has focus.
 * That number comes from the store and goes back through the closing action, so no local state is
 * involved. Closing merely dismisses the warning, while the button dismisses it and then moves on
 * to the user's lists.
 */
import {useIsFocused} from '@react-navigation/native'
import {StyleSheet, View} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {redirectToChallengesLists} from '@/navigation/redirects/challenges'
import {Image} from '@/ui/Image'
import {LIMIT} from '@/ui/illustrations'
import {VICTORY_WHITE} from '@/ui/images'
import {Text} from '@/ui/Text'
import {TrayOverlay} from '@/ui/TrayOverlay'
import {metrics} from '@/ui/theme/metrics'
import {readChallenges} from '../../state/challenge'
import {hideIncompleteLimitWarning} from '../../state/choices'

/** Tells the user that their list is full, and leads there. */
export function LimitModal() {
  const t = useTexts('components.challenges.limitModal')
  const dispatch = useDispatch()
  // One number serves as switch and content: 0 keeps the tray shut, while 5 opens it and is passed
  // to the title as the limit.
  const limit = useSelector((state) => readChallenges(state, 'incompleteLimitWarning'))
  // A goal's own page lies above the deck, and each has one of these.
  const isInFront = useIsFocused()
  const close = () => void dispatch(hideIncompleteLimitWarning())
  return (
    <TrayOverlay
      visible={isInFront && limit > 0}
      toggle={close}
      button={t('button')}
      icon={<Image source={VICTORY_WHITE} style={styles.icon} />}
      submit={() => {
        // The warning is cleared before leaving. Losing focus only hides the tray, so a limit left
        // in the store would open it again on return.
        close()
        dispatch(redirectToChallengesLists())
      }}
      hideBorders
      showClose
    >
      <View style={styles.content}>
        <Image source={LIMIT} resizeMode="contain" style={styles.picture} />
        <Text color="darkGrey" align="center" style={styles.text}>
          {t('title', {limit})}
        </Text>
      </View>
    </TrayOverlay>
  )
}

const {spacing, doubleSpacing, oneAndAHalfSpacing, quarterSpacing} = metrics

const styles = StyleSheet.create({
  content: {alignItems: 'center', paddingVertical: spacing, paddingHorizontal: oneAndAHalfSpacing},
  picture: {width: 190, height: 150, marginTop: spacing, marginBottom: doubleSpacing},
  text: {marginTop: quarterSpacing, marginBottom: doubleSpacing},
  icon: {width: 24, height: 24},
})
