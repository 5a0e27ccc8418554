import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, rmSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { parseArgs } from 'node:util';
import { chromium, type Page } from 'playwright';
import { ensureChromium } from './chromium.mjs';

const USAGE =
  'Which view? npm run shot -- component.T_wpk2UI [more views] [--size 720x1560] [--out file.png]';
/** Answered by this program alone: no port is needed. */
const HOST = 'http://shot/';
const PAGE = 'scripts/shot/index.html';
const BUNDLES = 'build/cache/shot';
/** An hour: others may still take pictures with an older bundle. */
const KEPT = 3600_000;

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

/** The bundled page that shows views, made anew when the engine has changed. */
async function bundlePage(): Promise<string> {
  const state = createHash('sha1').update(readFileSync('package-lock.json'));
  for (const folder of ['src/engine', 'scripts/shot']) {
    for (const file of readdirSync(folder, { recursive: true, encoding: 'utf8' })) {
      if (!/\.(test|bench)\.ts$/.test(file)) state.update(`${file} ${statSync(join(folder, file)).mtimeMs}`);
    }
  }
  const bundle = join(BUNDLES, state.digest('hex').slice(0, 20));
  if (existsSync(bundle)) return bundle;
  for (const old of existsSync(BUNDLES) ? readdirSync(BUNDLES) : []) {
    const path = join(BUNDLES, old);
    if (Date.now() - statSync(path).mtimeMs > KEPT) rmSync(path, { recursive: true, force: true });
  }
  // The bundler takes a while to load: only when it is needed.
  const { buildClient } = await import('./builds');
  await buildClient(bundle, PAGE);
  return bundle;
}
