import type {ExpoConfig} from 'expo/config'
import {version} from './package.json'

const config: ExpoConfig = {
  name: 'Tavo',
  slug: 'tavo',
  scheme: 'tavo',
  version,
  platforms: ['ios', 'android', 'web'],
  web: {bundler: 'metro', output: 'single'},
}

export default config
