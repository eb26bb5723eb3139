const scripts = '\\.[jt]sx?$'

/** Lets components go through the React Compiler, as they do in the app. */
exports.compileComponents = ({ [scripts]: [compile, { caller }], ...transform }) => ({
  ...transform,
  [scripts]: [compile, { caller: { ...caller, supportsReactCompiler: true } }],
})
