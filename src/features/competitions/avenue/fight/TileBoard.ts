/*
 * Shows a TileRow as sprites and turns touches into cleared runs. A tile's id ties it to one view
 * for good, while its place in the row decides where that view stands. A press clears the run in
 * the row first, then redraws and slides the views to their new places, and finally hands the run
 * and the old positions to the page.
 */
import { EffectTable } from '../../../../core/assets/EffectTable';
import { type Box, EngineEvent, type Image, tween, type ViewOf } from '../../../../engine';
import { getAvenueSkinByAttrType } from '../../../../ui/display/pictures';
import { EffectSprite } from '../../../../ui/effects/EffectSprite';
import type { Scope } from '../../../../ui/page/Scope';
import type { Run, TileRow } from './TileRow';

const PITCH = 89;
const LAST = 7;
const SLIDE = 200;
const FLASH = 260;
const GLOW = -12;
const MIDDLE = { x: 42, y: 46 };
const flashes = [0, 1, 2];

/**
 * Places count from right to left: place 0 stands at x 623, place 7 at 0.
 */
const placeX = (place: number): number => PITCH * (LAST - place);

/** A page with the row of tiles. */
export interface BoardView {
  readonly box_tiles: Box;
  readonly [tile: `view_item_${number}`]: ViewOf<'component.XingGuangDaDaoT_BPGCUI'>;
  readonly [flash: `image_flash${number}`]: Image;
}

/** Shows one tile; those that count glow. */
export class StarFightRender {
  private readonly glow = new EffectSprite(EffectTable.EFFECT_AVENUE_ATTR_ITEM);
  private isGlowing = false;

  constructor(readonly view: ViewOf<'component.XingGuangDaDaoT_BPGCUI'>) {
    this.glow.blendMode = 'add';
    this.glow.position.set(GLOW, GLOW);
    view.box_eff.addChild(this.glow);
  }

  show(attribute: number, isTheme: boolean, isLinked: boolean): void {
    this.view.image_attr.skin = getAvenueSkinByAttrType(attribute);
    this.view.image_link.visible = isLinked;
    // Every redraw calls this for each tile; leaving early keeps a glow that is already playing
    // from starting again.
    if (isTheme === this.isGlowing) return;
    this.isGlowing = isTheme;
    if (isTheme) this.glow.play(true);
    else this.glow.clear();
  }

  clear(): void {
    tween.clearAll(this.view);
    this.glow.destroy();
  }
}

/** The row of tiles on a page. A finger that touches one clears its run at once. */
export class TileBoard {
  private readonly tiles: readonly StarFightRender[];

  constructor(
    scope: Scope<object>,
    private readonly view: BoardView,
    private readonly row: TileRow,
    /** Whether taps count, and what a run does. `from` tells where its tiles stood. */
    private readonly takesTaps: () => boolean,
    private readonly onRun: (run: Run, from: readonly number[]) => void,
  ) {
    // The index in this list must equal the tile's id, which press and draw rely on. That holds
    // for a row from which nothing has been cleared yet, where ids and places agree.
    this.tiles = row.tiles.map(({ id }) => new StarFightRender(view[`view_item_${id}`]));
    this.tiles.forEach((tile, id) => {
      scope.listen(tile.view, EngineEvent.MOUSE_DOWN, () => this.press(id));
    });
    scope.add(() => {
      for (const tile of this.tiles) tile.clear();
      for (const i of flashes) tween.clearAll(view[`image_flash${i}`]);
    });
    row.tiles.forEach(({ id }, place) => {
      this.tiles[id].view.x = placeX(place);
    });
    this.draw();
  }

  private press(id: number): void {
    if (!this.takesTaps()) return;
    // The id stays the same but the place changes with each run, so it is looked up at the time of
    // the press.
    const run = this.row.clear(this.row.tiles.findIndex((tile) => tile.id === id));
    // These are the places from before the clearing, so they still give the positions where the
    // tiles stood.
    const from = run.places.map(placeX);
    for (const i of from.keys()) this.flash(i, from[i]);
    this.draw();
    const entering = this.row.tiles.length - run.places.length;
    this.row.tiles.forEach((tile, place) => {
      const { view } = this.tiles[tile.id];
      // A quick second press may come during a slide; the old tween is stopped so that two don't
      // move the same tile.
      tween.clearAll(view);
      // Cleared tiles wait beyond the left edge in their order. After a run of three, the places
      // 5, 6 and 7 start at -89, -178 and -267 and slide to 178, 89 and 0.
      if (place >= entering) view.x = -PITCH * (place - entering + 1);
      tween.to(view, { x: placeX(place) }, SLIDE, 'sineOut');
    });
    this.onRun(run, from);
  }

  /** Lower places lie in front. */
  private draw(): void {
    const { row, tiles, view } = this;
    // Going down from the last place adds place 0 on top of the other tiles; the flashes follow,
    // above them all.
    for (let place = LAST; place >= 0; place--) {
      const { id, attribute } = row.tiles[place];
      tiles[id].show(attribute, attribute === row.theme, row.isLinked(place));
      view.box_tiles.addChild(tiles[id].view);
    }
    for (const i of flashes) view.box_tiles.addChild(view[`image_flash${i}`]);
  }

  /** Light where a tile was. */
  private flash(i: number, x: number): void {
    const light = this.view[`image_flash${i}`];
    // A light that is still fading from the previous run is stopped and reset before it is used
    // again.
    tween.clearAll(light);
    light.visible = true;
    light.position.set(x + MIDDLE.x, MIDDLE.y);
    light.alpha = 1;
    light.scaleBoth(0.6);
    tween.to(light, { alpha: 0, scaleX: 1.4, scaleY: 1.4 }, FLASH, 'sineOut', () => {
      light.visible = false;
    });
  }
}
