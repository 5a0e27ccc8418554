import { whole } from '../../core/math/rounding';
import { readList } from '../../core/readJson';
import type { StoreData } from '../../objects/company/StoreData';
import { TemplateStore } from '../../templates/TemplateStore';

// What a store earns, for the player as for the server.

/** So much of an absence is paid. */
export const MOST_HOURS_AWAY = 12;
const PUBLICISTS = 4;
const GOLD_CARD = 30;
const [IDENTITY, GENRE] = [1, 2];
/** Skills of artists that help a store, and the one that also brings money by itself. */
export const SALES_SKILL = 7;
export const MONEY_SKILL = 15;

/** The company that owns the stores. */
export interface Owner {
  readonly hasGoldCard: boolean;
  readonly vip: number;
  /** What the skills of a type add, in per cent, or their second value. */
  skillAdd(artist: number, type: number, isExtra?: boolean): number;
}

/** The artists who advertise a store, 0 for a free place. */
export function publicistsOf(store: StoreData, id: number): number[] {
  const list = readList(store.GetStoreStarList(id - 1));
  return Array.from({ length: PUBLICISTS }, (_, place) => Number(list[place]) || 0);
}

/** Whether an artist is what a place asks for. */
export function suits(requirement: readonly number[], place: number, artist: number): boolean {
  const temp = TemplateStore.getArtistTempById(artist);
  const [kind, value] = requirement.slice(2 * place, 2 * place + 2);
  return (
    !!temp &&
    ((kind === IDENTITY && temp.identity === value) || (kind === GENRE && temp.best.includes(value)))
  );
}

/** By how many per cent a store earns more with an artist on a place. */
export function publicistAdd(
  requirement: readonly number[],
  artist: number,
  place: number,
  { skillAdd }: Pick<Owner, 'skillAdd'>,
): number {
  const temp = TemplateStore.getArtistTempById(artist);
  const config = TemplateStore.getMdjy_configTempById(1);
  if (!temp || !config) return 0;
  return (
    (suits(requirement, place, artist) ? config.publicize_add : 0) +
    (config.publicize_profit[temp.quality - 2] ?? 0) +
    skillAdd(artist, SALES_SKILL) +
    skillAdd(artist, MONEY_SKILL)
  );
}

/** What publicity brings: a share of the income, and money on top of it. */
export function publicity(store: StoreData, id: number, owner: Owner): { percent: number; money: number } {
  const requirement = TemplateStore.getMdjy_shopTempById(id)?.requirement;
  const total = { percent: 0, money: 0 };
  if (!requirement) return total;
  for (const [place, artist] of publicistsOf(store, id).entries()) {
    if (artist === 0 || place >= requirement.length) continue;
    total.percent += publicistAdd(requirement, artist, place, owner);
    total.money += owner.skillAdd(artist, MONEY_SKILL, true);
  }
  return total;
}

/** What the owner's card and his VIP level add to every store, in per cent. */
export const ownersAdd = ({ hasGoldCard, vip }: Owner): number =>
  (hasGoldCard ? GOLD_CARD : 0) + (TemplateStore.getVipTempById(vip)?.add_zc_money ?? 0);

/** What a store earns in an hour. */
export function hourlyIncome(store: StoreData, id: number, owner: Owner): number {
  const { percent, money } = publicity(store, id, owner);
  const base = store.GetStoreXiaoYi(id - 1) / 100;
  return whole(60 * (base * (1 + (percent + ownersAdd(owner)) / 100) + money));
}

/** The skills of an artist by the levels that he has in them. */
export function skillsAdd(artist: number, levels: readonly number[], type: number, isExtra = false): number {
  let sum = 0;
  for (const [place, skill] of (TemplateStore.getArtistTempById(artist)?.skill ?? []).entries()) {
    const level = levels[place] ?? 0;
    const row = level > 0 ? TemplateStore.getArtist_skillTempById(skill) : null;
    if (row?.skill_type !== type) continue;
    const values: readonly number[] = isExtra ? row.extra : row.skill_add;
    sum += values[level - 1] ?? values.at(-1) ?? 0;
  }
  return sum;
}
