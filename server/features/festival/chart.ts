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
import { endDay } from '../../game/everyDay';
import { reward } from '../../game/goods';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { post, postUnclaimed } from '../../game/post';
import { entryOf, mostOf, type Ranking, rankAmong, ranking, robots } from '../../game/rankings';
import { TemplateStore } from '../../game/tables';
import { world } from '../../game/world';
import { hold, isHeld } from '../activity/held';
import { isName, select } from '../recording/current';
import { begin, contestSong, refuseName } from '../recording/songs';

declare module '../../game/Player' {
  interface Memory {
    /** What the company's best record had sold when the week of the album chart began. */
    chartSale: number;
  }
}

const { ZJDB } = EventType;
const { RANK_TYPE_ZJDB } = SharedDefs;
const { BIT_IS_ZHUANJIDABANG, RECORD_TYPE_ZTDB } = PlayerData;
const SUNG = 1;
const RIVALS = 60;
/** What the best of the others sells with a song, measured by the best record of the players, and each next one of that. */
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

/** Everybody on the chart after the others have sung so many songs. */
function chartAfter(songs: number, player: Player): Ranking {
  const level = mostOf(player, ({ memory }) => memory.chartSale ?? 0, LEAST_SALE);
  const rivals = robots(player.data.GetActiveQiShu(ZJDB), RIVALS, (i) =>
    Math.round(level * BEST * NEXT ** i * songs),
  );
  return rankAmong(player, rivals, (one) => entryOf(one, one.data.GetZhuanJiDaBangSale()));
}

const albumLength = ({ data }: Player) => chartAlbum(data)?.contain_record.length ?? 0;

// The others sing a song a day too.
ranking(RANK_TYPE_ZJDB, (player) => {
  const day = Math.floor((now() - monday()) / DAY) + 1;
  return chartAfter(Math.min(day, albumLength(player)), player);
});

/** What the place on the chart brings when its week is over. */
endDay((player) => {
  const { data, memory } = player;
  if (isHeld(player, ZJDB)) return undefined;
  const { my_rank } = chartAfter(albumLength(player), player);
  return () => {
    data.SetZhuanJiDaBangSale(0);
    memory.chartSale = bestSale(player);
    const row = TemplateStore.data.tb_album_hits_rank.find(
      ({ rank: [from, to] }) => from <= my_rank && my_rank <= to,
    );
    if (row) post(player, '专辑打榜', `恭喜您在上期的专辑打榜中获得第${my_rank}名！`, row.award);
  };
});

/** Tasks that were done, but not paid when their day or their week ended. */
endDay((player) => {
  const { data } = player;
  const isOver = !isHeld(player, ZJDB);
  const missed = chartTasks(data).filter(
    ({ row, isDone, isTaken }) => isDone && !isTaken && (isOver || row.type === SUNG),
  );
  return () => {
    for (const { row } of missed) data.SetZhuanJiDaBangTaskBit(row.order, true);
    postUnclaimed(
      player,
      '专辑打榜',
      missed.map(({ row }) => row.award),
    );
  };
});

function beginWeek({ data }: Player): void {
  data.SetZhuanJiDaBangMaxSale(0);
  for (let place = 0; place < COVERS; place++) data.SetZhuanJiDaBangInfo(place, '');
  for (const { row } of chartTasks(data)) data.SetZhuanJiDaBangTaskBit(row.order, false);
}

/** Everybody sings the album of the week, wherever the company was before. */
const nextWeek = () => ({ id: thisWeek().id, start: monday() });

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
