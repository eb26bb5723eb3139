const { getCacheKey } = require('metro-cache-key')

const scripts = '\\.[jt]sx?$'

// Jest compiles anew what was edited, but doesn't look at what it is compiled with.
const compilers = [
  '../../babel.config.js',
  '../../package-lock.json',
  './compileComponents',
  './compileOnce',
  '../bundles/isForBoth',
]
const version = getCacheKey(compilers.map((file) => require.resolve(file)))

/** Lets components go through the React Compiler, as they do in the app. */
exports.compileComponents = ({ [scripts]: [_babel, { caller }], ...transform }) => ({
  ...transform,
  [scripts]: [
    require.resolve('./compileOnce'),
    { caller: { ...caller, supportsReactCompiler: true, version } },
  ],
})
