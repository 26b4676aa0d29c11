/*
 * A pill button with a tray that it opens and closes by itself; the only state here is whether the
 * tray is visible. The choices come in as children and their state stays with the parent, which
 * hears of two moments: the opening, and the submission. Closing the tray in another way calls
 * neither of its callbacks.
 */
import {type ReactNode, useState} from 'react'
import {Pressable, StyleSheet} from 'react-native'
import {Image} from '@/ui/Image'
import {DROPDOWN_ARROW_DARK, DROPDOWN_ARROW_WHITE} from '@/ui/images'
import {Text} from '@/ui/Text'
import {TrayOverlay} from '@/ui/TrayOverlay'
import {metrics} from '@/ui/theme/metrics'
import {theme} from '@/ui/theme/theme'

interface OverlayDropdownSelectProps {
  /** What the pill says. */
  label: string
  /** Above the choices. */
  header: string
  /** Of the button that applies them. */
  button: string
  /**
   * Called without arguments after the tray was told to close; the parent has to know itself what
   * was chosen.
   */
  apply: () => void
  /**
   * Called at each opening, before the tray is shown, so the parent can start to load what is
   * missing. Nothing waits for it.
   */
  onOpen: () => void
  /** Something has been chosen. */
  isSet: boolean
  /**
   * Stands inside the tray, and is handed over whether the tray is visible or not.
   */
  children: ReactNode
}

/** A pill that tells what is chosen, and opens a tray with the choices. */
export function OverlayDropdownSelect(props: OverlayDropdownSelectProps) {
  const {label, header, button, apply, onOpen, isSet, children} = props
  const [visible, setVisible] = useState(false)
  const hide = () => setVisible(false)
  // Gives the text colour in both states, but the background only for the inactive pill; the
  // active one takes its background from the theme.
  const look = isSet ? metrics.filters.active : metrics.filters.inactive
  const submit = () => {
    hide()
    apply()
  }
  const open = () => {
    onOpen()
    setVisible(true)
  }
  // A screen reader hears the header as well once something is set: with the header "Category" and
  // the label "Music" it is "Category: Music". Otherwise the label stands alone.
  return (
    <>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={isSet ? `${header}: ${label}` : label}
        aria-haspopup="dialog"
        aria-expanded={visible}
        onPress={open}
        style={[styles.pill, {backgroundColor: isSet ? theme.chipActiveBackground : look.background}]}
      >
        <Text size="small" weight="medium" hexColor={look.text} numberOfLines={1}>
          {label}
        </Text>
        <Image source={isSet ? DROPDOWN_ARROW_WHITE : DROPDOWN_ARROW_DARK} resizeMode="contain" style={styles.arrow} />
      </Pressable>
      <TrayOverlay visible={visible} toggle={hide} submit={submit} header={header} button={button}>
        {children}
      </TrayOverlay>
    </>
  )
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: metrics.halfSpacing,
    height: 32,
    marginLeft: metrics.halfSpacing,
    paddingHorizontal: metrics.threeQuarterSpacing,
    borderRadius: metrics.borderRadius.xxlarge,
  },
  arrow: {width: 10, height: 10},
})
