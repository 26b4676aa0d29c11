// npm run build [environment]: the web app, ready for web/serve.ts.
import {buildWeb} from './lib/buildWeb.ts'

const WEB_ROOT = 'dist/web'
const environment = process.argv[2] ?? 'production'

await buildWeb(environment, WEB_ROOT)
console.log(`The web app for ${environment} is in ${WEB_ROOT}.`)
