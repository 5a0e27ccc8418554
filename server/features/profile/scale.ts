/*
 * Takes a company from one scale to the next and handles what depends on the scale: policies and
 * their places, and a daily award. A request to rise must first pass isReady, then the type of the
 * current row decides whether a contest, bosses or nothing stands in the way. Winning the contest
 * only sets the WON bit; a further request does the rise, which clears the bits for the next
 * scale. Handlers return silently when a condition fails, and payment comes after the other
 * checks.
 */
import { abilityOf } from '../../../src/features/staff/worth';
import { OprateCode } from '../../../src/net/protocol/OprateCode';
import { PlayerData } from '../../../src/objects/player/PlayerData';
import { artistsOf, updateArtists } from '../../game/artists';
import { DAY, now } from '../../game/clock';
import { found } from '../../game/found';
import { give, pay, reward } from '../../game/goods';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { readIds } from '../../game/readList';
import { TemplateStore } from '../../game/tables';
import { workerOf } from '../staff/staff';
import { valueScale } from '../stocks/value';
import { fightBoss } from './bosses';

const {
  BIT_IS_JIEQU_DAYS,
  BIT_COMPANY_SCALE_LV: WON,
  BIT_COMPANY_SCALE_LV1: FIRST_BOSS,
  BIT_COMPANY_SCALE_LV2: SECOND_BOSS,
} = PlayerData;
const CONTEST = 1;
const BOSSES = 2;
/** The kind of bonus that is an income. */
const INCOME = 6;

const scaleOf = ({ data }: Player) => TemplateStore.getQiyeTempById(data.GetCompanyScale());

/** Gives the policies that come with the scales up to the player's own. */
function givePolicies({ data }: Player): void {
  // Policy ids count from 1 and their bits from 0. Bits are only ever set here, so a repeat at the
  // next rise takes nothing away.
  for (const { id, open } of TemplateStore.data.tb_qiye_policy)
    if (data.GetCompanyScale() >= open[1]) data.SetCompanyPolicyId(id - 1, true);
}

found((player, isGrown) => {
  givePolicies(player);
  // The last place of a grown company is empty.
  if (isGrown)
    for (const [place, policy] of [1, 5, 4].entries()) player.data.SetCompanyPolicyPos(place, policy);
});

function isReady({ data }: Player): boolean {
  const row = TemplateStore.getQiyeTempById(data.GetCompanyScale());
  // The position is the kind that a condition names, so the order matters; a kind beyond the list
  // gives undefined, which fails the comparison.
  const values = [0, data.GetForce(), data.GetBanknoteBenefit(), data.GetHistoryMaxSale()];
  // Flat pairs of kind and minimum: [1, 500, 3, 80] asks for a force of 500 and a best sale of 80.
  // A row without conditions passes.
  const condition: number[] = row?.condition ?? [];
  return (
    !!row &&
    !!TemplateStore.getQiyeTempById(data.GetCompanyScale() + 1) &&
    data.GetCompanyLv() >= row.limit &&
    condition.every((kind, i) => i % 2 === 1 || values[kind] >= condition[i + 1])
  );
}

/** The five best values of the company in the order of the contest, each with whom it belongs to. */
function bestOf(player: Player): [id: number, value: number][] {
  const { stars, tutors, music, data } = player;
  const artists = artistsOf(player);
  const song = data.GetMaxMusicSaleId();
  // On a tie the first stays. Without candidates, or with no value above 0, the result is [0, 0].
  const best = (values: [number, number][]) =>
    values.reduce((a, b) => (b[1] > a[1] ? b : a), [0, 0] as [number, number]);
  return [
    best(artists.map(({ id }) => [id, stars.GetStarForce(id - 1)])),
    best(
      TemplateStore.data.tb_daoshi
        .filter(({ id }) => tutors.GetTutorId(id - 1) === id)
        .map(({ id }) => [id, tutors.GetTutorForce(id - 1)]),
    ),
    best(
      TemplateStore.data.tb_staff.flatMap(({ id }) => {
        const worker = workerOf(player, id);
        return worker ? [[id, abilityOf(worker)]] : [];
      }),
    ),
    best(artists.map(({ id }) => [id, stars.GetStarTotalFans(id - 1)])),
    [0, song ? music.GetMusicTotalSale(song - 1) : 0],
  ];
}

/** Five duels; whoever wins three of them has won. */
function contest(player: Player): void {
  const row = scaleOf(player)!;
  if (!pay(player, TemplateStore.getQiye_configTempById(1)?.match_cost ?? [])) return;
  const fight_info = bestOf(player).map(([id, my_val], i) => {
    const target_val = row.match_type[i];
    // A draw counts for the player: 500 against 500 gives 1.
    return { type: i + 1, id, my_val, target_val, result: Number(my_val >= target_val) };
  });
  const result = Number(fight_info.filter((duel) => duel.result === 1).length > 2);
  if (result) player.data.SetPlayerBit(WON, true);
  player.tell(
    OprateCode.OPRATE_COMPANY_SCALE,
    OprateCode.OPRATE_COMPANY_SCALE_FORCE_FIGHT,
    JSON.stringify({ result, fight_info }),
  );
}

/** Banknotes that the scale itself earns in a minute. */
function incomeOf(player: Player): number {
  const bonuses = scaleOf(player)?.add_show ?? [];
  // Bonuses are pairs of kind and value: [6, 100, 2, 50] gives 100, since only the value right
  // after a 6 is added.
  return bonuses.reduce((sum, value, i) => sum + (i % 2 && bonuses[i - 1] === INCOME ? value : 0), 0);
}

function rise(player: Player): void {
  const { data } = player;
  // Must be read before the scale changes, because only the difference is added: from 100 to 250
  // the benefit grows by 150 and keeps what other sources brought.
  const before = incomeOf(player);
  data.SetCompanyScale(data.GetCompanyScale() + 1);
  data.SetBanknoteBenefit(data.GetBanknoteBenefit() + incomeOf(player) - before);
  updateArtists(player);
  // A WON bit left standing would let the company skip the fight of the next scale.
  for (const bit of [WON, FIRST_BOSS, SECOND_BOSS]) data.SetPlayerBit(bit, false);
  data.SetCompanyScaleStar('');
  data.SetCompanyScaleTutor('');
  // This and the award below read the new scale, so they must come after it is set.
  givePolicies(player);
  give(player, scaleOf(player)!.award);
  valueScale(player);
}

on('company_scale_lv', (player, { pos, star_list }) => {
  const row = scaleOf(player);
  if (!row || !isReady(player)) return;
  // Positions count from 1 here and from 0 in fightBoss. Such a request ends here and does not go
  // on to the rise below.
  if (pos > 0) {
    if (row.type === BOSSES) fightBoss(player, pos - 1, readIds(star_list));
    return;
  }
  const isFree = (row.type !== CONTEST && row.type !== BOSSES) || player.data.GetPlayerBit(WON);
  if (isFree) rise(player);
  else if (row.type === CONTEST) contest(player);
});

on('company_scale_reset', (player) => {
  const { data } = player;
  const isBegun = [FIRST_BOSS, SECOND_BOSS].some((bit) => data.GetPlayerBit(bit));
  if (scaleOf(player)?.type !== BOSSES || data.GetPlayerBit(WON) || !isBegun) return;
  if (!pay(player, TemplateStore.getQiye_configTempById(1)?.qiye_reset ?? [])) return;
  for (const bit of [FIRST_BOSS, SECOND_BOSS]) data.SetPlayerBit(bit, false);
  data.SetCompanyScaleStar('');
  data.SetCompanyScaleTutor('');
});

on('jiequ_daily_award', (player) => {
  const { data } = player;
  const award = TemplateStore.getQiye_zongheTempById(data.GetCompanyScale())?.daily_award;
  if (!award || data.GetPlayerBit(BIT_IS_JIEQU_DAYS)) return;
  data.SetPlayerBit(BIT_IS_JIEQU_DAYS, true);
  reward(player, award);
});

on('company_policy', (player, { policy_list }) => {
  const { data } = player;
  const policies = readIds(policy_list);
  const places = TemplateStore.data.tb_qiye_pos;
  if (policies.length !== places.length) return;
  const fits = places.every(({ type, open }, i) => {
    const policy = policies[i];
    if (policy === 0) return true;
    const row = TemplateStore.getQiye_policyTempById(policy);
    return row?.type === type && data.GetCompanyPolicyId(policy - 1) && data.GetCompanyScale() >= open[1];
  });
  if (!fits) return;
  const held = places.map((_, i) => data.GetCompanyPolicyPos(i));
  // Counts policies that are in no place yet: held [1, 5, 4, 0] and wanted [1, 5, 4, 7] make one
  // change.
  const changes = policies.filter((policy) => !held.includes(policy)).length;
  const isFree = data.GetCompanyPolicyFreeTime() <= now();
  const [, price] = TemplateStore.getQiye_configTempById(1)?.qiye_policy_cost ?? [1, 0];
  if (changes === 0 || !(isFree || pay(player, [1, price], changes))) return;
  for (const [place, policy] of policies.entries()) data.SetCompanyPolicyPos(place, policy);
  // Only the free change starts the wait of a day; a paid one leaves it as it is.
  if (isFree) data.SetCompanyPolicyFreeTime(now() + DAY);
});
