// npm run build [environment]: the web app, ready for web/serve.ts.
import {buildWeb, WEB_ROOT} from './lib/buildWeb.ts'

await buildWeb(process.argv[2] ?? 'production')
console.log(`The web app is in ${WEB_ROOT}.`)
