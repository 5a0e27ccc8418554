import { app } from '../../core/app';
import type { Row } from '../../templates/rows';
import { TemplateStore } from '../../templates/TemplateStore';
import { SystemId } from '../../ui/registry/SystemId';
import { isOpen } from '../../ui/root/gates';

/** Bits that each photo has for its fragments. */
const MAX_PHOTO_SUIPIAN_NUM = 10;
const ATTRIBUTES = 5;
/** What a fragment adds to: from 0 one attribute, from 5 its percentage, from here on all of them. */
const ALL = 10;

export interface Progress {
  readonly collected: number;
  readonly total: number;
  /** 0 without photos. */
  readonly ratio: number;
  readonly isComplete: boolean;
}

export const allPhotos = (): readonly Row<'tb_album_fragment'>[] =>
  TemplateStore.data.tb_album_fragment ?? [];
const sum = (values: readonly number[]) => values.reduce((total, value) => total + value, 0);

/** The photos of a region, which is a row of `tb_region_award`. */
export function photosOf(region: number): readonly Row<'tb_album_fragment'>[] {
  const row = TemplateStore.getRegion_awardTempById(region);
  return row
    ? allPhotos().filter((photo) => photo.country_id === row.country && photo.region === row.region_id)
    : [];
}

/** The bits of the fragments that the player has of a photo. */
function heldBits({ photo, suipian }: Row<'tb_album_fragment'>): number[] {
  const slot: number | undefined = TemplateStore.getItemTempById(photo)?.pos;
  if (!slot) return [];
  const first = (slot - 1) * MAX_PHOTO_SUIPIAN_NUM;
  return Array.from({ length: suipian }, (_, i) => first + i).filter((bit) => app.player.GetPhotosBit(bit));
}

/** Which fragments of a photo the player has, from 0. */
export const fragmentsOf = (photo: Row<'tb_album_fragment'>): number[] =>
  heldBits(photo).map((bit) => bit % MAX_PHOTO_SUIPIAN_NUM);

export const isActivated = ({ id }: Row<'tb_album_fragment'>): boolean => app.player.GetAllPhotosBit(id - 1);

/** Whether a photo is complete and waits for the player to activate it. */
export const canActivate = (photo: Row<'tb_album_fragment'>): boolean =>
  !isActivated(photo) && heldBits(photo).length === photo.suipian;

const unseen = (photo: Row<'tb_album_fragment'>) =>
  heldBits(photo).filter((bit) => !app.clientDataRemoteMgr.getNewFragmentState(bit));

/** Whether the player has a fragment that he has not seen yet. */
export const hasNew = (photo: Row<'tb_album_fragment'>): boolean => unseen(photo).length > 0;

export function markSeen(photo: Row<'tb_album_fragment'>): void {
  for (const bit of unseen(photo)) app.clientDataRemoteMgr.setNewFragmentState(bit);
}

export function progressOf(region: number): Progress {
  const photos = photosOf(region);
  const collected = sum(photos.map((photo) => heldBits(photo).length));
  const total = sum(photos.map(({ suipian }) => suipian));
  return {
    collected,
    total,
    ratio: total && collected / total,
    isComplete: total > 0 && collected === total,
  };
}

export const isAwardTaken = (region: number): boolean => app.player.GetPhotosAwardBit(region - 1);

/** Whether a region has something for the player: its award, a new fragment, or a photo to activate. */
export const checkAreaXcRed = (region: number): boolean =>
  (!isAwardTaken(region) && progressOf(region).isComplete) ||
  photosOf(region).some((photo) => hasNew(photo) || canActivate(photo));

export const checkXcRed = (): boolean =>
  isOpen(SystemId.SYS_QYGM) &&
  (TemplateStore.data.tb_region_award ?? []).some(({ id }) => checkAreaXcRed(id));

/** What pieces of photos add to each attribute of the artists. */
export function piecesBonus(
  found: Iterable<readonly [photo: Row<'tb_album_fragment'>, pieces: readonly number[]]>,
): number[] {
  const base = new Array<number>(ATTRIBUTES).fill(0);
  const percent = [...base];
  for (const [{ type_add: kind, up }, pieces] of found) {
    const values = kind === ALL || kind < ATTRIBUTES ? base : percent;
    const added = sum(pieces.map((i) => up[i] ?? 0));
    for (const i of values.keys()) if (kind >= ALL || kind % ATTRIBUTES === i) values[i] += added;
  }
  return base.map((value, i) => Math.floor((value * (100 + percent[i])) / 100));
}

/** What all pieces of the company add. */
export const albumBonus = (): number[] =>
  piecesBonus(allPhotos().map((photo) => [photo, fragmentsOf(photo)]));
