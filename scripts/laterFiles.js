const { readdirSync, readFileSync } = require('fs')
const path = require('path')

const root = path.dirname(require.resolve('../package.json'))
const folder = 'app/screens/'
const table = path.join(root, 'app/navigation/laterFiles.ts')

/** "app/screens/Boards/BoardScreen", as one of its neighbours or another feature names it. */
const fullName = (file, name) =>
  name.startsWith('./') ? path.join(path.dirname(path.relative(root, file)), name) : name

/** What browsers fetch later than the start: the screens of the route tables, and what features `import()`. */
const listLaterFiles = () => {
  const files = readdirSync(path.join(root, folder), { recursive: true })
    .filter((file) => /\.tsx?$/.test(file) && !/\.test\./.test(file))
    .map((file) => path.join(root, folder, file))
  const names = files.flatMap((file) => {
    const inTable = file.endsWith('Routes.ts') ? '|getComponent:\\s*\\(\\) =>\\s*require' : ''
    const later = new RegExp(`(?:\\bimport${inTable})\\('(.+?)'\\)`, 'g')
    const found = [...readFileSync(file, 'utf8').matchAll(later)]
    return found.map(([, name]) => fullName(file, name))
  })
  return [...new Set(names)].filter((name) => name.startsWith(folder)).sort()
}

let laterFiles

/** The place in the list: a build that people get names no file. */
const numberOf = (name) => (laterFiles ??= listLaterFiles()).indexOf(name)

const isForBrowsers = ({ caller, envName }) => caller?.platform === 'web' && envName !== 'test'
const isForProduction = (options) => isForBrowsers(options) && !options.caller.isDev

/**
 * In a browser the screens of the route tables come later than the start:
 * `getComponent: () => require('./ListingScreen').ListingScreen` becomes
 * `getComponent: lazyScreen(() => import('./ListingScreen'), 'ListingScreen')`.
 * In development each is a file of its own. For production `import('./ListingScreen')` reads it from
 * app/navigation/laterFiles.ts.
 */
const fetchLater = ({ template, types }) => {
  const buildRoute = template.expression(
    `require('app/navigation/lazyScreen').lazyScreen(() => import(FILE), NAME)`,
  )
  const buildImport = template.expression(
    `import('app/navigation/laterFiles').then(({ laterFiles }) => laterFiles[FILE]())`,
  )
  const buildEntry = template.expression(`() => require(FILE)`)
  return {
    visitor: {
      ObjectProperty({ node }, { filename, file }) {
        if (!isForBrowsers(file.opts)) return
        if (!/screens.*Routes\.ts$/.test(filename) || node.key.name !== 'getComponent') return
        const { object, property } = node.value.body ?? {}
        if (object?.callee?.name !== 'require') return
        const [FILE] = object.arguments
        node.value = buildRoute({ FILE, NAME: types.stringLiteral(property.name) })
      },
      CallExpression(call, { filename, file }) {
        const { callee, arguments: args } = call.node
        if (callee.type !== 'Import' || !isForProduction(file.opts)) return
        const name = fullName(filename, args[0].value)
        if (!filename.startsWith(path.join(root, folder)) || !name.startsWith(folder)) return
        call.replaceWith(buildImport({ FILE: types.numericLiteral(numberOf(name)) }))
      },
      ObjectExpression({ node }, { filename, file }) {
        if (filename !== table || !isForProduction(file.opts)) return
        node.properties = listLaterFiles().map((name) => {
          const entry = buildEntry({ FILE: types.stringLiteral(name) })
          return types.objectProperty(types.numericLiteral(numberOf(name)), entry)
        })
      },
    },
  }
}

module.exports = { fetchLater, listLaterFiles }
