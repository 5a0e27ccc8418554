import { createView, timer, type View } from '../../../engine';
import type { ViewBase } from '../../root/ViewBase';

/** Most pages load faster than this, and then nothing flickers. */
const PATIENCE = 500;

/** Covers a page that loads for long. Only the newest of several overlays is seen. */
export class PageLoadingOverlay {
  /** The overlays of all pages that load now, the newest last. */
  private static readonly live: PageLoadingOverlay[] = [];

  private view: View | undefined;

  constructor(private readonly page: ViewBase) {
    PageLoadingOverlay.live.push(this);
    PageLoadingOverlay.showNewest();
    timer.once(PATIENCE, this, this.show);
  }

  private static showNewest(): void {
    const { live } = PageLoadingOverlay;
    for (const overlay of live) if (overlay.view) overlay.view.visible = overlay === live.at(-1);
  }

  layout(): void {
    const { view, page } = this;
    if (!view) return;
    const scale = Math.min(page.width / view.width, page.height / view.height);
    view.scaleBoth(scale);
    view.position.set((page.width - view.width * scale) / 2, (page.height - view.height * scale) / 2);
  }

  destroy(): void {
    const { live } = PageLoadingOverlay;
    live.splice(live.indexOf(this), 1);
    timer.clearAll(this);
    this.view?.destroy();
    PageLoadingOverlay.showNewest();
  }

  private show(): void {
    this.view = createView('DengLu_LoadUI');
    this.view.mouseEnabled = false;
    this.page.addChild(this.view);
    this.layout();
    PageLoadingOverlay.showNewest();
  }
}
