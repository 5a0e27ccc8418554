import { app } from '../../core/app';
import { readObject } from '../../core/readJson';
import { PlayerData } from '../../objects/player/PlayerData';
import { TemplateStore } from '../../templates/TemplateStore';
import { SONGS, startBonus } from './rules';

const { BIT_IS_QUANMIN_K_GE, BIT_IS_QUANMIN_K_GE_STAR, BIT_IS_K_GE_COUNT, MUSIC_STATE_REST } = PlayerData;

/** A company in the player's group. */
export interface Member {
  readonly guid: string;
  readonly name: string;
  readonly head: string;
  readonly sale: number;
  /** The district. */
  readonly jiequ: number;
  readonly force: number;
  readonly vip: number;
}

/** A song as it was recorded. */
export interface RecordedSong {
  readonly id: number;
  readonly name: string;
  readonly sale: number;
  readonly star_lv: number;
  readonly star_list: readonly number[];
}

/** What the server tells of a day at the festival. */
export interface FestivalDay {
  /** The best first. */
  readonly members: readonly Member[];
  readonly songs: readonly number[];
  readonly scores: readonly number[];
}

const listOf = (value: unknown): any[] => (Array.isArray(value) ? value : []);

export function readDay(data: string): FestivalDay | undefined {
  const day = readObject(data);
  return (
    day && {
      members: listOf(day.player_info).sort((a, b) => b.sale - a.sale),
      songs: listOf(day.music),
      scores: listOf(day.music_score),
    }
  );
}

/** Asks for the day. Whoever has not joined yet joins. */
export const askForDay = (): void => app.network.call_quanming_k_ge_data('');

export const hasJoined = (): boolean => app.player.GetPlayerBit(BIT_IS_QUANMIN_K_GE);
export const hasChosen = (): boolean => app.player.GetPlayerBit(BIT_IS_QUANMIN_K_GE_STAR);
export const hasChest = (): boolean => app.player.GetPlayerBit(BIT_IS_K_GE_COUNT);

const places = Array.from({ length: SONGS }, (_, i) => i);
const recordings = (): (RecordedSong | undefined)[] =>
  places.map((i) => readObject(app.player.GetQuanMinKGeInfo(i)) as RecordedSong | undefined);
export const recordingOf = (song: number): RecordedSong | undefined =>
  recordings().find((recorded) => recorded?.id === song);

export const isStudioBusy = (): boolean => app.player.GetRecordMusicState() !== MUSIC_STATE_REST;
/** Whether a festival song is being recorded; with a song, whether it is that one. */
export const isRecording = (song = app.player.GetRecordingMusicId()): boolean =>
  isStudioBusy() && app.player.GetQuanMinKGeState() > 0 && app.player.GetRecordingMusicId() === song;

/** Whether the festival has something for the player to do, or to take. */
export function isFestivalDue(): boolean {
  if (!hasJoined()) return true;
  for (const i of places) if (!app.player.GetQuanMinKGeInfo(i)) return true;
  return !hasChest();
}

export const themeRow = () =>
  TemplateStore.getFolk_songTempById(app.globalMgr.globalObj.GetQuanMinKGeZhuTi());

/** What an artist brings: how many records of his album are there, and by how many per cent a song begins better. */
export function helpOf(artist: number) {
  const { quality = 0, only_collect: album = [] } = TemplateStore.getArtistTempById(artist) ?? {};
  const owned = album.filter((song: number) => app.musicRecordMgr.isGetRecordById(song)).length;
  return { album: album as readonly number[], owned, bonus: startBonus(quality, owned) };
}
