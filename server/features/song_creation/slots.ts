import { itemIds } from '../../../content/tables/ids';
import {
  BOX,
  creationOf,
  fragmentsOf,
  MADE,
  RECORD,
  SLOTS,
} from '../../../src/features/song_creation/creationRules';
import { OprateCode } from '../../../src/net/protocol/OprateCode';
import type { Row } from '../../../src/templates/rows';
import { DAY, now } from '../../game/clock';
import { count } from '../../game/deeds';
import { follow } from '../../game/follow';
import { found } from '../../game/found';
import { countOf, give, pay } from '../../game/goods';
import { shuffled } from '../../game/luck';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { TemplateStore } from '../../game/tables';
import { ownsSong } from '../recording/ownSongs';

const { OPRATE_GQCZ, OPRATE_GQCZ_RESET_SUCCESS, OPRATE_GQCZ_MAKE_SUCCESS } = OprateCode;
/** What a designer draws up at once, and how much of it are songs. */
const DRAWN = 8;
const SONGS = 6;
const TERM = 3 * DAY;

/** What is being created in a place of the music box. */
export interface Creation {
  readonly place: number;
  readonly id: number;
  readonly type: number;
  /** Item, count, item, count … */
  readonly fragments: readonly number[];
}

/** What is still being created in a place, if anything is. */
export function creationAt({ data }: Player, place: number): Creation | null {
  if (!(place >= 0 && place < SLOTS) || data.GetGqczChangPianState(place) === MADE) return null;
  const id = data.GetGqczChangPianId(place);
  const type = data.GetGqczChangPianType(place);
  const fragments = fragmentsOf(id, type);
  return fragments ? { place, id, type, fragments } : null;
}

/** Places of the fragments, from 0, of which the company has too few. */
export const missingFragments = (player: Player, { fragments }: Creation): number[] =>
  fragments.flatMap((item, i) => (i % 2 === 0 && countOf(player, item) < fragments[i + 1] ? i / 2 : []));

/** Makes what a place holds out of its fragments. Returns what came of it, or nothing if some are missing. */
export function make(player: Player, { place, id, type, fragments }: Creation): readonly number[] | null {
  const row = creationOf(id, type)!;
  if (!pay(player, fragments)) return null;
  const reward = 'award' in row ? row.award : [row.type, 1];
  player.data.SetGqczChangPianState(place, MADE);
  give(player, reward);
  count(player, 'creating');
  return reward;
}

// Designers.

const designerOf = ({ data }: Player) => TemplateStore.getDesignerTempById(data.GetCurDesignerId());

const progressOf = (player: Player, { changpian_show: songs }: Row<'tb_designer'>) =>
  (100 * songs.filter((song) => ownsSong(player, song)).length) / songs.length;

/** Whether the company has what a designer asks for before he comes. */
function isReady(player: Player, { id, limlt }: Row<'tb_designer'>): boolean {
  const before = TemplateStore.getDesignerTempById(id - 1);
  const reached = [
    () => (before ? progressOf(player, before) : 0),
    () => player.data.GetJieQu(),
    () => TemplateStore.getBumen_buildTempById(player.data.GetBuildExtendLv(0))?.star ?? 0,
  ];
  return limlt.every((kind, i) => i % 2 === 1 || reached[kind - 1]() >= limlt[i + 1]);
}

/**
 * New things to create: songs that the company lacks, of this designer before those of earlier ones, and boxes. A place
 * stays protected as long as that has been paid for, whatever it holds.
 */
function draw(player: Player, designer: Row<'tb_designer'>): void {
  const { data } = player;
  const known = TemplateStore.data.tb_designer.filter(({ id }) => id <= designer.id).reverse();
  const songs = known
    .flatMap(({ changpian_show }) => shuffled(changpian_show.filter((song) => !ownsSong(player, song))))
    .slice(0, SONGS);
  const boxes = TemplateStore.data.tb_gqcz_box.filter(({ quality }) => quality <= designer.quality);
  const drawn = [
    ...songs.map((id) => ({ id, type: RECORD })),
    ...Array.from({ length: DRAWN - songs.length }, (_, i) => ({
      id: boxes[boxes.length - 1 - (i % boxes.length)].id,
      type: BOX,
    })),
  ];
  for (let place = 0; place < SLOTS; place++) {
    data.SetGqczChangPianId(place, drawn[place]?.id ?? 0);
    data.SetGqczChangPianType(place, drawn[place]?.type ?? 0);
    data.SetGqczChangPianState(place, 0);
  }
  data.SetGqczTime(now() + TERM);
}

/** The next designer comes, if he will, and draws up something new. */
function renew(player: Player): void {
  const next = TemplateStore.getDesignerTempById(player.data.GetCurDesignerId() + 1);
  if (next && isReady(player, next)) player.data.SetCurDesignerId(next.id);
  const designer = designerOf(player);
  if (designer) draw(player, designer);
}

on('gqcz_designer', (player) => {
  const designer = designerOf(player);
  if (!designer || !pay(player, designer.cost)) return;
  renew(player);
  player.tell(OPRATE_GQCZ, OPRATE_GQCZ_RESET_SUCCESS);
});

on('gqcz_make', (player, { index }) => {
  const creation = creationAt(player, index);
  const reward = creation && make(player, creation);
  if (reward) player.tell(OPRATE_GQCZ, OPRATE_GQCZ_MAKE_SUCCESS, JSON.stringify(reward));
});

// Each designer stays for a while.
follow((player) => {
  if (player.data.GetGqczTime() <= now()) renew(player);
});

/** A grown company has already found what its first songs and boxes take, and some more. */
found((player, isGrown) => {
  if (!isGrown) return;
  player.data.SetCurDesignerId(1);
  renew(player);
  const made = [0, 1, SONGS].flatMap((place) => creationAt(player, place)?.fragments ?? []);
  const { robTicket, ink, fineInk, lyrics, melody } = itemIds;
  give(player, [...made, robTicket, 6, ink, 80, fineInk, 20, lyrics, 3, melody, 1]);
});
