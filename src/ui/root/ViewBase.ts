import { Box } from '../../engine';

/** What the UI root, its layers and the pages have in common: they fill the screen and hear when it changes. */
export class ViewBase extends Box {
  protected _dispose = false;
  protected _clientWidth = 0;
  protected _clientHeight = 0;

  /** The connection to the game server is back. */
  onReconnect(): void {}

  /** The player pressed the key for "yes"; true if that did something. */
  enter(): boolean {
    return false;
  }

  /** The player pressed the key for "back"; true if that did something. */
  cancel(): boolean {
    return false;
  }

  /** Sizes are in design units. */
  resize(width: number, height: number): void {
    this._clientWidth = width;
    this._clientHeight = height;
    this.setSize(width, height);
  }

  dispose(): void {
    this._dispose = true;
  }
}
