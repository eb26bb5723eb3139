/** Mocks the native modules of Expo's packages. Runs in the app's JavaScript context. */
module.exports = ({ system, texts, secrets, locale }) => {
  const [languageCode, regionCode] = locale.split('-')
  class EventEmitter {
    addListener = () => ({ remove() {} })
    removeListener() {}
    removeAllListeners() {}
  }
  const module = (methods = {}) => Object.assign(new EventEmitter(), methods)
  const fonts = new Set()
  class EmptyFolder {
    exists = false
    validatePath() {}
    listAsRecords() {
      return []
    }
  }

  const modules = {
    ExpoApplication: module({
      nativeApplicationVersion: '1.0.0',
      nativeBuildVersion: '1',
      getInstallationTimeAsync: async () => 0,
    }),
    ExpoAsset: module({ downloadAsync: async (url) => url }),
    ExpoDevice: module({ isDevice: true, osName: system }),
    ExpoFontLoader: module({
      getLoadedFonts: () => [...fonts],
      async loadAsync(name, file) {
        texts.loadFont(name, file)
        fonts.add(name)
      },
    }),
    ExpoLocalization: module({
      getLocales: () => [{ languageTag: locale, languageCode, regionCode }],
      getCalendars: () => [{ calendar: 'gregory', timeZone: 'America/Los_Angeles' }],
    }),
    ExpoLocation: module({
      requestForegroundPermissionsAsync: async () => ({ status: 'denied', granted: false }),
    }),
    ExpoScreenOrientation: module({ lockAsync: async () => {} }),
    ExpoSecureStore: module({
      getValueWithKeyAsync: async (key) => secrets.get(key) ?? null,
      setValueWithKeyAsync: async (value, key) => void secrets.set(key, value),
      deleteValueWithKeyAsync: async (key) => void secrets.delete(key),
    }),
    FileSystem: module({
      cacheDirectory: 'file:///cache/',
      FileSystemDirectory: EmptyFolder,
      FileSystemFile: EmptyFolder,
    }),
    ExponentConstants: module({ manifest: { name: 'Corvantia', slug: 'corvantia' } }),
  }

  globalThis.expo = {
    EventEmitter,
    NativeModule: EventEmitter,
    SharedObject: EventEmitter,
    SharedRef: EventEmitter,
    modules,
    getViewConfig: () => null,
  }
}
