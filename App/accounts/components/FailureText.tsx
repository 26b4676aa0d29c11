import {View} from 'react-native'
import {Text, type TextProps} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'

interface FailureTextProps extends Pick<TextProps, 'align'> {
  /** Without one nothing shows. */
  text: string | null
}

/** Why the last request failed, read out as soon as it shows. */
export const FailureText = ({text, align}: FailureTextProps) => (
  <View accessibilityLiveRegion="polite">
    {text ? (
      <Text paragraph align={align} hexColor={colors.system.errorBackground}>
        {text}
      </Text>
    ) : null}
  </View>
)
