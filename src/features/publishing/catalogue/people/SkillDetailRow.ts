import { app } from '../../../../core/app';
import { EngineEvent, stage, tween, type ViewOf } from '../../../../engine';
import { TemplateStore } from '../../../../templates/TemplateStore';
import { setTutorSpellSkill } from '../../../../ui/display/composites';
import { HtmlTextHelper } from '../../../../ui/display/HtmlTextHelper';
import { Scope } from '../../../../ui/page/Scope';

const LINES = [0, 1, 2, 3] as const;
const FIRST_LINE = 112;
const LAST_LINE = 244;
const GAP = 20;
const color = { current: '#ecaa1b', next: '#bea8ff' };

/** What a tutor's skill does now and at its next levels. Any tap hides it. */
export class SkillDetailRow {
  private readonly scope = new Scope<SkillDetailRow>(this);

  constructor(private readonly view: ViewOf<'kit.SkillDetailUI'>) {
    view.mouseEnabled = false;
    this.hide();
    this.scope.listen(stage, EngineEvent.CLICK, this.hide);
  }

  setData(skill: number, level: number): void {
    const { view } = this;
    const row = TemplateStore.getDaoshi_skillTempById(skill);
    if (!row) return;
    const from = Math.max(level, 1);
    view.box_skill_unlock.visible = false;
    setTutorSpellSkill(view.view_spell_detail, skill, level, level <= 0);
    view.txt_skill_name.text = `${row.name} Lv.${level}`;
    const { txt_spell_desc } = view;
    const [, height] = HtmlTextHelper.setHtmlText(txt_spell_desc, app.tutorMgr.getSkillDesc(skill, from))!;
    txt_spell_desc.y = 50 + (50 - height) / 2;
    let y = FIRST_LINE;
    for (const i of LINES) {
      const line = view[`txt_spell_detail_desc_${i}`];
      line.visible = y <= LAST_LINE;
      if (!line.visible) continue;
      line.color = i === 0 && level > 0 ? color.current : color.next;
      const text = app.tutorMgr.getSkillDesc(skill, from + i);
      const [, height] = HtmlTextHelper.setHtmlText(line, text)!;
      line.y = y;
      y += (text ? height : GAP) + GAP;
    }
  }

  show(): void {
    const { box_skill_detail: box } = this.view;
    tween.clearAll(box);
    box.scaleBoth(0);
    tween.to(box, { scaleX: 1, scaleY: 1 }, 300, 'backOut');
  }

  hide(): void {
    const { box_skill_detail: box } = this.view;
    tween.clearAll(box);
    box.scaleBoth(0);
  }

  clear(): void {
    this.scope.end();
    tween.clearAll(this.view.box_skill_detail);
  }
}
