/** The client of the local server: any account name logs in, and the game's socket needs no certificate. */
const settings = { VITE_DEBUG: 'true', VITE_SERVER_LIST: 'debug' };

/** For the bundler. A setting in the environment goes first. */
export const localSettings = Object.fromEntries(
  Object.entries(settings).map(([name, value]) => [
    `import.meta.env.${name}`,
    JSON.stringify(process.env[name] ?? value),
  ]),
);
