import type { Guild } from '../../game/Guild';
import type { Player } from '../../game/Player';
import { joinTable } from './banquet';
import { count } from './battle/lineUps';
import { empty, placeOf } from './members';
import { takeHome } from './rental';

/** The mark of a member who has his award of the last battle. */
export const AWARDED = 1;

/** What a member has taken from his guild, and of which goods, week and battle. */
interface Taken {
  readonly goods: string;
  readonly goodsUntil: number | undefined;
  readonly goals: number;
  readonly week: number | undefined;
  readonly isAwarded: boolean;
  readonly battle: number | undefined;
  /** When the last banquet had begun. */
  readonly banquet: number;
}

declare module '../../game/Player' {
  interface Memory {
    takenFromGuild: Taken;
  }
}

/** Frees the place of a member. His artists are missing in the battle from now on. */
export function dismiss(guild: Guild, place: number): void {
  empty(guild, place);
  count(guild);
}

/** A member goes. What he has taken stays taken, should he come back or go to another guild. */
export function release(guild: Guild, player: Player): void {
  const { data, memory } = guild;
  const place = placeOf(guild, `${player.id}`);
  player.memory.takenFromGuild = {
    goods: data.GetMemberBuyStop(place),
    goodsUntil: memory.goodsUntil,
    goals: data.GetMemberPveJinDuReward(place),
    week: memory.salesWeek,
    isAwarded: data.IsMemberFightAward(place),
    battle: memory.battle,
    banquet: data.GetJiTuanHdlTime(),
  };
  takeHome(player, guild);
  dismiss(guild, place);
  guild.leave(player);
}

/** A player comes to a guild, where he already has his place. */
export function welcome(guild: Guild, player: Player): void {
  guild.enter(player);
  // Nobody may have looked after the guild for a while: its goods, its week and its battle are brought up to date first.
  guild.update();
  const { data, memory } = guild;
  const { takenFromGuild: taken } = player.memory;
  if (!taken) return;
  const place = placeOf(guild, `${player.id}`);
  if (taken.goodsUntil === memory.goodsUntil) data.SetMemberBuyStop(place, taken.goods);
  if (taken.week === memory.salesWeek) data.SetMemberPveJinDuReward(place, taken.goals);
  if (taken.battle === memory.battle) data.SetBit0(place, AWARDED, taken.isAwarded);
  joinTable(player, taken.banquet);
}
