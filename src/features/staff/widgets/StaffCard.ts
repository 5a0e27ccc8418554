/*
 * Fills one card with a staff member's name, quality, attribute, skills and moving figure, whether
 * the company has that person or not. What setData writes comes from the staff table; the player's
 * own record decides just the mark and whether the percentage shows. The card remembers the last
 * id and owns one figure, which lives until another id or clear replaces or destroys it.
 */
import { app } from '../../../core/app';
import type { ViewOf } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getArtistQualityIcon, getArtistRateImg } from '../../../ui/display/pictures';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { StaffSpineEffect } from './StaffSpineEffect';
import { showActions } from './showStaff';
import { showSkills } from './skills';

const folder = `${AssetPath.ui}yuangong/`;
const MARKS = { wanted: `${folder}tu_grjl5.png`, owned: `${folder}tu_grjl6.png` };
const FIGURE = { x: -65, y: -48, scale: 0.75 };
/** Three pictures of skills stand in the middle of a small card. */
const THREE = { count: 3, x: 69 };

/** Tells all about somebody whom the company could win. */
export class StaffCard {
  private figure: StaffSpineEffect | undefined;
  private id = 0;

  constructor(
    private readonly view: ViewOf<'YuanGong_GRJL#view_jlUI' | 'YuanGong#view_employ#view_staffUI'>,
  ) {}

  setData(id: number, big = false): void {
    const { view } = this;
    const staff = app.staffMgr.getStaffById(id);
    const row = TemplateStore.getStaffTempById(id);
    view.img_zm.skin = staff ? MARKS.owned : MARKS.wanted;
    view.font_pro.text = `${app.player.GetStaffRecruitJinDu()}%`;
    view.font_pro.visible = !staff;
    if (!row) return;
    // The figure strikes its pose when it is made, so filling the card again for the same id must
    // not build a new one and start the pose over.
    if (id !== this.id) this.showFigure(row.asset);
    this.id = id;
    view.txt_name.text = row.name;
    view.image_quality.skin = getArtistRateImg(row.quality);
    view.image_rank.skin = getArtistQualityIcon(row.quality);
    view.image_bg.skin = `${folder}tu_jl${big ? '' : 'l'}${row.quality}.jpg`;
    view.txt_desc.text = row.describe;
    view.txt_job.text = row.job.map((job) => app.staffMgr.getJobByType(job)).join(',');
    const [attribute, value] = row.attribute;
    view.txt_attr.text = `${app.staffMgr.getAttrByType(attribute)} ${value}`;
    view.image_attr.skin = app.staffMgr.getAttrIconByType(attribute);
    view.txt_ability.text = row.ability;
    // The same number goes in as most and as left, so each point shown also shines.
    showActions(view, row.max_action, row.max_action);
    showSkills(view, row.skill);
    view.box_skill4.x = !big && row.skill.length === THREE.count ? THREE.x : 0;
  }

  /**
   * Resetting the id matters as much as destroying the figure: otherwise setData with the same id
   * would take the figure for present and leave its place empty.
   */
  clear(): void {
    this.figure?.destroy();
    this.figure = undefined;
    this.id = 0;
  }

  private showFigure(asset: string): void {
    this.figure?.destroy();
    this.figure = new StaffSpineEffect();
    this.figure.standIn(this.view.image_figure, FIGURE.x, FIGURE.y, asset, FIGURE.scale);
  }
}
