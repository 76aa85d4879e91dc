module.exports = api => {
  // Metro runs a module at its first use; tests need the same, or every door would load the whole app.
  const options = api.env('test') ? { lazyImports: name => name.startsWith('@/') } : {};
  return { presets: [['babel-preset-expo', options]] };
};
