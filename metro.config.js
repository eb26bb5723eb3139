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

// Some of these packages import one another by `import`, some by `require`, and would be there twice.
const once = /^(@reduxjs\/toolkit|immer|reselect|redux)(\/|$)/
const cardContent = path.join(__dirname, 'app/platform/views/cardContent.tsx')
// Whoever gets a build for users meets none of the services that are played for developers.
const isForUsers = (process.env.EXPO_PUBLIC_ENVIRONMENT || 'DEV') !== 'DEV'
const resolve = config.resolver.resolveRequest
config.resolver.resolveRequest = (context, name, platform) => {
  // The gesture library's former way to read touches in a browser, which it keeps but no longer uses.
  if (name === '@egjs/hammerjs') return { type: 'empty' }
  if (isForUsers && /^\.\/played[A-Z]/i.test(name)) return { type: 'empty' }
  if (name === './CardContent.js' && context.originModulePath.includes('/@react-navigation/stack/'))
    return { type: 'sourceFile', filePath: cardContent }
  const from = once.test(name) ? { ...context, isESMImport: true } : context
  return (resolve ?? context.resolveRequest)(from, name, platform)
}

// The results come next for most guests. A browser fetches their screen ahead, and reads it whole
// then: at the first tap that would take as long as drawing it.
const readAhead = ['app/screens/Search', 'app/screens/ListingCards'].flatMap((folder) =>
  readdirSync(path.join(__dirname, folder), { recursive: true })
    .filter((file) => file.endsWith('.tsx'))
    .map((file) => [path.join(__dirname, folder, file), true]),
)

// Any other module is read when it is first used, so that start-up runs only what the first screen
// needs. The benchmark's empty app is built as bundlers do by default.
config.transformer.getTransformOptions = async () => ({
  transform: {
    experimentalImportSupport: false,
    inlineRequires: !process.env.EMPTY_APP && { blockList: Object.fromEntries(readAhead) },
  },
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
