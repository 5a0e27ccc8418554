/*
 * Lists what each band of places brings, marks the band in which the player stands and counts down
 * to the end of the ranking. Call setData before the page opens, because the list and the place
 * are filled only once, in onOpen; without it the page shows type 0, no place and no countdown.
 */
import { app } from '../../../core/app';
import { timer } from '../../../engine';
import { Sync } from '../../../net/Sync';
import { TemplateStore } from '../../../templates/TemplateStore';
import { PageBase } from '../../../ui/page/PageBase';
import { slideInCells } from '../../../ui/page/services/slideInCells';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { RankRewardBandRow, type RewardBand } from './RankRewardBandRow';
import { bandReward } from './rush';

const [FIRST, NEXT, SLIDE] = [200, 80, 150];

/** What each place of a ranking brings. */
export class MassRankRewardPage extends PageBase {
  override readonly viewName = 'QuanMinChongBang_PMJLUI';
  protected override _asset = [`${AssetPath.atlas_ui}paihangbang.atlas`];
  private type = 0;
  private until = 0;
  private place = 0;

  /** A ranking, when it ends in server seconds, 0 for never, and where the player stands in it, 0 for nowhere. */
  setData(type: number, end: number, place = 0): void {
    Object.assign(this, { type, until: end, place });
  }

  protected override onOpen(): void {
    const { view, type, until, place } = this;
    view.txt_noRank.visible = place <= 0;
    view.box_myGroup.visible = place > 0;
    view.txt_rank.text = `我的排名:${place}`;
    view.list_reward.itemRender = RankRewardBandRow;
    view.list_reward.array = TemplateStore.data.tb_cb_award.map((band): RewardBand => {
      const { rank } = band;
      // Both ends belong to the band: one of [4, 10] is the player's own at place 4 as well as at
      // place 10.
      return { rank, award: bandReward(band, type), isOwn: rank[0] <= place && place <= rank[1] };
    });
    this.scope.add(slideInCells(view.list_reward, FIRST, NEXT, SLIDE));
    view.txt_time.visible = until > 0;
    // Without an end the countdown must not start: its rest would be 0 at once, and that closes
    // the page.
    if (until <= 0) return;
    this.scope.everySecond(this.countDown);
  }

  private countDown(): void {
    // Held at 0, so the page also closes if the exact second of the end was missed.
    const rest = Math.max(this.until - app.now, 0);
    this.view.txt_time.text = `剩余时间：${Sync.getTimeShortStr2(rest)}`;
    if (rest === 0) this.close();
  }

  protected override onClose(): void {
    timer.clear(this, this.countDown);
  }
}
