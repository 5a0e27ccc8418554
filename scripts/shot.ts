import { existsSync, readdirSync, readFileSync, rmSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { parseArgs } from 'node:util';
import { chromium, type Page, type Route } from 'playwright';
import { drawPicture } from '../content/build/assets';
import { fingerprint } from '../content/build/files';
import { gameFont } from '../content/build/font';
import { buildScenes } from '../content/build/scenes';
import { wantedPictures } from '../content/build/wanted';
import type { SceneMap } from '../src/engine/scene/sceneData';
import { scenePath } from '../src/engine/scene/sceneMap';
import { ensureChromium } from './chromium.mjs';

const USAGE =
  'Which view? npm run shot -- component.T_wpk2UI [more views] [--size 720x1560] [--out file.png]';
/** Answered by this program alone: no port is needed. */
const HOST = 'http://shot/';
const BUNDLES = 'build/cache/shot';
/** An hour: others may still take pictures with an older bundle. */
const KEPT = 3600_000;
const PAGE = 'scripts/shot/index.html';

/** Writes pictures of views with their sample data, without building the rest of the game. */
export default async function shot(args: string[]): Promise<void> {
  const { positionals: names, values } = parseArgs({
    args,
    allowPositionals: true,
    options: { size: { type: 'string', multiple: true, default: ['720x1280'] }, out: { type: 'string' } },
  });
  const sizes = values.size.map(readSize);
  if (!names.length || (values.out && names.length * sizes.length > 1)) throw new Error(USAGE);

  const [browser, scenes, bundle] = await Promise.all([
    chromium.launch({ executablePath: ensureChromium() }),
    buildScenes({ only: names, samples: true }),
    bundlePage(),
  ]);
  try {
    const missing = names.find((name) => !scenes[scenePath(name)]);
    if (missing)
      throw new Error(`There is no view "${missing}": no file content/scenes/${scenePath(missing)}.tsx.`);
    const answer = answers(scenes, bundle);
    for (const name of names) {
      for (const [width, height] of sizes) {
        const page = await browser.newPage({ viewport: { width, height } });
        await page.route(`${HOST}**`, answer);
        const suffix = sizes.length > 1 ? `.${width}x${height}` : '';
        const file = values.out ?? `build/shots/${name}${suffix}.png`;
        await capture(page, name, file);
        await page.close();
        console.log(file);
      }
    }
  } finally {
    await browser.close();
  }
}

async function capture(page: Page, name: string, file: string): Promise<void> {
  const report = (text: string) => {
    console.error(`${name}: ${text}`);
    process.exitCode = 1;
  };
  page.on('console', (message) => message.type() === 'error' && report(message.text()));
  page.on('pageerror', (error) => report(String(error)));
  await page.goto(HOST + PAGE);
  await page.evaluate((view) => window.show(view), name);
  await page.screenshot({ path: file });
}

function readSize(text: string): [width: number, height: number] {
  const [, width, height] = /^(\d+)x(\d+)$/.exec(text) ?? [];
  if (!Number(width) || !Number(height)) throw new Error(`"${text}" is no size: write it as 720x1280.`);
  return [Number(width), Number(height)];
}

/** Pictures are drawn as they are asked for, so that they show their latest recipe. */
function answers(scenes: SceneMap, bundle: string): (route: Route) => Promise<void> {
  const sizes = wantedPictures(scenes, []);
  return async (route) => {
    const path = decodeURIComponent(new URL(route.request().url()).pathname.slice(1));
    const resource = path.replace(/^common\//, '');
    if (path === 'ui.json') return route.fulfill({ json: scenes });
    if (path === 'common/ttf/ZiTi.ttf') return route.fulfill({ body: gameFont() });
    if (/\.(png|jpg)$/.test(path)) return route.fulfill({ body: drawPicture(resource, sizes.get(resource)) });
    const file = [join(bundle, path), join('build/game', path)].find((one) => existsSync(one));
    return file ? route.fulfill({ path: file }) : route.fulfill({ status: 404 });
  };
}

/** The bundled page that shows a view, made anew when the engine has changed. */
async function bundlePage(): Promise<string> {
  const sources = ['src/engine', 'scripts/shot'].flatMap((folder) =>
    readdirSync(folder, { recursive: true, encoding: 'utf8' }).map((file) => join(folder, file)),
  );
  const state = sources.map((file) => `${file} ${statSync(file).mtimeMs}`);
  const folder = `${BUNDLES}/${fingerprint(...state, readFileSync('package-lock.json'))}`;
  if (existsSync(folder)) return folder;
  for (const old of existsSync(BUNDLES) ? readdirSync(BUNDLES) : []) {
    const path = join(BUNDLES, old);
    if (Date.now() - statSync(path).mtimeMs > KEPT) rmSync(path, { recursive: true, force: true });
  }
  // The bundler takes a while to load: only when it is needed.
  const { buildClient } = await import('./builds');
  await buildClient(folder, PAGE);
  return folder;
}
