const preset = require('jest-expo/jest-preset')
const {applySettings} = require('./tools/lib/appSettings.ts')

/** Packages that give React Native their module form, which Node cannot require as it is. */
const MODULES = 'react-redux|@noble|cookie/|content-disposition|supercluster|kdbush'

module.exports = {
  preset: 'jest-expo',
  // Animations run on the one thread that tests have.
  resolver: 'react-native-reanimated/jest/resolver',
  moduleNameMapper: {'^\\./environment\\.json$': applySettings('development')},
  setupFiles: ['./jest.setup.ts'],
  // Freeing a worker's memory takes longer than the usual half a second, which jest would report as a leak.
  workerGracefulExitTimeout: 10_000,
  // A busy machine is no fault of the test.
  testTimeout: 20_000,
  testMatch: ['<rootDir>/{App,web,service,tools}/**/*.test.{ts,tsx}'],
  transformIgnorePatterns: preset.transformIgnorePatterns.map((pattern) => pattern.replace('(?!', `(?!${MODULES}|`)),
}
