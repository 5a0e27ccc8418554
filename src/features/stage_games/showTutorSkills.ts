/*
 * Looks through the tutors' skills for those whose bonus for the stage is of the asked kind, and
 * fills the box with their pictures, the name of the last skill and the sums of the bonuses. When
 * none fits, it returns before the view is touched.
 */
import { app } from '../../core/app';
import { StringUtil } from '../../core/text/StringUtil';
import type { Image, Label, Node, RichText } from '../../engine';
import { TemplateStore } from '../../templates/TemplateStore';
import { AssetPath } from '../../ui/registry/AssetPath';

interface SkillBox {
  image_ds1: Node;
  image_ds2: Node;
  image_icon1: Image;
  image_icon2: Image;
  label_skill: Label;
  label_skillDesc: RichText;
}

/**
 * Kinds of bonus, compared with the first entry of a row's add_stage list.
 */
export const MORE_CLICK = 2;
export const MORE_LINE = 3;
/** Where a tutor stands who is alone. */
const ALONE_X = 170;

/** Tells what the chosen tutors have added to a stage, which counts from 1. Returns false when that is nothing. */
export function showTutorSkills(view: SkillBox, stage: 1 | 2 | 3 | 4 | 5, kind: number): boolean {
  const found = (app.musicMgr.getTutorSkillArr(true) ?? []).flatMap((slot) => {
    // A level of 0 reads the row of level 1.
    const row = TemplateStore.getDaoshi_skill_level_sort(slot.skillID, Math.max(slot.skillLv, 1));
    const bonus = row?.[`add_stage${stage}`] ?? [];
    return bonus[0] === kind ? [{ slot, bonus }] : [];
  });
  const last = found.at(-1)?.slot;
  if (!last) return false;
  // Adds one place of the bonus over all tutors found: 5 and 3 give 8. A missing entry counts as
  // 0.
  const sum = (at: number) => found.reduce((all, { bonus }) => all + (bonus[at] ?? 0), 0);
  // Two pictures at most, though the sums take in everyone found.
  for (const i of [1, 2] as const) {
    const slot = found[i - 1]?.slot;
    view[`image_ds${i}`].visible = !!slot;
    const icon = slot && TemplateStore.getDaoshiTempById(slot.tutorID)?.icon;
    if (icon) view[`image_icon${i}`].skin = `${AssetPath.icon}${icon}.png`;
  }
  if (found.length === 1) view.image_ds1.x = ALONE_X;
  view.label_skill.text = last.skillName;
  const { tips } = TemplateStore.getDaoshi_skillTempById(last.skillID) ?? {};
  view.label_skillDesc.innerHTML = StringUtil.substitute(tips, sum(1), sum(3));
  return true;
}
