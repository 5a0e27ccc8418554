import type { Source } from '../startServer';
import { sendFile } from './sendFile';

export const folder = (path: string): Source => {
  return (address, request, response) => sendFile(path, address, request, response);
};

/** Makes the file of an address, or nothing when there is none. */
export type Maker = (address: string) => Promise<{ bytes: Buffer; type: string } | undefined>;

/** The files of the game as the client loads them; what the folder lacks is asked of `make`. */
export const gameFiles = (path: string, make: Maker): Source => {
  const files = folder(path);
  return async (address, request, response) => {
    if (!/^\/(common\/|version\.bin$|ui\.json$)/.test(address)) return false;
    if (await files(address, request, response)) return true;
    const made = await make(address);
    if (made)
      response.writeHead(200, { 'content-type': made.type, 'cache-control': 'no-cache' }).end(made.bytes);
    else response.writeHead(404).end();
    return true;
  };
};
