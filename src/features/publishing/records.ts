import { readObject } from '../../core/readJson';
import { readPairs } from '../../net/protocol/OperationResult';
import type { Row } from '../../templates/rows';
import { TemplateStore } from '../../templates/TemplateStore';

/** A record at home, as the server writes it down. */
interface HomeRecord {
  readonly name: string;
  /** The song. */
  readonly id: number;
  readonly temp: Row<'tb_changpian'> | null;
  /** How it will be sold. */
  readonly faxing_id: number;
  readonly fx_temp: Row<'tb_faxing'> | null;
  /** How well it sells, from 1 to 6, and how many copies. */
  readonly state: number;
  readonly sale: number;
  readonly gold_state: number;
  /** The two songs that it was mixed from. */
  readonly compound_info: readonly number[];
  readonly events: readonly unknown[];
  readonly icons: readonly unknown[];
  /** Its place in the player's data. */
  readonly index: number;
}

/** A finished record that waits for its release. */
export interface LibraryRecord extends HomeRecord {
  readonly up_count: number;
}

/** A release that waits for its turn, runs, or has ended and not been paid. */
export interface ReleaseRecord extends HomeRecord {
  readonly fa_type: 1;
  /** When it ends, in server seconds; 0 while it waits. */
  readonly time: number;
  /** Its turn. */
  readonly mark: number;
  /** Minutes. */
  readonly total_time: number;
  /** [item, count …] */
  readonly reward: readonly number[];
}

const listOf = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);
const numberOf = (value: unknown): number => Number(value) || 0;

function readHome(data: Record<string, unknown>, index: number): HomeRecord {
  const [id, faxing_id] = [numberOf(data.id), numberOf(data.faxing_id)];
  return {
    name: `${data.name ?? ''}`,
    id,
    temp: TemplateStore.getChangpianTempById(id),
    faxing_id,
    fx_temp: TemplateStore.getFaxingTempById(faxing_id),
    state: numberOf(data.state),
    sale: numberOf(data.sale),
    gold_state: numberOf(data.gold_state),
    compound_info: listOf(data.compound_info).map(numberOf),
    events: listOf(data.events),
    icons: listOf(data.icons),
    index,
  };
}

/** The record that a text describes; none if it describes nothing. */
export function readLibrary(text: string, index: number): LibraryRecord | undefined {
  const data = readObject(text);
  return data && { ...readHome(data, index), up_count: numberOf(data.up_count) };
}

export function readRelease(text: string, index: number): ReleaseRecord | undefined {
  const data = readObject(text);
  if (!data) return undefined;
  const record = readHome(data, index);
  return {
    ...record,
    fa_type: 1,
    time: numberOf(data.sign_time),
    mark: numberOf(data.mark),
    total_time: record.fx_temp?.time ?? 0,
    reward: readPairs(data.reward),
  };
}
