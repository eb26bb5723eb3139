const { createHash } = require('crypto')
const { cpSync, readdirSync, readFileSync } = require('fs')
const path = require('path')
const { getDefaultConfig } = require('expo/metro-config')
const { compilerKey } = require('./scripts/bundles/compilerKey')
const { quickenStart } = require('./scripts/bundles/quickenStart')
const { requireAddresses } = require('./scripts/bundles/requireAddresses')

const config = getDefaultConfig(__dirname)

// The server and the journeys are not part of the app.
const outside = ['server', 'journeys', 'dist'].map(
  (folder) =>
    new RegExp(`^${path.join(__dirname, folder).replace(/[.*+?^${}()|[\]\\]/g, '\\$&')}/.*`),
)
config.resolver.blockList = [...outside, /\.test\.tsx?$/]
// The fonts for browsers.
config.resolver.assetExts.push('woff2')

// The bundler inlines the build settings (`process.env.EXPO_PUBLIC_…`) into the modules that read them. Each set of
// settings gets its own copies of these modules, so that all builds can share the cache of the other modules.
const readers = ['app/platform/settings/readSettings.ts', 'app/platform/reports/stateInspector.ts']
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
const hash = createHash('sha256').update(JSON.stringify(settings.sort()))
for (const file of readers) hash.update(readFileSync(path.join(__dirname, file)))
const copies = path.join(__dirname, '.expo', 'settings', hash.digest('hex'))
// Existing copies are not replaced: another bundler may be reading them.
for (const file of readers) {
  cpSync(path.join(__dirname, file), path.join(copies, file), { force: false })
}

// Builds for users leave out the mock services in this folder, which are for developers.
const platformFolder = path.join(__dirname, 'app', 'platform')
const isForUsers = (process.env.EXPO_PUBLIC_ENVIRONMENT || 'DEV') !== 'DEV'
// Optional dependencies of packages, which the app doesn't need.
const missing = ['@react-native-masked-view/masked-view', '@shopify/flash-list']
const aliases = {
  // As an ES module, Leaflet starts in half the time of its package's default build.
  leaflet: 'leaflet/dist/leaflet-src.esm.js',
  '../../modules/useHover': path.join(__dirname, 'app/platform/views/noHover.ts'),
}
// These have a build for `import` and another for `require`, as which Metro counts `export … from`. Without this, the
// bundle would contain both.
const importedOnly = ['@reduxjs/toolkit', 'immer', 'redux', 'reselect']
const resolve = config.resolver.resolveRequest
config.resolver.resolveRequest = (context, name, platform) => {
  const isMock =
    /^\.\/[Mm]ock[A-Z]/.test(name) && context.originModulePath.startsWith(platformFolder)
  if (missing.includes(name) || (isForUsers && isMock)) return { type: 'empty' }
  const isESMImport = context.isESMImport || importedOnly.includes(name)
  const found = (resolve ?? context.resolveRequest)(
    { ...context, isESMImport },
    aliases[name] ?? name,
    platform,
  )
  const reader = readers.find((file) => found.filePath === path.join(__dirname, file))
  return reader && !context.dev ? { ...found, filePath: path.join(copies, reader) } : found
}

// Lazy evaluation (`inlineRequires`): a module runs when it is first used, so that start-up runs only what the first
// screen needs. The modules in these folders run all their imports at once instead. This lets App.tsx load the
// navigators, and ResultsList.tsx the listing cards, before they have to be rendered.
const eagerModules = [
  'app/navigation',
  'app/screens/ListingCards',
  'node_modules/@react-navigation/core',
  'node_modules/@react-navigation/native',
].flatMap((folder) =>
  readdirSync(path.join(__dirname, folder), { recursive: true }).map((file) => [
    path.join(__dirname, folder, file),
    true,
  ]),
)
// Phones load the gesture handler before the app.
eagerModules.push([path.join(__dirname, 'app/platform/views/gestureRoot.tsx'), true])

config.transformerPath = require.resolve('./scripts/bundles/compileForBundles')
// The cache also has to depend on our own transformer, which the bundler doesn't check.
config.cacheVersion += compilerKey

config.transformer.getTransformOptions = async (_entryPoints, { platform }) => {
  requireAddresses(platform)
  return {
    transform: {
      experimentalImportSupport: false,
      // The benchmark's empty app is built with Metro's default.
      inlineRequires: !process.env.EMPTY_APP && { blockList: Object.fromEntries(eagerModules) },
    },
  }
}

// Otherwise the bundle contains the name of each module that is required inside a try block.
config.transformer.allowOptionalDependencies = false

config.serializer.customSerializer = quickenStart(config.serializer.customSerializer)

module.exports = config
