const native = require('@react-native/jest-preset/jest/resolver.js');
const worklets = require('react-native-worklets/jest/resolver.js');

module.exports = (name, options) =>
  worklets(name, {
    ...options,
    defaultResolver: (inner, innerOptions) =>
      native(inner, { ...innerOptions, defaultResolver: options.defaultResolver }),
  });
