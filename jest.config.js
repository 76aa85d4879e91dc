const preset = require('jest-expo/android/jest-preset');

const untranspiled =
  'react-redux|redux|redux-thunk|@noble/.*|use-latest-callback|@native-html/.*|stringify-entities|character-entities.*';

module.exports = {
  preset: 'jest-expo/android',
  testMatch: ['<rootDir>/{src,sandbox,scripts}/**/*.test.{ts,tsx}'],
  modulePathIgnorePatterns: ['<rootDir>/.cache', '<rootDir>/dist'],
  moduleNameMapper: {
    '^@environment$': '<rootDir>/environments/local.json',
    '^@test/(.*)$': '<rootDir>/test/$1',
    '^@/(.*)$': '<rootDir>/src/$1',
  },
  setupFiles: ['react-native-gesture-handler/jestSetup', '<rootDir>/test/setup.js'],
  transformIgnorePatterns: preset.transformIgnorePatterns.map(pattern =>
    pattern.replace('(?!', `(?!(${untranspiled})/|`),
  ),
  testTimeout: 30_000,
};
