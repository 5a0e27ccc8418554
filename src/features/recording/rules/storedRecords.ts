import { readObject } from '../../../core/readJson';
import { MusicData } from '../../../objects/company/MusicData';
import { TemplateStore } from '../../../templates/TemplateStore';

/** Places for records that wait to be mixed. */
export const STORED = 20;

/** A record that the server keeps for a mix until its time is over. */
export interface StoredComposeRecord {
  /** When that is, in server seconds. */
  time: number;
  /** The song. */
  id: number;
  name: string;
  /** How well it sells, from 1 to 6. */
  state: number;
  gold_state: number;
  total_sale: number;
  music_star: number;
}

/** What a text of the player says; none if the record is gone. */
export function readStored(text: string, now: number): StoredComposeRecord | undefined {
  const record = readObject(text) as StoredComposeRecord | undefined;
  return record && record.time > now ? record : undefined;
}

/** How well a record must sell to be mixed, by the number of mixes made before. */
export const neededGrade = (mixes: number): number =>
  TemplateStore.getChangpian_configTempById(1)?.qufeng_add[mixes] ?? MusicData.SALES_TYPE_DAMAI;
