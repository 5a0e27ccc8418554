/*
 * Tells a client the milliseconds since this module was loaded, then the current time and the load
 * time in whole seconds.
 */
import { on } from '../../game/on';

const opened = Date.now();

on('sync_mstime', (player) => {
  const now = Date.now();
  player.send('sync_mstime', now - opened, Math.floor(now / 1000), Math.floor(opened / 1000));
});
