/*
 * Builds the list of ways and tasks that bring points for the company level. Ways come from the
 * `come` list of the points item, tasks from the player's twelve slots and their templates. Both
 * are turned into the same `LevelTask` shape, so that one row view can draw either.
 * `listLevelTasks` joins and sorts them, reading the player's values anew at each call.
 */
import { app } from '../../core/app';
import { HtmlUtil } from '../../core/text/HtmlUtil';
import { StringUtil } from '../../core/text/StringUtil';
import { TextHelper } from '../../core/text/TextHelper';
import { TemplateStore } from '../../templates/TemplateStore';
import { UIColor } from '../../ui/registry/UIColor';

/** A way to earn points for the company level. */
export interface LevelTask {
  name: string;
  /** May hold markup. */
  description: string;
  condition: string;
  /**
   * Item and count in turn; empty for a way.
   */
  reward: readonly number[];
  isReached: boolean;
  isDone: boolean;
  /** It can be used any time, and has no reward of its own. */
  isWay: boolean;
  /** Its row in `tb_tujing`, 0 for none. */
  way: number;
  /**
   * For a task, the type in its template. For a way, the `system` of its row, or 0 for recording.
   * The row view looks up its destination by this number.
   */
  type: number;
  completion: string;
  /** Where the server keeps the task. */
  slot: number;
}

const POINTS = 5;
const SLOTS = 12;
const RECORDING = 0;
const WAY_RECORDING = 45;
/** This way leads to the tasks themselves. */
const WAY_TASKS = 35;

const Type = { GRADED_RECORD: 0, INCOME: 1, FORCE: 2, RANK: 3, FESTIVAL: 4, RANKS: 7 } as const;
const withTwoNumbers: readonly number[] = [Type.RANK, Type.RANKS];
const withoutProgress: readonly number[] = [Type.RANK, Type.FESTIVAL];

const { sampleNum } = TextHelper;

function listWays(): LevelTask[] {
  const come: readonly number[] = TemplateStore.getItemTempById(POINTS)?.come ?? [];
  return come.flatMap((id) => {
    // Both the way back to the tasks and an id without a row become null here, and the empty array
    // below makes `flatMap` drop them.
    const way = id === WAY_TASKS ? null : TemplateStore.getTujingTempById(id);
    if (!way) return [];
    const type = id === WAY_RECORDING ? RECORDING : way.system;
    return {
      name: type === RECORDING ? '录制' : '其他获取途径',
      description: way.name,
      condition: way.word,
      reward: [],
      isReached: false,
      isDone: false,
      isWay: true,
      way: id,
      type,
      completion: '',
      slot: -1,
    };
  });
}

function describe(pattern: string, type: number, number: number | readonly number[]): string {
  // Templates hold either one number or a list; this makes both a list.
  const numbers = [number].flat();
  if (withTwoNumbers.includes(type))
    return StringUtil.substitute(pattern, ...numbers.slice(0, 2).map(sampleNum));
  if (type === Type.GRADED_RECORD) return StringUtil.substitute(pattern, sampleNum(numbers[0]), '传唱');
  // Festival tasks name their second number in the text, while `taskIn` measures progress against
  // the first. From [1, 500] the text takes 500 and the goal is 1.
  return StringUtil.substitute(pattern, sampleNum(type === Type.FESTIVAL ? numbers[1] : numbers[0]));
}

function progressOf(type: number, value: number, goal: number): string {
  // Income is shown as the current rate alone; the other types show value and goal.
  const text =
    type === Type.INCOME ? `(当前:${sampleNum(value)}/时)` : `(${sampleNum(value)}/${sampleNum(goal)})`;
  return HtmlUtil.addHtmlColor(text, value < goal ? UIColor.COLOR_RED : UIColor.COLOR_GREEN);
}

function reachedValue(type: number, slot: number): number {
  // Income and force are read from the player as they stand now. The other types use the counter
  // kept for the slot.
  if (type === Type.INCOME) return app.player.GetBanknoteBenefit();
  return type === Type.FORCE ? app.player.GetForce() : app.player.GetJieQuTaskVal(slot);
}

function taskIn(slot: number): LevelTask | undefined {
  const row = TemplateStore.getTask_duanweiTempById(app.player.GetJieQuTaskId(slot));
  // A slot without a known task, or with one from another district, gives undefined and is
  // filtered out of the list.
  if (!row || row.jiequ !== app.player.GetJieQu()) return undefined;
  const { type, number, time, reward } = row;
  const [goal = 0] = [number].flat();
  const value = reachedValue(type, slot);
  const count = app.player.GetJieQuTaskCount(slot);
  // Progress is shown only while claims remain: with `time` 3, a count of 2 shows it and 3 does
  // not.
  const isOpen = count < time && !withoutProgress.includes(type);
  return {
    name: '积分任务',
    description: describe(row.describe, type, number) + (isOpen ? progressOf(type, value, goal) : ''),
    condition: '',
    reward,
    isReached: value >= goal,
    isDone: count >= time,
    isWay: false,
    way: 0,
    type,
    completion: `完成${count}/${time}`,
    slot,
  };
}

/** What can be claimed comes first, what is done last. */
export function listLevelTasks(): LevelTask[] {
  const tasks = Array.from({ length: SLOTS }, (_, slot) => taskIn(slot)).filter((task) => task !== undefined);
  const place = ({ isDone, isReached }: LevelTask) => (isDone ? 2 : isReached ? 0 : 1);
  // Sorting is stable, so entries of equal place keep their order: ways before tasks, tasks by
  // slot. A way is neither done nor reached and has place 1, so a claimable task moves ahead of
  // it.
  return [...listWays(), ...tasks].sort((a, b) => place(a) - place(b));
}
