const scripts = '\\.[jt]sx?$'

/** Lets components go through the React Compiler, as they do in the app. */
exports.compileComponents = ({ [scripts]: [_babel, { caller }], ...transform }) => ({
  ...transform,
  [scripts]: [
    require.resolve('./compileOnce'),
    { caller: { ...caller, supportsReactCompiler: true } },
  ],
})
