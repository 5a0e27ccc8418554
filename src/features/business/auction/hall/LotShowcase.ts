import { type Image, type Label, type Node, timer, tween, type View } from '../../../../engine';
import { TemplateStore } from '../../../../templates/TemplateStore';
import type { AuctionGoods } from '../../AuctionGoods';
import { lotPicture } from './pictures';

export type LotView = View & { image_goods: Image; txt_name: Label; txt_desc: Label };

const EVERY = 3000;
const SLIDE = 150;
const FAR = 720;

export function showLot(view: LotView, { id }: AuctionGoods): void {
  const row = TemplateStore.getAuction_goodsTempById(id);
  view.image_goods.skin = lotPicture(id);
  view.txt_name.text = row?.title ?? '';
  view.txt_desc.text = row?.desc ?? '';
}

/** Shows what will be sold, one lot after another. */
export class LotShowcase {
  private index = 0;
  private readonly home: number;

  constructor(
    private readonly view: Node & LotView,
    private readonly lots: () => readonly AuctionGoods[],
  ) {
    this.home = view.x;
    this.show();
  }

  /** To the next lot (1) or the one before (-1). The old one leaves to one side, the new one comes from the other. */
  turn(step: number): void {
    const { view, home } = this;
    this.stop();
    this.index += step;
    tween.to(view, { x: home - step * FAR }, SLIDE, 'linear', () => {
      view.x = home + step * FAR;
      this.show();
      tween.to(view, { x: home }, SLIDE);
    });
  }

  stop(): void {
    timer.clearAll(this);
    tween.clearAll(this.view);
  }

  private show(): void {
    const lots = this.lots();
    const count = lots.length;
    if (count === 0) return;
    this.index = (this.index + count) % count;
    showLot(this.view, lots[this.index]);
    timer.once(EVERY, this, this.turn, [1]);
  }
}
