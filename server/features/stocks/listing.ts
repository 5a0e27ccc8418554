import {
  CEREMONY,
  Certification,
  LAST_PHASE,
  TaskType,
  tasksOf,
} from '../../../src/features/stocks/listing/Certification';
import { OprateCode } from '../../../src/net/protocol/OprateCode';
import { artistsOf, updateArtists } from '../../game/artists';
import { now } from '../../game/clock';
import { follow } from '../../game/follow';
import { give } from '../../game/goods';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { byAge, robot } from '../../game/rankings';
import { TemplateStore } from '../../game/tables';
import { world } from '../../game/world';
import { enterMarket } from './value';

const { OPRATE_LISTED, OPRATE_LISTED_TASK_AWARD } = OprateCode;
/** Records that the player object can list. */
const TOP_RECORDS = 10;
/** Artists whom everybody looks up to, and how many the ranking shows. */
const TOP = 10;
const SHOWN = 20;
/** The fans of the most famous artist of another company; each next one has a part of them. */
const MOST_FANS = 180_000;
const FEWER = 0.62;
const RIVALS = 24;

interface Star {
  readonly guid: string;
  readonly star_id: number;
  readonly star_name: string;
  readonly name: string;
  readonly val: number;
}

const starsOf = (player: Player): Star[] =>
  artistsOf(player).map((row) => ({
    guid: `${player.id}`,
    star_id: row.id,
    star_name: player.stars.GetStarName(row.id - 1),
    name: player.data.GetName(),
    val: player.stars.GetStarTotalFans(row.id - 1),
  }));

function rivals(): Star[] {
  const artists = TemplateStore.data.tb_artist.slice(1);
  return Array.from({ length: RIVALS }, (_, i) => {
    const { guid, name } = robot(3, i);
    const { id: star_id, name: star_name } = artists[(5 * i + 7) % artists.length];
    return { guid, star_id, star_name, name, val: Math.round(MOST_FANS * FEWER ** i) };
  });
}

const byFans = (a: Star, b: Star) => b.val - a.val || byAge(a, b);
const known = new Map<number, { until: number; stars: Star[] }>();

/** The artists of a server as they were within the last minute: they are looked at after every message. */
function starsOn(player: Player): Star[] {
  let last = known.get(player.sid);
  if (!last || last.until < now()) {
    const stars = [player, ...world.others(player)].flatMap(starsOf).concat(rivals());
    last = { until: now() + 60, stars: stars.sort(byFans) };
    known.set(player.sid, last);
  }
  return last.stars;
}

/** The artists of all companies, those with the most fans first. */
function famous(player: Player): Star[] {
  const others = starsOn(player).filter(({ guid }) => guid !== `${player.id}`);
  return [...starsOf(player), ...others.slice(0, SHOWN)].sort(byFans).slice(0, SHOWN);
}

const certificationOf = (player: Player): Certification =>
  new Certification({
    data: player.data,
    saleOf: (record) => player.music.GetMusicMaxSale(record - 1),
    income: () => Math.floor(60 * player.data.GetBanknoteBenefit()),
    forces: () => artistsOf(player).map(({ id }) => player.stars.GetStarForce(id - 1)),
  });

/** How many steps of the certification are done. */
export const phasesPassed = (player: Player): number =>
  [0, 1, LAST_PHASE].filter((phase) => certificationOf(player).isOver(phase)).length;

/** The best sellers of the company. */
function listRecords({ data, music }: Player): void {
  const sold = TemplateStore.data.tb_changpian
    .map(({ id }) => [id, music.GetMusicMaxSale(id - 1)])
    .filter(([, sale]) => sale > 0)
    .sort(([, a], [, b]) => b - a);
  for (let place = 0; place < TOP_RECORDS; place++) {
    const id = sold[place]?.[0] ?? 0;
    if (data.GetMusicTopSaleId(place) !== id) data.SetMusicTopSaleId(place, id);
  }
}

/** How many of the most famous artists are the company's own. */
function countFamous(player: Player): void {
  const { data } = player;
  const top = famous(player).slice(0, TOP);
  const own = top.filter(({ guid }) => guid === `${player.id}`).length;
  if (data.GetListedRankCount() !== own) data.SetListedRankCount(own);
}

// What the certification looks at is kept up while it does.
follow((player) => {
  if (player.data.GetListedTaskFlag(CEREMONY)) return;
  const asks = tasksOf(certificationOf(player).phase).map(({ type }) => type);
  if (asks.includes(TaskType.TOP_SALES)) listRecords(player);
  if (asks.includes(TaskType.TOP_ARTISTS)) countFamous(player);
});

on('listed_task_rank', (player) => {
  player.send('listed_task_rank', JSON.stringify(famous(player)));
});

/** The bell rings: from now on the company earns more, and its artists are proud of it. */
function list(player: Player): void {
  const { banknote_add } = TemplateStore.getShangshi_configTempById(1)!;
  const { data } = player;
  data.SetListedTaskFlag(CEREMONY, true);
  data.SetBanknoteBenefit(data.GetBanknoteBenefit() + banknote_add);
  updateArtists(player);
  enterMarket(player);
}

on('listed_task', (player, { id }) => {
  const { data } = player;
  const certification = certificationOf(player);
  if (id === CEREMONY) {
    if (!certification.isCeremonyDue) return;
    list(player);
    player.tell(OPRATE_LISTED, OPRATE_LISTED_TASK_AWARD, '[]');
    return;
  }
  const task = TemplateStore.getShangshi_openTempById(id);
  const phase = certification.phase;
  if (!task || task.step - 1 !== phase) return;
  const isLast = phase === LAST_PHASE;
  if (isLast ? !certification.isTaskClaimable(task) : !certification.isClaimable(phase)) return;
  for (const done of isLast ? [task] : tasksOf(phase)) data.SetListedTaskFlag(done.id, true);
  give(player, task.reward);
  player.tell(OPRATE_LISTED, OPRATE_LISTED_TASK_AWARD, JSON.stringify(task.reward));
});
