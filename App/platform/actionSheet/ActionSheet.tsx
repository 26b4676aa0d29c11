/*
 * Draws a request for a choice as a modal with two panels: the choices, which can scroll, and the
 * way out below them. Every way of closing goes through choose, which first reports that the sheet
 * is done and then runs the handler of the chosen option. The component keeps no state of its own,
 * so taking the sheet off the screen is up to whoever passes onDone.
 */
import {Pressable, ScrollView, StyleSheet, useWindowDimensions, View} from 'react-native'
import {t} from '@/core/i18n/t'
import {ringInside} from '@/ui/focusRing'
import {useWindowInsets} from '@/ui/SafeArea'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'
import {PlatformModal} from '../modal'
import type {ActionSheetOption, ActionSheetRequest} from './types'

function Option({option, onPress}: {option: ActionSheetOption; onPress: () => void}) {
  return (
    <Pressable
      {...ringInside}
      accessibilityRole="button"
      onPress={onPress}
      style={({pressed}) => [styles.option, pressed && styles.pressed]}
    >
      <Text
        align="center"
        weight={option.cancel ? 'medium' : 'family'}
        hexColor={option.destructive ? colors.system.errorBackground : colors.core.primary}
      >
        {option.label}
      </Text>
    </Pressable>
  )
}

/** A sheet of choices at the bottom of the screen, or in the middle of a wide window. The way out always stands below them. */
export function ActionSheet({request, onDone}: {request: ActionSheetRequest; onDone: () => void}) {
  const {title, message, options} = request
  // Only the first option marked cancel becomes the way out; the list skips it by identity, and a
  // second one would stay among the choices. The entry made up here has no onPress, so choosing it
  // just closes the sheet.
  const cancel = options.find((option) => option.cancel) ?? {label: t('components.actionSheet.cancel'), cancel: true}
  const isWide = useWindowDimensions().width > metrics.widescreen.minWidth
  const {bottom} = useWindowInsets()
  const choose = (option: ActionSheetOption) => {
    // Comes first so that a handler that asks for another sheet is not followed by the onDone of
    // this one.
    onDone()
    option.onPress?.()
  }
  // The back button and a press beside the panels both count as the cancel option and run its
  // onPress, if it has one. The pressable backdrop is hidden from screen readers and the tab
  // order, since the cancel button does the same.
  return (
    <PlatformModal
      visible
      transparent
      animationType="fade"
      accessibilityLabel={title}
      onRequestClose={() => choose(cancel)}
    >
      <View style={[styles.screen, {paddingBottom: metrics.spacing + bottom}, isWide && styles.centred]}>
        <Pressable
          aria-hidden
          importantForAccessibility="no-hide-descendants"
          tabIndex={-1}
          style={StyleSheet.absoluteFill}
          onPress={() => choose(cancel)}
        />
        <View style={[styles.panel, styles.shrinking]}>
          <ScrollView style={styles.options}>
            {title || message ? (
              <View style={styles.heading}>
                {title ? (
                  <Text align="center" size="small" weight="medium" color="grey">
                    {title}
                  </Text>
                ) : null}
                {message ? (
                  <Text align="center" size="small" color="grey">
                    {message}
                  </Text>
                ) : null}
              </View>
            ) : null}
            {options.map((option) =>
              option === cancel ? null : <Option key={option.label} option={option} onPress={() => choose(option)} />,
            )}
          </ScrollView>
        </View>
        <View style={styles.panel}>
          <Option option={cancel} onPress={() => choose(cancel)} />
        </View>
      </View>
    </PlatformModal>
  )
}

/**
 * Later styles win, so centred replaces the flex-end of screen. A panel fills a narrow window up
 * to the padding and stops growing at 480.
 */
const styles = StyleSheet.create({
  screen: {
    flex: 1,
    justifyContent: 'flex-end',
    gap: metrics.halfSpacing,
    padding: metrics.spacing,
    paddingTop: metrics.tripleSpacing,
    backgroundColor: metrics.colors.backdrop.light,
  },
  centred: {justifyContent: 'center'},
  panel: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: 480,
    overflow: 'hidden',
    borderRadius: metrics.borderRadius.large,
    backgroundColor: metrics.colors.white,
  },
  // On a phone on its side only the choices give way, never the way out.
  shrinking: {flexShrink: 1},
  heading: {
    gap: metrics.quarterSpacing,
    padding: metrics.spacing,
    borderBottomWidth: 1,
    borderBottomColor: metrics.colors.lighterGrey,
  },
  options: {flexGrow: 0},
  option: {minHeight: 52, justifyContent: 'center', paddingVertical: 12, paddingHorizontal: metrics.spacing},
  pressed: {backgroundColor: colors.tonal.paleLilac_50},
})
