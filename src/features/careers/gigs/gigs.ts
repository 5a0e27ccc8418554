import { withCounts } from '../../../core/pairs';
import { readList, readObject } from '../../../core/readJson';
import { HOUR } from '../../../core/time';
import type { JituanMainData } from '../../../objects/guild/JituanMainData';
import type { PlayerData } from '../../../objects/player/PlayerData';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';

// What gigs take and bring. The manager and its pages go by it, and so does the local server.

export const SLOTS = [0, 1, 2, 3, 4];
export const SEATS = [0, 1, 2];
/** An artist who suits every seat. */
const VERSATILE = 4;

/** Arranged gigs wait while they have no end, and run until it. */
export const GigState = { ARRANGED: 0, FINISHED: 1, COMPLETED: 2 } as const;

/** What the game asks of the server, each with its number. */
export const GigRequest = {
  OPEN: 0,
  CHANGE_JUDGE: 1,
  PLACE: 2,
  REFRESH: 3,
  RESET: 4,
  COLLECT: 5,
  CHEST: 6,
  FINISH: 7,
  UPDATE: 8,
} as const;

/** What the bytes of the period hold. */
export const Period = { JUDGE: 0, REFRESHES: 2, RESETS: 3 } as const;

export const config = (): Row<'tb_announcement_config'> | null =>
  TemplateStore.getAnnouncement_configTempById(1);
export const taskOf = (gig: number): Row<'tb_Announcement_task'> | null =>
  TemplateStore.getAnnouncement_taskTempById(gig);
export const judgeOf = (player: PlayerData): Row<'tb_Announcement_influence'> | null =>
  TemplateStore.getAnnouncement_influenceTempById(player.GetStarTongGaoByte(Period.JUDGE));

// The lineup.

/** A tutor and three artists, 0 for nobody. */
export interface Lineup {
  readonly tutorId: number;
  readonly starIds: readonly number[];
}

const idOf = (value: unknown): number => (Number.isSafeInteger(value) ? (value as number) : 0);

export const lineupFrom = ({ daoshi, star }: Record<string, any>): Lineup => ({
  tutorId: idOf(daoshi),
  starIds: SEATS.map((seat) => idOf(star?.[seat])),
});
export const readLineup = (text: string): Lineup => lineupFrom(readObject(text) ?? {});

export const writeLineup = ({ tutorId, starIds }: Lineup): string =>
  JSON.stringify({ daoshi: tutorId, star: starIds });

/** Whether the judge of the period keeps a tutor out. */
export const isBarred = (judge: Row<'tb_Announcement_influence'> | null, majorAttribute: number): boolean =>
  judge?.limit.includes(majorAttribute) ?? false;

type Artist = Pick<Row<'tb_artist'>, 'identity' | 'quality'>;

export const suits = ({ identity }: Artist, wanted: number): boolean =>
  identity === VERSATILE || identity === wanted;

/** What an artist adds in a seat, in tenths of a per cent: whole numbers add up exactly. */
export function bonusOf(artist: Artist, wanted: number): number {
  const { add_coefficient = [], quality_add = [] } = config() ?? {};
  return 10 * (add_coefficient[suits(artist, wanted) ? 0 : 1] ?? 0) + (quality_add[artist.quality - 1] ?? 0);
}

/** A value with its bonus. */
export const raised = (value: number, bonus: number): number => (value * (1000 + bonus)) / 1000;

/**
 * Gives each empty seat whoever does best there, 0 if nobody does any good. Somebody may leave a seat for a later one;
 * his own is then filled anew.
 */
export function fillSeats(
  candidates: readonly number[],
  seats: readonly number[],
  bonus: (artist: number, seat: number) => number,
): number[] {
  const filled = [...seats];
  for (let seat = 0; seat < filled.length; ) {
    const best = filled[seat] ? 0 : bestFor(seat);
    if (!best) {
      seat++;
      continue;
    }
    const old = filled.indexOf(best);
    if (old >= 0) filled[old] = 0;
    filled[seat] = best;
    seat = 0;
  }
  return filled;

  function bestFor(seat: number): number {
    let best = 0;
    let most = 0;
    for (const artist of candidates) {
      const value = filled.indexOf(artist) < seat ? bonus(artist, seat) : 0;
      if (value > most) [best, most] = [artist, value];
    }
    return best;
  }
}

// Where gigs fit. `gigAt` tells which one a slot holds, 0 for none.

type GigAt = (slot: number) => number;

/** The time of the day that a slot belongs to. */
export const groupOf = (slot: number): Row<'tb_tglimit'> | null =>
  TemplateStore.data.tb_tglimit?.find(({ pos }) => pos.includes(slot)) ?? null;

export function freeHours(slot: number, gigAt: GigAt): number {
  const group = groupOf(slot);
  if (!group) return 0;
  return group.pos.reduce((free, other) => free - (taskOf(gigAt(other))?.time ?? 0), group.limit_time);
}

/** Whether nobody wants to see gigs of this kind at that time. */
export function isTypeBarred(slot: number, gig: number): boolean {
  const task = taskOf(gig);
  return !!task && (groupOf(slot)?.limit_type.includes(task.type) ?? false);
}

export function fits(slot: number, gig: number, gigAt: GigAt): boolean {
  const task = taskOf(gig);
  return !!task && !!groupOf(slot) && task.time <= freeHours(slot, gigAt) && !isTypeBarred(slot, gig);
}

/** A gig that can be chosen. */
export interface Offer {
  readonly id: number;
  /** 1 once it has a slot. */
  readonly state: number;
  readonly score: number;
}
export const PLACED = 1;

export const readOffers = (text: string): Offer[] =>
  readList(text).map((offer) => ({
    id: idOf(offer?.id),
    state: idOf(offer?.state),
    score: Number(offer?.score) || 0,
  }));

// Chests and rewards.

/** The next chest of the day, or the last one: what it takes, and what is in it. */
export interface GigChest {
  /** Whether it can still be earned. */
  readonly isLeft: boolean;
  readonly score: number;
  readonly reward: readonly number[];
}

export function chestOf(player: PlayerData): GigChest | null {
  const rows = TemplateStore.data.tb_tgbox_award ?? [];
  const row = rows.find(({ level_limit }) => level_limit[1] >= player.GetCompanyLv()) ?? rows.at(-1);
  if (!row) return null;
  const claimed = player.GetTongGaoBoxId();
  const chest = Math.min(claimed + 1, row.max_box);
  return {
    isLeft: claimed < row.max_box,
    score: row[`box_${chest}`] ?? 0,
    reward: row[`award${chest}`] ?? [],
  };
}

export const isChestReady = (player: PlayerData): boolean => {
  const chest = chestOf(player);
  return !!chest?.isLeft && player.GetStarTongGaoAllScore() >= chest.score;
};

/** The policy of a guild that makes gigs more worthwhile. */
const POLICY = 4;
const WHOLE = 10_000;

/** What a gig brings to a player, by his guild and by how far he has come on the star avenue. */
export function rewardOf(gig: number, player: PlayerData, guild: JituanMainData | undefined): number[] {
  const hasPolicy = player.GetJiTuanGuid() !== '' && guild?.GetPolicyFlag(POLICY);
  const policy = hasPolicy ? (TemplateStore.getJt_policyTempById(POLICY)?.award ?? 0) : 0;
  const avenue = [...(TemplateStore.data.tb_award_coefficient ?? [])]
    .reverse()
    .find(({ level_limit }) => level_limit[0] < player.GetAosId());
  // In hundredths of a per cent: whole numbers are cut where they should be.
  const share = WHOLE + policy + (avenue ? 100 * (avenue.award_coefficient - 100) : 0);
  return withCounts(taskOf(gig)?.award ?? [], (count) => Math.floor((count * share) / WHOLE));
}

// Prices, as [item, count].

/** Each half hour that has begun counts in full. */
export function finishPrice(seconds: number): number[] {
  const [item = 0, count = 0] = config()?.quickly_cost ?? [];
  return [item, count * Math.ceil(seconds / (HOUR / 2))];
}

export function resetPrice(resets: number): readonly number[] {
  const rows = TemplateStore.data.tb_Announcement_refresh ?? [];
  return (rows[resets] ?? rows.at(-1))?.cost ?? [];
}

/** Empty while another list is free. */
export function refreshPrice(refreshes: number): readonly number[] {
  const { free_refresh = 0, refresh_cost = [] } = config() ?? {};
  return refreshes < free_refresh ? [] : refresh_cost;
}
