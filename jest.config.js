/** @type {import('jest').Config} */
module.exports = {
  projects: [
    {
      preset: 'jest-expo/android',
      resolver: 'react-native-reanimated/jest/resolver.js',
      // For phones react-redux ships modules that only a bundler reads.
      moduleNameMapper: { '^react-redux$': require.resolve('react-redux') },
      testMatch: ['<rootDir>/{src,src-v2,packages,web-pages,simulator,artwork,scripts}/**/!(*.web).test.{ts,tsx}'],
      setupFiles: ['react-native-gesture-handler/jestSetup'],
      setupFilesAfterEnv: ['<rootDir>/src/setupTests.ts'],
    },
    {
      preset: 'jest-expo/web',
      testMatch: ['<rootDir>/src/**/*.web.test.{ts,tsx}'],
      globals: { IS_REACT_ACT_ENVIRONMENT: true },
    },
  ],
  // On a busy machine the first test of a file waits for everything that it imports.
  testTimeout: 180_000,
}
