import { app } from '../../core/app';
import { EffectTable } from '../../core/assets/EffectTable';
import { type AnyView, EngineEvent, tween } from '../../engine';
import type { Row } from '../../templates/rows';

import { EffectSprite } from '../../ui/effects/EffectSprite';
import { RewardRow } from '../../ui/page/services/RewardRow';
import { ButtonTween } from '../../ui/page/tools/ButtonTween';
import { AssetPath } from '../../ui/registry/AssetPath';
import { chestsOf, isChestOpen, pointsOf } from './tasks';

const ROLL = 500;
const RIGHTMOST = 640;
const SMALLER = 0.9;
/** A preview is as wide as its cells, and stays on the screen beside the last chests. */
const PREVIEW = { width: 240, cell: 74, cells: 3, rightmost: 572 };

/** The controls of a bar with chests. A number follows the names of those that each chest has. */
export interface ChestControls {
  bar: string;
  points: string;
  threshold: string;
  box: string;
  chest: string;
  /** What shows the content of the first chest, and of the others. */
  previews: readonly [first: string, others: string];
  previewY: number;
  catcher: string;
}

/** The points that tasks have brought, and the chests that they open. */
export class ActivityChests {
  private readonly rows: Row<'tb_activity_award'>[];
  private readonly most: number;
  private readonly glows: EffectSprite[] = [];
  private readonly rewards: RewardRow[];
  /** What the bar shows. The label counts up, but not down. */
  private readonly roller = { points: 0 };
  private labelled = 0;

  constructor(
    private readonly view: AnyView,
    private readonly classify: number,
    private readonly names: ChestControls,
  ) {
    this.rows = chestsOf(classify);
    this.most = Math.max(...this.rows.map(({ target_activity }) => target_activity), 1);
    this.rewards = names.previews.map((name) => new RewardRow(view[name], 'item{0}', 0, PREVIEW.cells));
    this.hidePreviews();
    view[names.catcher].listen(EngineEvent.CLICK, this, this.hidePreviews);
    const bar = view[names.bar];
    this.rows.forEach(({ target_activity: target }, i) => {
      const box = view[names.box + i];
      view[names.threshold + i].text = `${target}`;
      box.x = Math.min(bar.x + (bar.width * target) / this.most, RIGHTMOST);
      if (i >= 2) box.scaleBoth(SMALLER);
      view[names.chest + i].listen(EngineEvent.CLICK, this, this.open, [i]);
    });
    this.roller.points = pointsOf(classify);
    this.show();
  }

  /** Counts up to the points that the player has by now. */
  roll(): void {
    tween.clearAll(this.roller);
    tween.to(this.roller, { points: pointsOf(this.classify) }, ROLL, 'linear', undefined, 0, () =>
      this.show(),
    );
  }

  /** Shows the points, and which chests are open or can be opened with them. */
  show(): void {
    const { view, names, roller, most } = this;
    this.labelled = Math.max(this.labelled, Math.floor(roller.points));
    view[names.points].text = `${this.labelled}`;
    view[names.bar].value = Math.min(roller.points / most, 1);
    this.rows.forEach((row, i) => {
      const isOpen = isChestOpen(row);
      const isReady = !isOpen && roller.points >= row.target_activity;
      const { image_box, wei } = view[names.chest + i];
      image_box.skin = `${AssetPath.ui}baoxiang/${row.icon}${isOpen ? '_1' : ''}.png`;
      if (!isReady) wei.gotoAndStop(0);
      else if (!wei.isPlaying) wei.play();
      this.glow(i, isReady);
    });
  }

  end(): void {
    const { view, names } = this;
    tween.clearAll(this.roller);
    view[names.catcher].unlisten(EngineEvent.CLICK, this, this.hidePreviews);
    for (const i of this.rows.keys()) view[names.chest + i].unlisten(EngineEvent.CLICK, this, this.open);
    for (const reward of this.rewards) reward.clear();
    for (const glow of this.glows) glow?.destroy();
  }

  private glow(index: number, isReady: boolean): void {
    if (isReady && !this.glows[index]) {
      const glow = this.view[this.names.chest + index].addChildAt(
        new EffectSprite(EffectTable.EFFECT_REWARD2),
        0,
      );
      glow.position.set(-15, 10);
      glow.scale.set(0.5);
      glow.blendMode = 'add';
      this.glows[index] = glow;
    }
    const glow = this.glows[index];
    if (isReady && !glow.isPlaying) glow.play(true);
    else if (!isReady) glow?.clear();
  }

  private open(index: number): void {
    const row = this.rows[index];
    ButtonTween.BtnTween(this.view[this.names.chest + index]);
    if (isChestOpen(row) || pointsOf(this.classify) < row.target_activity) this.preview(index);
    else app.network.call_daily_task_award(row.id);
  }

  private preview(index: number): void {
    const { view, names, rows } = this;
    this.hidePreviews();
    const which = index === 0 ? 0 : 1;
    const preview = view[names.previews[which]];
    const { award } = rows[index];
    const cells = Math.min(award.length / 2, PREVIEW.cells);
    this.rewards[which].update(award);
    preview.image_bg.width = PREVIEW.width - PREVIEW.cell * (PREVIEW.cells - cells);
    preview.x = Math.min(view[names.box + index].x, PREVIEW.rightmost);
    preview.y = names.previewY - 10;
    preview.alpha = 0.2;
    preview.visible = true;
    view[names.catcher].visible = true;
    tween.to(preview, { y: names.previewY, alpha: 1 }, 200, 'sineOut');
  }

  private hidePreviews(): void {
    for (const name of this.names.previews) {
      tween.clearAll(this.view[name]);
      this.view[name].visible = false;
    }
    this.view[this.names.catcher].visible = false;
  }
}
