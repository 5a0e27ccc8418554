import {
  COVERS,
  type Cover,
  canSing,
  chartAlbum,
  chartTasks,
  coversOf,
  currentPlace,
} from '../../../src/features/festival/chart/chart';
import { EventType } from '../../../src/objects/global/timedEvents';
import { PlayerData } from '../../../src/objects/player/PlayerData';
import { SharedDefs } from '../../../src/objects/SharedDefs';
import { DAY, monday, now, WEEK } from '../../game/clock';
import { count } from '../../game/deeds';
import { reward } from '../../game/goods';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { post } from '../../game/post';
import { entryOf, type Ranking, rankAmong, ranking, robots } from '../../game/rankings';
import { TemplateStore } from '../../game/tables';
import { world } from '../../game/world';
import { endOf, hold, isHeld } from '../activity/held';
import { isName, select } from '../recording/current';
import { begin, contestSong, refuseName } from '../recording/songs';

declare module '../../game/Player' {
  interface Memory {
    /** What the others on the album chart sell with a song: as much as the company's best, when the week began. */
    chartSale: number;
    /** What the company had sold when its last week on the chart ended. */
    lastChart: { end: number; sale: number };
  }
}

const { ZJDB } = EventType;
const { RANK_TYPE_ZJDB } = SharedDefs;
const { BIT_IS_ZHUANJIDABANG, RECORD_TYPE_ZTDB } = PlayerData;
const SUNG = 1;
const RIVALS = 60;
/** The best of the others, and how much each sells of what the one before it does. */
const [BEST, NEXT] = [1.8, 0.94];
const LEAST_SALE = 3000;

/** Everybody sings the same album: one after the other, week by week. */
function thisWeek() {
  const { tb_hy_zjdb } = TemplateStore.data;
  return tb_hy_zjdb[Math.round(monday() / WEEK) % tb_hy_zjdb.length];
}

const announce = () => world.global.SetZhuanJiDaBangLimit(JSON.stringify({ star: thisWeek().star }));
announce();

function bestSale({ data, music }: Player): number {
  const best = data.GetMaxMusicSaleId();
  return Math.max(best ? music.GetMusicMaxSale(best - 1) : 0, LEAST_SALE);
}

/** What a company has sold in the week that ends then: it may still be in an older one, or already in the next. */
function saleIn(end: number, company: Player): number {
  const { data, memory } = company;
  if (endOf(company, ZJDB) === end) return data.GetZhuanJiDaBangSale();
  return memory.lastChart?.end === end ? memory.lastChart.sale : 0;
}

/** Everybody on the chart after the others have sung so many songs. */
function chartAfter(songs: number, player: Player): Ranking {
  const entry = (one: Player) => entryOf(one, saleIn(endOf(player, ZJDB), one));
  const level = player.memory.chartSale ?? LEAST_SALE;
  const rivals = robots(player.data.GetActiveQiShu(ZJDB), RIVALS, (i) =>
    Math.round(level * BEST * NEXT ** i * songs),
  );
  return rankAmong(player, rivals, entry);
}

const albumLength = ({ data }: Player) => chartAlbum(data)?.contain_record.length ?? 0;

// The others sing a song a day too.
ranking(RANK_TYPE_ZJDB, (player) => {
  const day = Math.floor((now() - monday()) / DAY) + 1;
  return chartAfter(Math.min(day, albumLength(player)), player);
});

/** What the place on the chart brings when its week is over. */
function honour(player: Player): void {
  const { my_rank } = chartAfter(albumLength(player), player);
  const row = TemplateStore.data.tb_album_hits_rank.find(
    ({ rank: [from, to] }) => from <= my_rank && my_rank <= to,
  );
  if (row) post(player, '专辑打榜', `恭喜您在上期的专辑打榜中获得第${my_rank}名！`, row.award);
}

/** Everybody sings the album of the week, wherever the company was before. */
function nextWeek(player: Player) {
  const sale = player.data.GetZhuanJiDaBangSale();
  if (sale > 0) honour(player);
  player.memory.lastChart = { end: endOf(player, ZJDB), sale };
  return { id: thisWeek().id, start: monday() };
}

function beginWeek(player: Player): void {
  const { data, memory } = player;
  data.SetZhuanJiDaBangSale(0);
  data.SetZhuanJiDaBangMaxSale(0);
  for (let place = 0; place < COVERS; place++) data.SetZhuanJiDaBangInfo(place, '');
  for (const { row } of chartTasks(data)) data.SetZhuanJiDaBangTaskBit(row.order, false);
  memory.chartSale = bestSale(player);
}

hold(ZJDB, nextWeek, (player, isNew) => {
  const { data } = player;
  announce();
  data.SetPlayerBit(BIT_IS_ZHUANJIDABANG, false);
  if (isNew) beginWeek(player);
  for (const { row } of chartTasks(data))
    if (row.type === SUNG) data.SetZhuanJiDaBangTaskBit(row.order, false);
});

/** The songs of the album one after another, one a day. */
on('zhuanji_dabang', (player, { index, name }) => {
  const { data } = player;
  const songs = chartAlbum(data)?.contain_record ?? [];
  if (!isHeld(player, ZJDB) || !canSing(data) || index !== currentPlace(songs, coversOf(data))) return;
  if (!isName(name)) refuseName(player);
  else if (begin(player, 0)) {
    data.SetZhuanJiDaBangState(1);
    select(player, contestSong(songs[index], name), RECORD_TYPE_ZTDB);
  }
});

/** A song of the album has been sold. One that was begun in the week before counts no more. */
export function listCover(player: Player, cover: Cover): void {
  const { data } = player;
  if (!chartAlbum(data)?.contain_record.includes(cover.id)) return;
  const { length } = coversOf(data);
  if (length < COVERS) data.SetZhuanJiDaBangInfo(length, JSON.stringify(cover));
  data.SetZhuanJiDaBangSale(data.GetZhuanJiDaBangSale() + cover.sale);
  data.SetZhuanJiDaBangMaxSale(Math.max(data.GetZhuanJiDaBangMaxSale(), cover.sale));
  data.SetPlayerBit(BIT_IS_ZHUANJIDABANG, true);
  count(player, 'charting');
}

on('zhuanji_dabang_task', (player, { id }) => {
  const task = chartTasks(player.data).find(({ row }) => row.id === id);
  if (!isHeld(player, ZJDB) || !task?.isDone || task.isTaken) return;
  player.data.SetZhuanJiDaBangTaskBit(task.row.order, true);
  reward(player, task.row.award);
});
