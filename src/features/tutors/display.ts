/*
 * Fills portrait, quality and genre images that several tutor views name alike. The functions keep
 * no state and write straight to the controls passed in.
 */
import type { Image } from '../../engine';
import { getArtistRateImg, getMusicLabelSkin } from '../../ui/display/pictures';
import { AssetPath } from '../../ui/registry/AssetPath';
import type { Tutor } from './Tutor';

const { ui, icon } = AssetPath;
const GENRES = 2;

// What many views show of a tutor, in controls of the same names.

export function showPortrait(
  { image_tutor, image_quality }: Record<'image_tutor' | 'image_quality', Image>,
  { row }: Tutor,
): void {
  image_tutor.skin = row ? `${icon}${row.icon}.png` : '';
  image_quality.skin = getArtistRateImg(row?.stars ?? 0);
}

export function showGenres(
  view: { readonly [name: `image_genre${number}`]: Image },
  genres: readonly number[],
  skinOf = getMusicLabelSkin,
): void {
  // Both tags are visited so that a reused view hides what it no longer needs: with one genre, tag
  // 0 gets a skin and tag 1 disappears.
  for (let i = 0; i < GENRES; i++) {
    const tag = view[`image_genre${i}`];
    tag.visible = i < genres.length;
    if (tag.visible) tag.skin = skinOf(genres[i]);
  }
}

export const cardOf = (quality: number): string => `${ui}daoshi/tu_pz${quality}.png`;
