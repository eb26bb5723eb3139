const { getCacheKey } = require('metro-cache-key')

const scripts = '\\.[jt]sx?$'

// Jest's cache notices edited modules, but not changes of the compiler. This key covers those.
const compilers = [
  '../../babel.config.js',
  '../../package-lock.json',
  './compileComponents',
  './compileOnce',
  '../bundles/isPlatformIndependent',
]
const version = getCacheKey(compilers.map((file) => require.resolve(file)))

/** Jest's `transform` setting with the React Compiler, which the app's builds use, too. */
exports.compileComponents = ({ [scripts]: [_babel, { caller }], ...transform }) => ({
  ...transform,
  [scripts]: [
    require.resolve('./compileOnce'),
    { caller: { ...caller, supportsReactCompiler: true, version } },
  ],
})
