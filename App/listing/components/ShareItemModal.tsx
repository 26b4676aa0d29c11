/*
 * Lays out a page with a heading and two blocks of the same build, divided by a line and an icon.
 * Both blocks are drawn by Way and differ in their texts and in the handler they get. What sharing
 * means is left to the parent, which passes the two handlers in.
 */
import {ScrollView, StyleSheet, View} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {goBack} from '@/navigation/redirects/redirect'
import {Button} from '@/ui/Button'
import {CloseButton} from '@/ui/CloseButton'
import {Image} from '@/ui/Image'
import {ARROW_RIGHT, CLOSE_BLACK, NEXT_DOOR_ICON} from '@/ui/images'
import {SafeArea} from '@/ui/SafeArea'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'

interface WayProps {
  title: string
  body: string
  button: string
  onPress: () => void
}

/**
 * Uses styles from further down, which works because it first runs on a render, when the whole
 * module has been evaluated.
 */
const Way = ({title, body, button, onPress}: WayProps) => (
  <View style={styles.way}>
    <Text size="medium" weight="medium" align="center">
      {title}
    </Text>
    <Text align="center" color="darkGrey">
      {body}
    </Text>
    <Button
      alignSelf="center"
      rightContent={<Image source={ARROW_RIGHT} resizeMode="contain" style={styles.arrow} />}
      onPress={onPress}
      style={styles.button}
    >
      {button}
    </Button>
  </View>
)

/**
 * Neither handler is followed by a step back: the page closes itself only through its close
 * button, so a parent that wants it gone after a choice must see to that.
 */
interface ShareItemModalProps {
  handleShareBtnPress: () => void
  handleNextdoorBtnPress: () => void
}

/** Offers two ways of sharing something: with friends, and with the neighbourhood network. */
export function ShareItemModal({handleShareBtnPress, handleNextdoorBtnPress}: ShareItemModalProps) {
  const t = useTexts('components.shareItemModal')
  return (
    <SafeArea edges={['bottom']} style={styles.page}>
      <CloseButton type={CLOSE_BLACK} onPress={() => goBack()} />
      <ScrollView contentContainerStyle={styles.content}>
        <Text accessibilityRole="header" size="xlarge" weight="medium" color="black" align="center">
          {t('header')}
        </Text>
        <Way title={t('title')} body={t('body')} button={t('button')} onPress={handleShareBtnPress} />
        <View style={styles.line} />
        <Image source={NEXT_DOOR_ICON} style={styles.icon} />
        <Way
          title={t('nextdoor.title')}
          body={t('nextdoor.body')}
          button={t('nextdoor.button')}
          onPress={handleNextdoorBtnPress}
        />
      </ScrollView>
    </SafeArea>
  )
}

const {spacing, halfSpacing, oneAndAHalfSpacing, widescreen} = metrics

/**
 * flexGrow lets short content fill the page while longer content still scrolls. Full width with a
 * maximum keeps a centred column on wide windows: with a limit of 768, a window of 1200 would
 * leave 216 on either side.
 */
const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: colors.tonal.paleLilac_50},
  content: {
    flexGrow: 1,
    alignItems: 'center',
    alignSelf: 'center',
    width: '100%',
    maxWidth: widescreen.minWidth,
    gap: oneAndAHalfSpacing,
    paddingTop: 50,
    paddingHorizontal: spacing,
    paddingBottom: oneAndAHalfSpacing,
  },
  way: {alignItems: 'center', gap: halfSpacing},
  button: {marginTop: halfSpacing},
  arrow: {width: 22, height: 22},
  line: {alignSelf: 'stretch', height: 1, backgroundColor: colors.tonal.darkLilac},
  icon: {width: 48, height: 48},
})
