import { app } from '../../core/app';
import { EngineEvent } from '../../engine/events/EngineEvent';
import { PageId } from '../../ui/registry/PageId';

interface Newcomer {
  index: number;
  /** What came with him: [item, count …]. */
  award: readonly number[];
}

/** Shows new staff one after the other, and not while the player looks at rewards. */
export class Newcomers {
  private waiting: Newcomer[] = [];
  private shown: Newcomer | undefined;

  /** Whoever is waiting or shown already only gets the award. */
  add(index: number, award: readonly number[] = []): void {
    const known = [this.shown, ...this.waiting].find((newcomer) => newcomer?.index === index);
    if (!known) this.waiting.push({ index, award });
    else if (award.length > 0) {
      known.award = [...known.award, ...award];
      if (known === this.shown)
        app.uiRoot.topUnder.getPage(PageId.GET_NEW_STAFF_PAGE)?.setData(index, known.award);
    }
    this.next();
  }

  next(): void {
    const { topUnder } = app.uiRoot;
    if (this.shown || this.waiting.length === 0) return;
    const rewards = topUnder.getPage(PageId.COMMON_REWARD_PAGE);
    if (rewards) {
      rewards.listenOnce(EngineEvent.CLOSE, this, this.next);
      return;
    }
    const newcomer = this.waiting.shift()!;
    this.shown = newcomer;
    topUnder
      .openAndWait(PageId.GET_NEW_STAFF_PAGE, (page) => page.setData(newcomer.index, newcomer.award))
      .then(() => this.onClosed());
  }

  clear(): void {
    this.waiting = [];
  }

  private onClosed(): void {
    this.shown = undefined;
    this.next();
  }
}
