import { app } from '../../core/base/app';

/** Lets the player tap pages and the map again, after a tap on a building has led nowhere. */
export function freeInput(): void {
  for (const view of [app.uiRoot, app.mainScene]) if (view) view.mouseEnabled = true;
}
