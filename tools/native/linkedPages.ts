import {LINK_PATHS} from '../../App/navigation/linkPaths.ts'
import type {BuildSettings} from './buildSettings.ts'

const {ARTICLES, CONVERSATIONS, USERS, LOGIN, ...pages} = LINK_PATHS

/** The pages of the web site that the phone apps have, too. A "*" stands for an id or a token. */
export const linkedPages = [
  ...[ARTICLES, CONVERSATIONS, USERS, LOGIN].map((path) => `/${path}/*`),
  ...Object.values(pages).map((path) => `/${path.replace(/:\w+/g, '*')}`),
]

/**
 * The files by which the web site says that the phone apps are its own, by address. Without them phones open its links
 * in the browser. One whose setting is missing is left out.
 */
export function appStatements({ANDROID_APP_ID, APPLE_TEAM_ID, ANDROID_KEY_FINGERPRINTS}: BuildSettings) {
  const statements: Record<string, object> = {}
  if (APPLE_TEAM_ID) {
    const components = linkedPages.map((page) => ({'/': page}))
    statements['/.well-known/apple-app-site-association'] = {
      applinks: {details: [{appIDs: [`${APPLE_TEAM_ID}.${ANDROID_APP_ID}`], components}]},
    }
  }
  if (ANDROID_KEY_FINGERPRINTS) {
    const app = {namespace: 'android_app', package_name: ANDROID_APP_ID}
    statements['/.well-known/assetlinks.json'] = [
      {
        relation: ['delegate_permission/common.handle_all_urls'],
        target: {...app, sha256_cert_fingerprints: ANDROID_KEY_FINGERPRINTS.split(/[\s,]+/)},
      },
    ]
  }
  return statements
}
