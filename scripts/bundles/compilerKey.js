const { getCacheKey } = require('metro-cache-key')

/** A cache key that changes when these scripts are edited, so that the modules are compiled again. */
exports.compilerKey = getCacheKey(
  ['./compileForBundles', './isPlatformIndependent'].map((file) => require.resolve(file)),
)
