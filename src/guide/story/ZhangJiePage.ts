/*
 * Builds an empty view of the design size, puts an animated figure with the chapter's two pictures
 * on it, and closes by timer. The chapter has to be set before the page opens, as onOpen reads it
 * for the names of the pictures.
 */
import { DESIGN_HEIGHT, DESIGN_WIDTH } from '../../core/design';
import { timer, View } from '../../engine';
import { ArtistFigure } from '../../ui/effects/ArtistFigure';
import { PageBase } from '../../ui/page/PageBase';
import { AssetPath } from '../../ui/registry/AssetPath';

const SHOWN = 3050;
/** Nobody can close the banner: it goes, whatever becomes of its pictures. */
const LONGEST = 6000;

/**
 * For 'tu_zj' and chapter 1 the path ends in juqing/tu_zj1.png.
 */
const juqing = (name: string, chapter: number) => `${AssetPath.ui}juqing/${name}${chapter}.png`;

/** The banner of a new chapter of the story. It closes by itself. */
export class ZhangJiePage extends PageBase {
  protected override _asset = [`${AssetPath.atlas_ui}juqing.atlas`];
  protected override _isPlayOCSound = false;

  private chapter = 1;

  setData(chapter = 1): void {
    this.chapter = chapter;
  }

  protected override createView(): View {
    const view = new View();
    view.setSize(DESIGN_WIDTH, DESIGN_HEIGHT);
    return view;
  }

  protected override onOpen(): void {
    timer.once(LONGEST, this, this.close);
    const banner = this.view.addChild(new ArtistFigure());
    // The time counts from the callback of loadSkeleton, not from opening: a callback after 1000
    // ms closes the page at 4050 ms.
    const isBuilt = () => timer.once(SHOWN, this, this.close);
    banner.loadSkeleton(0, 352, 667, false, ArtistFigure.POSE, false, 'DiJiZhang', 1, false, 1, isBuilt);
    banner.huanzhuang('images/title', juqing('tu_zj', this.chapter));
    banner.huanzhuang('images/6', juqing('tu_bt', this.chapter));
  }
}
