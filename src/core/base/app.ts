/**
 * What the running game offers to all of its parts: the network, the pages and every manager. Whoever
 * provides a service adds it here, beside its class:
 *
 *     declare module '../../core/base/app' {
 *       interface AppServices {
 *         starMgr: StarMgr;
 *       }
 *     }
 */
export interface AppServices {
  /** Shows a short text that slides in from above and goes by itself. */
  showTip(text: string): void;
}

/** The application. It is there before anything that uses it runs. */
export let app: AppServices;

export function setApp(services: AppServices): void {
  app = services;
}
