const { tmpdir } = require('os')
const path = require('path')
const { stableHash } = require('metro-cache')
const { FileStore } = require('@expo/metro-config/build/binary-file-store')
const { getCacheKey } = require('@expo/metro-config/build/transform-worker/metro-transform-worker')
const { transform } = require('@expo/metro-config/build/transform-worker/transform-worker')
const { compilerKey } = require('./compilerKey')
const { isPlatformIndependent } = require('./isPlatformIndependent')

// The bundler's own cache folder: `expo start --clear` empties it.
const store = new FileStore({ root: path.join(tmpdir(), 'metro-cache') })
let compiler

/**
 * Metro's transformer, with a cache that the bundles for Android and iOS share: a module that is the same for both
 * is compiled only once.
 */
exports.transform = async (config, root, file, content, options) => {
  const source = content.toString()
  if (options.platform === 'web' || options.type !== 'module' || !isPlatformIndependent(source)) {
    return transform(config, root, file, content, options)
  }
  compiler ??= compilerKey + getCacheKey(config, { projectRoot: root })
  const key = stableHash([compiler, file, source, { ...options, platform: 'both' }])
  const known = await store.get(key)
  if (known) return known
  const compiled = await transform(config, root, file, content, options)
  await store.set(key, compiled)
  return compiled
}
