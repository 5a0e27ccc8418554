import { spawn } from 'node:child_process';
import { mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { setTimeout as sleep } from 'node:timers/promises';
import { fileURLToPath } from 'node:url';

const root = fileURLToPath(new URL('..', import.meta.url));

/** Installs the packages of package-lock.json unless they are there in just those versions. */
export async function installPackages() {
  if (isInstalled()) return;
  const release = await takeLock();
  try {
    if (isInstalled()) return;
    console.log('Installing packages …');
    // Also where NODE_ENV says "production": the game is built here.
    await npm('install', '--include=dev', '--no-audit', '--no-fund', '--no-save', '--loglevel=error');
  } finally {
    release();
  }
}

function isInstalled() {
  const wanted = readPackages('package-lock.json');
  const present = readPackages('node_modules/.package-lock.json');
  return Object.entries(wanted).every(
    ([path, { version, optional }]) => !path || optional || present[path]?.version === version,
  );
}

function readPackages(file) {
  try {
    return JSON.parse(readFileSync(root + file, 'utf8')).packages;
  } catch (error) {
    if (error.code === 'ENOENT') return {};
    throw error;
  }
}

/** Two commands started at once must not install into one folder: the second waits for the first. */
async function takeLock() {
  const lock = `${root}build/cache/install.lock`;
  mkdirSync(`${root}build/cache`, { recursive: true });
  for (;;) {
    try {
      writeFileSync(lock, String(process.pid), { flag: 'wx' });
      return () => rmSync(lock, { force: true });
    } catch (error) {
      if (error.code !== 'EEXIST') throw error;
      if (!isRunning(lock)) rmSync(lock, { force: true });
      await sleep(300);
    }
  }
}

function isRunning(lock) {
  try {
    return process.kill(Number(readFileSync(lock, 'utf8')), 0);
  } catch (error) {
    return error.code === 'EPERM';
  }
}

function npm(...args) {
  return new Promise((resolve, reject) => {
    // Browsers come from the system (scripts/chromium.mjs), never from a package's own download.
    const env = { ...process.env, PLAYWRIGHT_SKIP_BROWSER_DOWNLOAD: '1' };
    const child = spawn('npm', args, {
      cwd: root,
      env,
      stdio: 'inherit',
      shell: process.platform === 'win32',
    });
    const failed = () =>
      reject(new Error('The packages could not be installed: see the lines of npm above.'));
    child.on('error', failed).on('exit', (code) => (code === 0 ? resolve() : failed()));
  });
}
