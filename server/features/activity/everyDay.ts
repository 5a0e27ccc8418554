/*
 * Pays out the monthly sign-in, the free disks and the turns of the fans' wheel. Each request
 * checks its conditions against the player's data and marks the gift or turn as used before
 * handing over the goods. The daily work clears the marks of the disks and of the recharge, and
 * starts a new sign-in cycle after 30 days. Points for the wheel and the extra disks also depend
 * on flags in `world.global`, which `openShared` sets for all players.
 */
import { itemIds } from '../../../content/tables/ids';
import { OprateCode } from '../../../src/net/protocol/OprateCode';
import { Sync } from '../../../src/net/Sync';
import { PlayerData } from '../../../src/objects/player/PlayerData';
import { SharedDefs } from '../../../src/objects/SharedDefs';
import type { Column } from '../../../src/templates/rows';
import { DAY, HOUR, midnight, now } from '../../game/clock';
import { everyDay } from '../../game/everyDay';
import { give, pay, reward } from '../../game/goods';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { TemplateStore } from '../../game/tables';
import { world } from '../../game/world';

const { BIT_RECHARGE_SIGN, BIT_RECHARGE_SIGN_GET } = PlayerData;
const { GLOBAL_ACT_GPLQ, GLOBAL_ACT_FSKH } = SharedDefs;
const CYCLE = 30;
const CYCLES = TemplateStore.data.tb_everyday_sign.length;
/** Turns of the wheel that a company can save up. */
const MOST_TURNS = 999;

const settings = () => TemplateStore.getConfigTempById(1)!;

everyDay(({ data }) => {
  data.SetReceiveDiskFlag(0, false);
  data.SetReceiveDiskFlag(1, false);
  data.SetPlayerBit(BIT_RECHARGE_SIGN, false);
  data.SetPlayerBit(BIT_RECHARGE_SIGN_GET, false);
  // On day 30 there are 29 days between, so the signs stay until 30 whole days have passed.
  if (Sync.getDaysBetween(data.GetSignInBeginTm(), now()) < CYCLE) return;
  data.SetSignInBeginTm(midnight());
  // Goes round the ids from 1 to `CYCLES`: the last one gives 0 + 1, the first row again.
  data.SetSignId((data.GetSignId() % CYCLES) + 1);
  data.SetRepairSignInCount(0);
  for (let day = 0; day < CYCLE; day++) data.SetSignInGetBit(day, false);
});

/** What all players share goes on from week to week. */
function openShared(): void {
  const { global } = world;
  for (const activity of [GLOBAL_ACT_GPLQ, GLOBAL_ACT_FSKH]) {
    // The open time holds the end of the run. While it lies ahead nothing changes, so repeated
    // calls do not stretch the week.
    if (global.GetActOpenTime(activity) > now()) continue;
    global.SetActReadyTime(activity, midnight());
    global.SetActOpenTime(activity, midnight() + 7 * DAY);
    global.SetActOpenFlag(activity, true);
  }
}
openShared();
everyDay(openShared);

// The monthly sign-in.

on('hd_sign', (player, { day }) => {
  const { data } = player;
  const today = Sync.getDaysBetween(data.GetSignInBeginTm(), now()) + 1;
  const row = TemplateStore.getEveryday_signTempById(data.GetSignId());
  const present = row?.[`reward_${day}` as Column<'tb_everyday_sign', number[]>];
  if (!present || day > today) return;
  // A signed day pays again if it is today, a recharge has been made and the second payment has
  // not been taken.
  if (data.GetSignInGetBit(day - 1)) {
    if (day !== today || !data.GetPlayerBit(BIT_RECHARGE_SIGN) || data.GetPlayerBit(BIT_RECHARGE_SIGN_GET))
      return;
    data.SetPlayerBit(BIT_RECHARGE_SIGN_GET, true);
  } else if (day < today && !makeUp(player)) return;
  data.SetSignInGetBit(day - 1, true);
  reward(player, present);
});

function makeUp(player: Player): boolean {
  const { data } = player;
  const most = TemplateStore.getVipTempById(data.GetVip())?.sign_in_times ?? 0;
  // The limit is checked before `pay`, so a player who has reached it loses no diamonds. Without a
  // VIP row the limit is 0.
  if (data.GetRepairSignInCount() >= most || !pay(player, [itemIds.diamond, settings().qiandao]))
    return false;
  data.SetRepairSignInCount(data.GetRepairSignInCount() + 1);
  return true;
}

// Free disks.

on('get_disk', (player, { index: place }) => {
  const { data } = player;
  const { gp_receive_time, gp_receive_number, gp_receive_number1, gp_receive_number2 } = settings();
  const hour = gp_receive_time[place];
  // With an hour of 12 the disks come after 12:00, not at that very instant. A place without an
  // hour ends here too.
  if (hour === undefined || now() <= midnight() + hour * HOUR || data.GetReceiveDiskFlag(place)) return;
  data.SetReceiveDiskFlag(place, true);
  const bonus = world.global.GetActOpenFlag(GLOBAL_ACT_GPLQ)
    ? [gp_receive_number1, gp_receive_number2][place]
    : [];
  const list = [...bonus, ...gp_receive_number];
  give(player, list);
  player.tell(OprateCode.OPRATE_HUODONG, OprateCode.OPRATE_HUODONG_DISK, JSON.stringify(list));
});

// The wheel of the fans.

/** Something has been done for the fans. Tells how many points there were, and how many have come. */
export function pleaseFans(
  { data }: Player,
  points: number,
): { fskh_old: number; fskh_add: number } | undefined {
  const needed = TemplateStore.getFskhTempById(1)?.bxjf;
  if (!needed || !world.global.GetActOpenFlag(GLOBAL_ACT_FSKH)) return undefined;
  const before = data.GetTaskFskhExp();
  const all = before + points;
  // With 100 needed, 70 old points and 150 new ones make 220: 20 stay and two turns are added.
  // Turns above the cap are lost, the remainder is kept.
  data.SetTaskFskhExp(all % needed);
  data.SetTaskFskhCount(Math.min(data.GetTaskFskhCount() + Math.floor(all / needed), MOST_TURNS));
  return { fskh_old: before, fskh_add: points };
}

on('teak_fskh', (player) => {
  const { data } = player;
  const prizes = TemplateStore.getFskhTempById(1)?.reward ?? [];
  if (data.GetTaskFskhCount() <= 0 || prizes.length === 0) return;
  data.SetTaskFskhCount(data.GetTaskFskhCount() - 1);
  // The list holds two entries for each prize. With 16 entries, a random 0.4 gives 3.2, so slot 3
  // and the entries 6 and 7.
  const slot = Math.floor((Math.random() * prizes.length) / 2);
  const won = prizes.slice(2 * slot, 2 * slot + 2);
  give(player, won);
  player.tell(
    OprateCode.OPRATE_TASK_FSKH,
    OprateCode.OPRATE_TASK_FSKH_REWARD,
    JSON.stringify({ index: slot + 1, reward: won }),
  );
});
