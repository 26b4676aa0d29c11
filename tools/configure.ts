// Chooses the environment that the phone projects are made and built for: npx node tools/configure.ts [environment]
import {chooseSettings} from './lib/appSettings.ts'

const environment = process.argv[2] ?? process.env.TAVO_ENV ?? 'development'
chooseSettings(environment)
console.log(`Configured for ${environment}.`)
