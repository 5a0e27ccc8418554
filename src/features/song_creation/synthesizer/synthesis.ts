import { readList, readObject } from '../../../core/readJson';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import type { StoredComposeRecord } from '../../recording/rules/storedRecords';

/** The mix that is being made. The second part is there once it has been sung. */
export interface ComposeInfo {
  id: number;
  name: string;
  gold_state: number;
  /** By how many per cent the materials raise the abilities of the singers. */
  force_add: number;
  /** The two songs on its cover. */
  compound_info: readonly number[];
  min_state: number;
  max_state: number;
  /** How often the record was sold from which it is made. */
  max_sale: number;
  music_star: number;

  star_list?: readonly number[];
  /** Turns of the mixing wheel, its pool, and the cells on which it stops, from 1 on. */
  hunyin_count?: number;
  hunyin_pool?: number;
  hunyin_data?: readonly number[];
  min_sale?: number;
}

export const readCompose = (text: string): ComposeInfo | undefined => {
  const info = readObject(text);
  return info?.id ? (info as ComposeInfo) : undefined;
};

const config = () => TemplateStore.getChangpian_configTempById(1);

/** What the materials of a record must be like. */
export const composeRow = ({ state, gold_state }: StoredComposeRecord) =>
  TemplateStore.data.tb_changpian_compound?.find(
    ({ rank, type }) => rank === state && type === gold_state + 1,
  );

/** By how many per cent a song raises the abilities of those who sing the mix. */
export const bonusOf = (song: number): number =>
  config()?.compound_force_add[(TemplateStore.getChangpianTempById(song)?.quality ?? 0) - 1] ?? 0;

/** Where a song can go once it has a place: no song stands in two of them. */
export const placeMaterial = (materials: readonly number[], place: number, song: number): number[] =>
  materials.map((one, i) => (i === place ? song : one === song ? 0 : one));

/** Whether a song goes together with the genre of the record that is mixed. */
export function suits({ label }: Row<'tb_changpian'>, genre: number): boolean {
  const row = TemplateStore.getRecord_genreTempById(genre);
  const clashing: readonly number[] = row ? [row.same_restrain, ...row.restrain].flat() : [];
  return label[0] !== genre && !clashing.includes(label[0]);
}

/** Songs that have been used up for today. */
export const usedMaterials = (text: string): number[] => readList<number>(text);
