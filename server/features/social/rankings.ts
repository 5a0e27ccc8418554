import { artistsOf } from '../../game/artists';
import { endDay, wasHere } from '../../game/everyDay';
import type { Player } from '../../game/Player';
import { post } from '../../game/post';
import { entryOf, mostOf, type Ranked, type Ranking, rankAmong, ranking, robot } from '../../game/rankings';
import { TemplateStore } from '../../game/tables';
import { addTitle } from '../profile/titles';

declare module '../../game/Player' {
  interface Memory {
    /** What the company was ranked for when the day began, by the type of the ranking. */
    standings: Record<number, number>;
  }
}

/** How the server's own companies do, measured by what the best of the players had when the day began. */
const RIVALS = [0.3, 0.5, 0.7, 0.85, 1.05, 1.2, 1.5, 1.9, 2.4, 3];
/** They have at least what a first evening brings, by the type of the ranking. */
const LEAST: Readonly<Record<number, number>> = {
  10: 10_000,
  11: 4000,
  12: 20_000,
  13: 400,
  14: 1800,
  15: 2000,
  36: 10_000,
  37: 5,
};

interface Standing {
  val: number;
  [more: string]: unknown;
}

const strongest = <T>(list: readonly T[], worth: (one: T) => number): T | undefined =>
  list.reduce<T | undefined>((best, one) => (best && worth(best) >= worth(one) ? best : one), undefined);

function artist(player: Player, worth: (index: number) => number): Standing {
  const best = strongest(artistsOf(player), ({ id }) => worth(id - 1));
  if (!best) return { val: 0 };
  const star_name = player.stars.GetStarName(best.id - 1) || best.name;
  return { val: Math.floor(worth(best.id - 1)), star_id: best.id, star_name };
}

/** What counts in each ranking, by its type. */
const standings: Readonly<Record<number, (player: Player) => Standing>> = {
  10: ({ data }) => ({ val: Math.floor(60 * data.GetBanknoteBenefit()) }),
  11: ({ data }) => ({ val: data.GetForce() }),
  12: ({ data, music }) => {
    const id = data.GetMaxMusicSaleId();
    return id
      ? { val: music.GetMusicMaxSale(id - 1), music_id: id, music_star: music.GetMusicStar(id - 1) }
      : { val: 0 };
  },
  13: ({ tutors }) => {
    const owned = TemplateStore.data.tb_daoshi.filter(({ id }) => tutors.GetTutorId(id - 1) === id);
    const best = strongest(owned, ({ id }) => tutors.GetTutorForce(id - 1));
    if (!best) return { val: 0 };
    const tutor_name = tutors.GetTutorName(best.id - 1) || best.name;
    return { val: Math.floor(tutors.GetTutorForce(best.id - 1)), tutor_id: best.id, tutor_name };
  },
  14: (player) => artist(player, (index) => player.stars.GetStarForce(index)),
  15: (player) => artist(player, (index) => player.stars.GetStarTotalFans(index)),
  // What the stores sell, and the celebrity whom the player has reached.
  36: ({ stores }) => ({ val: stores.GetStoreSale() }),
  37: ({ data }) => ({ val: data.GetMingRenTzId() }),
};

const nth = <T>(rows: readonly T[], i: number): T => rows[(5 * i + 3) % rows.length];
const someArtist = (i: number) => {
  const { id, name } = nth(
    TemplateStore.data.tb_artist.filter(({ quality }) => quality >= 4),
    i,
  );
  return { star_id: id, star_name: name };
};

/** What the server's own companies are ranked for, where it is something of theirs. */
const treasures: Readonly<Record<number, (place: number) => object>> = {
  12: (i) => ({ music_id: nth(TemplateStore.data.tb_changpian, i).id, music_star: 1 + (i % 3) }),
  13: (i) => {
    const { id, name } = nth(TemplateStore.data.tb_daoshi, i);
    return { tutor_id: id, tutor_name: name };
  },
  14: someArtist,
  15: someArtist,
};

const rankingOf = (player: Player, type: number): Ranking => {
  const ranked = (one: Player): Ranked & Standing => ({
    ...entryOf(one, 0),
    rank_type: type,
    ...standings[type](one),
  });
  const own = ranked(player);
  const began = (one: Player) => one.memory.standings?.[type] ?? standings[type](one).val;
  const usual = mostOf(player, began, LEAST[type]);
  const robots = RIVALS.map((rate, i) => ({
    ...own,
    ...robot(type, i),
    ...treasures[type]?.(i),
    val: Math.round(usual * rate),
  }));
  return { ...own, ...rankAmong(player, robots, ranked) };
};

const types = Object.keys(standings).map(Number);
for (const type of types) ranking(type, (player) => rankingOf(player, type));

/** For whoever was first at the end of the day, and for so many days. */
const [FIRST, DAYS] = [6, 7];

endDay((player) => {
  const isFirst = wasHere(player) && types.some((type) => rankingOf(player, type).my_rank === 1);
  const reached = Object.fromEntries(types.map((type) => [type, standings[type](player).val]));
  return () => {
    player.memory.standings = reached;
    if (!isFirst) return;
    addTitle(player, FIRST, DAYS);
    // Few are there at midnight.
    const { name } = TemplateStore.getRole_chenghaoTempById(FIRST)!;
    post(player, '排行榜第一名', `您登上了排行榜第一名，获得称号“${name}”${DAYS}天！`, []);
  };
});
