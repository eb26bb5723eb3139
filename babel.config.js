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

const TAKE_WORKERS = [
  'takeLatest',
  'takeLatestOfBooking',
  'takeEvery',
  'takeLeading',
  'throttle',
  'debounce',
  'registerDeepLinkJob',
]

/**
 * A module is read when something of it is first used, and a feature's state names every worker:
 * `takeLatest(getBoardRequest, getBoardWorker)` becomes
 * `takeLatest(getBoardRequest, (...args) => getBoardWorker(...args))`.
 */
const readWorkersLate = ({ template }) => {
  const build = template.expression('(...args) => WORKER(...args)')
  return {
    visitor: {
      CallExpression(path) {
        if (!TAKE_WORKERS.includes(path.node.callee.name)) return
        const worker = path.get('arguments').at(-1)
        const isImported = path.scope.getBinding(worker.node.name)?.kind === 'module'
        if (worker.isIdentifier() && isImported) worker.replaceWith(build({ WORKER: worker.node }))
      },
    },
  }
}

/** Lets Babel make a `require()` of `import()` too, which tests don't know. */
const requireLater = () => ({
  pre: (file) => file.set('@babel/plugin-proposal-dynamic-import', true),
})

module.exports = (api) => {
  const isWeb = api.caller((caller) => caller?.platform === 'web')
  // Functions for the phones' second thread carry their own source text, which a browser never needs.
  const worklets = ['react-native-worklets/plugin', { omitNativeOnlyData: isWeb }]
  return {
    plugins: [followLanguage, readWorkersLate, ...(api.env('test') ? [requireLater] : [])],
    // The later preset runs first.
    presets: [
      () => ({ plugins: [worklets] }),
      ['babel-preset-expo', { worklets: false, reanimated: false }],
    ],
  }
}
