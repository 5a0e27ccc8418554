import { app } from '../../core/app';
import { StringUtil } from '../../core/text/StringUtil';
import { TextHelper } from '../../core/text/TextHelper';
import type { Row } from '../../templates/rows';
import { QuestType } from '../../ui/registry/QuestType';

/** What the player reads of a main quest. */
export function questTitle(quest: Row<'tb_task'>): string {
  if (quest.type !== QuestType.CITIES)
    return StringUtil.substitute(quest.shuoming, TextHelper.sampleNum(questGoal(quest)));
  const city = (quest.extra || quest.target) - 1;
  const names = app.pveMgr.getProvinceIdAndCityId(city);
  return names.length === 2 ? StringUtil.substitute(quest.shuoming, ...names) : '';
}

/** The number that the player reads as the goal: not always the one that fulfils the quest. */
export const questGoal = ({ type, extra, target }: Row<'tb_task'>): number =>
  (type === QuestType.AVENUE_LEVEL ? extra : target) ?? 0;

/** A quest without a goal is fulfilled as soon as it begins. */
export const isQuestDone = ({ target }: Row<'tb_task'>, progress: number): boolean =>
  !target || progress >= target;
