// Metro makes every module strict. Without the same in tests, a write to frozen state would fail in silence.
const strictModules = ({ types }) => ({
  visitor: {
    Program(path) {
      if (path.node.sourceType !== 'module') return;
      path.unshiftContainer('directives', types.directive(types.directiveLiteral('use strict')));
    },
  },
});

module.exports = api => {
  if (!api.env('test')) return { presets: ['babel-preset-expo'] };
  return {
    // Metro runs a module at its first use; tests need the same, or every door would load the whole app.
    presets: [['babel-preset-expo', { lazyImports: name => /^@(native-html)?\//.test(name) }]],
    overrides: [
      { exclude: /node_modules/, plugins: [strictModules] },
      {
        test: /src\/(components|libraries)\/index\.ts$/,
        presets: [['babel-preset-expo', { lazyImports: () => true }]],
      },
    ],
  };
};
