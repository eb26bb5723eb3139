const path = require('path')
const { getDefaultConfig } = require('expo/metro-config')

const config = getDefaultConfig(__dirname)

// The server and the journeys belong to no phone.
const outside = ['server', 'journeys', 'dist'].map(
  (folder) => new RegExp(`^${path.join(__dirname, folder).replace(/[/\\.]/g, '\\$&')}/.*`),
)
config.resolver.blockList = [...outside, /\.test\.tsx?$/]

// A module is read when it is first used, so that start-up runs only what the first screen needs.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: false, inlineRequires: true },
})

module.exports = config
