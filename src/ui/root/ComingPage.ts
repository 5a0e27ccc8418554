import { PageBase } from '../page/PageBase';
import { PageClass } from '../registry/PageClass';

/** Looks like a page that loads, while its code does. Then it goes, and tells whether that has come. */
export class ComingPage extends PageBase {
  protected override _isPlayOCSound = false;

  constructor(
    private readonly pageId: number,
    private readonly onCode: (isThere: boolean) => void,
  ) {
    super();
  }

  protected override load(): void {
    PageClass.load((isThere) => {
      // The player may have left the game.
      if (!this.isOpened) return;
      this.end();
      this.onCode(isThere);
    }, this.pageId);
  }
}
