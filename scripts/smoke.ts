/*
 * Runs the freshly built client in a real browser against a local server and throws if it draws
 * nothing or reports a fault. The build goes into its own folder, the server offers that folder
 * beside the sample game, and page listeners gather errors in one list. Meanwhile a loop takes
 * screenshots until one is colourful enough, an error has come or the time is up. Browser, server
 * and folder are cleared away on success and on failure alike.
 */
import { rmSync } from 'node:fs';
import { chromium, type Page } from 'playwright';
import { answerPicture } from '../content/build/assets';
import { folder, gameFiles } from '../server/http/sources';
import { startServer } from '../server/startServer';
import { buildClient } from './builds';
import { ensureChromium } from './chromium.mjs';

/** Generous: tests may keep the machine busy. */
const DRAWN_WITHIN = 120_000;
/** An empty page has one colour, a message on it some dozens. */
const COLORS_OF_A_SCENE = 500;

/** Opens the built client as a player does: it must draw its first scene and report no error. */
export async function smoke(): Promise<void> {
  // The process id keeps two runs at the same time from writing to, or deleting, each other's
  // build.
  const client = `build/cache/smoke.${process.pid}`;
  await buildClient(client);
  const server = await startServer(0, [gameFiles('build/game', answerPicture), folder(client)]);
  const browser = await chromium.launch({ executablePath: ensureChromium() });
  try {
    const page = await browser.newPage({ viewport: { width: 720, height: 1280 } });
    const errors: string[] = [];
    page.on('console', (message) => message.type() === 'error' && errors.push(message.text()));
    page.on('pageerror', (error) => errors.push(String(error)));
    page.on(
      'response',
      (response) => response.status() >= 400 && errors.push(`${response.status()} ${response.url()}`),
    );
    await page.goto(server.address);
    const deadline = Date.now() + DRAWN_WITHIN;
    // The listeners fill `errors` while a screenshot is awaited. The timeout is pushed to the same
    // list, so it ends the loop too and is reported with the rest.
    while (!errors.length && (await countColors(page)) < COLORS_OF_A_SCENE) {
      if (Date.now() > deadline) errors.push('The client draws no scene.');
    }
    if (errors.length) throw new Error(errors.join('\n'));
  } finally {
    await browser.close();
    await server.close();
    rmSync(client, { recursive: true, force: true });
  }
}

async function countColors(page: Page): Promise<number> {
  const picture = (await page.screenshot()).toString('base64');
  // This function runs inside the page and sees no variables of Node, so the picture is handed
  // over as base64 text.
  return page.evaluate(async (data) => {
    const image = await createImageBitmap(await (await fetch(`data:image/png;base64,${data}`)).blob());
    const context = new OffscreenCanvas(image.width, image.height).getContext('2d')!;
    context.drawImage(image, 0, 0);
    // A pixel is four bytes, read here as one 32-bit number: two equal pixels give one entry in
    // the set.
    const { buffer } = context.getImageData(0, 0, image.width, image.height).data;
    return new Set(new Uint32Array(buffer)).size;
  }, picture);
}
