/*
 * Draws what the pages and rows about planes have in common: picture, frame, stars, privileges and
 * short texts. The functions keep no state and write only to the view they are given, so each
 * caller passes the plane again when it changes. `showPlane` leaves the stars to `showStars`, and
 * `showPrivileges` fills each box through `showPrivilege`, so single use and full card look alike.
 */
import { TextHelper } from '../../core/text/TextHelper';
import type { Box, Image, Label, View } from '../../engine';
import type { Row } from '../../templates/rows';
import { TemplateStore } from '../../templates/TemplateStore';
import { getArtistRateImg } from '../../ui/display/pictures';
import { type StarRow, showArtistStars, showEmptyStars } from '../../ui/display/stars';
import { AssetPath } from '../../ui/registry/AssetPath';
import { type Grown, privilegesOf, starsOf } from './growth';

const folder = `${AssetPath.ui}tingjiping/`;
const PRIVILEGES = [0, 1] as const;
/** A single privilege stands in the middle. */
const [EDGE, HALF] = [18, 135];

export const planeAssets = [`${AssetPath.atlas_ui}tingjiping.atlas`];

type PlaneRow = Row<'tb_tjp_plan'>;

export const planePicture = ({ photo }: PlaneRow): string => `${folder}${photo}.png`;
/**
 * An empty list joins to an empty text, which is falsy, so the words for no limit take its place.
 */
export const planeNames = (kinds: readonly number[]): string =>
  kinds.map((kind) => TemplateStore.getTjp_planTempById(kind)?.name ?? '').join('、') || '不限';
export const loadText = ({ have_load }: PlaneRow): string => `载重：${have_load}`;

/** The picture, the frame and the stars that every card of a plane has. */
export function showPlane(
  view: { image_plane: Image; image_quality: Image; view_star: StarRow },
  plane: Grown & { readonly temp: PlaneRow },
): void {
  view.image_plane.skin = planePicture(plane.temp);
  view.image_quality.skin = getArtistRateImg(plane.temp.quality);
  showStars(view.view_star, plane);
}

/** The stars of a plane, or the places for them. */
export function showStars(view: StarRow, plane: Grown, stars = plane.grade): void {
  // The first entry of `starsOf` stands for no star at all, so six entries make five places.
  const places = starsOf(plane).length - 1;
  // With no stars the row is first laid out for all places and then drawn as empty, so the order
  // of the two calls matters.
  showArtistStars(view, stars || places);
  if (!stars) showEmptyStars(view, places);
}

export function showPrivilege(view: { image_icon: Image; image_black: Image }, row: Row<'tb_tjp_privilege'>) {
  view.image_icon.skin = `${folder}${row.photo}.png`;
  // A privilege without an effect is covered by the dark picture.
  view.image_black.visible = row.effect.length === 0;
}

/**
 * The parts a view needs for `showPrivileges`; the numbered names let the loop reach them by
 * index.
 */
interface PrivilegesView extends View {
  readonly box_pri_pos: Box;
  readonly [box: `box_pri_${number}`]: Box;
  readonly [privilege: `view_pri_${number}`]: Parameters<typeof showPrivilege>[0];
  readonly [describe: `txt_pri_desc_${number}`]: Label;
}

/** Fills the boxes of up to two privileges, and the labels for their names. */
export function showPrivileges(view: PrivilegesView, plane: Grown, names: readonly Label[]): void {
  const rows = privilegesOf(plane);
  for (const i of PRIVILEGES) {
    const row = rows[i];
    view[`box_pri_${i}`].visible = !!row;
    // A missing privilege only hides its box; its old texts stay behind it.
    if (!row) continue;
    showPrivilege(view[`view_pri_${i}`], row);
    names[i].text = row.name;
    view[`txt_pri_desc_${i}`].text = row.describe;
  }
  // Two privileges start at 18, a single one at 18 + 135 = 153.
  view.box_pri_pos.x = EDGE + HALF * (PRIVILEGES.length - rows.length);
}

export const bonusText = (bonus: number): string => `全属性：+${TextHelper.sampleNum(bonus)}`;
