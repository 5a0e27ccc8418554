/*
 * Sets up to five reward boxes along a progress bar, each at the share of the bar that its
 * required count stands for. The constructor builds boxes, glows and preview once; after that the
 * owner calls update whenever the count or the claims change. A tap claims a reward that is ready,
 * or else shows or hides its contents. The owner has to call clear at the end, because listeners
 * and effects are attached to a view that was passed in.
 */
import { app } from '../../../core/app';
import { EffectTable } from '../../../core/assets/EffectTable';
import { EngineEvent, tween, type ViewOf } from '../../../engine';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getItemIcon } from '../../../ui/display/pictures';
import { EffectSprite } from '../../../ui/effects/EffectSprite';
import { RewardRow } from '../../../ui/page/services/RewardRow';
import { ButtonTween } from '../../../ui/page/tools/ButtonTween';
import { NumberRoller } from '../../../ui/page/tools/NumberRoller';
import { AssetPath } from '../../../ui/registry/AssetPath';

const PLACES = 5;
const ROLL = 300;
const PREVIEW = { cells: 3, width: 380, cell: 116, rise: 20 };

/** Presents for so many endorsements, along the bar that counts them. */
export class CountRewards {
  private readonly rows: readonly Row<'tb_number_award'>[];
  private readonly boxes: readonly ViewOf<'ShangWuBu#image_reward0UI'>[];
  private readonly glows: EffectSprite[];
  private readonly preview: RewardRow;
  private readonly previewY: number;
  private shown = 0;
  private previewed = -1;

  constructor(private readonly view: ViewOf<'ShangWuBuUI'>) {
    const { pro_count: bar, view_yl } = view;
    this.rows = (TemplateStore.data.tb_number_award ?? []).slice(0, PLACES);
    this.boxes = Array.from({ length: PLACES }, (_, i) => view[`image_reward${i}`]);
    this.preview = new RewardRow(view_yl, 'item{0}', 0, PREVIEW.cells);
    // The resting height has to be noted before the first preview moves the view.
    this.previewY = view_yl.y;
    view_yl.visible = false;
    this.glows = this.rows.map((row, i) => {
      const box = this.boxes[i];
      const glow = box.addChildAt(new EffectSprite(EffectTable.EFFECT_REWARD2), 0);
      glow.position.set(-15, 10);
      glow.scale.set(0.5);
      glow.blendMode = 'add';
      // Centres the box on its share of the bar. With a need of 10, a highest need of 50 and a bar
      // 500 wide, the centre lies 100 from the bar's left end.
      box.x = bar.x + (bar.width * row.need) / this.most - box.width / 2;
      box.txt_need.text = row.need;
      box.listen(EngineEvent.CLICK, this, this.onTap, [i]);
      return glow;
    });
    this.boxes.forEach((box, i) => {
      box.visible = i < this.rows.length;
    });
    this.update();
  }

  private get most(): number {
    // The last row is taken for the highest need, so the table has to be in rising order. The
    // fallback to 1 avoids a division by zero when there are no rows.
    return this.rows.at(-1)?.need || 1;
  }

  /** The number of endorsements or what has been claimed is another one. */
  update(): void {
    const { pro_count: bar, txt_count } = this.view;
    const count = app.player.GetSwbSearchCount();
    const value = Math.min(count / this.most, 1);
    // A roll still under way would go on overwriting the value set below.
    tween.clearAll(bar);
    // The first count, and one that hasn't grown, is shown at once. Only growth rolls, for example
    // from 5 to 7.
    if (this.shown === 0 || count <= this.shown) {
      bar.value = value;
      txt_count.text = count;
    } else {
      tween.to(bar, { value }, ROLL);
      NumberRoller.runNum_1(txt_count, this, this.shown, count, ROLL);
    }
    this.shown = count;
    for (const i of this.rows.keys()) this.showBox(i);
  }

  private isClaimed(i: number): boolean {
    return app.player.GetSwbRewardFlag(i);
  }
  private isReady(i: number): boolean {
    return !this.isClaimed(i) && app.player.GetSwbSearchCount() >= this.rows[i].need;
  }

  private showBox(i: number): void {
    const { view_wc, image_icon, wei } = this.boxes[i];
    const { show_id } = this.rows[i];
    const isClaimed = this.isClaimed(i);
    view_wc.visible = show_id === 0;
    image_icon.visible = show_id !== 0;
    view_wc.image_bx.skin = `${AssetPath.ui}baoxiang/tu_bx2${isClaimed ? '_1' : ''}.png`;
    image_icon.skin = show_id ? `${AssetPath.icon}${getItemIcon(show_id)}.png` : '';
    image_icon.gray = isClaimed;
    if (!this.isReady(i)) {
      this.glows[i].clear();
      // A box that already shakes is left alone, so that repeated updates don't start its
      // animation over.
      wei.gotoAndStop(0);
    } else if (!wei.isPlaying) {
      this.glows[i].play(true);
      wei.play();
    }
  }

  private onTap(i: number): void {
    ButtonTween.BtnTween(this.boxes[i]);
    if (this.isReady(i)) {
      this.hidePreview();
      // Only the request is sent. The box changes when the claim has reached the player data and
      // update runs.
      app.network.call_swb_count_reward(i);
    } else if (this.previewed === i) this.hidePreview();
    else this.showPreview(i);
  }

  private showPreview(i: number): void {
    const { view_yl } = this.view;
    const { number_award } = this.rows[i];
    const box = this.boxes[i];
    const { cells, width, cell, rise } = PREVIEW;
    // Also stops the tween of a preview still opening for another box, and puts the view back to
    // its resting height.
    this.hidePreview();
    this.previewed = i;
    this.preview.update(number_award);
    // The award lists item and count in turn, so half its length is the number of items. Two items
    // leave one of the three cells empty: 380 - 116 = 264.
    view_yl.image_bg.width = width - cell * (cells - Math.min(number_award.length / 2, cells));
    // Centred under the box, but its right edge never goes past 692: a box centred at 650 with a
    // width of 264 gives 428 instead of 518.
    view_yl.x = Math.min(box.x + box.width / 2 - view_yl.image_bg.width / 2, 692 - view_yl.image_bg.width);
    view_yl.y = this.previewY + rise;
    view_yl.alpha = 0.5;
    view_yl.visible = true;
    tween.to(view_yl, { y: this.previewY, alpha: 1 }, ROLL, 'sineOut');
  }

  private hidePreview(): void {
    const { view_yl } = this.view;
    this.previewed = -1;
    tween.clearAll(view_yl);
    view_yl.visible = false;
    view_yl.y = this.previewY;
  }

  clear(): void {
    this.hidePreview();
    this.preview.clear();
    tween.clearAll(this.view.pro_count);
    for (const glow of this.glows) glow.destroy();
    // Removes the listeners from the boxes, which belong to the view and not to this object.
    for (const box of this.boxes) box.unlisten(EngineEvent.CLICK, this, this.onTap);
  }
}
