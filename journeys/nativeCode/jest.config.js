const path = require('path')
const { moduleNameMapper, transformIgnorePatterns } = require('../../jest.config')
const { compileComponents } = require('../../scripts/jest/compileComponents')

// Expo's own fetch needs a native module, so node's is used.
process.env.EXPO_PUBLIC_USE_RN_FETCH = '1'

/** Packages that only phones load, and that have to be compiled for node. */
const transformed = '@intercom/.*|@invertase/.*'

/** Jest's settings for the native code of the app, with the packages' own mocks of their native modules. */
const phone = (system) => {
  const { watchPlugins, ...preset } = require(`jest-expo/${system}/jest-preset`)
  return {
    ...preset,
    displayName: system,
    rootDir: path.dirname(require.resolve('../../package.json')),
    transform: compileComponents(preset.transform),
    setupFiles: [...preset.setupFiles, '<rootDir>/journeys/nativeCode/nativeModules.ts'],
    setupFilesAfterEnv: ['<rootDir>/journeys/nativeCode/failOnWarnings.ts'],
    moduleNameMapper: { ...preset.moduleNameMapper, '^ws$': moduleNameMapper['^ws$'] },
    testMatch: ['<rootDir>/journeys/nativeCode/*.test.tsx'],
    transformIgnorePatterns: transformIgnorePatterns.map((pattern) =>
      pattern.replace('(?!(', `(?!(${transformed}|`),
    ),
  }
}

module.exports = {
  projects: ['android', 'ios'].map(phone),
  // Generous, for a machine that is busy with other work.
  testTimeout: 600_000,
  // failOnWarnings.ts reports errors and warnings.
  silent: true,
  // The app's timers and connections would keep jest running.
  forceExit: true,
}
