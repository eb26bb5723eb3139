// The rules of this project, mostly which folder may import which. General rules are in .oxlintrc.json, which oxlint
// checks within a second.
import parser from '@typescript-eslint/parser'
import { defineConfig } from 'eslint/config'

const forbidAtRuntime = (message, ...group) => ({ group, message, allowTypeImports: true })
const forbid = (message, ...group) => ({ group, message, allowTypeImports: false })
const imports = (files, ...patterns) => ({
  files,
  ignores: ['**/*.test.{ts,tsx}'],
  rules: { 'no-restricted-imports': ['error', { patterns: patterns.flat() }] },
})

const parent = forbidAtRuntime(
  "Use a path from the project root ('app/…') instead of '../'.",
  '../*',
)
const upward = forbidAtRuntime(
  'This folder must not import the session, the store, the navigator or a screen. Take what you need from them as a parameter or prop.',
  'app/session/**',
  'app/store/**',
  'app/navigation/**',
  'app/screens/**',
)
const services = forbid(
  'This folder must not import app/services. Move generic helpers to app/basics, and take anything else as a parameter.',
  'app/services/**',
)
const storeFolder = forbidAtRuntime(
  'Only App.tsx and tests may import app/store. Selectors for the user, the profile and the server settings are in app/session.',
  'app/store/**',
)
const back = {
  ...forbidAtRuntime(
    'Use app/platform/views/modal or backButton instead: they also handle the Back button of browsers.',
    'react-native',
  ),
  importNames: ['Modal', 'BackHandler'],
}
const touchable = {
  ...forbidAtRuntime(
    'Use app/platform/views/touchable instead: it also tells screen readers on phones that this is a button.',
    'react-native',
  ),
  importNames: ['TouchableOpacity'],
}
const sheets = forbidAtRuntime(
  'Use the components in app/components/sheets instead.',
  '@gorhom/bottom-sheet',
)
const sheetState = {
  ...forbidAtRuntime(
    'Only sheetPackageState.ts may use the private state of this package.',
    ...sheets.group,
  ),
  importNames: ['useBottomSheetInternal'],
}
const outside = [
  back,
  touchable,
  sheets,
  forbidAtRuntime(
    'Only app/platform may import the packages of external services and of the device. Use its modules instead.',
    '@sentry/*',
    '@segment/*',
    '@statsig/*',
    '@react-native-firebase/*',
    '@react-native-google-signin/*',
    '@intercom/*',
    '@stripe/*',
    'react-native-branch',
    'react-native-fbsdk-next',
    'react-native-image-picker',
    'react-native-onesignal',
    'react-native-credentials-manager',
    '@invertase/*',
    'react-native-maps',
    'react-native-webview',
    '@react-native-async-storage/*',
    'expo-secure-store',
    'expo-location',
    'expo-localization',
    'expo-application',
    'expo-device',
  ),
]
const outsideSheets = outside.filter((rule) => rule !== sheets)

// Each feature may import those before it.
const features = [
  'Surveys',
  'ListingCards',
  'ListingMap',
  'Auth',
  'Account',
  'HostCalendar',
  'NewBooking',
  'Search',
  'IdeasPages',
  'Listing',
  'Bookings',
  'ManageBooking',
  'EditListing',
  'Gallery',
  'UpdateBooking',
  'Boards',
  'CustomOffer',
  'BookingReceipt',
  'Messages',
  'Landing',
]
const aboveRecords = forbid(
  'app/records must not import a feature. Take what you need from it as a parameter.',
  'app/screens/**',
)
const featureRules = features.map((feature, place) => {
  const later = features.slice(place + 1).map((name) => `app/screens/${name}/**`)
  const above = forbid(
    `${feature} may only import features before it in the list in eslint.config.mjs. Move shared code to app/records, or let the other feature react to an action, a route or an event.`,
    ...later,
  )
  const inner = forbid(
    "Import only files at the top level of another feature's folder, not from its subfolders. Move shared code to the top level.",
    'app/screens/*/*/**',
    `!app/screens/${feature}/**`,
  )
  const common = [parent, outside, storeFolder, inner]
  return imports([`app/screens/${feature}/**`], ...common, later.length ? above : [])
})

const lookbehind = {
  selector: 'Literal[regex.pattern=/\\(\\?<[!=]/]',
  message:
    'Safari before 16.4 fails to load any file with a regex lookbehind. Include the preceding characters in the match instead.',
}
const syntax = (files, ...bans) => ({
  files,
  rules: { 'no-restricted-syntax': ['error', lookbehind, ...bans] },
})

const browserGlobals = [
  'window',
  'document',
  'navigator',
  'location',
  'history',
  'localStorage',
  'sessionStorage',
  'matchMedia',
  'getComputedStyle',
  'addEventListener',
  'Image',
  'IntersectionObserver',
  'MutationObserver',
  'ResizeObserver',
].map((name) => ({ name, message: 'Phones lack it. Use it only in a *.web.ts file.' }))
// Only *.web.ts files and tests import these.
const browserFiles = [
  'app/components/messages/VirtualizedPart.tsx',
  'app/platform/device/useAllowedPosition.ts',
  'app/platform/experiments/localValues.ts',
  'app/platform/links/{addToDownloads,pageStart}.ts',
  'app/platform/map/{baseMapLayer,browserMap,mapStyles}.ts',
  'app/platform/photos/chooseFiles.ts',
  'app/platform/storage/browserId.ts',
  'app/platform/views/restoreFocus.ts',
  'app/store/renderNavigator.tsx',
]

export default defineConfig([
  { ignores: ['**/*.json', 'node_modules', 'dist', '.expo', '.cache', 'android', 'ios'] },
  { files: ['**/*.{ts,tsx}'], languageOptions: { parser } },
  syntax(['app/**']),
  // With a plain `yield`, the result of an effect has no type.
  syntax(['app/**/*Workers.ts', 'app/**/*Saga.ts'], {
    selector: 'YieldExpression[delegate=false]',
    message: 'Use yield* with the effects of typed-redux-saga: the result then has a type.',
  }),
  syntax(['app/**/*Slice.ts'], {
    selector:
      'Property[method=true]:not([key.name=/(Success|Failure|Error)$/]) > FunctionExpression > BlockStatement[body.length=0]',
    message:
      'Use startWorker() instead of an empty reducer: in development, the console then warns if no worker handles the action.',
  }),
  {
    files: ['app/**'],
    ignores: ['**/*.test.ts', 'app/platform/settings/readSettings.ts', '**/stateInspector.ts'],
    rules: {
      'no-restricted-properties': [
        'error',
        {
          object: 'process',
          property: 'env',
          message:
            'Read settings from app/platform/settings instead: builds with different settings share the compiled code of all other modules (metro.config.js).',
        },
      ],
    },
  },
  syntax(['app/platform/settings/readSettings.ts', '**/stateInspector.ts'], {
    selector:
      ':not(MemberExpression[computed=false]) > MemberExpression[object.name=process][property.name=env]',
    message: 'Write process.env.NAME in full: the bundler replaces only that form.',
  }),
  imports(['app/**'], parent, outside, storeFolder),
  imports(['app/store/**'], parent, outside),
  imports(
    ['app/basics/**'],
    outside,
    forbid('app/basics must not import any other code of the app.', '../*', 'app/**'),
  ),
  imports(['app/platform/**'], parent, upward, services),
  imports(['app/{theme,i18n,icons,analytics}/**'], parent, outside, upward, services),
  imports(['app/{services,components}/**'], parent, outside, upward),
  imports(['app/components/sheets/**'], parent, outsideSheets, sheetState, upward),
  imports(['app/components/sheets/sheetPackageState.ts'], parent, outsideSheets, upward),
  imports(['app/records/**'], parent, outside, storeFolder, aboveRecords),
  ...featureRules,
  imports(['app/App.tsx'], parent, outside),
  {
    files: ['app/**'],
    ignores: ['**/*.web.{ts,tsx}', '**/*.test.{ts,tsx}', ...browserFiles],
    rules: { 'no-restricted-globals': ['error', ...browserGlobals] },
  },
  imports(['scripts/*.mjs'], {
    regex: '^(?!node:|\\./[^/]+\\.mjs$)',
    message:
      "The npm commands run this file before the packages are installed. Import only 'node:…' and files beside it at the top, and packages later: await import(…).",
  }),
])
