import { app } from '../../../core/app';
import type { Label, ViewOf } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { RewardRow } from '../../../ui/page/services/RewardRow';
import { ButtonTween } from '../../../ui/page/tools/ButtonTween';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { type ChestState, Counted, currentChest } from '../rules/countChests';

/** Where the next chest stands, and how far it is. */
interface ChestControls {
  readonly chest: ViewOf<'ChouKaUI'>['view_lj'];
  readonly label: Label;
}

/** The next present for a number of draws, or of searches for tutors. */
export class DrawChests {
  private readonly preview: RewardRow;
  private state: ChestState | undefined;

  constructor(
    private readonly view: ViewOf<'ChouKaUI'> | ViewOf<'TongGao_TXUI'>,
    private readonly controls: ChestControls,
    private readonly counted: number = Counted.ARTISTS,
  ) {
    this.preview = new RewardRow(view, 'item_pre_{0}', 0, 2);
    view.box_reward_pre.visible = false;
  }

  update(): void {
    const { chest, label } = this.controls;
    const { progressBar_jd } = this.view;
    const player = app.player;
    const isArtists = this.counted === Counted.ARTISTS;
    const isTaken = (id: number) => player.GetZhaoMuAwardBit(id);
    const count = isArtists ? player.GetZhaoMuCount() : player.GetTanXunCount();
    this.state = currentChest(TemplateStore.data.tb_time_box ?? [], this.counted, count, isTaken);
    const { state } = this;
    if (!state?.isDue) chest.wei.gotoAndStop(0);
    else if (!chest.wei.isPlaying) chest.wei.play();
    if (!state) return;
    label.text = `${state.have}/${state.need}`;
    progressBar_jd.value = state.need > 0 ? Math.min(state.have / state.need, 1) : 0;
    // The chests of the searches come after five others, and their pictures begin anew.
    const picture = isArtists ? state.place + 1 : state.place - 4;
    chest.image_icon.skin = `${AssetPath.ui}baoxiang/tu_bx${picture}${state.isOpen ? '_1' : ''}.png`;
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
