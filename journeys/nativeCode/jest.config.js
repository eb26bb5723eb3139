const path = require('path')
const { moduleNameMapper, transformIgnorePatterns } = require('../../jest.config')
const { compileComponents } = require('../../scripts/jest/compileComponents')

// Expo's own fetch has no native half here; node's takes its place.
process.env.EXPO_PUBLIC_USE_RN_FETCH = '1'

/** Packages that only phones load, and which ship code that node can't read as it is. */
const transformed = '@intercom/.*|@invertase/.*'

/** The phones' own side of the app, with the packages' doubles of their native halves. */
const phone = (system) => {
  const { watchPlugins, ...preset } = require(`jest-expo/${system}/jest-preset`)
  return {
    ...preset,
    displayName: system,
    rootDir: path.dirname(require.resolve('../../package.json')),
    transform: compileComponents(preset.transform),
    setupFiles: [...preset.setupFiles, '<rootDir>/journeys/nativeCode/nativeModules.ts'],
    setupFilesAfterEnv: ['<rootDir>/journeys/nativeCode/complaints.ts'],
    moduleNameMapper: { ...preset.moduleNameMapper, '^ws$': moduleNameMapper['^ws$'] },
    testMatch: ['<rootDir>/journeys/nativeCode/*.test.tsx'],
    transformIgnorePatterns: transformIgnorePatterns.map((pattern) =>
      pattern.replace('(?!(', `(?!(${transformed}|`),
    ),
  }
}

module.exports = {
  projects: ['android', 'ios'].map(phone),
  // Machines that do other work beside the tests are slow.
  testTimeout: 600_000,
  // What the app's complaints say is told by the test.
  silent: true,
  // The app has no end of its own: its timers and connections go on.
  forceExit: true,
}
