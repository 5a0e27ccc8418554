/*
 * Presents the artist whom a beaten celebrity opens up, with figure, quality, introduction and
 * music labels. setData() brings the number of the celebrity, and onOpen() follows it through
 * mxgl_open of his row to the artist.
 */
import { TemplateStore } from '../../../templates/TemplateStore';
import { getArtistRateImg, getMusicLabelSkin } from '../../../ui/display/pictures';
import { ArtistFigure } from '../../../ui/effects/ArtistFigure';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';

const FIGURE = 0.8;

/** The strategy game can be about another artist, as somebody famous has been beaten. */
export class PveChallengeCgjsPage extends PageBase {
  override readonly viewName = 'MingRenTiaoZhan_CGJSUI';
  protected override _asset = [`${AssetPath.atlas_ui}mingrentiaozhan.atlas`];
  private celebrity = 0;

  setData(celebrity: number): void {
    this.celebrity = celebrity;
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    // A missing row counts as 0, the same as a celebrity who opens nobody. If no artist is found,
    // the animation still plays but the info box stays hidden.
    const target = TemplateStore.getMrtzTempById(this.celebrity)?.mxgl_open ?? 0;
    const artist = TemplateStore.getArtistTempById(target);
    view.ani1.play(0, false);
    view.box_info.visible = !!artist;
    if (!artist) return;
    const figure = view.image_ava.addChild(new ArtistFigure());
    figure.loadSkeleton(artist.id, 0, 0, false, ArtistFigure.STAND, false, '', FIGURE);
    scope.add(() => figure.clear());
    view.image_quality.skin = getArtistRateImg(artist.quality);
    view.txt_name.text = artist.name;
    view.txt_introduce.text = artist.introduce;
    // Two labels are filled from the start of `best`; an artist with one genre leaves the second
    // hidden.
    for (const [i, label] of [view.image_label0, view.image_label1].entries()) {
      const genre = artist.best[i];
      label.visible = !!genre;
      if (genre) label.skin = getMusicLabelSkin(genre);
    }
  }
}
