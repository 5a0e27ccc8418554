import { ISSUES, prices } from '../../../content/tables/items/starFunds';
import { MathUtil } from '../../../src/core/math/MathUtil';
import { PlayerData } from '../../../src/objects/player/PlayerData';
import type { Row } from '../../../src/templates/rows';
import { DAY, midnight, now } from '../../game/clock';
import { everyDay } from '../../game/everyDay';
import { found } from '../../game/found';
import { reward } from '../../game/goods';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { postUnclaimed } from '../../game/post';
import { sellFor } from '../../game/sellers';
import { TemplateStore } from '../../game/tables';

// The pass and the diamond fund have rows that can be claimed once reached: one half is free, the other is bought.

interface Half<R> {
  isOpen: boolean;
  isTaken(id: number): boolean;
  take(id: number): void;
  content(row: R): readonly number[];
}

const ALL_ROWS = 1;

/** Claims what the player has reached: all of it, or what one row brings. */
function claim<R extends { id: number }>(
  player: Player,
  { type, id }: { type: number; id: number },
  reached: readonly R[],
  halves: readonly Half<R>[],
): void {
  const list: number[] = [];
  for (const row of type === ALL_ROWS ? reached : reached.filter((one) => one.id === id))
    for (const { isOpen, isTaken, take, content } of halves) {
      if (!isOpen || isTaken(row.id)) continue;
      take(row.id);
      list.push(...content(row));
    }
  if (list.length > 0) reward(player, MathUtil.clearUpReward(list));
}

const [PASS, PASS_POINTS, SEASON] = [79, 700, 28];
const { BIT_IS_BUY_ZHANLING } = PlayerData;

sellFor([PASS], ({ data }) =>
  data.GetPlayerBit(BIT_IS_BUY_ZHANLING)
    ? undefined
    : () => {
        data.SetPlayerBit(BIT_IS_BUY_ZHANLING, true);
        data.SetZhanLingExp(data.GetZhanLingExp() + PASS_POINTS);
        return [];
      },
);

/** The rows of the pass that the player has reached. */
const reachedRows = ({ data }: Player) =>
  TemplateStore.data.tb_jj_qypp_reward.filter(({ fraction }) => fraction <= data.GetZhanLingExp());

const passHalves = ({ data }: Player): Half<Row<'tb_jj_qypp_reward'>>[] => [
  {
    isOpen: true,
    isTaken: (id) => data.GetZhanLingBit(id - 1),
    take: (id) => data.SetZhanLingBit(id - 1, true),
    content: (row) => row.reward_1,
  },
  {
    isOpen: data.GetPlayerBit(BIT_IS_BUY_ZHANLING),
    isTaken: (id) => data.GetZhanLingPayBit(id - 1),
    take: (id) => data.SetZhanLingPayBit(id - 1, true),
    content: (row) => row.reward_2,
  },
];

on('zhanling_award', (player, request) => claim(player, request, reachedRows(player), passHalves(player)));

const FUND_BOUGHT = 0;

on('jijin', (player, request) => {
  const { activity, data } = player;
  const reached = TemplateStore.data.tb_jijin.filter(({ level }) => level <= data.GetCompanyLv());
  claim(player, request, reached, [
    {
      isOpen: true,
      isTaken: (id) => activity.GetActJiJinBaseFlag(id),
      take: (id) => activity.SetActJiJinBaseFlag(id, true),
      content: (row) => row.reward1,
    },
    {
      isOpen: activity.GetActJiJinFlag(FUND_BOUGHT),
      isTaken: (id) => activity.GetActJiJinFlag(id),
      take: (id) => activity.SetActJiJinFlag(id, true),
      content: (row) => row.reward,
    },
  ]);
});

/** What the pass still owes at the end of its season. */
function payPass(player: Player): void {
  const open = passHalves(player).filter(({ isOpen }) => isOpen);
  postUnclaimed(
    player,
    TemplateStore.getRechargeTempById(PASS)!.name,
    reachedRows(player).flatMap((row) =>
      open.filter((half) => !half.isTaken(row.id)).map((half) => half.content(row)),
    ),
  );
}

/** A season begins with nothing: no points, no pass, nothing claimed. */
function beginSeason({ data }: Player): void {
  data.SetZhanLingEndTime(midnight() + SEASON * DAY);
  data.SetZhanLingExp(0);
  data.SetPlayerBit(BIT_IS_BUY_ZHANLING, false);
  for (const { id } of TemplateStore.data.tb_jj_qypp_reward) {
    data.SetZhanLingBit(id - 1, false);
    data.SetZhanLingPayBit(id - 1, false);
  }
}

// The star funds of each kind run 14 days and rest a while before the next issue.

const [FUND_DAYS, REST] = [14, 2];
/** The marks of each fund begin with a word of their own. */
const MARKS = 32;

/** Where the player's data has the issue, its end, and who is chosen in the golden and in the red fund. */
const kinds = [
  ['StaffJiJinQiShu', 'StaffJiJinEndTime', ['StaffJiJinOrderId', 'GjStaffJiJinOrderId']],
  ['JiJinQiShu', 'JiJinEndTime', ['JiJinOrderIdGold', 'JiJinOrderIdRed']],
  ['TutorJiJinQiShu', 'TutorJiJinEndTime', ['TutorJiJinOrderId', 'GjTutorJiJinOrderId']],
  ['MountJiJinQiShu', 'MountJiJinEndTime', ['MountJiJinOrderId', 'GjMountJiJinOrderId']],
] as const;
/** How many days ago the funds of a grown company began. */
const begun = [2, 4, 8, 11];

const slotOf = (type: number, grade: number) => 2 * (type - 1) + grade - 1;

function beginIssue({ data }: Player, type: number, daysAgo = 0): void {
  const [issue, end, chosen] = kinds[type - 1];
  data[`Set${issue}`]((data[`Get${issue}`]() % ISSUES) + 1);
  data[`Set${end}`](midnight() + (FUND_DAYS - daysAgo) * DAY);
  for (const [i, order] of chosen.entries()) {
    const slot = slotOf(type, i + 1);
    data[`Set${order}`](0);
    data.SetJiJinBuyTime(slot, 0);
    for (let day = 0; day < FUND_DAYS; day++) data.SetJiJinAwardBit(MARKS * slot + day, false);
  }
}

/** Whether a fund is offered to the player now. */
function isRunning({ data }: Player, { type, time }: Row<'tb_star_jijin'>): boolean {
  const [issue, end] = kinds[type - 1];
  return data[`Get${issue}`]() === time && data[`Get${end}`]() > now();
}

/** Whether the player has paid for this row of the issue. */
const isBought = ({ data }: Player, { type, star_type, order }: Row<'tb_star_jijin'>): boolean =>
  data.GetJiJinBuyTime(slotOf(type, star_type)) > 0 &&
  data[`Get${kinds[type - 1][2][star_type - 1]}`]() === order;

/** The days that an issue still owes at its end. */
function payRest(player: Player, type: number): void {
  const { data } = player;
  const issue = data[`Get${kinds[type - 1][0]}`]();
  for (const row of TemplateStore.data.tb_star_jijin) {
    if (row.type !== type || row.time !== issue || !isBought(player, row)) continue;
    const first = MARKS * slotOf(type, row.star_type);
    const rest = Array.from({ length: FUND_DAYS }, (_, i) => i).filter(
      (i) => !data.GetJiJinAwardBit(first + i),
    );
    for (const i of rest) data.SetJiJinAwardBit(first + i, true);
    postUnclaimed(
      player,
      TemplateStore.getRechargeTempById(row.recharge_id)!.name,
      rest.map((i) => row[`reward${(i + 1) as 1}`]),
    );
  }
}

sellFor(
  prices.map(({ recharge_id }) => recharge_id),
  (player, extra, price) => {
    const { data } = player;
    const row = TemplateStore.getStar_jijinTempById(Number(extra));
    if (row?.recharge_id !== price || !isRunning(player, row)) return undefined;
    const slot = slotOf(row.type, row.star_type);
    if (data.GetJiJinBuyTime(slot) > 0) return undefined;
    return () => {
      const [, , chosen] = kinds[row.type - 1];
      data[`Set${chosen[row.star_type - 1]}`](row.order);
      data.SetJiJinBuyTime(slot, now());
      return [];
    };
  },
);

on('star_jijin_change', (player, { op_type: type, type: grade, order }) => {
  const row = TemplateStore.data.tb_star_jijin.find(
    (one) => one.type === type && one.star_type === grade && one.order === order && isRunning(player, one),
  );
  // Whoever has bought a fund has chosen.
  if (!row || player.data.GetJiJinBuyTime(slotOf(type, grade)) > 0) return;
  player.data[`Set${kinds[type - 1][2][grade - 1]}`](order);
});

on('star_jijin_award', (player, { id, day }) => {
  const { data } = player;
  const row = TemplateStore.getStar_jijinTempById(id);
  if (!row || !isRunning(player, row) || !(day >= 1 && day <= FUND_DAYS)) return;
  const [, end] = kinds[row.type - 1];
  const mark = MARKS * slotOf(row.type, row.star_type) + day - 1;
  const today = FUND_DAYS - Math.floor((data[`Get${end}`]() - now()) / DAY);
  if (!isBought(player, row) || day > today || data.GetJiJinAwardBit(mark)) return;
  data.SetJiJinAwardBit(mark, true);
  reward(player, row[`reward${day as 1}`]);
});

found((player, isGrown) => {
  beginSeason(player);
  if (!isGrown) return;
  player.data.SetZhanLingExp(650);
  for (const [i, daysAgo] of begun.entries()) beginIssue(player, i + 1, daysAgo);
});

everyDay((player) => {
  const { data } = player;
  if (data.GetZhanLingEndTime() <= now()) {
    payPass(player);
    beginSeason(player);
  }
  for (const [i, [, end]] of kinds.entries()) {
    if (data[`Get${end}`]() > now()) continue;
    payRest(player, i + 1);
    if (data[`Get${end}`]() + REST * DAY <= now()) beginIssue(player, i + 1);
  }
});
