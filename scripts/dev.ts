import { once } from 'node:events';
import { createServer as createProbe } from 'node:net';
import { relative, sep } from 'node:path';
import { createServer, createServerModuleRunner, type ViteDevServer } from 'vite';
import { answerPicture } from '../content/build/assets';
import type { RunningServer, Source } from '../server/startServer';
import { buildGame } from './builds';
import { localSettings } from './localSettings';
import { readPort } from './readPort';

/**
 * Serves the client from its sources: the page follows every change. A change of the sample game builds it again, one
 * of the server starts that anew.
 */
export default async function dev(): Promise<void> {
  const port = readPort();
  await buildGame();
  const vite = await createServer({
    appType: 'spa',
    define: localSettings,
    server: { middlewareMode: true, ws: { host: '127.0.0.1', port: await freePort() } },
  });
  let server = await (await loadServer(vite, port))();
  console.log(`The game follows its sources: open ${server.address}`);

  const restart = async () => {
    // Until the new one has loaded, and while it cannot, the old one goes on.
    const start = await loadServer(vite, port);
    await server.close();
    server = await start();
  };
  const waiting = new Set<() => Promise<void>>();
  let work = Promise.resolve();
  vite.watcher.on('all', (_event, file) => {
    const [folder] = relative('.', file).split(sep);
    // The server also plays by tables and by rules of the client. Tables use some of those too.
    const isServers = vite.environments.ssr.moduleGraph.getModulesByFile(file) !== undefined;
    const jobs = [
      (folder === 'content' || (folder === 'src' && isServers)) && buildGame,
      (folder === 'server' || isServers) && restart,
    ];
    for (const job of jobs) if (job) doOnce(job);
  });
  const doOnce = (job: () => Promise<void>) => {
    // Many files may change at once.
    if (waiting.has(job)) return;
    waiting.add(job);
    work = work
      .then(() => {
        waiting.delete(job);
        return job();
      })
      .then(() => {
        if (waiting.size === 0) vite.ws.send({ type: 'full-reload' });
      })
      .catch((error) => console.error(error.message));
  };
}

/** Loads all of the server anew, through the bundler. The answer starts it. */
async function loadServer(vite: ViteDevServer, port: number): Promise<() => Promise<RunningServer>> {
  const runner = createServerModuleRunner(vite.environments.ssr, { hmr: false });
  const [{ startServer }, { gameFiles }] = await Promise.all([
    runner.import('/server/startServer.ts'),
    runner.import('/server/http/sources.ts'),
  ]);
  const sources: Source = (_address, request, response) =>
    new Promise((resolve) => {
      response.once('close', () => resolve(true));
      vite.middlewares(request, response, () => resolve(false));
    });
  return () => startServer(port, [gameFiles('build/game', answerPicture), sources], { saves: 'build' });
}

async function freePort(): Promise<number> {
  const probe = createProbe().listen(0, '127.0.0.1');
  await once(probe, 'listening');
  const { port } = probe.address() as { port: number };
  probe.close();
  return port;
}
