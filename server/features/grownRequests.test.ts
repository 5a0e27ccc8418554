/*
 * Puts a grown company through `pester`, which has to finish without an error.
 */
import { test } from 'vitest';
import { enterGrown } from '../game/testServer';
import { pester } from './pester';

test('no number and no text of a request does harm to a grown company', async () =>
  pester(await enterGrown('fuzz')));
