/*
 * Shows one guild skill with its level, its effect and the price of the next step, and sends the
 * request to study it. Only the skill id is stored; level and row are looked up at each read and
 * so follow the player's data. Two limits shape the lower part, the end of the skill table and the
 * cap set by the science building, and studying is offered where neither applies. A request
 * remembers the level it started from, and a redraw with another level ends the wait.
 */
import { app } from '../../../core/app';
import { StringUtil } from '../../../core/text/StringUtil';
import { TextHelper } from '../../../core/text/TextHelper';
import { JituanMainData } from '../../../objects/guild/JituanMainData';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getSkinByAttrType } from '../../../ui/display/pictures';
import { getAttrTetByType } from '../../../ui/display/texts';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { itemPicture } from '../../../ui/popups/purchase/itemPicture';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { UIColor } from '../../../ui/registry/UIColor';
import { Add } from './skills';

const { JT_BUILD_TYPE_SCIENCE: SCIENCE } = JituanMainData;
const GAP = 5;
const HUNDREDTHS = 100;
/** A second tap before the level has risen would pay twice. */
const PATIENCE = 2000;

/** A skill of the player, and its next level. The science building of his guild says how far he may go. */
export class GroupSkillRow extends ItemViewBase {
  override readonly viewName = 'component.JiTuanT_JTKJUI';
  private skill = 0;
  private readonly asking = this.scope.asking<number>(undefined, PATIENCE);

  protected override onCreate(): void {
    this.scope.tap(this.view.btn_study, this.study);
  }

  override set dataSource(skill: number | null) {
    // 0 is a valid skill id, so a plain test for falsy values would lose the first skill.
    if (skill === null || skill === undefined) return;
    this.skill = skill;
    const { view, level, row } = this;
    const scienceLevel = app.groupMgr.GetJiTuanBuildLv(SCIENCE);
    const science = TemplateStore.getGroup_build_develop_sort(SCIENCE, scienceLevel);
    // Without either table row the view stays as it was, and a running wait isn't checked.
    if (!row || !science) return;
    this.asking.answered((before) => before !== level);
    view.image_icon.skin = `${AssetPath.ui}jituan/${row.icon}.png`;
    view.image_black.visible = level === 0;
    view.label_lv.text = `${level}`;
    view.label_name.text = `${row.name}  ${level}/${science.val}`;
    this.showAdd(row);
    // A skill is at its end when the table has no row for level + 1. The cap matters only before
    // that: with a val of 10, a skill at level 10 asks for a higher science level, unless 10 is
    // its last.
    const isHighest = !TemplateStore.getGroup_skill_sort(skill, level + 1);
    const isCapped = !isHighest && level >= science.val;
    view.image_max.visible = isHighest;
    view.box_need.visible = isCapped;
    view.label_need.text = `需要${science.name}达Lv.${scienceLevel + 1}`;
    this.showCost(row, !isHighest && !isCapped);
  }

  private get level(): number {
    return app.player.GetJiTuanSkillLv(this.skill);
  }

  /**
   * The row of the current level, with the effect reached so far and the price of the next step.
   * Level 0 has a row as well; skillIds finds the skills by it.
   */
  private get row(): Row<'tb_jt_skill'> | null {
    return TemplateStore.getGroup_skill_sort(this.skill, this.level);
  }

  private showAdd({ total: [kind, value], describe }: Row<'tb_jt_skill'>): void {
    const { label_desc, box_add, image_attr, label_add } = this.view;
    // Kinds 0 to 4 add points to one attribute, 5 to 9 a share of one, 10 points to all and 11 a
    // share of all. Kind 7 is thus a share for attribute 7 % 5 = 2.
    const isShare = kind === Add.ALL_SHARE || (kind >= Add.SHARE && kind < Add.ALL);
    // Shares are stored in hundredths of a per cent and rounded down, so 250 shows as 2.
    const words = isShare ? `${Math.floor(value / HUNDREDTHS)}` : TextHelper.sampleNum(value);
    const isOfOne = kind < Add.ALL;
    box_add.visible = isOfOne;
    // For a single attribute the text names it and the amount stands in the box beside it; for all
    // attributes the amount goes into the text and the box is hidden.
    label_desc.text = StringUtil.substitute(describe, isOfOne ? getAttrTetByType(kind) : words);
    if (!isOfOne) return;
    image_attr.skin = getSkinByAttrType(kind % Add.SHARE);
    label_add.text = `+${words}${isShare ? '%' : ''}`;
    // Must come after the text is set, because textWidth depends on it.
    box_add.x = label_desc.x + label_desc.textWidth + GAP;
  }

  private showCost({ cost }: Row<'tb_jt_skill'>, canGoOn: boolean): void {
    const { view } = this;
    // A cost without both item and count means that the step is free.
    const isFree = cost.length < 2;
    const isRich = isFree || app.player.GetJiTuanGongXian() >= cost[1];
    view.btn_study.visible = view.box_cost.visible = canGoOn;
    view.image_red.visible = canGoOn && isRich;
    // The button and the price are hidden now, so their old contents can stay.
    if (!canGoOn) return;
    view.btn_study.label = isFree ? '解 锁' : '研 习';
    view.image_cost.visible = !isFree;
    if (!isFree) view.image_cost.skin = itemPicture(cost[0]);
    view.label_cost.text = isFree ? '本次免费' : TextHelper.sampleNum(cost[1]);
    view.label_cost.color = isRich ? UIColor.COLOR_GREEN : UIColor.COLOR_COST_RED;
  }

  private study(): void {
    const { asking, row, level, skill } = this;
    // The wait is tested before the cost, so a quick second tap ends here without another item
    // check.
    if (!row || asking.isWaiting || !app.itemMgr.checkItemCount(row.cost)) return;
    // The level from before the request is what dataSource later compares with the current one.
    asking.ask(level, () => app.network.call_jituan_study(skill));
  }
}
