const { createHash } = require('crypto')
const { readFileSync } = require('fs')
const path = require('path')

const scripts = '\\.[jt]sx?$'

// Jest compiles anew what was edited, but doesn't look at what it is compiled with.
const compiler = createHash('sha1')
for (const file of ['babel.config.js', 'package-lock.json']) {
  compiler.update(readFileSync(path.join(__dirname, '../..', file)))
}
const version = compiler.digest('hex')

/** Lets components go through the React Compiler, as they do in the app. */
exports.compileComponents = ({ [scripts]: [_babel, { caller }], ...transform }) => ({
  ...transform,
  [scripts]: [
    require.resolve('./compileOnce'),
    { caller: { ...caller, supportsReactCompiler: true, version } },
  ],
})
