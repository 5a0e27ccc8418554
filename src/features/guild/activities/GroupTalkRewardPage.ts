/*
 * Shows up to six rewards from a flat list of items and counts, in a row that is centred by hand.
 */
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';

const CELLS = 6;
const place = { x: 62, width: 588, each: 81 };

/** What a negotiation has brought. */
export class GroupTalkRewardPage extends PageBase {
  override readonly viewName = 'JiTuanShangYeTanPan_JSUI';
  protected override _asset = [`${AssetPath.atlas_ui}jituan_tp.atlas`];
  private rewards: readonly number[] = [];

  /** Item, count, item, count … */
  setData(rewards: readonly number[]): void {
    this.rewards = rewards;
  }

  protected override onOpen(): void {
    this.initGridView('view_{0}', 0, CELLS);
    this.updateGridView(this.rewards);
    const count = Math.min(Math.floor(this.rewards.length / 2), CELLS);
    // Half of the unused width goes to the left: two rewards take 162 of 588, so x is 62 + 213 =
    // 275.
    this.view.box_reward.x = place.x + (place.width - place.each * count) / 2;
  }
}
