/**
 * Builds the `phone` project on top of the root config's `screens` project: the spread comes
 * first, so each key after it replaces the inherited one.
 */
const { setupFiles } = require('jest-expo/android/jest-preset');
const { projects } = require('../jest.config');

/**
 * Found by its name as a plain string; without a match the spread adds nothing and raises no
 * error.
 */
const screens = projects.find(({ displayName }) => displayName === 'screens');

module.exports = {
  ...screens,
  displayName: 'phone',
  rootDir: '..',
  roots: ['<rootDir>/phone'],
  testMatch: ['**/*.phone.tsx'],
  testTimeout: 240_000,
  maxWorkers: 1,
  verbose: true,
  reporters: ['default', '<rootDir>/phone/setup/RequiredStep.js'],
  testEnvironment: '<rootDir>/phone/setup/environment.js',
  resolver: '<rootDir>/phone/setup/resolver.js',
  // No browser twins and no axios for Node. Mapping "react-native" would bypass the resolver.
  moduleNameMapper: {
    'global\\.css$': '<rootDir>/.expo/phone-styles.js',
    '^@/(.*)$': '<rootDir>/src/$1',
    '^ws$': require.resolve('ws'),
  },
  setupFiles,
  setupFilesAfterEnv: ['<rootDir>/phone/native/index.ts', '<rootDir>/phone/setup/engine.ts'],
};
