const { createHash } = require('crypto')
const { readdirSync } = require('fs')
const path = require('path')
const { getDefaultConfig } = require('expo/metro-config')

const config = getDefaultConfig(__dirname)

// The server and the journeys belong to no phone.
const outside = ['server', 'journeys', 'dist'].map(
  (folder) => new RegExp(`^${path.join(__dirname, folder).replace(/[/\\.]/g, '\\$&')}/.*`),
)
config.resolver.blockList = [...outside, /\.test\.tsx?$/]

// Whoever gets a build for users meets none of the services that are played for developers.
const isForUsers = (process.env.EXPO_PUBLIC_ENVIRONMENT || 'DEV') !== 'DEV'
// The map's library as a module starts in half the time of the form that its package names.
const forms = { leaflet: 'leaflet/dist/leaflet-src.esm.js' }
const resolve = config.resolver.resolveRequest
config.resolver.resolveRequest = (context, name, platform) =>
  isForUsers && /^\.\/played[A-Z]/i.test(name)
    ? { type: 'empty' }
    : (resolve ?? context.resolveRequest)(context, forms[name] ?? name, platform)

// A module is read when it is first used, so that start-up runs only what the first screen needs. The
// benchmark's empty app is built as bundlers do by default.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: false, inlineRequires: !process.env.EMPTY_APP },
})

// A module that is read inside a try block keeps its name in the bundle, as one that may be missing. These are there.
if (isForUsers) {
  const own = readdirSync(path.join(__dirname, 'app'), { recursive: true })
    .filter((file) => /\.tsx?$/.test(file))
    .map((file) => file.replace(/(\.web)?\.tsx?$/, ''))
  const ends = [1, 2].map((depth) =>
    own.map((file) => './' + file.split(path.sep).slice(-depth).join('/')),
  )
  const names = [...own.map((file) => `app/${file}`), ...ends.flat()]
  config.transformer.allowOptionalDependencies = { exclude: [...names, 'typed-redux-saga'] }
}

// The build settings are written into the modules, so each set of them has modules of its own.
const buildSettings = Object.entries(process.env).filter(([name]) =>
  name.startsWith('EXPO_PUBLIC_'),
)
config.cacheVersion = createHash('sha256')
  .update(JSON.stringify(buildSettings.sort()))
  .digest('hex')

module.exports = config
