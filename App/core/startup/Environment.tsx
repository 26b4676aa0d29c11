/*
 * Draws a small coloured badge with the first letter of the environment in use, where a stored
 * switch wins over the build's own name.
 */
import {StyleSheet, Text, View} from 'react-native'
import {BANANA, CHERRY, type EnvironmentName, MANGO, PRODUCTION, QA, STAGING, TEST} from '@/core/config/environments'
import {DEVELOPMENT_ENV_KEY, storage} from '@/core/storage/storage'
import {hasIOSNotch} from '@/platform/checks'
import {metrics} from '@/ui/theme/metrics'

const COLOURS: Partial<Record<string, string>> = {
  [STAGING]: 'orange',
  [QA]: 'black',
  [TEST]: 'purple',
  [PRODUCTION]: 'red',
  [MANGO]: 'mediumvioletred',
  [CHERRY]: 'deepskyblue',
  [BANANA]: 'pink',
}

/** Tells testers which environment the app talks to. The public never sees it. */
export function Environment({env}: {env: EnvironmentName}) {
  // This tests the build, not the switch, and comes before the switch is read, so no stored value
  // can bring the badge into a production build.
  if (env === PRODUCTION) return null
  // With `||` an empty stored value falls back to the build's name too. A staging build with
  // "mango" stored gets an M on mediumvioletred; a name missing from COLOURS gets green.
  const shown = storage.getString(DEVELOPMENT_ENV_KEY) || env
  return (
    <View style={[styles.badge, {backgroundColor: COLOURS[shown] ?? 'green'}]}>
      <Text style={styles.letter}>{shown.charAt(0).toUpperCase()}</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    left: 4,
    bottom: hasIOSNotch() ? 42 : 56,
    width: 16,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    pointerEvents: 'none',
  },
  letter: {fontSize: 12, fontWeight: 'bold', color: metrics.colors.white},
})
