// Hermes lacks these parts of `Intl`.
for (const name of ['DisplayNames', 'ListFormat', 'Locale', 'PluralRules', 'RelativeTimeFormat']) {
  delete Intl[name as keyof typeof Intl]
}
// Newer versions of node have this class, and React would then report errors to a browser's `window`.
delete (globalThis as { ErrorEvent?: unknown }).ErrorEvent

// The packages' own mocks.
jest.mock('react-native-worklets', () => require('react-native-worklets/src/mock'))
jest.mock('@react-native-async-storage/async-storage', () => ({
  __esModule: true,
  default: require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
}))
jest.mock('@react-native-community/netinfo', () =>
  require('@react-native-community/netinfo/jest/netinfo-mock'),
)
jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
)
jest.mock('react-native-keyboard-controller', () =>
  require('react-native-keyboard-controller/jest'),
)
require('react-native-gesture-handler/jestSetup')

// These packages have no mocks of their own.
jest.mock('expo-secure-store', () => {
  const values = new Map<string, string>()
  return {
    getItemAsync: async (key: string) => values.get(key) ?? null,
    setItemAsync: async (key: string, value: string) => void values.set(key, value),
    deleteItemAsync: async (key: string) => void values.delete(key),
  }
})
jest.mock('expo-video', () => ({}))
Object.assign(globalThis.expo.modules, {
  ExpoCalendar: {
    requestCalendarPermissionsAsync: async () => ({ granted: true }),
    createEventInCalendarAsync: jest.fn(async () => ({ action: 'saved' })),
  },
  ExpoTrackingTransparency: { requestPermissionsAsync: async () => ({ granted: true }) },
})
const reactNative = require('react-native')
Object.assign(reactNative.NativeModules, { RNCWebViewModule: {}, RNMapsAirModule: {} })

// Otherwise Reanimated would search the whole object for animated values, and never finish.
Object.setPrototypeOf(reactNative, {})
