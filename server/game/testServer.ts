import { afterAll, beforeAll } from 'vitest';
import { GROWN_COMPANIES } from '../adapter/sessions';
import { type RunningServer, startServer } from '../startServer';
import { TestClient } from './TestClient';

let server: RunningServer;
beforeAll(async () => {
  server = await startServer(0, []);
});
afterAll(() => server.close());

/** A player of a new company, on a server that runs as long as the tests of the file. */
export const enter = (account: string): Promise<TestClient> => TestClient.enter(server, account);

/** A player of a grown company. */
export const enterGrown = (account: string): Promise<TestClient> =>
  TestClient.enter(server, account, GROWN_COMPANIES);
