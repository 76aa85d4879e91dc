// The same on every machine, and not Jakarta's: that is the server's, and would hide a mix-up with the phone's.
process.env.TZ = 'UTC';

const untranspiled =
  'react-redux|redux|redux-thunk|@noble/.*|use-latest-callback|@native-html/.*|stringify-entities|character-entities.*';

const on = (platform, testMatch) => ({
  displayName: platform,
  preset: `jest-expo/${platform}`,
  testMatch,
  modulePathIgnorePatterns: ['<rootDir>/.cache', '<rootDir>/dist'],
  moduleNameMapper: {
    '^@environment$': '<rootDir>/environments/local.json',
    '^@test/(.*)$': '<rootDir>/test/$1',
    '^@/(.*)$': '<rootDir>/src/$1',
  },
  setupFiles: ['react-native-gesture-handler/jestSetup', '<rootDir>/test/setup.js'],
  transformIgnorePatterns: require(`jest-expo/${platform}/jest-preset`).transformIgnorePatterns.map(pattern =>
    pattern.replace('(?!', `(?!(${untranspiled})/|`),
  ),
});

module.exports = {
  projects: [
    on('android', ['<rootDir>/{src,sandbox,scripts}/**/*.test.{ts,tsx}', '!**/*.ios.test.*']),
    on('ios', ['<rootDir>/src/**/*.ios.test.{ts,tsx}']),
  ],
  // On a cold cache the first test of a file also compiles what it uses.
  testTimeout: 180_000,
};
