const COMPILER_CACHE = 'react/compiler-runtime'
const languageCache = require.resolve('./app/i18n/compilerRuntime.ts')

/** Replaces the React Compiler's cache with one that depends on the language: see app/i18n/compilerRuntime.ts. */
const replaceCompilerCache = () => ({
  visitor: {
    Program: {
      exit({ node }, { filename }) {
        if (filename === languageCache) return
        for (const { source } of node.body) {
          if (source?.value === COMPILER_CACHE) source.value = 'app/i18n/compilerRuntime'
        }
      },
    },
  },
})

/** Makes Babel compile `import()` to `require()`, since jest doesn't support dynamic imports. */
const importToRequire = () => ({
  pre: (file) => file.set('@babel/plugin-proposal-dynamic-import', true),
})

const expo = (options) => ['babel-preset-expo', { worklets: false, reanimated: false, ...options }]

/** Loads a screen's module when the screen opens, in tests too. Loading all of them nearly doubles a first run. */
const lazyScreens = { test: /Screens\.ts$/, presets: [expo({ lazyImports: () => true })] }

module.exports = (api) => {
  const isWeb = api.caller((caller) => caller?.platform === 'web')
  // Worklets include their own source code for the UI thread of phones, which a browser doesn't need.
  const worklets = ['react-native-worklets/plugin', { omitNativeOnlyData: isWeb }]
  return {
    plugins: [replaceCompilerCache, ...(api.env('test') ? [importToRequire] : [])],
    // Presets run from last to first.
    presets: [() => ({ plugins: [worklets] }), expo()],
    overrides: api.env('test') ? [lazyScreens] : [],
  }
}
