// Runs one of the scripts beside it, first installing the packages if they are missing or out of date.
// It may use nothing but Node itself.
const { spawnSync } = require('node:child_process');
const { createHash } = require('node:crypto');
const fs = require('node:fs');
const path = require('node:path');

const root = path.join(__dirname, '..');
const receipt = path.join(root, 'node_modules', '.installed-from');
const wanted = createHash('sha256')
  .update(fs.readFileSync(path.join(root, 'package-lock.json')))
  .digest('hex');

if (!fs.existsSync(receipt) || fs.readFileSync(receipt, 'utf8') !== wanted) {
  console.log('Installing packages…');
  const { status } = spawnSync('npm install --include=dev --no-save', { cwd: root, shell: true, stdio: 'inherit' });
  if (status !== 0) process.exit(status ?? 1);
  // `expo prebuild` changes one of the packages (`lib/webViewCamera`), and runs before a compile only where this is missing.
  fs.rmSync(path.join(root, 'android'), { recursive: true, force: true });
  fs.rmSync(receipt, { force: true });
  fs.writeFileSync(receipt, wanted);
}

const [script] = process.argv.splice(2, 1);
process.chdir(root);
require('tsx/cjs');
Promise.resolve(require(`./${script}`).main(process.argv.slice(2))).catch(error => {
  console.error(error.message);
  process.exit(1);
});
