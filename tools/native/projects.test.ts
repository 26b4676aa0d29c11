/** @jest-environment node */
import {execFileSync} from 'node:child_process'
import {copyFileSync, globSync, mkdtempSync, readFileSync, rmSync, symlinkSync, writeFileSync} from 'node:fs'
import {tmpdir} from 'node:os'
import {join, resolve} from 'node:path'
import sharp from 'sharp'
import {colors} from '../../App/ui/theme/colors.ts'
import {dependencies} from '../../package.json'

/**
 * The native projects are generated in this throwaway folder, so any android and ios folders of
 * the checkout stay untouched.
 */
const project = mkdtempSync(join(tmpdir(), 'tavo-projects-'))
const read = (path: string) => readFileSync(join(project, path), 'utf8')
/**
 * Gives the first group of each match. The pattern needs its g flag, or matchAll throws.
 */
const found = (text: string, pattern: RegExp) => [...text.matchAll(pattern)].map(([, name = '']) => name)
const androidMain = 'android/app/src/main'

beforeAll(() => {
  for (const name of ['App', 'app.config.ts', 'config', 'node_modules', 'tools']) {
    symlinkSync(resolve(name), join(project, name))
  }
  // Copied where the others are linked: prebuild may edit package.json, and through a link that
  // would change the one of the checkout.
  copyFileSync('package.json', join(project, 'package.json'))
  writeFileSync(join(project, 'services.json'), '{}')
  writeFileSync(join(project, 'services.plist'), '<plist><dict/></plist>')
  // Both halves of each pair are needed, as outsideServices throws on one alone. The build number
  // comes back in the checks of build.gradle and Info.plist.
  const settings = {
    TAVO_BUILD_NUMBER: '2041',
    TAVO_GOOGLE_SERVICES_ANDROID: './services.json',
    TAVO_GOOGLE_SERVICES_IOS: './services.plist',
    TAVO_AIRSHIP_APP_KEY: 'key',
    TAVO_AIRSHIP_APP_SECRET: 'secret',
  }
  // The settings come after the inherited environment, so they win over values of the same name in
  // the shell that runs the tests.
  const env = {...process.env, ...settings, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1'}
  execFileSync(resolve('node_modules/.bin/expo'), ['prebuild', '--no-install'], {cwd: project, env, stdio: 'pipe'})
}, 180_000)

afterAll(() => rmSync(project, {recursive: true}))

/** The names of the permissions that the app's code gives to the system. */
const asked = (system: 'ANDROID' | 'IOS') =>
  globSync('App/**/*.{ts,tsx}')
    .map((file) => readFileSync(file, 'utf8'))
    .filter((code) => code.includes("from 'react-native-permissions'"))
    .flatMap((code) => found(code, new RegExp(`\\b${system}\\.([A-Z_]+)`, 'g')))

test('Android knows of each permission that the app asks for', () => {
  // The Android build merges the manifests of libraries into that of the app, so a permission
  // declared by a direct dependency counts as declared.
  const libraries = Object.keys(dependencies).flatMap((name) =>
    globSync(`node_modules/${name}/android/src/main/AndroidManifest.xml`).map((file) => readFileSync(file, 'utf8')),
  )
  // The lookahead reads on to the end of the tag and skips entries marked for removal, which take
  // a permission away instead of declaring it.
  const declared = [read(`${androidMain}/AndroidManifest.xml`), ...libraries].flatMap((manifest) =>
    found(manifest, /<uses-permission\s+android:name="android\.permission\.(\w+)"(?![^>]*"remove")/g),
  )
  // Guards the next check, which would pass on an empty list if the search in the code stopped
  // finding anything.
  expect(asked('ANDROID')).toContain('CAMERA')
  expect(asked('ANDROID').filter((name) => !declared.includes(name))).toEqual([])
  // The store refuses apps that ask for all photos when the system's own picker would do.
  expect(declared).not.toContain('READ_MEDIA_IMAGES')
})

test('iOS gives a reason for each permission that the app asks for, and for no other', () => {
  const handlers = globSync('node_modules/react-native-permissions/ios/*/*.mm').map((file) =>
    readFileSync(file, 'utf8'),
  )
  // The keys are read from the native handlers of react-native-permissions. For CAMERA, the
  // handler holding "ios.permission.CAMERA" is searched for its usage keys; a name without a
  // handler adds none.
  const needed = asked('IOS').flatMap((name) => {
    const handler = handlers.find((code) => code.includes(`@"ios.permission.${name}"`)) ?? ''
    return found(handler, /@"(NS\w+UsageDescription)"/g)
  })
  const info = read('ios/Tavo/Info.plist')
  expect(needed).toContain('NSCameraUsageDescription')
  // Compares in both directions: a missing reason fails, and so does one that no permission in the
  // code calls for.
  expect(found(info, /<key>(NS\w+UsageDescription\w*)</g).sort()).toEqual(needed.sort())
  // This is the start of the stock sentence that Expo's plugins fill in when they are given no
  // text.
  expect(info).not.toContain('Allow $(PRODUCT_NAME)')
})

test('icon, launch screen, links and build number are ours', async () => {
  // Compares decoded pixels without transparency, because the generated icon is encoded anew and
  // its bytes may differ from the source.
  const pixels = (path: string) => sharp(path).removeAlpha().raw().toBuffer()
  const [icon = ''] = globSync(join(project, 'ios/Tavo/Images.xcassets/AppIcon.appiconset/*.png'))
  expect((await pixels(icon)).equals(await pixels('App/Assets/AppIcon.png'))).toBe(true)
  const {primary, primaryDark} = colors.core
  const androidColors = read(`${androidMain}/res/values/colors.xml`)
  expect(androidColors).toContain(`"iconBackground">${primary}<`)
  expect(androidColors).toContain(`"splashscreen_background">${primaryDark}<`)
  expect(read('ios/Tavo/SplashScreen.storyboard')).toContain('name="SplashScreenBackground"')

  const manifest = read(`${androidMain}/AndroidManifest.xml`)
  const info = read('ios/Tavo/Info.plist')
  for (const scheme of ['tavo', 'tavolab']) {
    expect(manifest).toContain(`<data android:scheme="${scheme}"/>`)
    expect(info).toContain(`<string>${scheme}</string>`)
  }
  // Android's pathPattern writes any run of characters as ".*", where linkedPages has a bare "*".
  expect(manifest).toContain('<data android:pathPattern="/articles/.*"/>')
  expect(read('android/app/build.gradle')).toContain('versionCode 2041')
  expect(info).toContain('<string>2041</string>')
})

test('pushes of the messaging service reach it before the one of Firebase', () => {
  // Only white space may stand between service, filter and action, so the priority is proven for
  // this very service and event.
  expect(read(`${androidMain}/AndroidManifest.xml`)).toMatch(
    /AirshipFirebaseMessagingService"[^>]*>\s*<intent-filter android:priority="1">\s*<action [^>]*MESSAGING_EVENT"/,
  )
})
