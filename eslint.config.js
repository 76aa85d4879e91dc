const { defineConfig } = require('eslint/config');
const expo = require('eslint-config-expo/flat');
const globals = require('globals');

const platformFacilities = ['Platform', 'BackHandler', 'Alert', 'Linking', 'AppState', 'Share', 'PermissionsAndroid'];

const notInHermes = 'Node and browsers have this, but Hermes on the phones does not.';
const makesIterator = '/^(keys|values|entries|matchAll)$/';
const iteratorHelper = '/^(map|filter|flatMap|reduce|forEach|some|every|find|take|drop|toArray)$/';

// A later block replaces a rule's options, so each block spreads the lists that still hold for its files.
const missingProperties = [
  { property: 'toSorted', message: `${notInHermes} Sort a copy.` },
  { object: 'Object', property: 'groupBy', message: notInHermes },
  { object: 'Map', property: 'groupBy', message: notInHermes },
  { object: 'Array', property: 'fromAsync', message: notInHermes },
  { object: 'RegExp', property: 'escape', message: notInHermes },
];

const refusedSyntax = [
  {
    selector: `MemberExpression[property.name=${iteratorHelper}][object.callee.property.name=${makesIterator}]:not([object.callee.object.name='Object'])`,
    message: `${notInHermes} Spread the iterator into a list first.`,
  },
  {
    selector: "CallExpression[callee.name='dayjs'][arguments.length>1]",
    message: 'dayjs ignores a pattern. Give it to parseTime or formatTime.',
  },
];

const bareLogout = {
  selector:
    "Identifier[name='setLogout'], Property[key.name='type']:matches([value.name='LOGOUT'], [value.value='LOGOUT'])",
  message: 'Dispatch forgetUser(): LOGOUT alone leaves data of the user to the next one.',
};

/** Only what a step sends before its first wait is known to belong to its page. */
const requestAfterWait = {
  create(context) {
    const hasWaited = [];
    return {
      ':function': () => void hasWaited.push(false),
      ':function:exit': () => void hasWaited.pop(),
      'AwaitExpression:exit': () => void (hasWaited[hasWaited.length - 1] = true),
      ":matches(CallExpression[callee.object.name='API'], CallExpression[callee.name='operation'])"(node) {
        if (!hasWaited.at(-1)) return;
        context.report({ node, message: 'After an await, send it from a step of its own: dispatch(() => API.…).' });
      },
    };
  },
};

const tests = '**/*.test.{ts,tsx}';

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
    ignores: [tests],
    plugins: { app: { rules: { 'request-after-wait': requestAfterWait } } },
    rules: {
      'app/request-after-wait': 'error',
      // React Compiler skips such a component without a word.
      'react-hooks/todo': 'error',
      'no-restricted-globals': ['error', { name: 'Iterator', message: notInHermes }],
      'no-restricted-properties': ['error', ...missingProperties],
      'no-restricted-syntax': ['error', ...refusedSyntax, bareLogout],
    },
  },
  {
    files: ['src/features/account/session.ts', 'src/store/slices/auth.ts', 'src/store/reducer.ts'],
    rules: { 'no-restricted-syntax': ['error', ...refusedSyntax] },
  },
  {
    files: ['src/**/*.{ts,tsx}'],
    ignores: ['src/libraries/**', tests],
    rules: {
      'no-restricted-imports': [
        'error',
        {
          name: 'react-native',
          importNames: platformFacilities,
          message: 'Facilities of the phone come from libraries.',
        },
      ],
      'no-restricted-properties': [
        'error',
        ...missingProperties,
        { object: 'StyleSheet', property: 'create', message: 'Use sheet().' },
      ],
    },
  },
  {
    files: ['src/{features,spare}/**/*.{ts,tsx}'],
    ignores: ['**/*.test.{ts,tsx}'],
    rules: {
      '@typescript-eslint/no-restricted-imports': [
        'error',
        ...['react-native', 'react-native-gesture-handler'].map(name => ({
          name,
          importNames: ['FlatList', 'ScrollView', 'RefreshControl'],
          message: 'Use List or ScrollView from @/components.',
        })),
        {
          name: '@/store/slices/popup',
          importNames: ['setPopUp', 'setDefaultPopup'],
          message: 'Use showPopup or showFailure from @/components.',
        },
      ],
    },
  },
]);
