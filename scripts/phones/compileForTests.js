const { createTransformer } = require('babel-jest').default
const { isForBoth } = require('./isForBoth')

/** Compiles a module for jest. Phones that have the same `id` share what names neither of them. */
exports.createTransformer = ({ caller }) => {
  const forOne = createTransformer({ caller })
  const forBoth = createTransformer({ caller: { ...caller, platform: 'ios' } })
  const choose = (source) => (isForBoth(source) ? forBoth : forOne)
  return {
    ...forOne,
    getCacheKey: (source, file, options) =>
      choose(source).getCacheKey(source, file, { ...options, configString: '' }),
    process: (source, file, options) => choose(source).process(source, file, options),
  }
}
