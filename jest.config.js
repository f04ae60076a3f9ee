/** @type {import('jest').Config} */
module.exports = {
  preset: 'jest-expo/android',
  resolver: 'react-native-worklets/jest/resolver.js',
  // For phones react-redux ships modules that only a bundler reads.
  moduleNameMapper: { '^react-redux$': '<rootDir>/node_modules/react-redux/dist/cjs/index.js' },
  testMatch: ['<rootDir>/{src,src-v2,packages,web-pages,simulator,artwork,scripts}/**/*.test.{ts,tsx}'],
  setupFilesAfterEnv: ['<rootDir>/src/setupTests.ts'],
  // On a busy machine the first test of a file waits for everything that it imports.
  testTimeout: 60_000,
}
