import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {Image, type ImageSourcePropType} from '@/ui/Image'
import {Text} from '@/ui/Text'
import {TrayOverlay} from '@/ui/TrayOverlay'
import {metrics} from '@/ui/theme/metrics'

interface BottomSheetProps {
  visible: boolean
  /** The user has closed the sheet; its owner now sets `visible` to false. */
  toggle: () => void
  header?: string
  children?: ReactNode
  /** The label of the footer button; without it there is none. */
  buttonText?: string
  onButtonPress?: () => void
  icon?: ImageSourcePropType
  iconSize?: number
}

/** A sheet that explains something: a picture, a heading and whatever the caller adds. */
export function BottomSheet(props: BottomSheetProps) {
  const {visible, toggle, header, children, buttonText, onButtonPress, icon, iconSize = 54} = props
  const square = {width: iconSize, height: iconSize}
  return (
    <TrayOverlay visible={visible} toggle={toggle} button={buttonText} submit={onButtonPress} hideBorders showClose>
      <View style={styles.column}>
        {icon ? (
          <Image source={icon} resizeMode="contain" style={[square, styles.icon]} />
        ) : (
          <View style={[square, styles.icon]} />
        )}
        <Text size="xlarge" weight="medium" align="center" style={styles.heading}>
          {header}
        </Text>
        {children}
      </View>
    </TrayOverlay>
  )
}

const styles = StyleSheet.create({
  column: {alignItems: 'center', paddingTop: metrics.spacing, paddingHorizontal: metrics.spacing},
  icon: {marginBottom: metrics.halfSpacing},
  heading: {marginBottom: metrics.quarterSpacing},
})
