jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('@react-native-community/netinfo', () => require('@react-native-community/netinfo/jest/netinfo-mock'));
jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default);
jest.mock('expo-crypto', () => ({ getRandomValues: bytes => require('node:crypto').randomFillSync(bytes) }));
jest.mock('expo-secure-store', () => {
  const entries = new Map();
  return {
    getItemAsync: jest.fn(async name => entries.get(name) ?? null),
    setItemAsync: jest.fn(async (name, text) => void entries.set(name, text)),
  };
});
jest.mock('expo-calendar', () => ({
  getCalendarPermissions: jest.fn(async () => ({ granted: false })),
  getCalendars: jest.fn(async () => []),
  getDefaultCalendarSync: jest.fn(),
  requestCalendarPermissions: jest.fn(async () => ({ granted: false })),
}));
jest.mock('expo-contacts', () => ({
  Contact: { getAllDetails: jest.fn(), presentPicker: jest.fn() },
  ContactField: {},
  requestPermissionsAsync: jest.fn(async () => ({ granted: false })),
}));
jest.mock('expo-notifications', () => ({}));
jest.mock('expo-image-manipulator', () => ({ ImageManipulator: { manipulate: jest.fn() }, SaveFormat: {} }));
jest.mock('@react-native-ml-kit/text-recognition', () => ({ recognize: jest.fn() }));
jest.mock('@/libraries/photoFiles', () => ({ deletePhoto: jest.fn(), deleteAllPhotos: jest.fn() }));
jest.mock('react-native-maps', () => {
  const { Component } = require('react');
  class MapView extends Component {
    setCamera() {}
    render() {
      return null;
    }
  }
  return { __esModule: true, default: MapView, Marker: 'Marker' };
});
jest.mock('react-native-view-shot', () => ({ captureRef: jest.fn() }));
jest.mock('expo-media-library', () => ({ requestPermissionsAsync: jest.fn(async () => ({ granted: false })) }));
jest.mock('react-native-share', () => ({ open: jest.fn() }));
jest.mock('react-native-image-crop-picker', () => ({
  openCamera: jest.fn(),
  openPicker: jest.fn(),
  openCropper: jest.fn(),
}));
jest.mock('react-native-webview', () => {
  const { Component, createElement } = require('react');
  class WebView extends Component {
    stopLoading() {}
    reload() {}
    injectJavaScript() {}
    render() {
      return createElement('WebView', this.props);
    }
  }
  return { WebView };
});
jest.mock('@/libraries/adjust', () => require('@/libraries/adjust/index.web'));
jest.mock('@/libraries/appsFlyer', () => require('@/libraries/appsFlyer/index.web'));
jest.mock('@/libraries/cookies', () => ({ clearCookies: jest.fn() }));
jest.mock('@/libraries/dynatrace', () => require('@/libraries/dynatrace/index.web'));
jest.mock('@/libraries/firebaseAnalytics', () => require('@/libraries/firebaseAnalytics/index.web'));
jest.mock('@/libraries/insider', () => require('@/libraries/insider/index.web'));
jest.mock('expo-audio', () => ({
  setAudioModeAsync: jest.fn(async () => {}),
  createAudioPlayer: jest.fn(() => ({
    addListener: jest.fn(),
    pause: jest.fn(),
    clearLockScreenControls: jest.fn(),
    remove: jest.fn(),
    release: jest.fn(),
  })),
}));
jest.mock('@/libraries/smsRetriever', () => require('@/libraries/smsRetriever/index.web'));
