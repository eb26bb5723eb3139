const COMPILER_CACHE = 'react/compiler-runtime'
const ownCache = require.resolve('./app/i18n/compilerRuntime.ts')

/** Gives the components of the app a cache that follows the language: see app/i18n/compilerRuntime.ts. */
const followLanguage = () => ({
  visitor: {
    Program: {
      exit({ node }, { filename }) {
        if (filename === ownCache) return
        for (const { source } of node.body) {
          if (source?.value === COMPILER_CACHE) source.value = 'app/i18n/compilerRuntime'
        }
      },
    },
  },
})

/** Lets Babel make a `require()` of `import()` too, which tests don't know. */
const requireLater = () => ({
  pre: (file) => file.set('@babel/plugin-proposal-dynamic-import', true),
})

const expo = (options) => ['babel-preset-expo', { worklets: false, reanimated: false, ...options }]

/** In tests, too, a screen is read when it is opened: reading all of them nearly doubles a first run. */
const readWhenOpened = { test: /Screens\.ts$/, presets: [expo({ lazyImports: () => true })] }

module.exports = (api) => {
  const isWeb = api.caller((caller) => caller?.platform === 'web')
  // Functions for the phones' second thread carry their own source text, which a browser never needs.
  const worklets = ['react-native-worklets/plugin', { omitNativeOnlyData: isWeb }]
  return {
    plugins: [followLanguage, ...(api.env('test') ? [requireLater] : [])],
    // The later preset runs first.
    presets: [() => ({ plugins: [worklets] }), expo()],
    overrides: api.env('test') ? [readWhenOpened] : [],
  }
}
