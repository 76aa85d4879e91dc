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

module.exports = config;
