import { DAY, MINUTE, midnight, now, today } from '../../../game/clock';
import { everyDay } from '../../../game/everyDay';
import { found } from '../../../game/found';
import { on } from '../../../game/on';
import type { Player } from '../../../game/Player';
import { bodyOf, byAge, robot } from '../../../game/rankings';
import { TemplateStore } from '../../../game/tables';
import { world } from '../../../game/world';
import { ownsSong } from '../../recording/ownSongs';
import { chance, styleOf } from './day';

/** A record that a company has made today. */
export interface Entry {
  readonly id: number;
  readonly name: string;
  readonly sale: number;
  readonly star: number;
  readonly gold_state: number;
  readonly compound_info: readonly number[];
  readonly time: number;
  /** How large the company was. */
  readonly scale?: number;
}

declare module '../../../game/Player' {
  interface Memory {
    entries: Entry[];
  }
}

/** A company in the award show, as all are told of it. */
export interface Contestant {
  readonly guid: string;
  readonly name: string;
  readonly head: string;
  readonly sex: number;
  readonly body: number;
  readonly vip: number;
  readonly jiequ: number;
  /** The records that count, in their places. */
  readonly entries: readonly (Entry | undefined)[];
  readonly total_sale: number;
}

/** Companies that the server plays. More of them than can get a prize. */
const ROBOTS = 47;
/** How much the best of them sells, and how much less each next one. */
const BEST = 2.4;
const LESS = 0.95;
/** Records of theirs that are out before anybody gets up. */
const EARLY = 4;
const SHOWN = 50;
/** Seconds from midnight. */
const CLOSING = DAY - 10 * MINUTE;

const config = () => TemplateStore.getConfigTempById(1)!;

/**
 * The records that count. The first places are for the genres of the day, whose records count for more; the others are
 * for the best that are left.
 */
export function placed(entries: readonly Entry[], day = today()): (Entry | undefined)[] {
  const [count, reserved] = config().luzhi_amount;
  const { type = [], weizhi_2 = [] } = TemplateStore.getGwzb_yirenTempById(styleOf(day)) ?? {};
  const { genre_sell_add = 0 } = TemplateStore.getLz_configTempById(1) ?? {};
  const left = [...entries].sort((a, b) => b.sale - a.sale);
  return Array.from({ length: count }, (_, place) => {
    if (place >= reserved) return left.shift();
    const genres: readonly number[] = place < reserved - 1 ? type : weizhi_2;
    const found = left.findIndex(({ id }) => genres.includes(genreOf(id)));
    if (found < 0) return undefined;
    const [entry] = left.splice(found, 1);
    return { ...entry, sale: Math.round((entry.sale * (100 + genre_sell_add)) / 100) };
  });
}

const genreOf = (id: number): number => TemplateStore.getChangpianTempById(id)?.label[0] ?? 0;
const sumOf = (entries: readonly (Entry | undefined)[]) =>
  entries.reduce((sum, entry) => sum + (entry?.sale ?? 0), 0);

/** What the company has sold today, as far as it counts. */
export const todaySale = (player: Player): number => sumOf(placed(madeBy(player)));

/** A record has been made. Those of the last ten minutes of a day don't count. */
export function enterRecord(player: Player, entry: Omit<Entry, 'time' | 'star' | 'scale'>): void {
  if (now() >= midnight() + CLOSING) return;
  const star = player.music.GetMusicStar(entry.id - 1);
  const scale = player.data.GetCompanyScale();
  const { entries = [] } = player.memory;
  player.memory.entries = [...entries, { ...entry, star, scale, time: Date.now() / 1000 }];
  tell(player);
}

/** What a company had made by then of the records of that day. */
const madeBy = ({ memory }: Player, until = Date.now() / 1000): Entry[] =>
  (memory.entries ?? []).filter(({ time }) => time >= midnight(until) && time <= until);

function tell(player: Player): void {
  const { data } = player;
  placed(madeBy(player)).forEach((entry, place) => {
    const { id, name, sale, compound_info } = entry ?? {};
    data.SetMakeRecord(place, entry ? JSON.stringify({ id, name, sale, compound_info }) : '');
  });
}

// The ceremony of a day is about the records of the day before.
everyDay((player) => {
  const yesterday = midnight(midnight() - 1);
  player.memory.entries = (player.memory.entries ?? []).filter(({ time }) => time >= yesterday);
  tell(player);
  // The main screen shows the place of the day.
  if (player.line) tellRanks(player);
});

/** Companies of the same size compete: the one of the day's first record, however they grow. */
const sizeOf = (player: Player, until: number): number =>
  madeBy(player, until)[0]?.scale ?? player.data.GetCompanyScale();

/** The records that somebody whom the server plays has made by now. */
function made(player: Player, place: number, until: number): Entry[] {
  const { tb_changpian, tb_lz2_guochang } = TemplateStore.data;
  const songs = tb_changpian.filter(({ compound }) => !compound);
  const scale = sizeOf(player, until);
  const usual = tb_lz2_guochang[scale - 1]?.record_base_sale[2] ?? 0;
  const day = today(until);
  return Array.from({ length: config().luzhi_amount[0] }, (_, i) => {
    const luck = chance(day, scale, place, i);
    const song = songs[Math.floor(luck * songs.length)];
    return {
      id: song.id,
      name: song.name,
      sale: Math.round(usual * BEST * LESS ** place * (0.6 + 0.8 * chance(day, place, i))),
      star: 1 + Math.floor(5 * luck),
      gold_state: Number(luck > 0.85),
      compound_info: [],
      time: midnight(until) + (i < EARLY ? 0 : DAY * luck),
    };
  }).filter(({ time }) => time <= until);
}

function contestant(player: Player, until: number): Contestant {
  const { data, id } = player;
  const entries = placed(madeBy(player, until), today(until));
  return {
    guid: `${id}`,
    name: data.GetName(),
    head: data.GetHead(),
    sex: data.GetSex(),
    body: bodyOf(player),
    vip: data.GetVip(),
    jiequ: data.GetJieQu(),
    entries,
    total_sale: sumOf(entries),
  };
}

/** All who compete with a company, the best first, as it is now or was. It is among them once it has sold something. */
export function contest(player: Player, until = Date.now() / 1000): Contestant[] {
  const size = sizeOf(player, until);
  const robots = Array.from({ length: ROBOTS }, (_, place) => {
    const entries = placed(made(player, place, until), today(until));
    return {
      ...robot(today(until) + size, place),
      vip: place % 9,
      jiequ: player.data.GetJieQu(),
      entries,
      total_sale: sumOf(entries),
    };
  });
  const neighbours = world.others(player).filter((other) => sizeOf(other, until) === size);
  const companies = [player, ...neighbours].map((one) => contestant(one, until));
  return [...robots, ...companies]
    .filter(({ total_sale }) => total_sale > 0)
    .sort((a, b) => b.total_sale - a.total_sale || byAge(a, b));
}

function tellRanks(player: Player): void {
  const all = contest(player);
  const rank = 1 + all.findIndex(({ guid }) => guid === `${player.id}`);
  const ranks = all.slice(0, Math.max(SHOWN, rank)).map(({ entries, ...row }) => {
    const best = entries.find((entry) => entry);
    return { ...row, music_star: best?.star ?? 0, gold_state: best?.gold_state ?? 0 };
  });
  player.send('pingjiang_ranks', JSON.stringify({ rank, group: 1, jiequ: player.data.GetJieQu(), ranks }));
}
on('pingjiang_ranks', tellRanks);

on('get_single_rank', (player) => {
  const records = contest(player).flatMap(({ guid, name, head, entries }) =>
    entries.flatMap((entry) => {
      if (!entry) return [];
      const { id, name: music_name, star: music_star, sale, gold_state, compound_info } = entry;
      return [{ guid, name, head, id, music_name, music_star, sale, gold_state, compound_info }];
    }),
  );
  records.sort((a, b) => b.sale - a.sale);
  player.send('get_single_rank', JSON.stringify(records.slice(0, SHOWN)));
});

/** A grown company has been busy this morning. */
found((player, isGrown) => {
  if (!isGrown) return;
  const { tb_changpian } = TemplateStore.data;
  const own = tb_changpian.filter(({ id, compound }) => !compound && ownsSong(player, id));
  for (const { id, name } of own.slice(2, 7)) {
    const sale = Math.round(0.7 * player.music.GetMusicMaxSale(id - 1));
    enterRecord(player, { id, name, sale, gold_state: 0, compound_info: [] });
  }
});
