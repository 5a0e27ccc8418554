import { readObject } from '../../../src/core/readJson';
import { MusicRecordData } from '../../../src/features/recording/data/MusicRecordData';
import { PlayerData } from '../../../src/objects/player/PlayerData';
import type { Player } from '../../game/Player';
import { TemplateStore } from '../../game/tables';
import { vipOf } from './company';
import { OFFERS } from './offers';

const LIBRARY = 9;
const NAME_LENGTH = 16;

/** What was chosen for the recording under way. */
export interface Choice {
  id: number;
  name: string;
  studio_score: number;
  gold_state: 0 | 1;
  /** The row of a recording with a guest, 0 for none. */
  guide_id: number;
}

export const choiceOf = ({ data }: Player) => readObject(data.GetRecordInfo()) as Choice | undefined;

/** What the client is told of the recording. */
export type Told = Record<string, unknown>;
export const toldOf = ({ data }: Player): Told => readObject(data.GetRecordResultInfo()) ?? {};
export const tell = (player: Player, more: Told) =>
  player.data.SetRecordResultInfo(JSON.stringify({ ...toldOf(player), ...more }));

/** The same as the client reads it. */
export function recordingOf(player: Player): MusicRecordData {
  const recording = new MusicRecordData();
  recording.apply(toldOf(player));
  recording.posInfo = starsOf(player);
  return recording;
}

export const starsOf = ({ data }: Player): number[] => JSON.parse(data.GetRecordStarInfo() || '[]');

export const isIn = ({ data }: Player, state: number) => data.GetRecordMusicState() === state;

/** A place in the library for another record, -1 if it is full. */
export function freeShelf(player: Player): number {
  const places = Math.min(LIBRARY, vipOf(player)?.bb_changpian ?? 0);
  for (let place = 0; place < places; place++) if (!player.data.GetFaXingRecordBag(place)) return place;
  return -1;
}

/** Whether the studio is free, and whatever it makes finds a place. */
export const canBegin = (player: Player) =>
  isIn(player, PlayerData.MUSIC_STATE_REST) && !player.data.GetHwfxOrCphcData() && freeShelf(player) >= 0;

/** Nothing is left of the recording before. */
export function clear({ data }: Player): void {
  for (let i = 0; i < OFFERS; i++) data.SetRecordRandomInfo(i, '');
  data.SetRecordInfo('');
  data.SetRecordStarInfo('');
  data.SetRecordTutorInfo('');
  data.SetRecordTutorSkill('');
  data.SetRecordResultInfo('');
}

/** The name of a record is read by others: it is short, and nothing but text. */
export const isName = (name: string) =>
  name.trim() !== '' && name.length <= NAME_LENGTH && !/\p{Cc}/u.test(name);

/** Seats artists for a song. */
export function select(player: Player, choice: Choice, type: number): void {
  const { data } = player;
  data.SetRecordType(type);
  data.SetRecordingMusicId(choice.id);
  data.SetRecordInfo(JSON.stringify(choice));
  data.SetRecordTutorSkill('');
  data.SetRecordMusicState(PlayerData.MUSIC_STATE_SELECT_STAR);
}

/** What the department adds to the score of every song. */
export function studioScore({ data }: Player): number {
  const scale = data.GetCompanyScale();
  const force = data.GetBuMenFight(0);
  const steps: readonly number[] = TemplateStore.getQiye_zongheTempById(scale)?.bumen_nengli ?? [];
  const grade = Math.max(steps.filter((step) => force >= step).length - 1, 0);
  const rate = TemplateStore.getQiye_configTempById(1)?.work_number[grade] ?? 0;
  const { record_score_coefficient = 0 } = TemplateStore.getLz2_guochangTempById(scale) ?? {};
  return Math.floor((force * record_score_coefficient * rate) / 100);
}
