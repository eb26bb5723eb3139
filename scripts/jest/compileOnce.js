const { mkdirSync, readFileSync, renameSync, rmSync, writeFileSync } = require('fs')
const path = require('path')
const { createTransformer } = require('babel-jest').default
const { isForBoth } = require('../bundles/isForBoth')

function read(file) {
  try {
    return JSON.parse(readFileSync(file, 'utf8'))
  } catch {
    return null
  }
}

function begin(lock) {
  try {
    mkdirSync(lock)
    return true
  } catch {
    return false
  }
}

const pause = () => Atomics.wait(new Int32Array(new SharedArrayBuffer(4)), 0, 0, 20)

/** Every test begins with the same modules: whoever finds one being compiled waits for it. */
function compileOnce(folder, key, compile) {
  mkdirSync(folder, { recursive: true })
  const file = path.join(folder, key)
  const lock = `${file}.lock`
  const own = `${file}.${process.pid}`
  // A process that was ended in the middle never comes back.
  const latest = Date.now() + 10_000
  while (!begin(lock) && Date.now() < latest) pause()
  try {
    const known = read(file)
    if (known) return known
    const compiled = compile()
    writeFileSync(own, JSON.stringify(compiled))
    renameSync(own, file)
    return compiled
  } finally {
    rmSync(lock, { recursive: true, force: true })
  }
}

/** Compiles modules for jest; what names neither phone is the same for both. */
exports.createTransformer = ({ caller }) => {
  const forOne = createTransformer({ caller })
  const forBoth = createTransformer({ caller: { ...caller, platform: 'ios' } })
  const isPhone = caller.platform !== 'web'
  return {
    ...forOne,
    process(source, file, options) {
      const babel = isPhone && isForBoth(source) ? forBoth : forOne
      const key = babel.getCacheKey(source, file, { ...options, configString: '' })
      // `jest --clearCache` empties it.
      const folder = path.join(options.config.cacheDirectory, 'compiled-once')
      return compileOnce(folder, key, () => babel.process(source, file, options))
    },
  }
}
