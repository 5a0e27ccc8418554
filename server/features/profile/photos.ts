import type { Row } from '../../../src/templates/rows';
import { found } from '../../game/found';
import { give } from '../../game/goods';
import { pick } from '../../game/luck';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { TemplateStore } from '../../game/tables';

/** Bits that each photo has for its fragments. */
const FRAGMENTS = 10;

const bitsOf = ({ photo, suipian }: Row<'tb_album_fragment'>): number[] => {
  const slot: number = TemplateStore.getItemTempById(photo)!.pos;
  return Array.from({ length: suipian }, (_, i) => (slot - 1) * FRAGMENTS + i);
};
const isComplete = ({ data }: Player, photo: Row<'tb_album_fragment'>) =>
  bitsOf(photo).every((bit) => data.GetPhotosBit(bit));

// A grown company has been to every region, and has seen all of the first one.
found(({ data }, isGrown) => {
  if (!isGrown) return;
  for (const photo of TemplateStore.data.tb_album_fragment) {
    const { id, region } = photo;
    for (const [i, bit] of bitsOf(photo).entries())
      if (region === 1 || i < (id + region) % photo.suipian) data.SetPhotosBit(bit, true);
    if (region === 1 && id > 1) data.SetAllPhotosBit(id - 1, true);
  }
});

/** The company gets a whole photo, which helps at once. */
export function givePhoto({ data }: Player, id: number): void {
  const photo = TemplateStore.getAlbum_fragmentTempById(id);
  if (!photo) return;
  for (const bit of bitsOf(photo)) data.SetPhotosBit(bit, true);
  data.SetAllPhotosBit(id - 1, true);
}

/**
 * The company finds pieces of any photos: the next one of each. Returns them as [photo, piece …], and how many it found
 * of photos that it has already.
 */
export function findPieces({ data }: Player, count: number): { pieces: number[]; twice: number } {
  const { tb_album_fragment } = TemplateStore.data;
  const pieces: number[] = [];
  let twice = 0;
  for (let i = 0; i < count; i++) {
    const photo = pick(tb_album_fragment);
    const bits = bitsOf(photo);
    const piece = bits.findIndex((bit) => !data.GetPhotosBit(bit));
    if (piece < 0) twice++;
    else {
      data.SetPhotosBit(bits[piece], true);
      pieces.push(photo.id, piece);
    }
  }
  return { pieces, twice };
}

/** The award of a region whose photos are all complete. */
on('photos_award', (player, { index }) => {
  const { data } = player;
  const region = TemplateStore.getRegion_awardTempById(index + 1);
  if (!region || data.GetPhotosAwardBit(index)) return;
  const photos = TemplateStore.data.tb_album_fragment.filter(
    (photo) => photo.country_id === region.country && photo.region === region.region_id,
  );
  if (photos.length === 0 || !photos.every((photo) => isComplete(player, photo))) return;
  data.SetPhotosAwardBit(index, true);
  give(player, region.award);
});

on('photos_jihuo', (player, { id }) => {
  const photo = TemplateStore.getAlbum_fragmentTempById(id);
  if (photo && isComplete(player, photo)) player.data.SetAllPhotosBit(id - 1, true);
});
