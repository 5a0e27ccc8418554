import { app } from '../core/app';
import { loge } from '../core/log';

/** Asks a manager. If it fails or does not know, the answer is `otherwise`, and the city goes on. */
export function ask<T>(question: () => T | undefined, otherwise: T): T {
  try {
    return question() ?? otherwise;
  } catch (error) {
    loge('the company premises got no answer:', error);
    return otherwise;
  }
}

/** Whether the player looks at his own company, so that what is shown there has to be kept up to date. */
export const isCompanyShown = (): boolean =>
  app.isPlayerInit && app.playerMode === 1 && app.mainScene.visible;
