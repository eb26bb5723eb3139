/** Packages that ship code which node can't read as it is. */
const transformed = [
  '(jest-)?react-native',
  '@react-native(-community)?',
  '@react-native-',
  'expo(nent)?',
  '@expo(nent)?/.*',
  '@expo-google-fonts/.*',
  '@gorhom/.*',
  '@react-navigation/.*',
  '@segment/.*',
  '@sentry/react-native',
  '@shopify/.*',
  '@statsig/.*',
  '@reduxjs',
  '@redux-saga',
  'react-redux',
  'redux-saga',
  'redux',
  'reselect',
  'immer',
  'markdown-to-jsx',
  'typed-redux-saga',
  'uuid',
].join('|')

module.exports = {
  preset: 'jest-expo/web',
  testEnvironment: './scripts/jest/environment.js',
  setupFiles: ['./scripts/jest/setup.ts'],
  setupFilesAfterEnv: ['./scripts/jest/patience.ts'],
  // Only imports of 'react-native' find its browser build, which the other form requires.
  moduleNameMapper: {
    '^markdown-to-jsx/native$': '<rootDir>/node_modules/markdown-to-jsx/dist/native.js',
  },
  testMatch: ['<rootDir>/(app|server|scripts)/**/*.test.{ts,tsx}'],
  transformIgnorePatterns: [`node_modules/(?!(${transformed}))`],
  // Machines that do other work beside the tests are slow.
  testTimeout: 180_000,
}
