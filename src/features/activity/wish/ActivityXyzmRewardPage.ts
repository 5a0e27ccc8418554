/*
 * Shows how likely each prize is for the artist the player wishes for now. The page reads that
 * artist once, on opening, leaves out the prizes that cannot come at his quality, and hands the
 * rest as plain Chance data to the rows, which only draw it. A wish changed later shows when the
 * page is opened again.
 */
import { app } from '../../../core/app';
import { TemplateStore } from '../../../templates/TemplateStore';
import { ItemTipGrid } from '../../../ui/page/cells/ItemTipGrid';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { chanceOf, prizeFor } from './prizes';

interface Chance {
  readonly reward: readonly [item: number, count: number];
  /** In per cent. */
  readonly rate: string;
}

/** What a wish can bring, and how often. */
export class ActivityXyzmRewardPage extends PageBase {
  override readonly viewName = 'activity.XinYuanZhaoMu_ZMGLYLUI';
  protected override _asset = [`${AssetPath.atlas_ui}xinyuanzhaomu.atlas`];

  protected override onOpen(): void {
    const { list } = this.view;
    const artist = TemplateStore.getArtistTempById(app.player.GetZDZMStarId());
    list.itemRender = WishRateRow;
    // Without an artist for the id the list stays empty. Chances are counted in a thousand draws,
    // so dividing by 10 gives per cent: 10 becomes 1.00.
    list.array = artist
      ? TemplateStore.data.tb_zdzm
          .filter((prize) => chanceOf(prize, artist.quality) > 0)
          .map(
            (prize): Chance => ({
              reward: prizeFor(prize, artist),
              rate: (chanceOf(prize, artist.quality) / 10).toFixed(2),
            }),
          )
      : [];
  }
}

export class WishRateRow extends ItemViewBase {
  override readonly viewName = 'activity.activity_c.XinYuanZhaoMuT_ZMGLYLUI';
  private cell!: ItemTipGrid;

  protected override onCreate(): void {
    const cell = new ItemTipGrid(this.view.item);
    this.cell = cell;
    this.scope.add(() => cell.destroy());
  }

  override set dataSource(chance: Chance | null) {
    // Null leaves the cell and the rate as they were.
    if (!chance) return;
    const { view } = this;
    this.cell.setData(...chance.reward);
    view.lab_rate.text = `${chance.rate}%`;
  }
}
