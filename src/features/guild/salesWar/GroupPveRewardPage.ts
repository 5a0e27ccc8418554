/*
 * Shows the items of a goal with a line of text and, if asked, fireworks. setData must come before
 * the opening, because onOpen reads the data once and closes the page at once when there is none.
 */
import { FireworksEffect } from '../../../ui/effects/FireworksEffect';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { followGuild } from '../followGuild';

const CELLS = 5;

interface GoalReward {
  /** Item, count, item, count … */
  readonly reward: readonly number[];
  readonly desc: string;
  /** Whether there is something to celebrate. */
  readonly isPlay: boolean;
}

/** What a goal of the sales war brings. */
export class GroupPveRewardPage extends PageBase {
  override readonly viewName = 'JiTuanXiaoShouZhan_JSUI';
  protected override _asset = [`${AssetPath.atlas_ui}jituan.atlas`];
  private data: GoalReward | undefined;
  private readonly fireworks = new FireworksEffect();

  setData(data: GoalReward): void {
    this.data = data;
  }

  protected override onOpen(): void {
    const { view, data } = this;
    followGuild(this, this.scope);
    if (!data) {
      this.close();
      return;
    }
    this.initGridView('view_item{0}', 0, CELLS, true);
    // The flat list goes to the grid as it is: [1, 50] stands for 50 of item 1.
    this.updateGridView(data.reward);
    view.label_desc.text = data.desc;
    if (!data.isPlay) return;
    view.addChild(this.fireworks);
    this.fireworks.Play();
  }

  protected override onClose(): void {
    // The effect is made with the page and not per opening, so it is cleared at the close, even
    // where isPlay was false.
    this.fireworks.clear();
  }
}
