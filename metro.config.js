const { createHash } = require('crypto')
const { cpSync, readdirSync, readFileSync } = require('fs')
const path = require('path')
const { getDefaultConfig } = require('expo/metro-config')
const { compilerKey } = require('./scripts/bundles/compilerKey')

const config = getDefaultConfig(__dirname)

// The server and the journeys belong to no phone.
const outside = ['server', 'journeys', 'dist'].map(
  (folder) => new RegExp(`^${path.join(__dirname, folder).replace(/[/\\.]/g, '\\$&')}/.*`),
)
config.resolver.blockList = [...outside, /\.test\.tsx?$/]

// The build settings are written into the modules that read them. Each set of settings has a copy of
// these, so that all builds share what is made of the other modules.
const readers = ['app/platform/settings/readSettings.ts', 'app/platform/reports/stateInspector.ts']
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
const hash = createHash('sha256').update(JSON.stringify(settings.sort()))
for (const file of readers) hash.update(readFileSync(path.join(__dirname, file)))
const copies = path.join(__dirname, '.expo', 'settings', hash.digest('hex'))
// Another bundler may be reading a copy that is there already.
for (const file of readers) {
  cpSync(path.join(__dirname, file), path.join(copies, file), { force: false })
}

// A build for users leaves out the mock services in this folder, which are for developers.
const platformFolder = path.join(__dirname, 'app', 'platform')
const isForUsers = (process.env.EXPO_PUBLIC_ENVIRONMENT || 'DEV') !== 'DEV'
// Packages read these inside a try block, and do without them.
const missing = ['@react-native-masked-view/masked-view', '@shopify/flash-list']
const forms = {
  // The map's library as a module starts in half the time of the form that its package names.
  leaflet: 'leaflet/dist/leaflet-src.esm.js',
  '../../modules/useHover': path.join(__dirname, 'app/platform/views/noHover.ts'),
}
const resolve = config.resolver.resolveRequest
config.resolver.resolveRequest = (context, name, platform) => {
  const isMock =
    /^\.\/[Mm]ock[A-Z]/.test(name) && context.originModulePath.startsWith(platformFolder)
  if (missing.includes(name) || (isForUsers && isMock)) return { type: 'empty' }
  const found = (resolve ?? context.resolveRequest)(context, forms[name] ?? name, platform)
  const reader = readers.find((file) => found.filePath === path.join(__dirname, file))
  return reader && !context.dev ? { ...found, filePath: path.join(copies, reader) } : found
}

// A module is read when it is first used, so that start-up runs only what the first screen needs. Each of
// these is read with all that it imports, so that it can be done before somebody waits for the drawing: of
// the navigators by App.tsx, of the found spaces by ResultsList.tsx.
const readWhole = [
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

config.transformerPath = require.resolve('./scripts/bundles/compileForBundles')
// The bundler keeps what is compiled, and looks only at its own compiler.
config.cacheVersion += compilerKey

// The benchmark's empty app is built as bundlers do by default.
config.transformer.getTransformOptions = async () => ({
  transform: {
    experimentalImportSupport: false,
    inlineRequires: !process.env.EMPTY_APP && { blockList: Object.fromEntries(readWhole) },
  },
})

// Otherwise the name of each module that is read inside a try block stands in the bundle.
config.transformer.allowOptionalDependencies = false

module.exports = config
