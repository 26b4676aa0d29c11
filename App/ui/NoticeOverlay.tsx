import {StyleSheet, View} from 'react-native'
import {Image, type ImageSourcePropType} from './Image'
import {Text} from './Text'
import {TrayOverlay} from './TrayOverlay'
import {metrics} from './theme/metrics'

interface NoticeOverlayProps {
  visible: boolean
  /** The user has closed it. */
  toggle: () => void
  title: string
  body: string
  buttonText: string
  overlay: ImageSourcePropType
}

/** A sheet with a picture that people should have read before they go on. */
export const NoticeOverlay = ({visible, toggle, title, body, buttonText, overlay}: NoticeOverlayProps) => (
  <TrayOverlay visible={visible} toggle={toggle} submit={toggle} button={buttonText} showClose hideBorders>
    <View style={styles.content}>
      <Text weight="bold" size="xlarge" align="center">
        {title}
      </Text>
      <Image source={overlay} resizeMode="contain" style={styles.picture} />
      <Text color="grey" align="center">
        {body}
      </Text>
    </View>
  </TrayOverlay>
)

const styles = StyleSheet.create({
  content: {
    alignItems: 'center',
    gap: metrics.spacing,
    paddingTop: metrics.oneAndAHalfSpacing,
    // Clear of the button that closes it.
    paddingHorizontal: metrics.tripleSpacing,
  },
  picture: {width: 260, height: 180},
})
