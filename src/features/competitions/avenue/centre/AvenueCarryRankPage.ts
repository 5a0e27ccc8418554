/*
 * Lists the score bands with their awards, marks the one that holds today's score and scrolls to
 * it. The page looks up the place once for its heading and the scrolling, while each row applies
 * the same holds test for its own mark.
 */
import { app } from '../../../../core/app';
import { ItemViewBase } from '../../../../ui/page/ItemViewBase';
import { PageBase } from '../../../../ui/page/PageBase';
import { AssetPath } from '../../../../ui/registry/AssetPath';
import { written } from './AvenueCarryResultPage';
import { type Band, bandsOf, holds } from './bands';

const CELLS = 4;
const SCROLL = { delay: 200, time: 300 };
const LABEL = '分段区间';
/**
 * A function rather than a value, so that rows read the current score whenever they are filled.
 */
const score = () => app.player.GetTodayCWeiScore();

/** The scores that bring the same. */
export class CarryBandRow extends ItemViewBase {
  override readonly viewName = 'component.XingGuangDaDaoT_JLYLUI';

  protected override onCreate(): void {
    this.initGridView('view_item{0}', 0, CELLS);
  }

  override set dataSource(band: Band | null) {
    // A row without a band keeps what it shows.
    if (!band) return;
    this.view.txt_range.text = written(LABEL, band);
    this.view.image_sel.visible = holds(band, score());
    this.updateGridView(band.award);
  }
}

/** What each score brings. */
export class AvenueCarryRankPage extends PageBase {
  override readonly viewName = 'XingGuangDaDao_JLYLUI';
  protected override _asset = [`${AssetPath.atlas_ui}xingguangdadao.atlas`];

  protected override onOpen(): void {
    const { view, scope } = this;
    const bands = bandsOf();
    // findIndex gives -1 when no band holds the score; the list then starts at the first band,
    // whose range also becomes the heading.
    const place = Math.max(
      bands.findIndex((band) => holds(band, score())),
      0,
    );
    view.image_non.visible = score() === 0;
    view.image_score.visible = score() > 0;
    view.txt_range.text = bands[place] ? written(LABEL, bands[place]) : '';
    view.list.itemRender = CarryBandRow;
    view.list.array = bands;
    scope.play([[SCROLL.delay, () => view.list.tweenTo(place, SCROLL.time)]]);
  }
}
