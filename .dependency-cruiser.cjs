const layers = [
  'app',
  'navigation',
  'features',
  'components',
  'analytics',
  'api',
  'store',
  'languages',
  'utils',
  'config',
  'libraries',
];

// A door gathers names from every layer, so only screens and views may walk through one.
const doors = `^src/(${[
  'utils/index',
  'utils/func',
  'constantsIndex',
  'store/(actionIndex|storeIndex)',
  'components/(index|all|atomIndex|moleculeIndex|viewIndex|screenKit)',
  'libraries/index',
  'navigation/screenIndex',
].join('|')})\\.ts$`;

// These import no screen, so every layer may use them.
const routing = '^src/navigation/(routes|reference)\\.ts$';
const tests = '\\.test\\.tsx?$';

module.exports = {
  forbidden: [
    {
      name: 'circle',
      severity: 'error',
      from: {},
      to: { circular: true, viaOnly: { dependencyTypesNot: ['type-only'] } },
    },
    {
      name: 'door',
      severity: 'error',
      from: { path: '^src/', pathNot: ['^src/(features/[^/]+/(screens|views)|app|navigation)/', doors, tests] },
      to: { path: doors },
    },
    {
      name: 'routing-imports-nothing',
      severity: 'error',
      from: { path: routing },
      to: { path: '^src/', pathNot: routing },
    },
    {
      name: 'development-only',
      severity: 'error',
      from: { path: '^src/', pathNot: tests },
      to: { path: '^(sandbox|gallery|e2e|scripts|test)/' },
    },
    ...layers.slice(1).map((layer, index) => ({
      name: `up-from-${layer}`,
      severity: 'error',
      from: { path: `^src/${layer}/`, pathNot: [doors, tests] },
      to: { path: `^src/(${layers.slice(0, index + 1).join('|')})/`, pathNot: [doors, routing] },
    })),
  ],
  options: {
    doNotFollow: { path: ['node_modules', doors] },
    tsConfig: { fileName: 'tsconfig.json' },
    tsPreCompilationDeps: true,
  },
};
