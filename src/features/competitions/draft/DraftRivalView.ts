/*
 * Puts one rival on a stage of the draft window and takes him off again. show writes the texts,
 * chooses between a dressed figure and a plain picture, and fades the parts in; clear undoes all
 * of that, so the same stage can take the next rival. destroy goes through clear first and then
 * gives up the figure and the flash.
 */
import { EffectTable } from '../../../core/assets/EffectTable';
import { TextHelper } from '../../../core/text/TextHelper';
import { tween, type ViewOf } from '../../../engine';
import { setPlayerAva } from '../../../ui/display/composites';
import { getChengHaoSkin } from '../../../ui/display/pictures';
import { ArtistFigure } from '../../../ui/effects/ArtistFigure';
import { EffectSprite } from '../../../ui/effects/EffectSprite';
import { AssetPath } from '../../../ui/registry/AssetPath';

/** Somebody to challenge, as the server tells of him. */
export interface DraftRival {
  /** Empty for whoever is no player. */
  readonly own_guid?: string;
  readonly own_name: string;
  /**
   * Missing or 0 hides the title picture.
   */
  readonly own_titles?: number;
  /** 1 for a man. */
  readonly own_sex: number;
  /**
   * Missing or 0 means no figure: a plain picture chosen by sex appears with the flash.
   */
  readonly own_body?: number;
  readonly own_head: string;
  readonly rank: number;
  readonly force: number;
  readonly buff_count?: number;
  readonly star_list: readonly { readonly id: number; readonly stars: number }[];
}

const FIGURE = { x: 90, y: 256 };
const ENTRANCE = { x: 140, y: 250 };
const FADE = 250;

/** One of the rivals on his stage. */
export class DraftRivalView {
  private readonly figure = new ArtistFigure();
  private entrance: EffectSprite | undefined;

  constructor(private readonly view: ViewOf<'JingJiChangUI'>['view_player0']) {}

  clear(): void {
    const { view, figure } = this;
    figure.clear();
    figure.removeSelf();
    this.entrance?.clear();
    // A fade that is still running would go on changing the part after the stage has been emptied.
    for (const part of this.fading) tween.clearAll(part);
    for (const label of [view.label_name, view.label_rank, view.label_force]) label.text = '';
    view.image_ava.skin = '';
    view.image_ch.visible = false;
  }

  destroy(): void {
    this.clear();
    this.figure.destroy();
    this.entrance?.destroy();
  }

  /**
   * show and clear share this list, so whatever is faded in there also has its tween stopped here.
   */
  private get fading() {
    const { label_name, label_rank, label_force, image_ava } = this.view;
    return [label_name, label_rank, label_force, image_ava];
  }

  show({ own_name, own_titles = 0, own_sex, own_body, rank, force }: DraftRival): void {
    const { view, figure } = this;
    view.label_name.text = TextHelper.getPlayerName(own_name);
    view.label_rank.text = `排名：${rank}`;
    // The strength can have a fraction: 1000.5 is cut to 1000 before it is formatted.
    view.label_force.text = `能力：${TextHelper.sampleNum(Math.floor(force))}`;
    view.image_ch.visible = own_titles > 0;
    if (own_titles > 0) view.image_ch.skin = getChengHaoSkin(own_titles);
    if (own_body) setPlayerAva(view.image_ava, figure, own_body, FIGURE.x, FIGURE.y);
    else {
      // The figure of the rival before may still be standing here, so it goes before the plain
      // picture comes.
      figure.clear();
      view.image_ava.skin = `${AssetPath.icon}lead_${own_sex === 1 ? 1 : 2}.png`;
      this.enter();
    }
    for (const part of this.fading) {
      // Starts from invisible each time, or a part that is already shown would have nothing to
      // fade.
      part.alpha = 0;
      tween.to(part, { alpha: 1 }, FADE);
    }
  }

  /** Whoever has no figure comes with a flash. */
  private enter(): void {
    // Created for the first rival without a figure and then reused; a stage that never meets one
    // creates none.
    this.entrance ??= new EffectSprite(EffectTable.EFFECT_SHANGZHEN, true);
    this.entrance.blendMode = 'add';
    this.entrance.position.set(ENTRANCE.x, ENTRANCE.y);
    this.view.addChild(this.entrance);
    this.entrance.play();
  }
}
