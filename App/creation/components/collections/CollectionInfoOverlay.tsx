/*
 * Pairs an information icon with a tray that explains the collection slots. Whether the tray is
 * open is local state, so it is forgotten when the component unmounts. The icon flips that state,
 * while the tray's own ways out set it to false.
 */
import {useState} from 'react'
import {StyleSheet} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {Image} from '@/ui/Image'
import {INFORMATION} from '@/ui/images'
import {Layout} from '@/ui/Layout'
import {Pressable} from '@/ui/Pressable'
import {Text} from '@/ui/Text'
import {TrayOverlay} from '@/ui/TrayOverlay'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'

/** Explains when slots come and go. */
export function CollectionInfoOverlay() {
  const t = useTexts('components.chooseCollection.infoOverlay')
  const [visible, setVisible] = useState(false)
  // Serves as both `toggle` and `submit` of the tray, since confirming has nothing to save and
  // merely closes it.
  const hide = () => setVisible(false)
  return (
    <>
      <Pressable
        accessibilityLabel={t('iconAccessibilityLabel')}
        onPress={() => setVisible(!visible)}
        style={styles.icon}
      >
        <Image source={INFORMATION} tintColor={colors.base.greyDark} style={styles.picture} />
      </Pressable>
      <TrayOverlay visible={visible} hideBorders showClose button={t('gotItButton')} toggle={hide} submit={hide}>
        <Layout.Padded>
          <Text size="large" weight="medium" paragraph>
            {t('title')}
          </Text>
          <Text>{t('description')}</Text>
        </Layout.Padded>
      </TrayOverlay>
    </>
  )
}

/**
 * Used for width and height alike, which keeps the icon square.
 */
const SIZE = metrics.oneAndAHalfSpacing
const styles = StyleSheet.create({
  icon: {alignSelf: 'flex-start', margin: metrics.spacing},
  picture: {width: SIZE, height: SIZE},
})
