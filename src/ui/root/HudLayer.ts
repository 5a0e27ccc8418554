import { PageLayer } from './PageLayer';

/** Holds the main screen. */
export class HudLayer extends PageLayer {
  /** The main screen never stays when pages go: there is no list to keep. */
  override closeAll(): void {
    super.closeAll();
  }
}
