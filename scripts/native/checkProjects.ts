// Makes the native projects in a copy of the repo, as for the stores, and compares them with what the packages need.
import assert from 'node:assert/strict'
import { execFile } from 'node:child_process'
import {
  cpSync,
  existsSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  realpathSync,
  rmSync,
  symlinkSync,
  writeFileSync,
} from 'node:fs'
import { tmpdir } from 'node:os'
import path from 'node:path'
import { test } from 'node:test'
import { promisify } from 'node:util'
import { IOSConfig } from 'expo/config-plugins'
import { findLocaleFacts, localeCodes, LocaleToShortMap } from 'app/i18n/locale'
import { quiet, root } from '../run.mjs'

type System = 'android' | 'ios'

/** With all services, since most config plugins belong to one: see docs/build-settings.md. */
const services = {
  LINK_HOSTS: 'www.example.com,example.app.link',
  ANDROID_FIREBASE_FILE: './google-services.json',
  IOS_FIREBASE_FILE: './GoogleService-Info.plist',
  BRANCH_KEY: 'key',
  INTERCOM_APP_ID: 'id',
  INTERCOM_ANDROID_KEY: 'key',
  INTERCOM_IOS_KEY: 'key',
  SENTRY_ORG: 'organization',
  SENTRY_PROJECT: 'project',
  EXPO_PUBLIC_FACEBOOK_APP_ID: '1',
  EXPO_PUBLIC_FACEBOOK_CLIENT_TOKEN: 'token',
  EXPO_PUBLIC_GOOGLE_IOS_URL_SCHEME: 'com.googleusercontent.apps.id',
  EXPO_PUBLIC_ONE_SIGNAL_KEY_PROD: 'key',
  EXPO_PUBLIC_STRIPE_MERCHANT_ID: 'merchant.example',
}

/** Functions of iOS that need a text, where the packages that call them don't name it. */
const textsOfFunctions = {
  PHPhotoLibrary: 'NSPhotoLibraryUsageDescription',
  UIImageWriteToSavedPhotosAlbum: 'NSPhotoLibraryAddUsageDescription',
}

/** What packages ask for only in functions that the app doesn't call. */
const unused = [
  'NSCalendarsWriteOnlyAccessUsageDescription',
  'ACCESS_BACKGROUND_LOCATION',
  'ACTIVITY_RECOGNITION',
  'FOREGROUND_SERVICE',
  'FOREGROUND_SERVICE_LOCATION',
  'READ_CALENDAR',
  'READ_EXTERNAL_STORAGE',
  'RECORD_AUDIO',
  'WRITE_CALENDAR',
  'WRITE_SETTINGS',
]

/** Native modules that the app uses on one system only. */
const modulesOfOne: Record<string, System | undefined> = {
  Downloads: 'android',
  ExponentImagePicker: 'ios',
  ExpoTrackingTransparency: 'ios',
}

/** Packages with native code that the app uses on one system only. */
const packagesOfOne: Record<string, System | undefined> = {
  'expo-image-picker': 'ios',
  'expo-tracking-transparency': 'ios',
}

/** What stops the native build of these packages if their versions don't fit. */
const versionChecks = [
  'react-native-worklets/scripts/validate-react-native-version.js',
  'react-native-reanimated/scripts/validate-react-native-version.js',
  'react-native-reanimated/scripts/validate-worklets-build.js',
]

const copy = realpathSync(mkdtempSync(path.join(tmpdir(), 'native-projects-')))
const read = (...names: string[]) => readFileSync(path.join(copy, ...names), 'utf8')

async function runExpo(program: string, ...args: string[]) {
  const file = path.join(root, 'node_modules/expo/bin', program)
  const env = { ...process.env, ...quiet, ...services }
  return (await promisify(execFile)(process.execPath, [file, ...args], { cwd: copy, env })).stdout
}

async function makeProjects() {
  const left = ['.cache', '.expo', '.git', 'android', 'dist', 'ios', 'node_modules']
  for (const name of readdirSync(root).filter((name) => !left.includes(name))) {
    cpSync(path.join(root, name), path.join(copy, name), { recursive: true })
  }
  symlinkSync(path.join(root, 'node_modules'), path.join(copy, 'node_modules'))
  writeFileSync(path.join(copy, services.ANDROID_FIREBASE_FILE), '{}')
  writeFileSync(path.join(copy, services.IOS_FIREBASE_FILE), '<plist><dict/></plist>')
  writeFileSync(path.join(copy, '.env'), 'APP_BUNDLE_ID=developers.own.app')
  await runExpo('cli', 'prebuild', '--no-install')
  const gradle = read('android/app/build.gradle')
  assert.doesNotMatch(gradle, /developers\.own/, 'npm test uses a .env file: see scripts/run.mjs')
  const project = readFileSync(IOSConfig.Paths.getPBXProjectPath(copy), 'utf8')
  const versions = new Set(project.match(/IPHONEOS_DEPLOYMENT_TARGET = .+/g))
  assert.equal(versions.size, 1, 'See iPhoneDeploymentTarget in app.config.ts')
}

/** The folders with the native code of the packages that a build for this system contains. */
async function findLinkedFolders(system: System) {
  const folders = new Set<string>()
  const commands = [
    ['resolve', '--platform', system === 'ios' ? 'apple' : system],
    ['react-native-config', '--platform', system],
  ]
  for (const command of commands) {
    JSON.parse(await runExpo('autolinking', ...command, '--json'), (key, value) => {
      if (key === 'sourceDir' || key === 'podspecDir') folders.add(value)
      if (key === 'podspecPath') folders.add(path.dirname(value))
      return value
    })
  }
  // The generated project itself is no package.
  folders.delete(path.join(copy, 'android'))
  return [...folders]
}

/** The native source files, by name, in these folders. */
function readNativeSources(folders: string[], system: System) {
  const types = system === 'ios' ? /\.(swift|mm?|h)$/ : /\.(kt|java|xml)$/
  const files = folders.flatMap((folder) =>
    readdirSync(folder, { recursive: true, encoding: 'utf8' })
      .filter((name) => types.test(name))
      .map((name) => path.join(folder, name)),
  )
  return new Map(files.map((file) => [path.relative(root, file), readFileSync(file, 'utf8')]))
}

/** What the packages ask for, and a file that does so. */
const findAsked = (sources: Map<string, string>, pattern: RegExp) =>
  new Map(
    [...sources].flatMap(([file, code]) =>
      [...code.matchAll(pattern)].map(([, name]) => [name, file] as const),
    ),
  )

/** iOS ends an app that uses the camera, the photos and so on without a text for its question to the user. */
function* findMissingTexts(sources: Map<string, string>) {
  const asked = findAsked(sources, /"(NS\w+UsageDescription)"/g)
  for (const [name, text] of Object.entries(textsOfFunctions)) {
    const file = findAsked(sources, new RegExp(`\\b(${name})\\b`, 'g')).get(name)
    if (file) asked.set(text, file)
  }
  const finished = localeCodes.filter((code) => !findLocaleFacts(code)?.isUnfinished)
  const languages = new Set(finished.map((code) => LocaleToShortMap[code]))
  const files = [...languages].map((language) => `Supporting/${language}.lproj/InfoPlist.strings`)
  // It has the app's name, which a fork changes.
  const project = path.relative(copy, IOSConfig.Paths.getSourceRoot(copy))
  for (const [text, source] of asked) {
    if (unused.includes(text)) continue
    for (const file of ['Info.plist', ...files]) {
      if (read(project, file).includes(text)) continue
      yield `iOS: ${file} lacks ${text} (scripts/native/permissionTexts.json), which ${source} needs`
    }
  }
}

/** Android refuses a permission without asking the user if the app's manifest doesn't name it. */
function* findWrongPermissions(sources: Map<string, string>) {
  const manifest = read('android/app/src/main/AndroidManifest.xml')
  const named = /<uses-permission[^>]+"android\.permission\.(\w+)"/g
  const granted = new Set(findAsked(new Map([...sources, ['', manifest]]), named).keys())
  for (const [, name] of manifest.matchAll(/"android\.permission\.(\w+)" tools:node="remove"/g)) {
    granted.delete(name)
  }
  for (const [name, source] of findAsked(
    sources,
    /(?:Manifest|android)\.permission\.([A-Z_]+)\b/g,
  )) {
    const isUnused = unused.includes(name)
    if (granted.has(name) !== isUnused) continue
    yield isUnused
      ? `Android: the app asks for ${name} and doesn't use it: add it to blockedPermissions in app.config.ts`
      : `Android: the app lacks the permission ${name} (app.config.ts), which ${source} needs`
  }
}

/** The app gets no error if such a module is missing: it takes it for a build without it. */
function* findMissingModules(sources: Map<string, string>, system: System) {
  const folder = path.join(root, 'app')
  const files = readdirSync(folder, { recursive: true, encoding: 'utf8' })
  const linked = findAsked(sources, /\bName\("(\w+)"\)/g)
  for (const file of files.filter((name) => /\.tsx?$/.test(name))) {
    const code = readFileSync(path.join(folder, file), 'utf8')
    for (const [, name] of code.matchAll(/requireOptionalNativeModule<\w+>\('(\w+)'\)/g)) {
      if (linked.has(name) || (modulesOfOne[name] ?? system) !== system) continue
      yield `${system}: no package has the native module ${name} of app/${file}: see expo.autolinking in package.json`
    }
  }
}

/** Without its native code, a package throws an error or does nothing, and only on phones. */
function* findUnlinkedPackages(linked: string[], system: System) {
  const { dependencies } = JSON.parse(read('package.json'))
  const folders = system === 'ios' ? ['ios', 'apple'] : ['android']
  // All packages of Expo need the first.
  for (const name of ['expo-modules-core', ...Object.keys(dependencies)]) {
    const folder = path.join(root, 'node_modules', name, path.sep)
    const isNative = folders.some((native) => existsSync(path.join(folder, native)))
    if (!isNative || (packagesOfOne[name] ?? system) !== system) continue
    if (linked.some((each) => path.join(each, path.sep).startsWith(folder))) continue
    yield `${system}: ${name} is not linked: see react-native.config.js, and expo.autolinking in package.json`
  }
}

test('the versions of the packages for animations fit', async () => {
  const reactNative = path.join(root, 'node_modules/react-native/package.json')
  const { version } = JSON.parse(readFileSync(reactNative, 'utf8'))
  for (const script of versionChecks) {
    await promisify(execFile)(process.execPath, [path.join(root, 'node_modules', script), version])
  }
})

test('the native projects can be made, and have what the packages need', async () => {
  try {
    await makeProjects()
    const linkedOnAndroid = await findLinkedFolders('android')
    const linkedOnIos = await findLinkedFolders('ios')
    const android = readNativeSources(linkedOnAndroid, 'android')
    const ios = readNativeSources(linkedOnIos, 'ios')
    assert.deepEqual(
      [
        ...findMissingTexts(ios),
        ...findWrongPermissions(android),
        ...findUnlinkedPackages(linkedOnIos, 'ios'),
        ...findUnlinkedPackages(linkedOnAndroid, 'android'),
        ...findMissingModules(ios, 'ios'),
        ...findMissingModules(android, 'android'),
      ],
      [],
    )
  } finally {
    rmSync(copy, { recursive: true })
  }
})
