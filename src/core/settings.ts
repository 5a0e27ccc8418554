// The settings of a build: environment variables when it is made. The local server reads the same ones.
const env: Record<string, string | undefined> = import.meta.env ?? process.env;

export const settings = {
  /**
   * Secrets shared with the game server: what the packets are scrambled with, and the step from one to the
   * next.
   */
  packetKey: env.VITE_PACKET_KEY ?? '',
  packetStep: Number(env.VITE_PACKET_STEP ?? 1),
  /** "debug", "develop" or "release": which adapter a build starts with. */
  serverList: env.VITE_SERVER_LIST ?? 'develop',
  /**
   * Addresses of the adapters, each ending in "/": of the released game, of its tests, and of debug builds.
   */
  adapter: env.VITE_ADAPTER ?? '',
  adapterTest: env.VITE_ADAPTER_TEST ?? '/',
  adapterInner: env.VITE_ADAPTER_INNER ?? '/',
  /** The adapter of a channel that tries the game out: a build for it says that nothing is kept. */
  adapterChannelTest: env.VITE_ADAPTER_CHANNEL_TEST ?? '',
  /** The service that names the player's city; none is asked when it is empty. */
  cityLookup: env.VITE_CITY_LOOKUP ?? '',
  /** Host of the pictures that players have on the chat platform. */
  avatarHost: env.VITE_AVATAR_HOST ?? '',
};

export const isDebugBuild = import.meta.env?.VITE_DEBUG === 'true';

/**
 * Guards what must not even be in the file of a release; a constant of its own, so that the bundler can tell.
 */
export const canDebug = isDebugBuild || import.meta.env?.MODE === 'test';
