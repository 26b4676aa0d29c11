/*
 * Draws one alert as a card in a modal and turns each way of leaving it into one answer. A pressed
 * button and a close request both go through the same function, which tells the owner and then
 * runs the handler of the button, if there is one. Which button stands out and which one answers a
 * close request follow from the styles and the number of buttons.
 */
import {ScrollView, View} from 'react-native'
import {t} from '@/core/i18n/t'
import {Button} from '@/ui/Button'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'
import {PlatformModal} from '../modal'
import {dialogStyles as styles} from './dialogStyles'
import type {AlertButton} from './types'

export interface OpenAlert {
  title: string
  message?: string
  buttons: readonly AlertButton[]
}

/** The alert of the web app. Escape answers as the cancel button does, or just closes it. */
export function AlertDialog({alert, onDone}: {alert: OpenAlert; onDone: () => void}) {
  const {title, message, buttons} = alert
  // The owner hears first, so a handler that throws cannot leave the alert open, and one that
  // raises another alert does so when this one is already done.
  const answer = (button?: AlertButton) => {
    onDone()
    button?.onPress?.()
  }
  // An empty list would leave nothing to press, so one button without a handler takes its place.
  const shown: readonly AlertButton[] = buttons.length ? buttons : [{text: t('components.webAlert.close')}]
  // For Delete and Keep, with Keep as cancel, this is Delete. A lone cancel button leaves it
  // undefined, and no button is primary.
  const main = shown.findLast(({style}) => style !== 'cancel')
  // For Yes and No without a cancel style this is undefined: closing then runs no handler, as
  // either would be an answer the user did not give.
  const dismissal = shown.find(({style}) => style === 'cancel') ?? (shown.length === 1 ? shown[0] : undefined)

  return (
    <PlatformModal
      visible
      transparent
      accessibilityLabel={[title, message].filter(Boolean).join('. ')}
      onRequestClose={() => answer(dismissal)}
    >
      <View style={styles.backdrop}>
        <View style={styles.card}>
          <ScrollView style={styles.words}>
            {title ? (
              <Text size="medium" weight="medium">
                {title}
              </Text>
            ) : null}
            {message ? (
              <Text color="darkGrey" style={title ? {marginTop: metrics.halfSpacing} : undefined}>
                {message}
              </Text>
            ) : null}
          </ScrollView>
          <View style={[styles.buttons, shown.length > 2 && styles.stacked]}>
            {shown.map((button, index) => (
              <Button
                // biome-ignore lint/suspicious/noArrayIndexKey: the buttons of an open alert never change.
                key={index}
                size="small"
                variant={button === main ? 'primary' : 'secondary'}
                style={
                  button.style === 'destructive' && button === main
                    ? {backgroundColor: colors.system.errorBackground}
                    : undefined
                }
                onPress={() => answer(button)}
              >
                {button.text ?? t('components.webAlert.close')}
              </Button>
            ))}
          </View>
        </View>
      </View>
    </PlatformModal>
  )
}
