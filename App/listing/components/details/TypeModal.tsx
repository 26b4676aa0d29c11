/*
 * Shows a tray with two sections, one for people with a collection and one for those without. The
 * parent owns the visibility, and the tray hands its closing back through `toggle`.
 */
import {StyleSheet, View} from 'react-native'
import {useTranslator} from '@/core/i18n/t'
import {Image, type ImageSourcePropType} from '@/ui/Image'
import {COLLECTION_WITH_DARK, COLLECTION_WITHOUT_DARK} from '@/ui/images'
import {Text} from '@/ui/Text'
import {TrayOverlay} from '@/ui/TrayOverlay'
import {metrics} from '@/ui/theme/metrics'

/**
 * `type` completes two translation keys, one for the label and one for the description, so a
 * further kind needs texts in both places.
 */
function Section({type, icon}: {type: 'withCollection' | 'withoutCollection'; icon: ImageSourcePropType}) {
  const {t} = useTranslator()
  return (
    <View style={styles.section}>
      <Image source={icon} resizeMode="contain" style={styles.icon} />
      <View style={styles.text}>
        <Text weight="medium">{t(`global.article.collectionType.${type}.label`)}</Text>
        <Text size="small" color="darkGrey">
          {t(`components.articleTypeModal.${type}.description`)}
        </Text>
      </View>
    </View>
  )
}

/** Explains the two kinds of people who add listings. */
export const TypeModal = ({visible, toggle}: {visible: boolean; toggle: () => void}) => (
  <TrayOverlay visible={visible} toggle={toggle} showClose hideBorders>
    <View style={styles.sections}>
      <Section type="withCollection" icon={COLLECTION_WITH_DARK} />
      <Section type="withoutCollection" icon={COLLECTION_WITHOUT_DARK} />
    </View>
  </TrayOverlay>
)

/**
 * `flex: 1` gives the text the width left beside the 24-point icon, so a long description wraps
 * instead of running out of the row.
 */
const styles = StyleSheet.create({
  sections: {gap: metrics.oneAndAHalfSpacing, padding: metrics.oneAndAHalfSpacing},
  section: {flexDirection: 'row', gap: metrics.spacing},
  icon: {width: 24, height: 24},
  text: {flex: 1},
})
