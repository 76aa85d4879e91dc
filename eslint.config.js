const { defineConfig } = require('eslint/config');
const expo = require('eslint-config-expo/flat');
const globals = require('globals');

const platformFacilities = ['Platform', 'BackHandler', 'Alert', 'Linking', 'AppState', 'Share', 'PermissionsAndroid'];

module.exports = defineConfig([
  { ignores: ['.cache', '.expo', 'dist', 'android', 'ios'] },
  expo,
  {
    rules: {
      // The type check and the layer check already resolve every import, ten times faster.
      ...Object.fromEntries(
        [
          'namespace',
          'named',
          'default',
          'export',
          'no-unresolved',
          'no-named-as-default',
          'no-named-as-default-member',
        ].map(rule => [`import/${rule}`, 'off']),
      ),
    },
  },
  { files: ['**/*.{ts,tsx}'], rules: { '@typescript-eslint/no-explicit-any': 'error' } },
  // A service's package is loaded only once its key is known to be set.
  { files: ['src/libraries/**'], rules: { '@typescript-eslint/no-require-imports': 'off' } },
  { files: ['**/*.{js,cjs,mjs}'], languageOptions: { globals: { ...globals.node, jest: 'readonly' } } },
  {
    files: ['src/**/*.{ts,tsx}'],
    ignores: ['src/libraries/**', '**/*.test.{ts,tsx}'],
    rules: {
      'no-restricted-imports': [
        'error',
        {
          name: 'react-native',
          importNames: platformFacilities,
          message: 'Facilities of the phone come from libraries.',
        },
      ],
      'no-restricted-properties': ['error', { object: 'StyleSheet', property: 'create', message: 'Use sheet().' }],
    },
  },
]);
