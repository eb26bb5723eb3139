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

/**
 * In a browser each screen of a route table is a file of its own, which is read when the screen is
 * first opened: `getComponent: () => require('./ListingScreen').ListingScreen` becomes
 * `getComponent: lazyScreen(() => import('./ListingScreen'), 'ListingScreen')`.
 */
const splitScreens = ({ template, types }) => {
  const build = template.expression(
    `require('app/navigation/lazyScreen').lazyScreen(() => import(FILE), NAME)`,
  )
  return {
    visitor: {
      ObjectProperty({ node }, { filename, file }) {
        const { caller, envName } = file.opts
        if (caller?.platform !== 'web' || envName === 'test') return
        if (!/screens.*Routes\.ts$/.test(filename) || node.key.name !== 'getComponent') return
        const { object, property } = node.value.body ?? {}
        if (object?.callee?.name !== 'require' || !object.arguments[0].value.startsWith('./'))
          return
        const FILE = types.stringLiteral(object.arguments[0].value)
        node.value = build({ FILE, NAME: types.stringLiteral(property.name) })
      },
    },
  }
}

/** Tests know no `import()`. */
const requireInTests = ({ template }) => {
  const build = template.expression('Promise.resolve().then(() => require(FILE))')
  return {
    visitor: {
      CallExpression(path, { file }) {
        const { callee, arguments: args } = path.node
        if (callee.type === 'Import' && file.opts.envName === 'test') {
          path.replaceWith(build({ FILE: args[0] }))
        }
      },
    },
  }
}

module.exports = (api) => {
  const isWeb = api.caller((caller) => caller?.platform === 'web')
  // Functions for the phones' second thread carry their own source text, which a browser never needs.
  const worklets = ['react-native-worklets/plugin', { omitNativeOnlyData: isWeb }]
  return {
    plugins: [followLanguage, splitScreens, requireInTests],
    // The later preset runs first.
    presets: [
      () => ({ plugins: [worklets] }),
      ['babel-preset-expo', { worklets: false, reanimated: false }],
    ],
  }
}
