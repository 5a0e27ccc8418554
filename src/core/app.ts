/**
 * What the running game offers to all of its parts: the network, the pages and every manager. Whoever
 * provides a service adds it here, beside its class:
 *
 *     declare module './app' {
 *       interface AppServices {
 *         starMgr: StarMgr;
 *       }
 *     }
 */
export interface AppServices {
  /** Shows a short text that slides in from above and goes by itself. */
  showTip(text: string): void;
  /** The player's own data. */
  readonly player: AppServices['objectMgr']['mainPlayerData'];
  /** The time of the server, in seconds. */
  readonly now: number;
}

/** The application. It is there before anything that uses it runs. */
export let app: AppServices;

export function setApp(services: Omit<AppServices, 'player' | 'now' | 'open'>): void {
  app = Object.defineProperties(services, {
    open: {
      configurable: true,
      value: (pageId: number, ...data: unknown[]) =>
        app.uiRoot.general.open(pageId, (page) => page.setData(...data)),
    },
    player: { configurable: true, get: () => app.objectMgr?.mainPlayerData },
    now: { configurable: true, get: () => app.sync.serverTimeBys },
  }) as AppServices;
}
