/*
 * Moves a record from the library into the queue of releases, and pays out its reward when it is
 * over or cut short. The reward is worked out once, at the start, and stored with the release, so
 * later changes to the company do not alter it. Each request lets the queue catch up first,
 * because nothing advances it while nobody plays. At the end a grown company is given records and
 * releases built with the same calculation.
 */
import { itemIds } from '../../../content/tables/ids';
import { readObject } from '../../../src/core/readJson';
import { finishPrice, ReleaseType, rateOf, rewardOf } from '../../../src/features/publishing/releaseRules';
import { StaffMgr } from '../../../src/features/staff/StaffMgr';
import { OprateCode } from '../../../src/net/protocol/OprateCode';
import { Help } from '../../../src/objects/company/scaleHelp';
import { PlayerData } from '../../../src/objects/player/PlayerData';
import { helpOf, usefulAbility } from '../../game/ability';
import { HOUR, MINUTE, now } from '../../game/clock';
import { count } from '../../game/deeds';
import { found } from '../../game/found';
import { give, pay } from '../../game/goods';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { TemplateStore } from '../../game/tables';
import { inviteSingers, isFullOfTrips } from '../careers/trips';
import { skillOf } from '../staff/skills';
import { drawIdeas } from './events';
import { freePlace, keep, type Release, releaseAt, releasesOf, runQueue } from './queue';

const { BIT_FIRST_FAXING, BM_TYPE_FXB: MARKETING } = PlayerData;
const { OPRATE_FAXING, OPRATE_FAXING_START, OPRATE_FAXING_REWARD } = OprateCode;
const LIBRARY = 9;
const [FINISH_NOW, COLLECT] = [2, 3];

/** The banknotes that the ability of the department brings on top. */
const bonusOf = (player: Player): number =>
  (TemplateStore.getQiye_zongheTempById(player.data.GetCompanyScale())?.scb_reward_add ?? 0) *
  usefulAbility(player, MARKETING);

/**
 * The channel of the record must exist, which callers make sure of. The bonus of the department is
 * added after rewardOf, so the type does not change it.
 */
function earningsOf(player: Player, record: Release, type: number): number[] {
  const extension = player.data.GetBuildExtendLv(MARKETING - 1);
  const reward = rewardOf(TemplateStore.getFaxingTempById(record.faxing_id)!, type, record.sale, {
    rate: rateOf(TemplateStore.getBumen_buildTempById(extension)),
    skill: skillOf(player, StaffMgr.STAFF_SKILL_FX_CP, MARKETING),
    help: helpOf(player, Help.RELEASES),
  });
  // Cuts the banknotes off the end: [7, 2, 1, 1000] with a bonus of 50.5 becomes [1, 1050, 7, 2].
  const [item, money] = reward.splice(-2);
  // The list of releases has room for three things: the money comes first.
  return [item, Math.floor(money + bonusOf(player)), ...reward];
}

on('faxing_start', (player, { index, type }) => {
  const { data } = player;
  const record = index < LIBRARY ? readObject(data.GetFaXingRecordBag(index)) : undefined;
  const channel = TemplateStore.getFaxingTempById(record?.faxing_id);
  const place = freePlace(player);
  if (!record || !channel || place < 0 || isFullOfTrips(player)) return;
  // Only the advanced type costs anything, so an unknown type has to be refused here or it would
  // run for nothing.
  if (type !== ReleaseType.ORDINARY && type !== ReleaseType.ADVANCED) return;
  // Paying comes after all other checks, so that a refused request costs nothing.
  if (type === ReleaseType.ADVANCED && !pay(player, channel.cost)) return;
  // Waiting releases take up their turns at the time the one before them ended. If only the call
  // with now() below were made, they would begin late and lose the time in between.
  runQueue(player);
  const releases = releasesOf(player).map(([, { mark }]) => mark);
  const release: Release = {
    ...(record as Release),
    // The first one is explained to the player; nobody may talk in between.
    events: data.GetPlayerBit(BIT_FIRST_FAXING) ? drawIdeas() : [],
    sign_time: 0,
    mark: Math.max(0, ...releases) + 1,
    reward: earningsOf(player, record as Release, type),
  };
  data.SetFaXingRecordBag(index, '');
  keep(player, place, release);
  // If the queue is idle the new release begins now, not at the past end of the last one. If
  // another is still running, it waits with sign_time 0.
  runQueue(player, now());
  const { id, faxing_id, name, events } = release;
  count(player, 'releasing');
  // The queue stores a changed copy, so the end time has to be read again: the object above still
  // says 0.
  const { sign_time } = releaseAt(player, place)!;
  const started = { index: place, id, faxing_id, sign_time, name, events };
  player.tell(OPRATE_FAXING, OPRATE_FAXING_START, JSON.stringify(started));
});

on('faxing_update', (player) => runQueue(player));

on('faxing_end', (player, { index, type }) => {
  const { data } = player;
  // A release may have begun and ended since the last request; without this it would still count
  // as waiting.
  runQueue(player);
  const release = releaseAt(player, index);
  const tell = (reward: readonly number[], is_trip = 0) =>
    player.tell(OPRATE_FAXING, OPRATE_FAXING_REWARD, JSON.stringify({ reward, is_trip }));
  if (!release) {
    // Somebody has been quicker with the same request.
    if (type === COLLECT) tell([]);
    return;
  }
  const { sign_time, faxing_id, reward } = release;
  // A waiting release has sign_time 0, which without the first condition would pass for long over.
  const isOver = sign_time > 0 && sign_time <= now();
  if (!isOver) {
    if (type !== FINISH_NOW) return;
    // One that still waits has used up none of its time, so it is charged for all of it.
    const whole = MINUTE * (TemplateStore.getFaxingTempById(faxing_id)?.time ?? 0);
    const price = data.GetPlayerBit(BIT_FIRST_FAXING)
      ? finishPrice(sign_time ? sign_time - now() : whole)
      : 0;
    if (!pay(player, [itemIds.diamond, price])) return;
    data.SetPlayerBit(BIT_FIRST_FAXING, true);
  }
  // The place is emptied before the reward is given, so a repeated request finds nothing to pay
  // out again.
  keep(player, index, undefined);
  give(player, reward);
  // Whoever waited behind one that was cut short begins now.
  runQueue(player, now());
  tell(reward, inviteSingers(player, release));
});

/** Songs, grades and the sales that deserve them of what a grown company has just recorded. */
const finished: readonly [song: number, state: number, sale: number, ...singers: number[]][] = [
  [23, 5, 2_480_000, 15, 20, 10],
  [13, 3, 296_000, 16, 4],
  [19, 4, 710_000, 19, 11, 14],
  [7, 2, 141_000, 5],
  [31, 6, 3_650_000, 23, 15, 21],
  [11, 1, 42_000, 3, 7],
];

// A grown company has records for the shops, one that sells now and one that has done so.
found((player, isGrown) => {
  if (!isGrown) return;
  const { data } = player;
  data.SetPlayerBit(BIT_FIRST_FAXING, true);
  finished.forEach(([id, state, sale, ...star_list], i) => {
    const { name } = TemplateStore.getChangpianTempById(id)!;
    // Grades 1 and 2 go to channel 1, 3 and 4 to channel 2, 5 and 6 to channel 3.
    const faxing_id = Math.ceil(state / 2);
    const record = {
      name,
      id,
      faxing_id,
      state,
      sale,
      gold_state: i === 0 ? 1 : 0,
      compound_info: [],
      star_list,
    };
    // Of six records the first four get -4 to -1 and go to the library; the last two become
    // releases in places 0 and 1.
    const place = i - (finished.length - 2);
    if (place < 0) {
      data.SetFaXingRecordBag(i, JSON.stringify({ ...record, events: [], icons: [], up_count: 0 }));
      return;
    }
    const sign_time = place === 0 ? now() + HOUR : now() - HOUR;
    // The one that is over has the earlier turn, 1, and the running one has 2. The empty reward is
    // filled in on the next line.
    const release = { ...record, events: [], sign_time, mark: 2 - place, reward: [] };
    keep(player, place, { ...release, reward: earningsOf(player, release, ReleaseType.ORDINARY) });
  });
});
