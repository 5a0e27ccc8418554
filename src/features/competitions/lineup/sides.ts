import { TextHelper } from '../../../core/text/TextHelper';
import type { Image, Label, View, ViewOf } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getArtistIdentifyImg } from '../../../ui/display/pictures';
import { showArtistStars } from '../../../ui/display/stars';
import { AssetPath } from '../../../ui/registry/AssetPath';

// The two sides before a fight.

export const abilityText = (force: number): string => `能力:${TextHelper.sampleNum(force)}`;

interface Leader {
  /** The path of a picture. */
  readonly head: string;
  readonly name: string;
  /** 1 for a man. */
  readonly sex: number;
  readonly force: number;
}

interface LeaderView {
  readonly img_head: Image;
  readonly image_sex: Image;
  readonly label_name: Label;
  readonly label_force: Label;
}

/** The place of an artist. */
export interface PlaceView extends View {
  readonly image_add: Image;
  readonly image_star: Image;
  readonly image_type: Image;
  readonly view_star: ViewOf<'kit.ArtistStarsUI'>;
}

/** Who leads a side, and what it can do. */
export function showLeader(side: LeaderView, { head, name, sex, force }: Leader): void {
  side.img_head.skin = head;
  side.label_name.text = TextHelper.getPlayerName(name);
  side.image_sex.skin = `${AssetPath.ui}tongyong/tu_${sex === 1 ? 'nan' : 'nv'}.png`;
  side.label_force.text = abilityText(force);
}

/** An artist in his place; without a picture it is empty. */
export function showPlaced(place: PlaceView, id: number, picture: string, stars: number): void {
  const isThere = picture !== '';
  place.image_add.visible = !isThere;
  place.image_star.visible = place.image_type.visible = place.view_star.visible = isThere;
  if (!isThere) return;
  place.image_star.skin = picture;
  place.image_type.skin = getArtistIdentifyImg(TemplateStore.getArtistTempById(id)?.identity ?? 1);
  showArtistStars(place.view_star, stars, false);
}

/** The artist of another company; nobody can be put there. */
export function showRivalArtist(place: PlaceView, { id = 0, stars = 0 } = {}): void {
  const row = TemplateStore.getArtistTempById(id);
  showPlaced(place, id, row ? `${AssetPath.icon}${row.icon}.png` : '', stars);
  place.image_add.visible = false;
}
