import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import type { Node, ViewOf } from '../../../engine';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getArtistIdentifyImg, getArtistRateImg, getSkinByAttrType } from '../../display/pictures';
import { showArtistStars } from '../../display/stars';
import { AssetPath } from '../../registry/AssetPath';

type SlotView = ViewOf<'component.T_wpk1UI'>;
type ArtistRow = Row<'tb_artist'>;
/** An artist by number, as the player has him, or as his row. */
export type ArtistOf = number | { readonly starTemp: ArtistRow } | ArtistRow;

const NAME_WIDTH = 12;
const frame = (quality: number) => `${AssetPath.ui}tongyong/wpk_1_${quality}.png`;

/** What the badge of a slot tells: the picture of a value, and the value of an artist. */
const badges: readonly [picture: (value: number) => string, worth: (artist: ArtistRow) => number][] = [
  [getArtistRateImg, ({ quality }) => quality],
  [getArtistIdentifyImg, ({ identity }) => identity],
  [getSkinByAttrType, ({ attr_type }) => attr_type[0]],
];

/** An artist with stars and name, or the empty place for one. */
export class ArtistHeadSlot {
  private viewUI: SlotView | undefined;
  private artist: ArtistRow | undefined;
  private badge = 0;
  private badgeValue = -1;
  /** The direction in which an arrow points, if there is one. */
  private arrow: 'up' | 'down' | undefined;

  constructor(view: SlotView) {
    this.viewUI = view;
    show(false, view.image_lock, view.image_add);
  }

  get view(): Node | undefined {
    return this.viewUI?.box_view;
  }

  set visible(value: boolean) {
    if (this.viewUI) this.viewUI.visible = value;
  }

  /**
   * Badges are 1 for the quality, 2 for the identity and 3 for the best attribute; an empty place shows the one for
   * `badgeValue`. Without a number of stars those count that the player's artist has.
   */
  setData(
    artist?: ArtistOf | null,
    badge = 0,
    badgeValue = -1,
    showArrows = false,
    arrowUp = false,
    stars = 0,
  ): void {
    this.artist = rowOf(artist);
    this.badge = badge;
    this.badgeValue = badgeValue;
    this.arrow = showArrows ? (arrowUp ? 'up' : 'down') : undefined;
    this.updateStar(stars);
  }

  updateStar(stars = 0): void {
    const { viewUI: view, artist, badge, arrow } = this;
    if (!view) return;
    show(false, view.image_add, view.box_wenhao);
    show(!!artist, view.image_head, view.view_stars, view.lab_name);
    show(badge > 0, view.image_type);
    show(!!artist && arrow === 'up', view.view_up);
    show(!!artist && arrow === 'down', view.view_down);
    const [picture, worth] = badges[badge - 1] ?? [];
    if (picture && worth) view.image_type.skin = picture(artist ? worth(artist) : this.badgeValue);
    view.image_frame.skin = frame(artist?.quality ?? 1);
    if (!artist) return;
    const { id, name } = artist;
    view.image_head.skin = app.starMgr.getStarIcon(id);
    view.lab_name.text = TextHelper.getLimitStr(name, NAME_WIDTH);
    showArtistStars(view.view_stars, stars || app.starMgr.getStarById(id)?.starXing || 1);
  }

  /** The slot is not used any more. */
  clear(): void {
    this.viewUI = undefined;
  }
}

function show(visible: boolean, ...controls: Node[]): void {
  for (const control of controls) control.visible = visible;
}

function rowOf(artist: ArtistOf | null | undefined): ArtistRow | undefined {
  if (typeof artist === 'number') return TemplateStore.getArtistTempById(artist) ?? undefined;
  return (artist && 'starTemp' in artist ? artist.starTemp : artist) ?? undefined;
}
