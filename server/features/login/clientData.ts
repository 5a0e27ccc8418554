import { on } from '../../game/on';

const TEXT = 6;
/** Far above the slots in use, and small enough to be kept. */
const SLOTS = 1024;

on('save_clientdata', ({ clientData }, { type, key, value }) => {
  if (key >= SLOTS) return;
  if (type === TEXT) clientData.SetStr(key, value);
  // Times come with a fraction.
  else clientData.SetUInt32(key, Math.trunc(Number(value)) || 0);
});
