// Plain Node, because it runs before anything is installed.
const { execSync } = require('node:child_process');
const { createHash } = require('node:crypto');
const { existsSync, readFileSync, writeFileSync } = require('node:fs');

const STAMP = 'node_modules/.installed-lock';
const wanted = createHash('sha256').update(readFileSync('package-lock.json')).digest('hex');

if (!existsSync(STAMP) || readFileSync(STAMP, 'utf8') !== wanted) {
  console.log('Installing the packages…');
  // `ci` deletes an existing node_modules first, so it is used only where there is none.
  const command = existsSync('node_modules') ? 'install' : 'ci';
  execSync(`npm ${command} --include=dev --no-audit --no-fund`, { stdio: 'inherit' });
  // Comes last: a failing npm makes `execSync` throw, so no new stamp is left and the next run
  // tries again.
  writeFileSync(STAMP, wanted);
}
