import { pairsOf } from '../../../core/pairs';
import { HtmlUtil } from '../../../core/text/HtmlUtil';
import { TextHelper } from '../../../core/text/TextHelper';
import type { RichText } from '../../../engine';
import { allPhotos, fragmentsOf, piecesBonus } from '../../../profile/album/photos';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getAttrTetByType } from '../../../ui/display/texts';
import { UIColor } from '../../../ui/registry/UIColor';

type Photo = Row<'tb_album_fragment'>;
type Found = readonly [photo: Photo, piece: number];

/** What was found, as [photo, piece, photo, piece …]. Photos that nobody knows are left out. */
export function foundPieces(list: readonly number[]): Found[] {
  return pairsOf(list).flatMap(([id, piece]): Found[] => {
    const photo = TemplateStore.getAlbum_fragmentTempById(id);
    return photo ? [[photo, piece]] : [];
  });
}

/** Each photo once, with the last piece that was found. Pieces come in order: those before it are there. */
export function foundPhotos(found: readonly Found[]): Map<Photo, number> {
  const photos = new Map<Photo, number>();
  for (const [photo, piece] of found) photos.set(photo, Math.max(photos.get(photo) ?? 0, piece));
  return photos;
}

const upTo = (last: number) => Array.from({ length: last + 1 }, (_, i) => i);

/** What all photos add to each attribute now, and how much of that the new pieces do. */
function photoGains(found: readonly Found[]): { total: number[]; gained: number[] } {
  const photos = foundPhotos(found);
  return {
    total: piecesBonus(
      allPhotos().map((photo) => {
        const last = photos.get(photo);
        return [photo, last === undefined ? fragmentsOf(photo) : upTo(last)];
      }),
    ),
    gained: piecesBonus(found.map(([photo, piece]) => [photo, [piece]])),
  };
}

const PLACES = [0, 1, 2, 3, 4] as const;

/** Tells of each attribute what the photos add to it. */
export function showGains(
  view: Record<`label_attr${(typeof PLACES)[number]}`, RichText>,
  found: readonly Found[],
): void {
  const { total, gained } = photoGains(found);
  for (const i of PLACES) {
    const more = HtmlUtil.addHtmlColor(`+${TextHelper.sampleNum(gained[i])}`, UIColor.COLOR_GREEN);
    view[`label_attr${i}`].innerHTML = `${getAttrTetByType(i)}：${TextHelper.sampleNum(total[i])}(${more})`;
  }
}
