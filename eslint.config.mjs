// What only this project forbids: mostly, who may import whom. What most projects forbid stands in
// .oxlintrc.json; oxlint checks it in a second.
import parser from '@typescript-eslint/parser'
import { defineConfig } from 'eslint/config'

const ban = (message, ...group) => ({ group, message, allowTypeImports: true })
const forbid = (message, ...group) => ({ group, message, allowTypeImports: false })
const imports = (files, ...patterns) => ({
  files,
  ignores: ['**/*.test.{ts,tsx}'],
  rules: { 'no-restricted-imports': ['error', { patterns: patterns.flat() }] },
})

const parent = ban("Import by the path from the project's root.", '../*')
const upward = ban(
  'Lower code is handed what it needs of the session, the navigator or a screen.',
  'app/session/**',
  'app/store/**',
  'app/navigation/**',
  'app/screens/**',
)
const services = forbid(
  'Services stand above: what knows nothing of the app belongs to app/basics, anything else is handed in.',
  'app/services/**',
)
const assembly = ban(
  'app/store puts the features together: only App.tsx and tests import it. What features read of the user stands in app/session.',
  'app/store/**',
)
const back = {
  ...ban(
    'Back works in browsers too with app/platform/views/modal and backButton.',
    'react-native',
  ),
  importNames: ['Modal', 'BackHandler'],
}
const touchable = {
  ...ban('With app/platform/views/touchable phones tell what can be pressed.', 'react-native'),
  importNames: ['TouchableOpacity'],
}
const sheets = ban('Sheets are drawn with app/components/sheets.', '@gorhom/bottom-sheet')
const sheetState = {
  ...ban('Only sheetPackageState.ts knows the private state of the package.', ...sheets.group),
  importNames: ['useBottomSheetInternal'],
}
const outside = [
  back,
  touchable,
  sheets,
  ban(
    'Outside services are reached through app/platform.',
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
  'No feature stands below the records: hand in what they need of it.',
  'app/screens/**',
)
const featureRules = features.map((feature, place) => {
  const later = features.slice(place + 1).map((name) => `app/screens/${name}/**`)
  const above = forbid(
    `${feature} stands below that feature (the list in eslint.config.mjs). Move what both need to app/records, or let the other one listen to an action, a route or an event.`,
    ...later,
  )
  const inner = forbid(
    "Import from the top of that feature's folder, or move the shared part there.",
    'app/screens/*/*/**',
    `!app/screens/${feature}/**`,
  )
  const common = [parent, outside, assembly, inner]
  return imports([`app/screens/${feature}/**`], ...common, later.length ? above : [])
})

const lookbehind = {
  selector: 'Literal[regex.pattern=/\\(\\?<[!=]/]',
  message:
    'Safari before 16.4 reads no file with a lookbehind in it: match what stands before, too.',
}
const syntax = (files, ...bans) => ({
  files,
  rules: { 'no-restricted-syntax': ['error', lookbehind, ...bans] },
})

export default defineConfig([
  { ignores: ['**/*.json', 'node_modules', 'dist', '.expo', '.cache', 'android', 'ios'] },
  { files: ['**/*.{ts,tsx}'], languageOptions: { parser } },
  syntax(['app/**']),
  // A worker that yields an effect without its type loses the type of the answer.
  syntax(['app/**/*Workers.ts', 'app/**/*Saga.ts'], {
    selector: 'YieldExpression[delegate=false]',
    message: 'Write yield* with typed-redux-saga.',
  }),
  syntax(['app/**/*Slice.ts'], {
    selector:
      'Property[method=true]:not([key.name=/(Success|Failure|Error)$/]) > FunctionExpression > BlockStatement[body.length=0]',
    message: 'Write startWorker(): the console then says so when no worker takes the action.',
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
            'Read it from app/platform/settings: other modules are shared by builds with other settings (metro.config.js).',
        },
      ],
    },
  },
  syntax(['app/platform/settings/readSettings.ts', '**/stateInspector.ts'], {
    selector:
      ':not(MemberExpression[computed=false]) > MemberExpression[object.name=process][property.name=env]',
    message: 'Write the setting out in full: the bundler replaces nothing else.',
  }),
  imports(['app/**'], parent, outside, assembly),
  imports(['app/store/**'], parent, outside),
  imports(
    ['app/basics/**'],
    outside,
    forbid('This folder knows nothing of the app.', '../*', 'app/**'),
  ),
  imports(['app/platform/**'], parent, upward, services),
  imports(['app/{theme,i18n,icons,analytics}/**'], parent, outside, upward, services),
  imports(['app/{services,components}/**'], parent, outside, upward),
  imports(['app/components/sheets/**'], parent, outsideSheets, sheetState, upward),
  imports(['app/components/sheets/sheetPackageState.ts'], parent, outsideSheets, upward),
  imports(['app/records/**'], parent, outside, assembly, aboveRecords),
  ...featureRules,
  imports(['app/App.tsx'], parent, outside),
])
