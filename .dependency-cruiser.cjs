const layers = [
  'app',
  'indexes',
  'spare',
  'features',
  'components',
  'analytics',
  'api',
  'store',
  'languages',
  'utils',
  'config',
  'navigation',
  'libraries',
];

// From those that stand alone to those that bring others together. Each may import those before it, and no other.
const features = [
  ...['orders', 'settings', 'rating', 'web', 'catalogue', 'quota', 'account', 'chat', 'tickets', 'receipts'],
  ...['hosts', 'nearby', 'auth', 'loyalty', 'startSettings', 'payment', 'stamps', 'join', 'activation', 'vouchers'],
  ...['simRequest', 'pickup', 'delivery', 'checkout', 'history', 'help', 'renew', 'shop', 'gifting'],
  ...['paymentStatus', 'community', 'music', 'discover', 'entertainment', 'notifications', 'profile'],
  ...['autorenewal', 'start', 'usage', 'updates', 'dashboard'],
];

const tests = '\\.test\\.tsx?$';

module.exports = {
  forbidden: [
    { name: 'circle', severity: 'error', from: {}, to: { circular: true } },
    { name: 'unresolved', severity: 'error', from: {}, to: { couldNotResolve: true, path: '^(@/|\\.)' } },
    {
      name: 'outside-the-layers',
      severity: 'error',
      from: { path: '^src/', pathNot: `^src/(${layers.join('|')}|assets)/` },
      to: {},
    },
    {
      name: 'past-the-door',
      severity: 'error',
      from: { path: '^src/features/', pathNot: tests },
      to: { path: '^src/(components|libraries)/', pathNot: '^src/(components|libraries)/index\\.ts$' },
    },
    {
      name: 'development-only',
      severity: 'error',
      from: { path: '^src/', pathNot: tests },
      to: { path: '^(sandbox|gallery|e2e|scripts|test)/' },
    },
    {
      name: 'spare-in-the-app',
      severity: 'error',
      from: { path: '^src/', pathNot: `^src/(indexes|spare)/|${tests}` },
      to: { path: '^src/spare/' },
    },
    {
      // The artwork scripts draw with the app's colours, where there is no phone.
      name: 'colours-without-the-phone',
      severity: 'error',
      from: { path: '^src/components/theme/colors\\.ts$' },
      to: { reachable: true, path: '^src/libraries/' },
    },
    {
      name: 'unlisted-feature',
      severity: 'error',
      from: { path: '^src/features/', pathNot: `^src/features/(${features.join('|')})/` },
      to: {},
    },
    ...features.map((feature, index) => ({
      name: `${feature}-needs-more`,
      severity: 'error',
      from: { path: `^src/features/${feature}/`, pathNot: tests },
      to: { path: '^src/features/', pathNot: `^src/features/(${features.slice(0, index + 1).join('|')})/` },
    })),
    ...layers.slice(1).map((layer, index) => ({
      name: `up-from-${layer}`,
      severity: 'error',
      from: { path: `^src/${layer}/`, pathNot: tests },
      to: { path: `^src/(${layers.slice(0, index + 1).join('|')})/` },
    })),
  ],
  options: {
    doNotFollow: { path: 'node_modules' },
    tsConfig: { fileName: 'tsconfig.json' },
    tsPreCompilationDeps: true,
  },
};
