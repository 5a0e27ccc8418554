// A client for the local server: any account name logs in, and the game's socket needs no certificate.
process.env.VITE_DEBUG ??= 'true';
process.env.VITE_SERVER_LIST ??= 'debug';
