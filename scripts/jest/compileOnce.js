const { mkdirSync, readFileSync, renameSync, rmSync, writeFileSync } = require('fs')
const path = require('path')
const { createTransformer } = require('babel-jest').default
const { isPlatformIndependent } = require('../bundles/isPlatformIndependent')

function read(file) {
  try {
    return JSON.parse(readFileSync(file, 'utf8'))
  } catch {
    return null
  }
}

function acquireLock(lock) {
  try {
    mkdirSync(lock)
    return true
  } catch {
    return false
  }
}

const pause = () => Atomics.wait(new Int32Array(new SharedArrayBuffer(4)), 0, 0, 20)

/** A file lock: all workers start with the same modules, and each module is compiled by only one of them. */
function compileOnce(folder, key, compile) {
  mkdirSync(folder, { recursive: true })
  const file = path.join(folder, key)
  const lock = `${file}.lock`
  const own = `${file}.${process.pid}`
  // A process that was killed never releases its lock.
  const deadline = Date.now() + 10_000
  while (!acquireLock(lock) && Date.now() < deadline) pause()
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

/** Jest's transformer. Android and iOS share the compiled modules that are the same for both. */
exports.createTransformer = ({ caller }) => {
  const forPlatform = createTransformer({ caller })
  const forBoth = createTransformer({ caller: { ...caller, platform: 'ios' } })
  const isPhone = caller.platform !== 'web'
  return {
    ...forPlatform,
    process(source, file, options) {
      const babel = isPhone && isPlatformIndependent(source) ? forBoth : forPlatform
      const key = babel.getCacheKey(source, file, { ...options, configString: '' })
      // `jest --clearCache` empties it.
      const folder = path.join(options.config.cacheDirectory, 'compiled-once')
      return compileOnce(folder, key, () => babel.process(source, file, options))
    },
  }
}
