const fs = require('node:fs');
const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const { loadEnvironment } = require('./scripts/lib/environment');

const config = getDefaultConfig(__dirname);

// The gallery and the bench's blank page are built with the app's toolchain, in place of the app.
const entries = { gallery: 'gallery/register.ts', blank: 'scripts/bench/blank.tsx' };
const entry = entries[process.env.KELVO_ENTRY];
const aliases = {
  '@environment': loadEnvironment().file,
  ...(entry && { '@/app/register': path.join(__dirname, entry) }),
};

config.resolver.resolveRequest = (context, name, platform) =>
  Object.hasOwn(aliases, name)
    ? { type: 'sourceFile', filePath: aliases[name] }
    : context.resolveRequest(context, name, platform);

config.resolver.blockList = [
  ...[config.resolver.blockList].flat(),
  new RegExp(`^${__dirname.replace(/[^\w/]/g, '\\$&')}[\\\\/](\\.cache|dist)[\\\\/]`),
];

config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// The bench needs to know which file each module number stands for.
const moduleList = process.env.KELVO_MODULE_LIST;
if (moduleList) {
  const files = {};
  const { createModuleIdFactory } = config.serializer;
  config.serializer.createModuleIdFactory = () => {
    const idOf = createModuleIdFactory();
    return (file, context) => {
      const id = idOf(file, context);
      files[id] = path.relative(__dirname, file);
      return id;
    };
  };
  process.on('exit', () => Object.keys(files).length > 0 && fs.writeFileSync(moduleList, JSON.stringify(files)));
}

module.exports = config;
