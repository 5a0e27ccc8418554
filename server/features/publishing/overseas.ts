/*
 * Sells a player's records abroad in steps, each a request of its own. Start offers new markets
 * for diamonds or picks one for a disk, select chooses the way of release, staff sends a worker,
 * and end hurries or collects the release. Until a worker is sent the record stays in the bag, and
 * the current index and its type tell which step comes next. Then it moves to a numbered place in
 * the list of publications: fans, points and coins come at once, the banknotes when the release is
 * collected.
 */
import { itemIds } from '../../../content/tables/ids';
import { readObject } from '../../../src/core/readJson';
import { PrestigeEffect } from '../../../src/features/artists/clubs';
import {
  earningsAbroad,
  fireAdd,
  refreshPrice,
  rushPrice,
  workerAdd,
} from '../../../src/features/publishing/overseas/overseaRules';
import { ReleaseType, rateOf } from '../../../src/features/publishing/releaseRules';
import { errandAbility } from '../../../src/features/staff/errands';
import { StaffMgr } from '../../../src/features/staff/StaffMgr';
import { OprateCode } from '../../../src/net/protocol/OprateCode';
import { Help } from '../../../src/objects/company/scaleHelp';
import { PlayerData } from '../../../src/objects/player/PlayerData';
import { getOverseaFireLv } from '../../../src/ui/display/overseaFire';
import { helpOf } from '../../game/ability';
import { hasArtist } from '../../game/artists';
import { HOUR, MINUTE, now } from '../../game/clock';
import { count } from '../../game/deeds';
import { found } from '../../game/found';
import { give, pay } from '../../game/goods';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { TemplateStore } from '../../game/tables';
import { world } from '../../game/world';
import { prestigeFactor } from '../careers/titles';
import { newFans } from '../recording/bonuses';
import { vipOf } from '../recording/company';
import { skillOf } from '../staff/skills';
import { workerOf } from '../staff/staff';
import { drawMarkets, type ForeignRecord, keepRecord, recordAt } from './overseasBag';
import { countSale } from './overseasRanking';

const { BM_TYPE_FXB: MARKETING } = PlayerData;
const { OPRATE_FAXING, OPRATE_FAXING_HW_FAXING_AWARD, OPRATE_FAXING_HW_FAXING_END } = OprateCode;
const { ORDINARY, ADVANCED } = ReleaseType;
const [PUBLISH, REFRESH] = [0, 1];
const [COLLECT, FINISH_NOW] = [1, 2];
/** What sells abroad, as a part of the sales at home: for each size of the market, and more with a campaign. */
const SALE_PER_SIZE = 0.25;
/**
 * Multiplies the sales of an advanced release, which is paid for when it is selected.
 */
const CAMPAIGN = 1.5;
/** For a genre that the market asks for. */
const IN_FASHION = 1.3;
/** How much better known a record makes the company, by the way it is released. */
const POPULARITY = [40, 100];
/**
 * The popularity stops here: 65,500 + 100 would be 65,600 and is stored as 65,535.
 */
const MOST_POPULAR = 0xffff;
/** So many who buy a record become fans of those who sing it. */
const NEW_FANS = 0.02;

/** A record that is sold abroad. */
interface Publication {
  id: number;
  name: string;
  gold_state: number;
  market_id: number;
  type: number;
  /**
   * Keeps this worker from being sent again until the release is collected.
   */
  staff_id: number;
  /**
   * In seconds, like now().
   */
  end_time: number;
  /**
   * Ids, each followed by its amount; fixed when the release starts.
   */
  award: number[];
  daoshi_info: object;
  star_info: object;
}

const config = () => TemplateStore.getFaxing_configTempById(1)!;
/**
 * Places count from 1, so a list of 3 gives 1, 2 and 3 and leaves 0 free to mean none.
 */
const places = () => Array.from({ length: config().hwfx_list }, (_, i) => i + 1);
/**
 * A place number may come from the client. One outside the list is treated like an empty place and
 * never reaches the stored data.
 */
const publicationAt = ({ data }: Player, place: number): Publication | undefined =>
  places().includes(place)
    ? (readObject(data.GetHwFaXingRecordList(place)) as Publication | undefined)
    : undefined;
/**
 * Without a publication the place is emptied.
 */
const keep = ({ data }: Player, place: number, publication?: Publication): void =>
  data.SetHwFaXingRecordList(place, publication ? JSON.stringify(publication) : '');
/**
 * Gives 0 when every place is taken, which callers test as false.
 */
const freePlace = (player: Player): number => places().find((place) => !publicationAt(player, place)) ?? 0;

/** The record that the player prepares, with its place. */
function current(player: Player): [place: number, record: ForeignRecord | undefined] {
  const place = player.data.GetHwFaXingCurIndex();
  return [place, recordAt(player, place)];
}

on('haiwaifx_start', (player, { type, index, id }) => {
  const { data } = player;
  const record = recordAt(player, index);
  // One record is prepared at a time. While the index is above 0, neither a new start nor a
  // refresh is possible.
  if (!record || data.GetHwFaXingCurIndex() > 0) return;
  if (type === REFRESH) {
    const times = data.GetHaiWaiFxSxCount();
    if (!pay(player, [itemIds.diamond, refreshPrice(times)])) return;
    // The count stops at 255, so later refreshes go on at the price for 255.
    data.SetHaiWaiFxSxCount(Math.min(times + 1, 255));
    // The old offer is passed along so that the new draw can differ from it.
    keepRecord(player, index, { ...record, market_id_temp: drawMarkets(record.market_id_temp) });
    return;
  }
  // Without a VIP row the allowance is 0 and nothing can be released.
  const isAllowed = data.GetFHaiWaiFxCount() < (vipOf(player)?.hwfx_time ?? 0);
  // Everything is checked before the disk is taken, so a refused request costs nothing.
  if (type !== PUBLISH || !isAllowed || !record.market_id_temp.includes(id) || !freePlace(player)) return;
  if (!pay(player, [itemIds.disk, 1])) return;
  data.SetHwFaXingCurIndex(index);
  keepRecord(player, index, { ...record, market_id: id });
});

on('haiwaifx_select', (player, { type }) => {
  const [place, record] = current(player);
  // A type that is set can't be changed, so a campaign is not paid for twice.
  if (!record || record.type !== null || (type !== ORDINARY && type !== ADVANCED)) return;
  if (type === ADVANCED && !pay(player, config().hwfx_gj_cost)) return;
  keepRecord(player, place, { ...record, type });
});

/**
 * A worker counts as abroad until the release is collected, even if its time has already run out.
 */
export const isAbroad = (player: Player, worker: number): boolean =>
  places().some((place) => publicationAt(player, place)?.staff_id === worker);

on('haiwaifx_staff', (player, { staff_id }) => {
  const { data, staff } = player;
  const [place, record] = current(player);
  const free = freePlace(player);
  const worker = workerOf(player, staff_id);
  const tiredness = staff.GetStaffConcentration(staff_id - 1);
  if (!record || record.type === null || !free || isAbroad(player, staff_id)) return;
  // Each release tires the worker by one. With a limit of 3 he can go at 2, and is then refused at
  // 3.
  if (!worker?.temp?.title.includes(MARKETING) || tiredness >= worker.temp.max_action) return;
  const { id, name, gold_state, market_id, type, daoshi_info, star_info } = record;
  const market = TemplateStore.getHwfx_marketTempById(market_id)!;
  const popularity = data.GetHwFaXingRenQiVal(market_id - 1);
  // Uses the popularity from before this release, which is raised only further down. The worker's
  // part is a percentage: 15 adds 0.15.
  const add =
    fireAdd(getOverseaFireLv(popularity)) +
    workerAdd(errandAbility(worker, MARKETING), data.GetJieQu()) / 100;
  const extended = rateOf(TemplateStore.getBumen_buildTempById(data.GetBuildExtendLv(MARKETING - 1)));
  keep(player, free, {
    id,
    name,
    gold_state,
    market_id,
    type,
    staff_id,
    end_time: now() + MINUTE * (type === ADVANCED ? market.time_2 : market.time_1),
    award: earningsAbroad(market, type, record.reward[1] * extended, add).map(Math.floor),
    daoshi_info,
    star_info,
  });
  // The bag entry is cleared only after the publication is stored. The local record still holds
  // all that sell needs.
  keepRecord(player, place, undefined);
  data.SetHwFaXingCurIndex(0);
  data.SetFHaiWaiFxCount(data.GetFHaiWaiFxCount() + 1);
  staff.SetStaffConcentration(staff_id - 1, tiredness + 1);
  data.SetHwFaXingRenQiVal(market_id - 1, Math.min(popularity + POPULARITY[type], MOST_POPULAR));
  count(player, 'exporting');
  // The type is passed again because it was checked not to be null, as sell requires.
  sell(player, { ...record, type });
});

/** Tells how the record is received there. The banknotes come when the release ends. */
function sell(player: Player, record: ForeignRecord & { type: number }): void {
  const { data, stars } = player;
  const { id, name, state, market_id, type, star_list = [] } = record;
  // Only the first label of the song is compared with what the market asks for.
  const isInFashion =
    TemplateStore.getChangpianTempById(id)?.label[0] === world.global.GetHaiWaiFaXingQuFeng(market_id - 1);
  const size = SALE_PER_SIZE * TemplateStore.getHwfx_marketTempById(market_id)!.scale;
  // For example, 1,000,000 sold at home and a scale of 2 give 500,000; a campaign makes that
  // 750,000, and a genre in fashion 975,000.
  const sale = Math.round(
    record.sale * size * (type === ADVANCED ? CAMPAIGN : 1) * (isInFashion ? IN_FASHION : 1),
  );
  countSale(player, market_id, sale);

  // Singers who are no longer with the company stay in the reply but gain no fans.
  const artists = star_list.filter((star) => hasArtist(player, star));
  // With 975,000 sold, a help of 10 and two artists, each starts from 19,500 × 1.1 / 2 = 10,725.
  // Without artists the quotient is useless, but then fansOf is not called.
  const likers = (sale * NEW_FANS * (1 + helpOf(player, Help.FANS) / 100)) / artists.length;
  const fansOf = (star: number) =>
    newFans(player, star, likers * prestigeFactor(player, star, PrestigeEffect.OVERSEAS));
  // For each of those on the stage the fans before and those who came.
  const add_fans = star_list.flatMap((star) =>
    artists.includes(star) ? [stars.GetStarTotalFans(star - 1), fansOf(star)] : [0, 0],
  );
  // The two numbers of a singer stand at twice his place and the one after it; their sum is the
  // new total.
  star_list.forEach((star, place) => {
    if (artists.includes(star))
      stars.SetStarTotalFans(star - 1, add_fans[2 * place] + add_fans[2 * place + 1]);
  });

  const skill = skillOf(player, StaffMgr.STAFF_SKILL_HWFX_JF, MARKETING);
  // The skill is a percentage on top: scale 2, state 5 and skill 10 give 45 × 1.1 = 49.5, rounded
  // down to 49.
  const jifen = Math.floor(((10 + 5 * (data.GetCompanyScale() + state)) * (100 + skill)) / 100);
  const reward = [itemIds.points, jifen, itemIds.coin, Math.round(0.02 * sale)];
  give(player, reward);
  const told = { id, name, star_list, reward, jifen, gener_exp: 0, state, sale, cpExp: 0, add_fans };
  player.tell(OPRATE_FAXING, OPRATE_FAXING_HW_FAXING_AWARD, JSON.stringify(told));
}

on('haiwaifx_end', (player, { index, type }) => {
  const publication = publicationAt(player, index);
  if (!publication) return;
  const { end_time, award } = publication;
  const rest = end_time - now();
  // Paying only moves the end to the present; the player must still collect. Once nothing is left
  // to wait for, a repeated request takes no diamonds.
  if (type === FINISH_NOW && rest > 0 && pay(player, [itemIds.diamond, rushPrice(rest)]))
    keep(player, index, { ...publication, end_time: now() });
  if (type !== COLLECT || rest > 0) return;
  const money = award[award.indexOf(itemIds.banknote) + 1];
  // Rounded down, so a small percentage of little money can be 0 and then adds no entry to the
  // award.
  const more = Math.floor((money * skillOf(player, StaffMgr.STAFF_SKILL_HWFX_CP, MARKETING)) / 100);
  const award_add = more > 0 ? [itemIds.banknote, more] : [];
  // Emptied before the award is given, so a second request finds nothing here. It also frees the
  // place and the worker.
  keep(player, index);
  give(player, [...award, ...award_add]);
  player.tell(OPRATE_FAXING, OPRATE_FAXING_HW_FAXING_END, JSON.stringify({ award, award_add }));
});

/** Songs, grades, sales that deserve them, and singers of records that a grown company could sell abroad. */
const waiting: readonly [song: number, state: number, sale: number, singers: number[]][] = [
  [23, 5, 1_480_000, [15, 20, 10]],
  [19, 4, 710_000, [4, 10]],
  [31, 6, 5_250_000, [20, 15, 4, 10]],
];

found((player, isGrown) => {
  if (!isGrown) return;
  const { data } = player;
  // One popularity for each of the three markets, stored from 0.
  for (const [i, popularity] of [420, 2600, 120].entries()) data.SetHwFaXingRenQiVal(i, popularity);
  waiting.forEach(([id, state, sale, star_list], i) => {
    // The singers are listed with the best first and the weakest last: 15, 20, 10 gives 15 and 10.
    const [best, other] = [star_list[0], star_list.at(-1)!].map((star) => {
      const { name, quality } = TemplateStore.getArtistTempById(star)!;
      return { star_id: star, star_name: name, star_quality: quality, star_force: 0 };
    });
    // Fills places 1 to 3 with records whose type is still null, so that each can be started at
    // once. Their times are an hour apart, and the reward is 0.3 of the sales: 444,000 banknotes
    // for the first.
    keepRecord(player, i + 1, {
      id,
      name: TemplateStore.getChangpianTempById(id)!.name,
      gold_state: i === 2 ? 1 : 0,
      type: null,
      market_id: 0,
      market_id_temp: drawMarkets(),
      sale,
      state,
      music_star: 1,
      time: now() + (20 + i) * HOUR,
      star_list,
      daoshi_info: {},
      star_info: { max: best, min: other },
      reward: [itemIds.banknote, Math.round(0.3 * sale)],
    });
  });
});
