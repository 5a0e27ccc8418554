/*
 * Reads the collections of a company from its records and sums up what those worn by a tutor are
 * worth. A tutor stores only record numbers by place, and pieceAt turns each into a Piece or into
 * undefined when there is nothing behind it. wornValue adds the values of the pieces to that of
 * their active sets. attributesOf in tutors.ts puts this sum on the main attribute, so what a
 * tutor wears has to be written before grow stores his attributes.
 */
import { valueAt } from '../../../src/features/tutors/collections/growth';
import { activeSets, mapSets, setsValue } from '../../../src/features/tutors/collections/sets';
import { TutorData } from '../../../src/objects/company/TutorData';
import type { Row } from '../../../src/templates/rows';
import type { Player } from '../../game/Player';
import { TemplateStore } from '../../game/tables';

const { MAX_TUTOR_CP_POS } = TutorData;
const PLACES = Array.from({ length: MAX_TUTOR_CP_POS }, (_, place) => place);

/** Record 0 is nobody's. */
export const RECORDS = Array.from({ length: 999 }, (_, i) => i + 1);

/** A collection of a company. */
export interface Piece {
  readonly record: number;
  readonly row: Row<'tb_daoshi_cangpin'>;
  readonly star: number;
  readonly lv: number;
  readonly exp: number;
  readonly stage: number;
  readonly stageExp: number;
  /** Who wears it, 0 for nobody. */
  readonly tutor: number;
}

export function pieceAt({ collection }: Player, record: number): Piece | undefined {
  // Zero, fractions and numbers above 999 are turned away before the collection is read; the range
  // is the same as in RECORDS.
  const isRecord = Number.isInteger(record) && record > 0 && record < 1000;
  // Most records are free, and are asked for after every message.
  const id = isRecord && collection.GetCangpinId(record);
  // A free record has id 0, which skips the template lookup. An id without a template also ends as
  // undefined.
  const row = id && TemplateStore.getDaoshi_cangpinTempById(id);
  if (!row) return undefined;
  return {
    record,
    row,
    star: row.star_level,
    lv: collection.GetCangpinLv(record),
    exp: collection.GetCangpinExp(record),
    stage: collection.GetCangpinJieJi(record),
    stageExp: collection.GetCangpinJieJiExp(record),
    tutor: collection.GetCangpinTuorId(record),
  };
}

export const piecesOf = (player: Player): Piece[] =>
  RECORDS.map((record) => pieceAt(player, record)).filter((piece) => !!piece);

/** What a tutor wears, by place. */
export const wornBy = (player: Player, tutor: number): (Piece | undefined)[] =>
  PLACES.map((place) => pieceAt(player, player.tutors.GetTutorWearCangPin(tutor - 1, place)));

/** What all that a tutor wears adds to his main attribute. */
export function wornValue(player: Player, tutor: number): number {
  // wornBy keeps empty places so that the index is the place; a sum has no use for them.
  const worn = wornBy(player, tutor).filter((piece) => !!piece);
  const sets = activeSets(
    mapSets(TemplateStore.data.tb_group),
    worn.map(({ row }) => row.id),
  );
  // The sum starts with the value of the sets.
  return worn.reduce((sum, { row, lv, stage }) => sum + valueAt(row, lv, stage), setsValue(sets));
}
