/*
 * Fills a card with a brand and the artist who stands for it. The constructor puts one figure into
 * the view's box, and setData reuses it for whichever brand comes next, so a card can be filled
 * repeatedly. clear empties the figure.
 */
import type { Box, Image, Label, View } from '../../engine';
import { TemplateStore } from '../../templates/TemplateStore';
import { getArtistRateImg } from '../../ui/display/pictures';
import { ArtistFigure } from '../../ui/effects/ArtistFigure';
import { AssetPath } from '../../ui/registry/AssetPath';
import type { BrandInfo } from './endorsements';

type CardView = View & {
  box_figure: Box;
  image_brand: Image;
  image_quality: Image;
  image_bg: Image;
  txt_star: Label;
  txt_brand: Label;
  txt_title: Label;
  txt_rating: Label;
};

const folder = `${AssetPath.ui}shangwubu/`;
const SCALE = 0.8;

/** A brand with the artist who stands for it. */
export class BrandCard {
  private readonly figure = new ArtistFigure();

  constructor(private readonly view: CardView) {
    view.box_figure.addChild(this.figure);
  }

  setData({ id, name, title, star_id }: BrandInfo): void {
    const { view, figure } = this;
    // A brand without a row gets quality 0 and no picture.
    const { quality = 0, icon = '' } = TemplateStore.getBusiness_wordTempById(id) ?? {};
    const artist = TemplateStore.getArtistTempById(star_id);
    // Half the width and the full height place the figure at the middle of the box's lower edge.
    const { width, height } = view.box_figure;
    // Somebody who stands there already stays as he is.
    figure.loadSkeleton(star_id, width / 2, height, false, ArtistFigure.STAND, false, '', SCALE);
    view.txt_star.text = artist?.name ?? '';
    view.txt_brand.text = name;
    view.txt_title.text = title;
    // The rating depends on both qualities, and an unknown artist counts as 0.
    view.txt_rating.text = TemplateStore.getPingjiTempSort(quality, artist?.quality ?? 0)?.pingji ?? '';
    // An empty icon stays empty instead of becoming a path without a file name.
    view.image_brand.skin = icon && `${folder}${icon}.png`;
    view.image_quality.skin = getArtistRateImg(quality);
    view.image_bg.skin = `${folder}tu_pz${quality}.png`;
  }

  clear(): void {
    this.figure.clear();
  }
}
