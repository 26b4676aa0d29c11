/*
 * Shows a tray with a picture and a short text while the store's flag is set and the surrounding
 * screen has focus. Toggling the tray and pressing its button share one handler, which dispatches
 * an action instead of changing local state. The tray therefore goes away when the store's flag
 * turns false or focus is lost; nothing is kept here between renders.
 */
import {useIsFocused} from '@react-navigation/native'
import {StyleSheet, View} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {Image} from '@/ui/Image'
import {CHALLENGES_INTRODUCTION} from '@/ui/illustrations'
import {Text} from '@/ui/Text'
import {TrayOverlay} from '@/ui/TrayOverlay'
import {metrics} from '@/ui/theme/metrics'
import {readChallenges} from '../../state/challenge'
import {closeChallengesIntroduction} from '../../state/choices'

/** Presents goals to those who see them for the first time. */
export function IntroductionModal() {
  const t = useTexts('components.challenges.informationModal')
  const dispatch = useDispatch()
  // Who is already elsewhere must not be stopped there.
  const isInFront = useIsFocused()
  // The selector stands first so that its hook runs on every render; behind isInFront it would be
  // skipped without focus and break React's fixed order of hooks. Losing focus leaves the flag as
  // it is, so the tray can show again on return.
  const visible = useSelector((state) => readChallenges(state, 'showIntroduction')) && isInFront
  const close = () => void dispatch(closeChallengesIntroduction())
  return (
    <TrayOverlay visible={visible} toggle={close} submit={close} button={t('button')} hideBorders>
      <View style={styles.content}>
        <View style={styles.tag}>
          <Text size="xsmall" color="white" align="center">
            {t('new')}
          </Text>
        </View>
        <Text accessibilityRole="header" size="xlarge" weight="bold" color="darkGrey" align="center">
          {t('header')}
        </Text>
        <Image source={CHALLENGES_INTRODUCTION} style={styles.picture} />
        <Text color="grey" align="center">
          {t('body')}
        </Text>
      </View>
    </TrayOverlay>
  )
}

const {spacing, doubleSpacing, oneAndAHalfSpacing, quarterSpacing, borderRadius, colors} = metrics

const styles = StyleSheet.create({
  content: {
    alignItems: 'center',
    paddingTop: doubleSpacing,
    paddingHorizontal: oneAndAHalfSpacing,
    paddingBottom: spacing,
  },
  // White can be read on this red; on the lighter one of the theme it cannot.
  tag: {paddingHorizontal: quarterSpacing, borderRadius: borderRadius.normal, backgroundColor: colors.errorRed},
  picture: {width: 210, height: 183, marginTop: spacing, marginBottom: doubleSpacing},
})
