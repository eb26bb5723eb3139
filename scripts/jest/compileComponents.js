const scripts = '\\.[jt]sx?$'

/** Lets components go through the React Compiler, as they do in the app. */
exports.compileComponents = (
  { [scripts]: [babel, { caller }], ...transform },
  compiler = babel,
) => ({
  ...transform,
  [scripts]: [compiler, { caller: { ...caller, supportsReactCompiler: true } }],
})
