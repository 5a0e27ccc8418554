/*
 * Shows the results of a series of robberies as a list that slides in. setData only stores the
 * results and onOpen draws them, so they must be set before the page opens.
 */
import { PageBase } from '../../../ui/page/PageBase';
import { slideInCells } from '../../../ui/page/services/slideInCells';
import { AssetPath } from '../../../ui/registry/AssetPath';
import type { RobResult } from '../GequMgr';
import { FiveRobResultRow } from './FiveRobResultRow';
import { robsLeftText } from './robs';

/** What five robberies in a row have brought. */
export class GequCreateFiverobResultPage extends PageBase {
  override readonly viewName = 'GeQuChuangZuo_ZDJGUI';
  protected override _asset = [`${AssetPath.atlas_ui}gequchuangzuo.atlas`];
  private results: readonly RobResult[] = [];

  setData(results: readonly RobResult[]): void {
    this.results = results;
  }

  protected override onOpen(): void {
    const { list, label_tip } = this.view;
    label_tip.text = robsLeftText();
    list.itemRender = FiveRobResultRow;
    list.array = this.results;
    // slideInCells returns the function that ends the slide; the scope takes charge of it.
    this.scope.add(slideInCells(list, 150, 80));
  }
}
