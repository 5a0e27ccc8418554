import { app } from '../../../../core/app';
import { EngineEvent, type Label, type PointerInput, type RichText, type ViewOf } from '../../../../engine';
import { TemplateStore } from '../../../../templates/TemplateStore';
import { setTutorSpellSkill } from '../../../../ui/display/composites';
import { Scope } from '../../../../ui/page/Scope';
import { ButtonTween } from '../../../../ui/page/tools/ButtonTween';
import { SkillDetailRow } from './SkillDetailRow';

const ICONS = [1, 2, 3, 4] as const;
/** Where the icons of three and of four skills stand. */
const places: Readonly<Record<number, readonly number[]>> = {
  3: [46, 311, 576],
  4: [46, 223, 399, 576],
};

/** The skills of a tutor on a page: one or two with what they do, more as icons that tell it when they are tapped. */
export class SkillListView {
  private readonly scope = new Scope<SkillListView>(this);
  private readonly detail: SkillDetailRow;
  private skills: readonly number[] = [];
  private levels: readonly number[] = [];

  constructor(
    private readonly panel: ViewOf<'kit.SkillListUI'>,
    detail: ViewOf<'kit.SkillDetailUI'>,
  ) {
    this.detail = new SkillDetailRow(detail);
    for (const i of ICONS) {
      const icon = panel[`view_skill3_${i}`];
      icon.listen(EngineEvent.CLICK, this, this.onIcon, [i - 1]);
      this.scope.add(() => icon.unlisten(EngineEvent.CLICK, this, this.onIcon));
    }
  }

  /** A skill without a level is one that the tutor has not learned. */
  setData(skills: readonly number[], levels: readonly number[]): void {
    const { panel } = this;
    this.skills = skills;
    this.levels = levels;
    const { length: count } = skills;
    panel.box_skillInfo1.visible = count === 1;
    panel.box_skillInfo2.visible = count === 2;
    panel.box_skillInfo3.visible = count in places;
    if (count === 1) this.tell(0, panel.view_skill, panel.label_skill, panel.label_skillDesc);
    if (count === 2) {
      this.tell(0, panel.view_skill1, panel.label_skill1, panel.label_desc1);
      this.tell(1, panel.view_skill2, panel.label_skill2, panel.label_desc2);
    }
    if (count in places) this.showIcons(places[count]);
  }

  clear(): void {
    this.scope.end();
    this.detail.clear();
  }

  private levelOf(place: number): number {
    return this.levels[place] ?? 0;
  }

  private tell(place: number, icon: ViewOf<'kit.TutorSkillUI'>, name: Label, effect: RichText): void {
    const skill = this.skills[place];
    const level = this.levelOf(place);
    setTutorSpellSkill(icon, skill, level, level <= 0);
    name.text = `${TemplateStore.getDaoshi_skillTempById(skill)?.name ?? ''} Lv.${level}`;
    effect.innerHTML = app.tutorMgr.getSkillDesc(skill, level);
  }

  private showIcons(xs: readonly number[]): void {
    const { panel } = this;
    for (const i of ICONS) {
      const icon = panel[`view_skill3_${i}`];
      icon.visible = i <= xs.length;
      if (!icon.visible) continue;
      icon.x = xs[i - 1];
      setTutorSpellSkill(icon, this.skills[i - 1], this.levelOf(i - 1), this.levelOf(i - 1) <= 0);
    }
    [panel.image_select.x] = xs;
  }

  private onIcon(place: number, event: PointerInput): void {
    const icon = this.panel[`view_skill3_${(place + 1) as (typeof ICONS)[number]}`];
    // It would hide what is shown now.
    event.stopPropagation();
    ButtonTween.BtnTween(icon, icon.scaleX, icon.scaleY);
    this.detail.setData(this.skills[place], this.levelOf(place));
    this.detail.show();
    this.panel.image_select.x = places[this.skills.length][place];
  }
}
