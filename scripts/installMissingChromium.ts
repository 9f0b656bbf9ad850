/*
 * Installs Chromium if none is found, by the system's packages when run as root on Debian,
 * otherwise or after that by Playwright.
 */
import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { findChromium } from '../e2e/chromium';

const BY_SYSTEM =
  'apt-get update -qq && DEBIAN_FRONTEND=noninteractive apt-get install -y -qq chromium';
const BY_PLAYWRIGHT = 'npx playwright install chromium';

/** A path that somebody has named is theirs to put right. */
export function installMissingChromium() {
  const mayUseSystem = process.getuid?.() === 0 && existsSync('/etc/debian_version');
  for (const command of mayUseSystem ? [BY_SYSTEM, BY_PLAYWRIGHT] : [BY_PLAYWRIGHT]) {
    // Asked before each command, so the second runs only if the first left no Chromium to be
    // found.
    if (process.env.CHROMIUM_PATH || findChromium()) return;
    console.log(`Installing Chromium: ${command}`);
    spawnSync(command, { shell: true, stdio: 'inherit' });
  }
}
