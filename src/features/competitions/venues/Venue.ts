import { TextHelper } from '../../../core/text/TextHelper';
import type { ViewOf } from '../../../engine';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { headPicture } from '../../../ui/display/headPicture';
import { itemPicture } from '../../../ui/popups/purchase/itemPicture';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { type PlaceView, showRivalArtist } from '../lineup/sides';

/** A venue and whoever performs there, as the server tells it. */
export interface Venue {
  /** A row of `tb_normal_business`. */
  readonly id: number;
  /** Empty if no company performs there. */
  readonly own_guid: string;
  readonly own_name: string;
  readonly own_head: string;
  /** 1 for a man. */
  readonly own_sex: number;
  readonly jituan_guid: string;
  readonly jituan_name: string;
  readonly hp: number;
  readonly star_list: readonly { readonly id: number; readonly stars: number }[];
  /** What the show has brought so far. */
  readonly own_award: readonly number[];
  /** Of an own show: when it ends, and what it earns more, in tenths of a per cent. */
  readonly own_end_time?: number;
  readonly buff_count?: number;
}

export type VenueRow = Row<'tb_normal_business'>;

export const venueRow = ({ id }: Pick<Venue, 'id'>): VenueRow | null =>
  TemplateStore.getNormal_businessTempById(id);

/** With the map that it stands on, if that is known. */
export function fullName(row: VenueRow): string {
  const map = TemplateStore.getBusiness_mapTempById(row.map_id);
  return `${map ? `${map.map_name}·` : ''}${row.name} ${row.lv}`;
}

export const venuePicture = ({ assest }: VenueRow): string => `${AssetPath.ui}shangyeyanchu1/${assest}.png`;

export const rateText = ({ keep_award }: VenueRow): string => `${TextHelper.sampleNum(keep_award[1])}/分钟`;

/** What a venue adds to the income of a guild, of tenths of a per cent. */
export const addText = (add: number): string => (add > 0 ? `+${Math.floor(add / 10)}%` : '0');

/** The head of whoever performs there; a venue without a company has one of the game's own pictures. */
export const venueHead = ({ own_guid, own_head }: Venue): string =>
  own_guid ? headPicture(own_head) : `${AssetPath.head}${own_head}.jpg`;

/** What a venue is, and what it earns. */
export function showVenue(card: ViewOf<'kit.VenueCardUI'>, venue: Venue): void {
  const row = venueRow(venue);
  if (!row) return;
  const { own_award } = venue;
  card.image_icon.skin = venuePicture(row);
  card.txt_venue.text = fullName(row);
  card.txt_total.text = own_award.length === 2 ? TextHelper.sampleNum(own_award[1]) : '0';
  card.image_item0.skin = card.image_item1.skin = itemPicture(row.keep_award[0]);
  card.txt_rate.text = rateText(row);
  card.txt_add.text = addText(row.add_award);
}

const PITCH = 136;

/** The artists of a venue side by side, in the middle of their row. `left` is where a full row begins. */
export function showTeam(places: readonly PlaceView[], { star_list }: Venue, left: number): void {
  const team = star_list.filter(({ id }) => id > 0).slice(0, places.length);
  places.forEach((place, i) => {
    place.visible = i < team.length;
    place.x = left + (PITCH * (places.length - team.length)) / 2 + PITCH * i;
    if (team[i]) showRivalArtist(place, team[i]);
  });
}
