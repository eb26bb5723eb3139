const { getCacheKey } = require('metro-cache-key')

/** Another one after each edit of these scripts: what they have compiled before is out of date then. */
exports.compilerKey = getCacheKey(
  ['./compileForBundles', './isForBoth'].map((file) => require.resolve(file)),
)
