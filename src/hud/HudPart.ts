import { Scope } from '../ui/page/Scope';
import type { HudPage } from './HudPage';

/** One matter of the main screen. It begins and ends with the screen. */
export class HudPart {
  /** What ends with the screen. */
  protected readonly scope: Scope<this> = new Scope(this);

  constructor(protected readonly hud: HudPage) {
    hud.parts.push(this);
  }

  protected get view(): HudPage['view'] {
    return this.hud.view;
  }

  /** The view is there. */
  open(): void {}

  /** Stands anew when the screen of the device has changed. */
  layout(): void {}

  /** The main screen closes. */
  end(): void {
    this.scope.end();
  }
}
