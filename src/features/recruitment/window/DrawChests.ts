import { app } from '../../../core/base/app';
import type { ViewOf } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { RewardRow } from '../../../ui/page/services/RewardRow';
import { ButtonTween } from '../../../ui/page/tools/ButtonTween';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { type ChestState, Counted, currentChest } from '../rules/countChests';

/** The next present for a number of draws. */
export class DrawChests {
  private readonly preview: RewardRow;
  private state: ChestState | undefined;

  constructor(private readonly view: ViewOf<'ChouKaUI'>) {
    this.preview = new RewardRow(view, 'item_pre_{0}', 0, 2);
    view.box_reward_pre.visible = false;
  }

  update(): void {
    const { view_lj, lab_lj_jd, progressBar_jd } = this.view;
    const player = app.objectMgr.mainPlayerData;
    const isTaken = (id: number) => player.GetZhaoMuAwardBit(id);
    const count = player.GetZhaoMuCount();
    this.state = currentChest(TemplateStore.data.tb_time_box ?? [], Counted.ARTISTS, count, isTaken);
    const { state } = this;
    if (!state?.isDue) view_lj.wei.gotoAndStop(0);
    else if (!view_lj.wei.isPlaying) view_lj.wei.play();
    // Once all are open, the last one stays.
    if (!state) return;
    lab_lj_jd.text = `${state.have}/${state.need}`;
    progressBar_jd.value = state.need > 0 ? Math.min(state.have / state.need, 1) : 0;
    view_lj.image_icon.skin = `${AssetPath.ui}baoxiang/tu_bx${state.place + 1}.png`;
    this.preview.update(state.chest.reward.slice(0, 4));
  }

  /** Opens the chest, or shows what is in it. */
  tap(): void {
    const { box_reward_pre: box } = this.view;
    if (this.state?.isDue) {
      app.network.call_zhaomu_count_award(this.state.chest.id);
      return;
    }
    box.visible = !box.visible;
    if (box.visible) ButtonTween.openBox(box);
  }

  end(): void {
    this.preview.clear();
  }
}
