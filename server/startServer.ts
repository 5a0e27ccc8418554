import { createServer, type IncomingMessage, type Server, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { join } from 'node:path';
import { decoded } from '../src/core/text/decoded';
import { answerForm } from './adapter/post';
import './features';
import { acceptPlayers } from './game/acceptPlayers';
import { keepCompanies } from './game/keepCompanies';

/** Only programs of this machine reach the server: it believes whoever logs in. */
const LOOPBACK = '127.0.0.1';

/** Answers a request for an address such as "/common/ui/x.png", or leaves it to the next one by returning false. */
export type Source = (
  address: string,
  request: IncomingMessage,
  response: ServerResponse,
) => Promise<boolean>;

export interface RunningServer {
  /** What to open in a browser. */
  address: string;
  port: number;
  close(): Promise<void>;
}

/**
 * The adapter, the game server and the files of the client behind one port; port 0 takes any free one. With `saves`, a
 * folder, the companies are kept there.
 */
export async function startServer(
  port: number,
  sources: Source[],
  { saves = '' } = {},
): Promise<RunningServer> {
  const http = createServer();
  http.on('request', (request, response) => {
    answer(request, response, sources).catch((error) => {
      console.error(`${request.method} ${request.url}:`, error);
      if (response.headersSent) response.destroy();
      else response.writeHead(500).end();
    });
  });
  const players = acceptPlayers(http);
  await listen(http, port);
  const taken = (http.address() as AddressInfo).port;
  // Each port is a server of its own, as it is for the browser.
  const stopKeeping = saves ? keepCompanies(join(saves, `companies-${taken}.json`)) : () => {};
  return {
    address: `http://${LOOPBACK}:${taken}/`,
    port: taken,
    close: () => {
      stopKeeping();
      for (const player of players.clients) player.terminate();
      http.closeAllConnections();
      return new Promise((resolve) => http.close(() => resolve()));
    },
  };
}

async function answer(request: IncomingMessage, response: ServerResponse, sources: Source[]): Promise<void> {
  const address = readAddress(request.url);
  if (address === undefined) response.writeHead(400).end();
  else if (request.method === 'POST') {
    if (!(await answerForm(address.slice(1), request, response))) response.writeHead(404).end();
  } else if (request.method !== 'GET' && request.method !== 'HEAD') response.writeHead(405).end();
  else {
    for (const source of sources) if (await source(address, request, response)) return;
    response.writeHead(404).end();
  }
}

const readAddress = (url = '/'): string | undefined => decoded(url.replace(/[?#].*$/, ''));

function listen(http: Server, port: number): Promise<void> {
  return new Promise((resolve, reject) => {
    http.once('error', (error: NodeJS.ErrnoException) => {
      const taken = `Port ${port} is taken: choose another with the setting PORT, as in "PORT=${port + 1} npm start".`;
      reject(error.code === 'EADDRINUSE' ? new Error(taken) : error);
    });
    http.listen(port, LOOPBACK, resolve);
  });
}
