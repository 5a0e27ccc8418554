import {
  readStored,
  STORED,
  type StoredComposeRecord,
} from '../../../src/features/recording/rules/storedRecords';
import { now } from '../../game/clock';
import type { Player } from '../../game/Player';

/** The record in a place of the synthesizer; none if it is empty, or if nobody has used it in time. */
export const storedAt = ({ data }: Player, place: number): StoredComposeRecord | undefined =>
  place >= 0 && place < STORED ? readStored(data.GetCphcRecordList(place), now()) : undefined;

export const store = ({ data }: Player, place: number, record: StoredComposeRecord): void =>
  data.SetCphcRecordList(place, JSON.stringify(record));

/** A place for another record, -1 if there is none. */
export const freePlace = (player: Player): number =>
  Array.from({ length: STORED }, (_, i) => i).findIndex((place) => !storedAt(player, place));
