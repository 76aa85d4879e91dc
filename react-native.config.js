const { loadEnvironment } = require('./scripts/lib/environment');
const { unlinkedPackages } = require('./scripts/lib/reportingServices');

module.exports = {
  dependencies: {
    ...unlinkedPackages(loadEnvironment().values),
    // Comes with Dynatrace's package; the app draws no such picker.
    '@react-native-picker/picker': { platforms: { android: null, ios: null } },
    // Comes with the in-app updates, which only Android loads.
    'react-native-device-info': { platforms: { ios: null } },
  },
};
