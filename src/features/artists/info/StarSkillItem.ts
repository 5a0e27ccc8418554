import { app } from '../../../core/app';
import { tween } from '../../../engine';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { HtmlTextHelper } from '../../../ui/display/HtmlTextHelper';
import { showArtistStars } from '../../../ui/display/stars';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { UIColor } from '../../../ui/registry/UIColor';
import { showSkillIcon } from './showSkillIcon';

const LINES = [0, 1, 2, 3];
const color = { current: '#ecaa1b', other: '#7a94cc', next: UIColor.COLOR_GREEN };
/** Between the name and what follows it. */
const GAP = 15;

/** A skill with what it does at each level, over the panel that it belongs to. */
export class StarSkillItem extends ItemViewBase {
  override readonly viewName = 'component.YiRenT_XX_JNUI';

  constructor() {
    super();
    this.visible = false;
  }

  /** With `isPreview` the next level stands out, which the artist is about to reach. */
  setData(skill: number, level = 0, artist = 0, isPreview = false): void {
    const { box_skill_detail, txt_skill_name, txt_spell_desc, view_spell, box_skill_unlock } = this.view;
    const row = TemplateStore.getArtist_skillTempById(skill);
    if (!row) {
      this.visible = false;
      return;
    }
    tween.clearAll(box_skill_detail);
    box_skill_detail.scaleBoth(0);
    tween.to(box_skill_detail, { scaleX: 1, scaleY: 1 }, 200, 'sineInOut');
    txt_skill_name.text = row.name;
    txt_spell_desc.text = row.introduce ?? '';
    showSkillIcon(view_spell, row, level);
    box_skill_unlock.x = txt_skill_name.x + txt_skill_name.textWidth + GAP;
    box_skill_unlock.visible = level !== row.skill_add.length;
    if (box_skill_unlock.visible) this.showNextStar(skill, level, artist);
    this.showLevels(row, level, isPreview);
  }

  /** The stars that raise the skill. */
  private showNextStar(skill: number, level: number, artist: number): void {
    const { view_spell_detail_star: stars, txt_unlock } = this.view;
    const slot = 1 + (TemplateStore.getArtistTempById(artist)?.skill.indexOf(skill) ?? -1);
    const steps = TemplateStore.getStarUpgradeTempById(artist) ?? [];
    const next = steps.find((step) => step && raises(step.skill, slot, level));
    const rest = next ? showArtistStars(stars, next.star) : 0;
    stars.visible = !!next;
    stars.x = 13 - rest / 2;
    txt_unlock.x = 134 - rest;
    txt_unlock.text = level > 0 ? '升级)' : '解锁)';
  }

  private showLevels({ id, skill_add }: Row<'tb_artist_skill'>, level: number, isPreview: boolean): void {
    for (const i of LINES) {
      const line = this.view[`txt_spell_detail_desc_${i}`];
      const isNext = isPreview && i === level;
      line.visible = i < skill_add.length;
      line.color = isNext ? color.next : !isPreview && i === level - 1 ? color.current : color.other;
      const text = line.visible ? app.starMgr.getSkillDesc(id, i + 1) : '';
      HtmlTextHelper.setHtmlText(line, isNext ? `${text}(即将升级)` : text);
    }
  }
}

/** Whether a list of slots, each with the level that it reaches, takes a slot beyond a level. */
const raises = (pairs: readonly number[] = [], slot: number, level: number): boolean =>
  pairs.some((value, i) => i % 2 === 0 && value === slot && pairs[i + 1] > level);
