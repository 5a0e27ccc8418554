/*
 * Shows one skill from its template row and pops up by growing from nothing. The owner sets
 * `dataSource` first and then calls show, again for each skill tapped.
 */
import { tween } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { showSkill } from '../widgets/skills';

const TIME = 300;

/** Tells what a skill does, above its picture. */
export class StaffSkillCell extends ItemViewBase {
  override readonly viewName = 'component.YuanGongT_JNUI';

  override set dataSource([, skill]: readonly [index: number, skill: number]) {
    const row = TemplateStore.getStaff_skillTempById(skill);
    if (row) showSkill(this.view, row);
  }

  show(): void {
    const { view } = this;
    this.visible = true;
    // A tween left from a quick second tap would go on changing the scale against the new one.
    tween.clearAll(view);
    view.scaleBoth(0);
    tween.to(view, { scaleX: 1, scaleY: 1 }, TIME, 'backOut');
  }
}
