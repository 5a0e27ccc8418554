import { StringUtil } from '../../../core/text/StringUtil';
import type { AnyView, View } from '../../../engine';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { HtmlTextHelper } from '../../../ui/display/HtmlTextHelper';
import { AssetPath } from '../../../ui/registry/AssetPath';

const { ui } = AssetPath;
const PLACES = 4;
/** More skills than these have no room for words. */
export const WITH_WORDS = 2;

export const describeSkill = ({ skill_describe, effect, extra }: Row<'tb_staff_skill'>): string =>
  StringUtil.substitute(skill_describe, effect, extra[0]);

/** The pictures of a skill, and its words where the view has room for them. */
export function showSkill(view: View, skill: Row<'tb_staff_skill'>): void {
  const { image_icon, image_frame, txt_name, txt_desc } = view as AnyView;
  image_icon.skin = `${ui}yuangong/${skill.icon}.png`;
  image_frame.skin = `${ui}tongyong/tu_jnk${skill.stars}.png`;
  if (txt_name) txt_name.text = skill.skill_name;
  if (txt_desc) HtmlTextHelper.setHtmlText(txt_desc, describeSkill(skill));
}

/** One or two skills with words; otherwise up to four pictures. */
export function showSkills(view: View, ids: readonly number[]): void {
  const { box_skill2, box_skill4 } = view as AnyView;
  const hasWords = ids.length > 0 && ids.length <= WITH_WORDS;
  box_skill2.visible = hasWords;
  box_skill4.visible = !hasWords;
  for (let i = 0; i < PLACES; i++) {
    const row = TemplateStore.getStaff_skillTempById(ids[i] ?? 0);
    const place = (view as AnyView)[`view_skill${hasWords ? '' : '4_'}${i}`];
    if (!place) continue;
    place.visible = !!row;
    if (row) showSkill(place, row);
  }
}
