/*
 * Looks for a browser program by environment setting, then by name on PATH, and falls back to
 * apt-get when run as root. A caller gets either a path that existed when checked or an Error.
 */
import { execFileSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';

const PROGRAMS = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome'];
const MISSING =
  'A Chromium is needed: install the package "chromium", or set CHROMIUM_PATH to the program of an installed one.';

/** The program of the installed Chromium: the one that CHROMIUM_PATH names, else the first on PATH. */
export function findChromium() {
  const named = process.env.CHROMIUM_PATH;
  // An empty setting counts as unset; a wrong one throws below, so nothing gets installed in its
  // place.
  if (!named) return onPath(PROGRAMS);
  if (existsSync(named)) return named;
  throw new Error(`CHROMIUM_PATH names "${named}", which does not exist.`);
}

/** Finds Chromium, and installs it where the system's package manager may. */
export function ensureChromium() {
  const found = findChromium();
  if (found) return found;
  // Windows has no getuid, so the optional call gives undefined and ends here too.
  if (process.getuid?.() !== 0 || !onPath(['apt-get'])) throw new Error(MISSING);
  console.log('Installing Chromium …');
  try {
    apt('update');
    apt('install', '--yes', '--no-install-recommends', 'chromium');
  } catch (error) {
    const reason = String(error.stderr ?? error).trim();
    throw new Error(`${reason}\nChromium could not be installed. ${MISSING}`);
  }
  const installed = findChromium();
  if (!installed) throw new Error(MISSING);
  return installed;
}

/** @param {string[]} programs */
function onPath(programs) {
  // Empty entries would make join yield paths relative to the working folder.
  const folders = (process.env.PATH ?? '').split(delimiter).filter(Boolean);
  // Name order outranks folder order: "chromium" in the last folder beats "chrome" in the first.
  return programs
    .flatMap((name) => folders.map((folder) => join(folder, name)))
    .find((file) => existsSync(file));
}

/** @param {string[]} args */
function apt(...args) {
  // Piping stderr is what fills error.stderr for ensureChromium's message.
  execFileSync('apt-get', ['-qq', '-o', 'DPkg::Lock::Timeout=300', ...args], {
    env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
    stdio: ['ignore', 'ignore', 'pipe'],
  });
}
