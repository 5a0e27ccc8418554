/*
 * Shared base for the pages about one staff member: it fills the header, the row of skills and the
 * cost grids from a StaffMember record and the templates. A subclass overrides `shown`, without
 * which a tap on a skill finds nobody, and calls makeCosts before showCosts, since the grids do
 * not exist earlier. The figure and the grids are handed to the page's scope, which ends them. One
 * detail cell is made at the first tap on a skill and reused for later ones.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { EngineEvent, type PointerInput } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { CostItemGrid } from '../../../ui/page/cells/CostItemGrid';
import { PageBase } from '../../../ui/page/PageBase';
import { ButtonTween } from '../../../ui/page/tools/ButtonTween';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import type { StaffMember } from '../StaffMember';
import { StaffSpineEffect } from '../widgets/StaffSpineEffect';
import { showActions, showStaff } from '../widgets/showStaff';
import { showSkills, WITH_WORDS } from '../widgets/skills';
import { StaffSkillCell } from './StaffSkillCell';

const FIGURE = { x: -140, y: -68 };
const COSTS = 4;
const PLACES = 4;
/**
 * `step` is the distance from one skill to the next, `width` that of a single skill, and `room`
 * the width in which the row is centred.
 */
const SKILL = { step: 145, width: 76, room: 647 };
/**
 * Row ids for getPhb_goodTempById, whose `word` is the text of the help.
 */
const [STATE_HELP, ACTION_HELP] = [164, 165];

export const short = (value: number): string => TextHelper.sampleNum(value);

/** What the pages of somebody of the staff have in common: who he is, his skills, and what something costs. */
export class StaffProfilePage extends PageBase {
  /**
   * The type names both views, so that a subclass can override the value with the other one.
   */
  override readonly viewName: 'YuanGong_YGXXUI' | 'YuanGong_YGTSUI' = 'YuanGong_YGXXUI';
  protected override _asset = [`${AssetPath.atlas_ui}yuangong.atlas`];
  /** Where the details of a skill appear. */
  protected skillPlace = { x: 32, y: 242 };
  private person: StaffSpineEffect | undefined;
  private costs: readonly CostItemGrid[] = [];
  private detail: StaffSkillCell | undefined;

  protected bindHelp(): void {
    const { view, scope } = this;
    scope.tap(view.image_state_tip, this.showHelp, [STATE_HELP]);
    scope.tap(view.image_action_tip, this.showHelp, [ACTION_HELP]);
    for (let i = 0; i < PLACES; i++)
      view[`view_skill4_${i}`].listen(EngineEvent.CLICK, this, this.showDetail, [i]);
    // A tap anywhere else closes the detail. showDetail stops the event when it has a skill to
    // show; otherwise this listener would hide the detail again at once.
    view.listen(EngineEvent.CLICK, this, this.hideDetail);
  }

  private showHelp(row: number): void {
    const text = TemplateStore.getPhb_goodTempById(row)?.word;
    // Also in front of a reward in which somebody was tapped.
    if (text) this.openOtherPage(PageId.TONGYONG_TIPS, undefined, (page) => page.setData(text));
  }

  protected showHeader(staff: StaffMember): void {
    const { view } = this;
    const { temp, isOwned } = staff;
    const { staffMgr } = app;
    if (!temp) return;
    showStaff(view.view_info, temp, staff);
    view.view_info.txt_name.text = isOwned ? `${temp.name} LV.${staff.lv}` : temp.name;
    // The figure is made once and keeps the asset of the first person shown; later calls renew the
    // texts around it.
    if (!this.person) {
      const figure = new StaffSpineEffect();
      figure.standIn(view.view_info.image_figure, FIGURE.x, FIGURE.y, temp.asset);
      this.scope.add(() => figure.destroy());
      this.person = figure;
    }
    view.txt_salary.text = `${short(staffMgr.getSalaryByIndex(staff))}/小时`;
    view.txt_state.text = staffMgr.getStateLabelByIndex(staff);
    view.txt_depart.text = staffMgr.getTitleByType(temp.title[0]);
    view.txt_job.text = temp.job.map((job) => staffMgr.getJobByType(job)).join('、');
    view.txt_attr.text = short(staffMgr.getAttrByIndex(staff));
    view.txt_attr_name.text = staffMgr.getAttrByType(temp.attribute[0]);
    view.image_attr.skin = staffMgr.getAttrIconByType(temp.attribute[0]);
    // Somebody who is not owned is shown with full action points, because the roster fills in
    // `action` for owned staff only.
    showActions(view, temp.max_action, isOwned ? staff.action : temp.max_action);
    // The background grows with the points, 5 of them giving 43 * 5 + 12 = 227. The width must be
    // set before the next line, which places the help icon 24 to the right of it.
    view.image_action_bg.width = 43 * temp.max_action + 12;
    view.image_action_tip.x = view.image_action_bg.x + view.image_action_bg.width + 24;
  }

  // Skills.

  protected showSkills({ temp }: StaffMember): void {
    const { view } = this;
    const skills = temp?.skill ?? [];
    showSkills(view, skills);
    // Centres a longer row. Four skills would take 145 * 4 - (145 - 76) = 511, as the last one has
    // no gap after it, so the box goes to (647 - 511) / 2 = 68.
    if (skills.length > WITH_WORDS)
      view.box_skill4.x = (SKILL.room - (SKILL.step * skills.length - (SKILL.step - SKILL.width))) / 2;
  }

  protected get shown(): StaffMember | null {
    return null;
  }

  private showDetail(i: number, event: PointerInput): void {
    const { view, shown } = this;
    const skill = shown?.temp?.skill[i];
    // A place without a skill lets the event go on to the view, so tapping it closes an open
    // detail.
    if (!shown || !skill) return;
    event.stopPropagation();
    const place = view[`view_skill4_${i}`];
    ButtonTween.BtnTween(place);
    if (!this.detail) {
      this.detail = view.addChild(new StaffSkillCell());
      this.detail.position.copyFrom(this.skillPlace);
    }
    this.detail.dataSource = [shown.index, skill];
    // The cell stays where it is and the arrow moves under it. With the box at 68 and i = 2 the
    // arrow goes to 68 + 290 + 22 = 380, while the selection mark, which takes no offset of the
    // box, goes to 284.
    this.detail.view.image_arrow.x = view.box_skill4.x + SKILL.step * i + 22;
    view.image_skill_sel.visible = true;
    view.image_skill_sel.x = SKILL.step * i - 6;
    this.detail.show();
  }

  private hideDetail(): void {
    if (!this.detail?.visible) return;
    this.detail.visible = false;
    this.view.image_skill_sel.visible = false;
  }

  // Costs.

  protected makeCosts(): void {
    this.costs = Array.from({ length: COSTS }, (_, i) => new CostItemGrid(this.view[`view_cost${i}`]));
    this.scope.add(() => {
      for (const cost of this.costs) cost.destroy();
    });
  }

  protected showCosts(list: readonly number[]): void {
    // The list is flat, item and count in turn: [1, 50, 7, 3] fills two grids and hides the other
    // two. Pairs beyond the fourth are not shown.
    this.costs.forEach((cost, i) => {
      cost.viewUI.visible = 2 * i < list.length;
      if (cost.viewUI.visible) cost.setData(list[2 * i], list[2 * i + 1]);
    });
  }

  /** Whether the company is large enough for the next step; if not, the player reads when it will be. */
  protected isLargeEnough(scale: number, tip: (name: string) => string): boolean {
    // `scale` is both the size to reach and the id of the row that names it; without a name the
    // answer is still false, but no tip appears.
    if (app.player.GetCompanyScale() >= scale) return true;
    const name = TemplateStore.getQiyeTempById(scale)?.name;
    if (name) app.showTip(tip(name));
    return false;
  }
}
