import { existsSync, readdirSync, readFileSync, rmSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { parseArgs } from 'node:util';
import { chromium, type Page } from 'playwright';
import { writeAtomically } from '../content/build/files';
import { HOUR } from '../src/core/time';
import { ensureChromium } from './chromium.mjs';

const USAGE =
  'Which view? npm run shot -- component.T_wpk2UI [more views] [--size 720x1560] [--out file.png]';
/** Answered by this program alone: no port is needed. */
const HOST = 'http://shot/';
const PAGE = 'scripts/shot/index.html';
const BUNDLES = 'build/cache/shot';
const LATEST = `${BUNDLES}/latest.json`;
/** Others may still take pictures with an older bundle. */
const KEPT = 1000 * HOUR;

interface Bundle {
  bundle: string;
  sources: [file: string, changed: number][];
}

/** Writes pictures of views with their sample data, without building the rest of the game. */
export default async function shot(args: string[]): Promise<void> {
  const { positionals: names, values } = parseArgs({
    args,
    allowPositionals: true,
    options: { size: { type: 'string', multiple: true, default: ['720x1280'] }, out: { type: 'string' } },
  });
  const sizes = values.size.map(readSize);
  if (!names.length || (values.out && names.length * sizes.length > 1)) throw new Error(USAGE);

  // The browser starts while the views are built.
  const launching = chromium.launch({ executablePath: ensureChromium() });
  try {
    const [{ answersFor }, bundle] = await Promise.all([import('./shot/answers'), bundlePage()]);
    const answer = await answersFor(names, bundle);
    const browser = await launching;
    for (const [width, height] of sizes) {
      const page = await browser.newPage({ viewport: { width, height } });
      await page.route(`${HOST}**`, answer);
      await page.goto(HOST + PAGE);
      const suffix = sizes.length > 1 ? `.${width}x${height}` : '';
      for (const name of names) await capture(page, name, values.out ?? `build/shots/${name}${suffix}.png`);
    }
  } finally {
    await (await launching).close();
  }
}

async function capture(page: Page, name: string, file: string): Promise<void> {
  const report = (error: unknown) => {
    console.error(`${name}: ${error}`);
    process.exitCode = 1;
  };
  page.removeAllListeners();
  page.on('console', (message) => message.type() === 'error' && report(message.text()));
  page.on('pageerror', report);
  const clip = await page.evaluate((view) => window.show(view), name);
  await page.screenshot({ path: file, clip });
  console.log(file);
}

function readSize(text: string): [width: number, height: number] {
  const [, width, height] = /^(\d+)x(\d+)$/.exec(text) ?? [];
  if (!Number(width) || !Number(height)) throw new Error(`"${text}" is no size: write it as 720x1280.`);
  return [Number(width), Number(height)];
}

/** The bundled page that shows views, made anew when one of its sources has changed. */
async function bundlePage(): Promise<string> {
  if (existsSync(LATEST)) {
    const { bundle, sources }: Bundle = JSON.parse(readFileSync(LATEST, 'utf8'));
    if (existsSync(bundle) && sources.every(([file, time]) => changeTime(file) === time)) return bundle;
  }
  for (const name of existsSync(BUNDLES) ? readdirSync(BUNDLES) : []) {
    const old = join(BUNDLES, name);
    if (Date.now() - changeTime(old) > KEPT) rmSync(old, { recursive: true, force: true });
  }
  const started = Date.now();
  const bundle = join(BUNDLES, `${started}-${process.pid}`);
  // The bundler takes a while to load: only when it is needed.
  const { buildClient } = await import('./builds');
  const files = ['package-lock.json', ...(await buildClient(bundle, PAGE)).filter(isOurs)];
  // What has changed since then may not be in it.
  const latest: Bundle = {
    bundle,
    sources: files.map((file) => [file, Math.min(changeTime(file), started)]),
  };
  writeAtomically(LATEST, JSON.stringify(latest));
  return bundle;
}

const changeTime = (file: string): number => statSync(file, { throwIfNoEntry: false })?.mtimeMs ?? 0;

/** Neither a package, which the lock file stands for, nor a module of the bundler's own. */
const isOurs = (file: string): boolean => !file.includes('node_modules') && existsSync(file);
