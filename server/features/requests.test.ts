/*
 * Enters a new company on the test server and lets pester loose on it.
 */
import { test } from 'vitest';
import { enter } from '../game/testServer';
import { pester } from './pester';

test('no number and no text of a request does harm to a new company', async () =>
  pester(await enter('fuzz')));
