/*
 * Draws one job of a department in the page's job list. A row names only the department and a
 * place; the job, its holder and whether it is open are looked up each time a row is set, so
 * setting it again brings the cell up to date. A locked job shows what it takes, a free one a plus
 * sign, and a taken one the holder's figure, level and yield.
 */
import { app } from '../../../core/app';
import { EffectTable } from '../../../core/assets/EffectTable';
import { HtmlUtil } from '../../../core/text/HtmlUtil';
import { TextHelper } from '../../../core/text/TextHelper';
import { EngineEvent } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { HtmlTextHelper } from '../../../ui/display/HtmlTextHelper';
import { getArtistQualityIcon } from '../../../ui/display/pictures';
import { EffectSprite } from '../../../ui/effects/EffectSprite';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { UIColor } from '../../../ui/registry/UIColor';
import { StaffSpineEffect } from '../widgets/StaffSpineEffect';
import { BY_EXTENSION } from '../worth';
import { isOpen } from './isOpen';

export interface JobRow {
  /** The type of the department, and the place of the job there. */
  readonly type: number;
  /**
   * Counts from 0 within the department's job list; it is not the id of the job.
   */
  readonly index: number;
  readonly select: boolean;
  /** Somebody has just got the job. */
  readonly isEff?: boolean;
}

/**
 * Where the figure stands, relative to `image_figure`.
 */
const FIGURE = { x: -140, y: -68 };

/** A job of a department: who has it, or what it takes. */
export class AppointJobCell extends ItemViewBase {
  override readonly viewName = 'component.YuanGongT_TGBUI';
  private figure: StaffSpineEffect | undefined;
  /**
   * What `figure` was made from, empty while nobody stands there. The two must change together.
   */
  private asset = '';

  override set dataSource({ type, index, select, isEff }: JobRow) {
    const { view } = this;
    const job = app.staffMgr.getBuMenJobList(type)[index];
    this.visible = !!job;
    if (!job) return;
    const { staffMgr } = app;
    const isUnlocked = isOpen(job);
    // Job ids count from 1 and the player's list from 0, so job 3 is read at place 2. A free job
    // holds 0, which finds nobody.
    const staff = isUnlocked ? staffMgr.getStaffById(app.player.GetbuildJobStaff(job.id - 1)) : null;
    view.txt_state.text = job.name;
    view.image_select.visible = isUnlocked && select;
    view.btn_add.visible = isUnlocked && !staff;
    // The button is only a sign here. The list takes the tap and selects the job.
    view.btn_add.mouseEnabled = false;
    view.box_limit.visible = !isUnlocked;
    view.box_staff.visible = view.box_level.visible = !!staff;
    view.image_bg.visible = !!staff;
    // The yield is multiplied by 60 for the hour: 18 becomes 1080 before it is shortened for
    // display.
    view.label_xy.text = staff ? `${TextHelper.sampleNum(60 * staffMgr.getXyByIndex(staff))}/时` : '';
    if (!isUnlocked) this.showLimit(type, job.unlock);
    // Has to run before the return below, or a job that has become free would keep the figure of
    // its last holder.
    this.showFigure(staff?.temp?.asset ?? '');
    if (!staff) return;
    view.image_bg.skin = `${AssetPath.ui}tongyong/tu_di_fk${staff.quality}.png`;
    view.image_quality.skin = getArtistQualityIcon(staff.quality);
    view.txt_level.text = `LV ${staff.lv}`;
    if (isEff) this.celebrate();
  }

  /**
   * `unlock` holds a kind and a level. By extension at level 1 it reads 扩建至1级; any other kind
   * names the department instead.
   */
  private showLimit(type: number, [kind, level]: readonly number[]): void {
    const department = TemplateStore.data.tb_bumen.find((row) => row.type === type)?.name ?? '';
    const needed = HtmlUtil.addHtmlColor(`${level}级`, UIColor.COLOR_ORANGE);
    const what = kind === BY_EXTENSION ? '扩建' : department;
    HtmlTextHelper.setHtmlText(this.view.txt_limit, `${what}至${needed}`);
  }

  /**
   * The cell is redrawn often, so a figure from the same asset is left standing instead of being
   * loaded and started anew.
   */
  private showFigure(asset: string): void {
    if (asset === this.asset) return;
    this.asset = asset;
    this.figure?.destroy();
    this.figure = undefined;
    if (!asset) return;
    this.figure = new StaffSpineEffect();
    this.figure.standIn(this.view.image_figure, FIGURE.x, FIGURE.y, asset);
  }

  private celebrate(): void {
    const effect = new EffectSprite(EffectTable.EFFECT_SHANGZHEN, true);
    effect.position.set(80, 150);
    effect.blendMode = 'add';
    // The effect belongs to nobody else, so it removes itself once it has played.
    effect.listenOnce(EngineEvent.COMPLETE, effect, effect.destroy, []);
    this.view.addChild(effect);
    effect.play();
  }

  protected override onDestroy(): void {
    this.figure?.destroy();
    super.onDestroy();
  }
}
