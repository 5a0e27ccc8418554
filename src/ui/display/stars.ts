import type { ViewOf } from '../../engine';
import { AssetPath } from '../registry/AssetPath';

const { ui } = AssetPath;

/** The room that a star takes in its row. */
const STAR = 34;
const ARTIST_STARS = 5;
const ITEM_STARS = 6;
/** Whoever has five stars goes on with the first of the next colour. */
const tiers = ['tu_xing', 'xing1_1', 'xing1_2', 'xing1_3', 'xing1_4'].map(
  (name) => `${ui}tongyong/${name}.png`,
);

/** A box `box_stars` that holds the pictures `star0`, `star1` … */
export type StarRow = ViewOf<'kit.ArtistStarsUI' | 'kit.ItemStarsUI'>;

/**
 * Shows the stars of an artist. Returns how far the first one would move to centre those that are seen. With
 * `showEmpty` the places of the others can be seen too.
 */
export function showArtistStars(view: StarRow, stars: number, centred = true, showEmpty = false): number {
  const count = ((stars - 1) % ARTIST_STARS) + 1;
  const tier = Math.min(Math.max(Math.ceil(stars / ARTIST_STARS), 1), tiers.length - 1);
  view.visible = true;
  for (let i = 0; i < ARTIST_STARS; i++) {
    const star = view[`star${i}`];
    star.visible = i < count || showEmpty;
    star.skin = tiers[i < count ? tier : tier - 1];
  }
  if (centred) place(view, count, 'centerX');
  return (STAR * (ARTIST_STARS - count)) / 2;
}

export function showItemStars(view: StarRow, count: number): number | undefined {
  view.visible = count !== 0;
  if (!view.visible) return undefined;
  show(view, ITEM_STARS, count);
  return shift(view, ITEM_STARS, count, true);
}

/** Shows places for stars. */
export function showEmptyStars(view: StarRow, count: number, centred = false): number {
  const room = view.box_stars.numChildren;
  const shown = Math.min(count, room);
  show(view, room, shown, `${ui}tingjiping/xing1_2.png`);
  return shift(view, room, shown, centred);
}

/** Alignment 2 is right, 1 left, anything else the middle. */
export function showRecordStars(view: StarRow, count: number, alignment = 0, otherPicture = false): void {
  view.visible = count !== 0;
  if (!view.visible) return;
  show(view, ITEM_STARS, count, otherPicture ? `${ui}luzhi_tongyong/tu_xing.png` : undefined);
  place(view, count, alignment === 2 ? 'right' : alignment === 1 ? 'left' : 'centerX');
}

function show(view: StarRow, room: number, count: number, skin?: string): void {
  for (let i = 0; i < room; i++) {
    const star = view[`star${i}`];
    star.visible = i < count;
    if (skin) star.skin = skin;
  }
}

function place({ box_stars: box }: StarRow, count: number, side: 'left' | 'right' | 'centerX') {
  box.width = STAR * count;
  for (const other of ['left', 'right', 'centerX'] as const) box[other] = other === side ? 0 : Number.NaN;
}

function shift(view: StarRow, room: number, count: number, moves: boolean): number {
  const offset = ((view.width / room) * (room - count)) / 2;
  if (moves) view.box_stars.x = offset;
  return offset;
}
