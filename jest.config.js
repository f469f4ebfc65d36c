const { transform } = require('jest-expo/android/jest-preset');

const scripts = '\\.[jt]sx?$';
const [, babelOptions] = transform[scripts];

module.exports = {
  preset: 'jest-expo/android',
  // Names the cache of compiled files, which would otherwise be one for each checkout.
  id: 'ardex',
  transform: { [scripts]: ['<rootDir>/scripts/jest/transformer.js', babelOptions] },
  roots: ['<rootDir>/src', '<rootDir>/operator', '<rootDir>/scripts'],
  setupFiles: ['<rootDir>/src/testing/setup.ts'],
  setupFilesAfterEnv: ['<rootDir>/src/testing/setupEach.ts'],
  // Other checks may use the same processor, and a first test waits for its modules.
  testTimeout: 90_000,
  // An order that got no answer is followed for minutes, and would hold up whoever runs its test alone.
  forceExit: true,
  moduleNameMapper: {
    // Tests run on the browser's stand-ins for the device, so that they can play the outside world.
    '^@/platform/(\\w+)$': '<rootDir>/src/platform/$1/index.web.ts',
    '^@/(.*)$': '<rootDir>/src/$1',
  },
  transformIgnorePatterns: [
    '/node_modules/(?!(react-native|@react-native|expo|@expo|@noble|@react-navigation|mobx|mobx-react-lite|standard-navigation))',
    '/node_modules/@react-native/babel-preset/',
  ],
};
