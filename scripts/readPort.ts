/** The port that the setting PORT names. */
export function readPort(): number {
  const { PORT = '18080' } = process.env;
  if (/^\d+$/.test(PORT) && Number(PORT) < 65536) return Number(PORT);
  throw new Error(`The setting PORT is "${PORT}": it must be a number from 0 (any free port) to 65535.`);
}
