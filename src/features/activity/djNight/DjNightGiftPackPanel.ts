import { app } from '../../../core/app';
import { highestFirst } from '../../../core/highestFirst';
import { EngineEvent, type ViewOf } from '../../../engine';
import { EventType } from '../../../objects/global/timedEvents';
import { GiftPackRow } from '../packs/GiftPackRow';
import { type PackEntry, packsOf } from '../packs/packs';
import { DjNightShelfPanel } from './DjNightShelfPanel';

/** What is sold out comes last; packs for items before those for money, daily ones first, the cheapest in front. */
const worth = ({ pack, isLeft }: PackEntry): number =>
  (isLeft ? 100_000_000 : 0) + 10_000_000 / 10 ** pack.type + 100_000 - pack.goal;

/** Packs with what a play at the booth costs. */
export class DjNightGiftPackPanel extends DjNightShelfPanel {
  constructor(view: ViewOf<'activity.DJZhiYeUI'>) {
    super(view, view.view_lb);
  }

  protected override onOpen(): void {
    this.shelf.list.itemRender = GiftPackRow;
    this.scope.watch(app.player, ['Diamond', 'ActiveDjzyLiBaoByte', 'ActiveQiShu'], this.updateList);
    this.scope.listen(app.itemMgr, EngineEvent.CHANGE, this.updateList);
    super.onOpen();
  }

  protected updateList(): void {
    this.shelf.list.array = packsOf(EventType.DJZY).sort(highestFirst(worth));
  }

  protected animeList(): void {
    this.openEffList(this.shelf.list);
  }
}
