import { answerPicture } from '../content/build/assets';
import { folder, gameFiles } from '../server/http/sources';
import { startServer } from '../server/startServer';
import { buildClient, buildGame } from './builds';
import { readPort } from './readPort';

/** Builds the client and the sample game, and serves them with the local server. */
export default async function start(): Promise<void> {
  const sources = [gameFiles('build/game', answerPicture), folder('build/client')];
  const server = await startServer(readPort(), sources, { saves: 'build' });
  // What has just happened is still kept.
  for (const signal of ['SIGINT', 'SIGTERM'] as const)
    process.once(signal, () => server.close().then(() => process.exit()));
  console.log('Building …');
  await Promise.all([buildGame(), buildClient()]);
  console.log(`The game is ready: open ${server.address}`);
}
