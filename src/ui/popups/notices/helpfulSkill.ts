import { app } from '../../../core/app';
import { TemplateStore } from '../../../templates/TemplateStore';

/** Skills that help with an activity besides those of its own type, the first that the artist has counts. */
const related: Readonly<Record<number, readonly number[]>> = {
  1: [1, 16],
  6: [6, 12, 14],
  7: [7, 15],
  8: [8, 13],
  9: [9, 12, 13],
};

/** The skill by which an artist helps with an activity; undefined if he has none. */
export function helpfulSkill(artist: number, activity: number): number | undefined {
  const levels = app.starMgr.getStarByIndex(artist - 1)?.starSpellLv ?? [];
  const skills: readonly number[] = TemplateStore.getArtistTempById(artist)?.skill ?? [];
  const learned = skills.filter((_, i) => levels[i] > 0);
  for (const type of related[activity] ?? [activity]) {
    if (!app.pveMgr.getSkillAdd(artist, type)) continue;
    const skill = learned.find((id) => TemplateStore.getArtist_skillTempById(id)?.skill_type === type);
    if (skill) return skill;
  }
  return undefined;
}
