const { watchPlugins: _, ...expo } = require('jest-expo/android/jest-preset');

const swc = [
  '@swc/jest',
  { jsc: { target: 'es2022', transform: { react: { runtime: 'automatic' } } } },
];
const babel = [
  'babel-jest',
  { caller: { name: 'metro', bundler: 'jest', platform: 'android', supportsReactCompiler: true } },
];

const common = {
  roots: ['<rootDir>/src', '<rootDir>/operator', '<rootDir>/scripts'],
  moduleNameMapper: {
    '^@/platform/(\\w+)$': ['<rootDir>/src/platform/$1.web', '<rootDir>/src/platform/$1'],
    '^@/(.*)$': '<rootDir>/src/$1',
  },
};

module.exports = {
  testTimeout: 20_000,
  projects: [
    {
      ...common,
      displayName: 'logic',
      testEnvironment: 'node',
      testMatch: ['**/*.test.ts', '**/*.wire.test.tsx'],
      setupFiles: ['<rootDir>/src/testing/setup/beforeEachFile.js'],
      transform: { '\\.[jt]sx?$': swc },
      transformIgnorePatterns: [
        '/node_modules/(?!(@formatjs|intl-messageformat|@react-navigation|nanoid|@noble|query-string|decode-uri-component|split-on-first|filter-obj)/)',
      ],
    },
    {
      ...expo,
      ...common,
      displayName: 'screens',
      testMatch: ['**/*.test.tsx', '!**/*.wire.test.tsx'],
      setupFiles: [
        ...expo.setupFiles,
        '<rootDir>/src/testing/setup/beforeEachFile.js',
        '<rootDir>/src/testing/setup/nativeModules.ts',
      ],
      moduleNameMapper: {
        '^@/platform/(animation|announce|fittingText|fonts|readerFocus|readerPlace|slidingBox|textCursor|webView)$':
          '<rootDir>/src/platform/$1',
        '\\.css$': '<rootDir>/src/testing/setup/styleSheet.ts',
        ...common.moduleNameMapper,
        ...expo.moduleNameMapper,
        // The operator and its client run on Node's own sockets, not the phone's.
        '^ws$': require.resolve('ws'),
        '^axios$': require.resolve('axios'),
      },
      transform: {
        '/node_modules/(?!react-native|@react-native/).+\\.m?[jt]sx?$': swc,
        '/operator/.+\\.ts$': swc,
        ...expo.transform,
        '\\.[jt]sx?$': babel,
      },
      transformIgnorePatterns: [
        '/node_modules/(@babel|react|react-test-renderer|scheduler|lodash|ws|axios|zod)/',
        '/node_modules/react-native-reanimated/plugin/',
        '/node_modules/@react-native/babel-preset/',
      ],
    },
  ],
};
