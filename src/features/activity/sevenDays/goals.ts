/*
 * Turns the table rows of tasks, logins, spending and packs into one common shape, Goal, which a
 * row can draw without knowing the source. Each builder reads the player's count and taken flag,
 * writes the line with its coloured progress, and binds take to the matching request or purchase.
 * The result is a snapshot: to show a later state, the builder has to be called again. All four
 * lists go through the same sorting.
 */
import { app } from '../../../core/app';
import { highestFirst } from '../../../core/highestFirst';
import { HtmlUtil } from '../../../core/text/HtmlUtil';
import { StringUtil } from '../../../core/text/StringUtil';
import { TextHelper } from '../../../core/text/TextHelper';
import { TemplateStore } from '../../../templates/TemplateStore';
import { UIColor } from '../../../ui/registry/UIColor';
import { buyForMoney } from '../../../ui/root/buyForMoney';
import { countOf, tasksOf } from './due';
import { isReached } from './rules';

/**
 * For this task type the count is a place, where smaller is better, so isReached compares it the
 * other way round.
 */
const DRAFT_RANK = 27;
const { COLOR_GREEN, COLOR_DARK_GREEN, COLOR_RED } = UIColor;
/** Something to reach, or to buy, with its reward. */
export interface Goal {
  /** Rich text: what it is about, and how far the player is. */
  line: string;
  reward: readonly number[];
  is_complete: boolean;
  is_get: boolean;
  /** Where the player gets on with it, 0 for nowhere. */
  way?: number;
  /** Of a pack: in yuan, and what it would cost otherwise. */
  price?: { now: number; before: number };
  take(): void;
}

const progress = (text: string, color: string) => HtmlUtil.addHtmlColor(`(${text})`, color);
/**
 * Green from the goal on, red below it: a count of 3 with a goal of 3 is already green.
 */
const ratio = (count: number, goal: number) =>
  progress(
    `${TextHelper.sampleNum(count)}/${TextHelper.sampleNum(goal)}`,
    count >= goal ? COLOR_DARK_GREEN : COLOR_RED,
  );

/** What can be taken comes first, then what is open; what has been taken comes last. */
const sorted = (goals: Goal[]): Goal[] =>
  goals.sort(
    highestFirst(
      ({ is_get }) => Number(!is_get),
      ({ is_get, is_complete }) => Number(!is_get && is_complete),
    ),
  );

/**
 * A day of 0 would bring the tasks of the whole group, as tasksOf takes 0 for no filter.
 */
export const taskGoals = (group: number, day: number): Goal[] =>
  sorted(
    tasksOf(group, day).map((task) => {
      const { id, type, extra, goal, order, tips, reward } = task;
      const count = countOf(task);
      const is_complete = isReached(task, count);
      // The taken flag is found by order, but the claim below sends the id. The two differ: task 3
      // has bit 2, so they must not be swapped.
      const is_get = app.player.GetNsdQrrwBit(order);
      // A taken task stays green even if its count no longer meets the goal.
      const color = is_complete || is_get ? COLOR_DARK_GREEN : COLOR_RED;
      // Place 5 with a goal of 10 is reached, but "5/10" would read as half done, so words stand
      // in for the numbers until the reward is taken.
      const state =
        type === DRAFT_RANK && !is_get
          ? progress(is_complete ? '已完成' : '未完成', color)
          : progress(`${TextHelper.sampleNum(count)}/${TextHelper.sampleNum(goal)}`, color);
      return {
        line: StringUtil.substitute(tips, goal, extra || '') + state,
        reward,
        is_complete,
        is_get,
        way: TemplateStore.getQr_jumpTempById(type + 1)?.jump,
        take: () => app.network.call_nsd_qrrw(id),
      };
    }),
  );

/**
 * Ids start at 1 and the bits at 0, so the login reward with id 1 is marked by bit 0.
 */
export const loginGoals = (): Goal[] =>
  sorted(
    TemplateStore.data.tb_qr_qrdl.map(({ id, goal, tips, reward }) => {
      const days = app.player.GetNsdQrdlCount();
      return {
        line: StringUtil.substitute(tips, goal) + ratio(days, goal),
        reward,
        is_complete: days >= goal,
        is_get: app.player.GetNsdQrdlBit(id - 1),
        take: () => app.network.call_nsd_qrdl(id),
      };
    }),
  );

/**
 * The group picks the rows, while the amount spent is a single count of the player, measured
 * against the cost of each row.
 */
export const spendGoals = (group: number): Goal[] =>
  sorted(
    TemplateStore.data.tb_qr_zsxh
      .filter(({ type }) => type === group)
      .map(({ id, order, cost, reward }) => {
        const spent = app.player.GetNsdZsxfCount();
        return {
          line: `累计消费${HtmlUtil.addHtmlColor(cost, COLOR_GREEN)}钻石${ratio(spent, cost)}`,
          reward,
          is_complete: spent >= cost,
          is_get: app.player.GetNsdZsxfBit(order),
          take: () => app.network.call_nsd_zsxf(id),
        };
      }),
  );

/**
 * A pack has nothing to reach, so is_complete is fixed to true: an unbought pack ranks as takeable
 * and gets its button, and a bought one sinks to the end. In price, the column goal holds what is
 * paid now and cost the price before.
 */
export const packGoals = (): Goal[] =>
  sorted(
    TemplateStore.data.tb_qr_xslb.map(({ id, title, cost, goal, recharge_id, reward }) => {
      const isBought = app.player.GetNsdXslbBit(id - 1);
      return {
        line: title + progress(`${Number(isBought)}/1`, isBought ? COLOR_RED : COLOR_GREEN),
        reward,
        is_complete: true,
        is_get: isBought,
        price: { now: goal, before: cost },
        take: () => buyForMoney(recharge_id, id),
      };
    }),
  );
