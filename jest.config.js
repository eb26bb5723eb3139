const { transform } = require('jest-expo/web/jest-preset')
const { compileComponents } = require('./scripts/jest/compileComponents')

/** Packages that have to be compiled for node. */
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
  transform: compileComponents(transform),
  setupFiles: ['./scripts/jest/setup.ts'],
  setupFilesAfterEnv: ['./scripts/jest/asyncTimeout.ts'],
  moduleNameMapper: {
    // Loads languages synchronously.
    '^\\./loadLanguage$': '<rootDir>/scripts/jest/loadLanguage.js',
    // Loads screens synchronously, as phones do, and not as chunks.
    '^app/navigation/lazyScreen$': '<rootDir>/app/navigation/lazyScreen.tsx',
    // The local server runs in the tests too, and needs node's build.
    '^ws$': '<rootDir>/node_modules/ws/index.js',
    // The package's other build isn't compiled for the tests, and requires the phones' react-native.
    '^markdown-to-jsx/native$': '<rootDir>/node_modules/markdown-to-jsx/dist/native.js',
  },
  testMatch: ['<rootDir>/(app|server|scripts)/**/*.test.{ts,tsx}'],
  transformIgnorePatterns: [`node_modules/(?!(${transformed}))`],
  // Generous, for a machine that is busy with other work.
  testTimeout: 180_000,
}
