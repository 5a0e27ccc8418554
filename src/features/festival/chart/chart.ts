import { readObject } from '../../../core/readJson';
import { EventType } from '../../../objects/global/timedEvents';
import { PlayerData } from '../../../objects/player/PlayerData';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';

/** Covers that an album can have on the chart. */
export const COVERS = 7;
/** The row of the wheel that the player looks at. */
const CENTRE = 2;
const [SUNG, SALE] = [1, 2];

/** A song of the album as the company sings it. */
export interface Cover {
  readonly id: number;
  readonly name: string;
  readonly sale: number;
}

export interface ChartAlbum {
  readonly album_icon: string;
  readonly album_name: string;
  readonly album_introduce: string;
  readonly contain_record: readonly number[];
}

const tasks = () => TemplateStore.data.tb_hy_dbmrtz ?? [];
const places = Array.from({ length: COVERS }, (_, i) => i);

export const weekOf = (player: PlayerData): number => player.GetActiveQiShu(EventType.ZJDB);

/** The album that everybody sings in this week. */
export function chartAlbum(player: PlayerData): ChartAlbum | null {
  const week = TemplateStore.getHy_zjdbTempById(weekOf(player));
  if (!week) return null;
  return TemplateStore.getHy_zjdbzjTempById(week.quality) ?? TemplateStore.getAlbumTempById(week.quality);
}

export const coverCount = (player: PlayerData): number =>
  places.filter((place) => player.GetZhuanJiDaBangInfo(place)).length;

export const coversOf = (player: PlayerData): Cover[] =>
  places.flatMap((place) => {
    const cover = readObject(player.GetZhuanJiDaBangInfo(place));
    return cover ? [{ id: Number(cover.id), name: String(cover.name), sale: Number(cover.sale) || 0 }] : [];
  });

/** The place of the song after the last one that was sung; at the end of the album that one stays. */
export function currentPlace(songs: readonly number[], covers: readonly Cover[]): number {
  const last = covers.at(-1);
  return last ? Math.min(songs.indexOf(last.id) + 1, songs.length - 1) : 0;
}

export const centreRow = (songs: readonly number[]): number => Math.min(CENTRE, songs.length - 1);

/** The songs by the rows of the wheel: the current one in the middle, the others after it, round and round. */
export function wheelOrder(songs: readonly number[], current: number): number[] {
  const before = centreRow(songs);
  return songs.map((_, row) => songs[(current + row - before + songs.length) % songs.length]);
}

// What calls the player.

export const isSungToday = (player: PlayerData): boolean =>
  player.GetPlayerBit(PlayerData.BIT_IS_ZHUANJIDABANG);

/** Whether a song of the album is left, and may be sung today. */
export function canSing(player: PlayerData): boolean {
  const songs = chartAlbum(player)?.contain_record.length ?? 0;
  return coverCount(player) < songs && !isSungToday(player);
}

/** How far the player is with a kind of task. */
export function taskCount(player: PlayerData, type: number): number {
  if (type === SUNG) return Number(isSungToday(player));
  return type === SALE ? player.GetZhuanJiDaBangMaxSale() : 0;
}

export interface ChartTask {
  readonly row: Row<'tb_hy_dbmrtz'>;
  readonly count: number;
  readonly isDone: boolean;
  readonly isTaken: boolean;
}

export const chartTasks = (player: PlayerData): ChartTask[] =>
  tasks()
    .filter(({ group }) => group === weekOf(player))
    .map((row) => {
      const count = taskCount(player, row.type);
      return {
        row,
        count,
        isDone: count >= row.target,
        isTaken: player.GetZhuanJiDaBangTaskBit(row.order),
      };
    });

export function hasTaskReward(player: PlayerData): boolean {
  const week = weekOf(player);
  return tasks().some(
    ({ group, order, type, target }) =>
      group === week && !player.GetZhuanJiDaBangTaskBit(order) && taskCount(player, type) >= target,
  );
}
