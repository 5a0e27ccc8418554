import client from 'virtual:played-client';
import { world } from './world';

/** What all played tests of a run share. */
export const run = { client, world };
