/**
 * Loads the settings file of one environment and checks that it has the keys that the app's
 * settings and endpoints ask for. It is plain JavaScript that reads those key lists from the
 * TypeScript sources, so they are not kept twice.
 */
const fs = require('node:fs');
const path = require('node:path');
const { require: requireTypeScript } = require('tsx/cjs/api');

const root = path.join(__dirname, '..', '..');

function requiredKeys() {
  const { settingKeys } = requireTypeScript('../../src/config/settingKeys.ts', __filename);
  const { endpoints } = requireTypeScript('../../src/api/endpoints.ts', __filename);
  // An endpoint without a key adds nothing, and a key named in both places is listed once.
  return [...new Set([...settingKeys, ...Object.values(endpoints).flatMap(({ key }) => key ?? [])])];
}

/** Reads the values of the environment that KELVO_ENV names, and stops the build when one is missing. */
function loadEnvironment(name = process.env.KELVO_ENV || 'local', folder = path.join(root, 'environments')) {
  const file = path.join(folder, `${name}.json`);
  if (!fs.existsSync(file)) throw new Error(`There is no environments/${name}.json. Start from a copy of local.json.`);

  const values = JSON.parse(fs.readFileSync(file, 'utf8'));
  // An empty string passes, while an absent key, a number or null counts as missing.
  const missing = requiredKeys().filter(key => typeof values[key] !== 'string');
  if (missing.length > 0) throw new Error(`environments/${name}.json lacks ${missing.join(', ')}`);
  return { name, file, values };
}

module.exports = { loadEnvironment };
