/*
 * Works out what kind of card an award pair is and fills one cell with both of its faces. The
 * constructor finds the item first, then the kind, then the artist, because each step reads the
 * ones before. After that the faces are finished: settle and convert only switch between them, and
 * turn names the timeline that the page plays. end has to be called to destroy the grid and the
 * glitter.
 */
import { EffectTable } from '../../../core/assets/EffectTable';
import type { ViewOf } from '../../../engine';
import { ItemData } from '../../../objects/player/ItemData';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getArtistRateImg } from '../../../ui/display/pictures';
import { EffectSprite } from '../../../ui/effects/EffectSprite';
import { ItemGrid } from '../../../ui/page/cells/ItemGrid';
import { AssetPath } from '../../../ui/registry/AssetPath';
import type { Card, Face } from './drawScreen';

const { ITEM_TYPE_STAR: ARTIST, ITEM_TYPE_STAR_SUIPIAN: PARTS } = ItemData;

/** What the pair [item, count] of an award is. */
export function kindOf(item: Row<'tb_item'> | null, count: number): Card {
  // For an artist the count only tells whether the player has him: 0 is owned, anything else is
  // new.
  if (item?.type === ARTIST) return count === 0 ? 'owned' : 'new';
  // With a compose_need of 60, a count of 30 is a part, since 2 * 30 = 60, while 20 is an item.
  // Without the check above zero, 0 of 0 would pass as a part.
  return item?.type === PARTS && item.compose_need > 0 && 2 * count === item.compose_need ? 'part' : 'item';
}

/** One cell of a draw: a card with two faces. */
export class DrawnCard {
  readonly kind: Card;
  readonly item: Row<'tb_item'> | null;
  private readonly grid: ItemGrid;
  private readonly glitter = new EffectSprite(EffectTable.EFFECT_EXPLORE_TRANS, true);

  constructor(
    readonly view: ViewOf<'kit.DrawCardUI'>,
    item: number,
    count: number,
  ) {
    this.item = TemplateStore.getItemTempById(item);
    this.kind = kindOf(this.item, count);
    this.grid = new ItemGrid(view.view_item);
    this.glitter.position.set(view.width / 2, view.height / 2);
    view.addChild(this.glitter);
    view.txt_name.text = view.txt_star_name.text = this.item?.name ?? '';
    const artist = this.artist;
    if (this.kind === 'owned' && artist) {
      // An owned artist comes with a count of 0, so the item face shows the contract and syn_num
      // instead, while txt_star_name keeps his own name.
      this.grid.setData(artist.contract, artist.syn_num);
      view.txt_name.text = TemplateStore.getItemTempById(artist.contract)?.name ?? '';
    } else this.grid.setData(item, count);
    if (artist) this.showArtist(artist);
    this.face(this.kind === 'item' ? 'item' : 'artist');
  }

  get artist(): Row<'tb_artist'> | null {
    return this.kind === 'item' ? null : TemplateStore.getArtistTempById(this.item?.pos ?? 0);
  }

  /** The animation that turns the card from its back. */
  get turn() {
    return this.kind === 'item' ? this.view.wp : this.view.mx;
  }

  /** Shows a face without any motion. */
  settle(face: Face): void {
    const { mx, wp } = this.view;
    this.view.visible = true;
    this.face(face);
    // Both timelines go to their last frame, so a turn that was cut short doesn't leave the cell
    // half turned.
    for (const turn of [mx, wp]) turn.gotoAndStop(turn.count);
  }

  /** The artist turns into parts of his contract. */
  convert(): void {
    this.settle('item');
    this.glitter.play();
  }

  end(): void {
    this.grid.destroy();
    this.glitter.destroy();
  }

  private face(face: Face): void {
    this.view.box_item.visible = face === 'item';
    this.view.box_star.visible = face !== 'item';
  }

  private showArtist({ icon, identity, quality }: Row<'tb_artist'>): void {
    const { view, kind } = this;
    const { ui } = AssetPath;
    view.image_ava.skin = `${AssetPath.icon}${icon}.png`;
    view.image_star_type.skin = `${ui}tongyong/tu_sf${identity}.png`;
    view.image_rate.skin = getArtistRateImg(quality);
    view.image_star_bg.skin = `${ui}chouka/tu_ckdi${quality}.png`;
    view.image_have.visible = kind !== 'new';
    view.image_star_new.visible = kind === 'new';
  }
}
