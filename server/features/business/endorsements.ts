import { itemIds } from '../../../content/tables/ids';
import { priceOf } from '../../../src/core/pairs';
import {
  type Brand,
  type BrandInfo,
  BrandState,
  completionReward,
  marketIncome,
  marketTime,
  progressOf,
  qualityOf,
  readBrand,
  readEndorsement,
  termsOf,
} from '../../../src/features/business/endorsements';
import { StaffMgr } from '../../../src/features/staff/StaffMgr';
import { OprateCode } from '../../../src/net/protocol/OprateCode';
import { PolicyKind } from '../../../src/objects/company/policyKinds';
import { PlayerData } from '../../../src/objects/player/PlayerData';
import { gradeOf, usefulAbility } from '../../game/ability';
import { artistsOf } from '../../game/artists';
import { MINUTE, now } from '../../game/clock';
import { count } from '../../game/deeds';
import { everyDay } from '../../game/everyDay';
import { found } from '../../game/found';
import { give, pay, reward } from '../../game/goods';
import { pick } from '../../game/luck';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { postUnclaimed } from '../../game/post';
import { TemplateStore } from '../../game/tables';
import { policyAdd } from '../recording/company';
import { skillOf } from '../staff/skills';

const { OPRATE_SWB, OPRATE_SWB_PACKAGING, OPRATE_SWB_POPULARIZE } = OprateCode;
const { BM_TYPE_TGB: BUSINESS } = PlayerData;
const { banknote, coin, diamond, contract } = itemIds;
/** The policies that make business partners more generous. */
const POLICY = PolicyKind.BUSINESS;
const AGAIN = 1;
/** A step of the preparation is a fifth of the way, more for an able department, and now and then twice as much. */
const STEPS = 5;
const MORE_BY_GRADE = 0.25;
const LUCK = 0.2;
/** How much better known the company is after an endorsement, by the quality of the brand. */
const IMPACT = 10;
const MOST = 255;

const config = () => TemplateStore.getBusiness_configTempById(1)!;

const brandOf = ({ data }: Player): Brand | null => readBrand(data.GetSwbSearchInfo());
const keepBrand = ({ data }: Player, brand: Brand | null) =>
  data.SetSwbSearchInfo(brand ? JSON.stringify(brand) : '');

/** A brand, and an artist of the company to stand for it. The best brands come to large companies. */
function findBrand(player: Player, other = 0): Brand {
  const best = 3 + Math.floor(player.data.GetCompanyScale() / 3);
  const brands = TemplateStore.data.tb_business_word.filter(
    ({ id, quality }) => quality <= best && id !== other,
  );
  const artists = artistsOf(player);
  const { id, name, title } = pick(brands);
  const star_id = artists.length > 0 ? pick(artists).id : 1;
  return { id, name, title, star_id, exp: 0, state: BrandState.FOUND, jiequ: 1 };
}

on('swb_search', (player, { type }) => {
  const brand = brandOf(player);
  const isAgain = type === AGAIN;
  if (isAgain ? brand?.state !== BrandState.FOUND : brand) return;
  if (pay(player, isAgain ? config().reset_cost : config().cost))
    keepBrand(player, findBrand(player, brand?.id));
});

on('swb_collect', (player) => {
  const brand = brandOf(player);
  if (brand?.state === BrandState.FOUND) keepBrand(player, { ...brand, state: BrandState.ACCEPTED });
});

on('swb_waive', (player) => keepBrand(player, null));

on('swb_packaging', (player) => {
  const brand = brandOf(player);
  if (brand?.state !== BrandState.ACCEPTED || progressOf(brand) >= 1) return;
  const { cost_gold } = TemplateStore.getQiye_zongheTempById(player.data.GetCompanyScale())!;
  if (!pay(player, [banknote, cost_gold])) return;
  const need = termsOf(brand)!.need_exp;
  const rate = Math.random() < LUCK ? 2 : 1;
  const skilled = 1 + MORE_BY_GRADE * gradeOf(player, BUSINESS);
  const exp = Math.min(brand.exp + (rate * skilled * need) / STEPS, need);
  keepBrand(player, { ...brand, exp });
  count(player, 'budgeting');
  player.tell(OPRATE_SWB, OPRATE_SWB_PACKAGING, JSON.stringify({ cur: exp, rate }));
});

// On the market.

const places = () => Array.from({ length: config().position }, (_, i) => i);

const endorsementAt = ({ data }: Player, place: number) =>
  place < config().position ? readEndorsement(data.GetSwbList(place), place) : undefined;

function release(
  { data }: Player,
  place: number,
  { id, name, title, star_id }: BrandInfo,
  end_time: number,
): void {
  data.SetSwbList(place, JSON.stringify({ id, name, title, star_id, end_time }));
}

/** By how many per cent policies and those who work in the department raise the coins. */
const coinsAdd = (player: Player): number =>
  policyAdd(player, POLICY) + skillOf(player, StaffMgr.STAFF_SKILL_SW_YYB, BUSINESS);

/** The department's ability brings more coins than were promised. */
function rewardFor(player: Player, brand: Brand): number[] {
  const reward = completionReward(qualityOf(brand), player.data.GetCompanyScale(), coinsAdd(player));
  const bonus = usefulAbility(player, BUSINESS) / TemplateStore.getQiye_configTempById(1)!.swb_reward_add;
  return [...reward.slice(0, -1), reward.at(-1)! + Math.floor(bonus)];
}

on('swb_popularize', (player) => {
  const { data } = player;
  const brand = brandOf(player);
  const place = places().find((one) => !data.GetSwbList(one));
  const { business_times } = TemplateStore.getVipTempById(Math.max(data.GetVip(), 1))!;
  if (brand?.state !== BrandState.ACCEPTED || progressOf(brand) < 1 || place === undefined) return;
  if (data.GetSwbSearchCount() >= business_times) return;
  keepBrand(player, null);
  release(player, place, brand, now() + marketTime(brand));
  data.SetSwbSearchCount(data.GetSwbSearchCount() + 1);
  data.SetSwbTotalCount(Math.min(data.GetSwbTotalCount() + 1, MOST));
  data.SetSwbImpact(Math.min(data.GetSwbImpact() + IMPACT * qualityOf(brand), config().lmpact));
  const award = rewardFor(player, brand);
  give(player, award);
  player.tell(OPRATE_SWB, OPRATE_SWB_POPULARIZE, JSON.stringify(award));
});

on('swb_rapid', (player, { index }) => {
  const endorsement = endorsementAt(player, index);
  const rest = (endorsement?.end_time ?? 0) - now();
  if (!endorsement || rest <= 0) return;
  const price = priceOf(Math.ceil(rest / MINUTE), config().accelerate_cost);
  if (pay(player, [diamond, price])) release(player, index, endorsement, now() - 1);
});

on('swb_reward', (player, { index }) => {
  const { data } = player;
  const endorsement = endorsementAt(player, index);
  if (!endorsement || endorsement.end_time > now()) return;
  data.SetSwbList(index, '');
  // The list of endorsements shows what each earns in an hour: policies count there, the staff does not.
  const income = marketIncome(endorsement, data.GetCompanyScale());
  reward(player, [coin, Math.floor((income * (100 + policyAdd(player, POLICY))) / 100)]);
});

/** What the endorsements of the day have earned and the player has not taken yet. */
const presentsOf = ({ data }: Player) =>
  TemplateStore.data.tb_number_award.filter(
    ({ id, need }) => !data.GetSwbRewardFlag(id - 1) && data.GetSwbSearchCount() >= need,
  );

on('swb_count_reward', (player, { id: index }) => {
  const row = presentsOf(player).find(({ id }) => id - 1 === index);
  if (!row) return;
  player.data.SetSwbRewardFlag(index, true);
  reward(player, row.number_award);
});

everyDay((player) => {
  const { data } = player;
  postUnclaimed(
    player,
    '品牌代言',
    presentsOf(player).map(({ number_award }) => number_award),
  );
  data.SetSwbSearchCount(0);
  for (const { id } of TemplateStore.data.tb_number_award) data.SetSwbRewardFlag(id - 1, false);
});

/** What is left of the time of some endorsements, in seconds. */
const running: readonly [brand: number, rest: number][] = [
  [14, 5000],
  [6, -600],
  [11, 1500],
];

// A grown company has brands on the market, one of them done, and is nearly known enough for an auction.
found((player, isGrown) => {
  if (!isGrown) return;
  const { data } = player;
  const artists = artistsOf(player);
  running.forEach(([brand, rest], place) => {
    const { id, name, title } = TemplateStore.getBusiness_wordTempById(brand)!;
    const star_id = artists[(5 * place) % artists.length]?.id ?? 1;
    release(player, place, { id, name, title, star_id }, now() + rest);
  });
  data.SetSwbImpact(config().lmpact - 2 * IMPACT);
  give(player, [contract, 30]);
});
