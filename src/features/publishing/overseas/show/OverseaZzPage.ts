/*
 * Shows the record beside its market for one second and closes by itself. OverseaShowPage opens it
 * before its steps when the market is hot enough.
 */
import { timer } from '../../../../engine';
import type { Row } from '../../../../templates/rows';
import { coverOf } from '../../../../ui/page/cells/RecordIcon';
import { PageBase } from '../../../../ui/page/PageBase';
import { AssetPath } from '../../../../ui/registry/AssetPath';
import { recordTitle } from '../../recordTitle';
import type { OverseaMarket } from '../OverseaMarket';
import { photoOf } from '../publish/RecordCard';

const SHOWN = 1000;
const NAME_WIDTH = 20;

/** Tells for a moment that a market waits for the record. */
export class OverseaZzPage extends PageBase {
  override readonly viewName = 'FaXingHaiWai_ZZUI';
  protected override _asset = [`${AssetPath.atlas_ui}faxinghaiwai.atlas`];

  setData(record: Row<'tb_changpian'>, name: string, market: OverseaMarket): void {
    const { image_cpIcon, label_cpName, image_market } = this.view;
    image_cpIcon.skin = coverOf(record);
    // The title arrives already escaped from recordTitle, which allows only a leading colour, so
    // markup in a player's name stays text.
    label_cpName.innerHTML = recordTitle(name, NAME_WIDTH);
    image_market.skin = photoOf(market.temp);
  }

  protected override onOpen(): void {
    timer.once(SHOWN, this, this.close);
  }
}
