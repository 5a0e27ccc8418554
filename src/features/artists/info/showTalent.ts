/*
 * Fills the icon, name and description of a talent from its skill row; without a row it changes
 * nothing, so the caller has to hide the old content.
 */
import { StringUtil } from '../../../core/text/StringUtil';
import type { Label, RichText, ViewOf } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { HtmlTextHelper } from '../../../ui/display/HtmlTextHelper';
import { showSkillIcon } from './showSkillIcon';

interface TalentView {
  readonly view_talent: ViewOf<'kit.TutorSkillUI'>;
  readonly txt_talent: Label;
  readonly txt_talent_desc: RichText;
}

/** Shows what an artist is born with. False if that is nothing. */
export function showTalent(
  { view_talent, txt_talent, txt_talent_desc }: TalentView,
  talent: number,
): boolean {
  const row = TemplateStore.getArtist_skillTempById(talent);
  if (!row) return false;
  // No level is passed, which hides both the lock and the level badge.
  showSkillIcon(view_talent, row);
  txt_talent.text = row.name;
  // Only the first value is used: 5 becomes "5%" when add_type is 1, otherwise "5".
  const value = `${row.skill_add[0]}${row.add_type === 1 ? '%' : ''}`;
  HtmlTextHelper.setHtmlText(txt_talent_desc, StringUtil.substitute(row.describe, value));
  return true;
}
