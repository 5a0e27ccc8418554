/*
 * Announces the record and up to two markets open to it, while a box slides in from the left. The
 * button leads on to the publishing page for the same record. For that, setData keeps the record's
 * place, which go hands over.
 */
import { app } from '../../../../core/app';
import { HtmlUtil } from '../../../../core/text/HtmlUtil';
import { escapeMarkup, tween } from '../../../../engine';
import { TemplateStore } from '../../../../templates/TemplateStore';
import { HtmlTextHelper } from '../../../../ui/display/HtmlTextHelper';
import { coverOf } from '../../../../ui/page/cells/RecordIcon';
import { PageBase } from '../../../../ui/page/PageBase';
import { AssetPath } from '../../../../ui/registry/AssetPath';
import { PageId } from '../../../../ui/registry/PageId';
import { UIColor } from '../../../../ui/registry/UIColor';
import { photoOf } from '../publish/RecordCard';

const SLIDE = { from: -400, to: -171 };
const sides = [1, 2] as const;

/** Tells that a record could be sold abroad. */
export class OverseaEnterPage extends PageBase {
  override readonly viewName = 'FaXingHaiWai_QWUI';
  protected override _asset = [`${AssetPath.atlas_ui}faxinghaiwai.atlas`];
  private place = 0;

  setData(place: number, id: number, name: string, markets: readonly number[]): void {
    const { view } = this;
    const record = TemplateStore.getChangpianTempById(id);
    // The name is escaped before the colour is added, so signs in it show as text and only this
    // colour tag acts as markup.
    const title = HtmlUtil.addHtmlColor(`《${escapeMarkup(`${name}`)}》`, UIColor.COLOR_ORANGE);
    this.place = place;
    if (record) view.image_head.skin = coverOf(record);
    HtmlTextHelper.setHtmlText(
      view.label_tips,
      `由于您的唱片${title}口碑爆棚，我们的员工为唱片打通了海外市场。`,
    );
    for (const side of sides) {
      const market = TemplateStore.getHwfx_marketTempById(markets[side - 1]);
      // With one market or an unknown id, that side is skipped and keeps what its view already
      // holds.
      if (!market) continue;
      view[`image_market${side}`].skin = photoOf(market);
      view[`label_market${side}`].text = market.name;
    }
  }

  protected override onOpen(): void {
    const { box_cp, btn_qw } = this.view;
    this.scope.tap(btn_qw, this.go);
    box_cp.x = SLIDE.from;
    // The box waits 200 ms off to the left, then takes 250 ms to reach its place.
    tween.to(box_cp, { x: SLIDE.to }, 250, 'sineOut', undefined, 200);
  }

  protected override onClose(): void {
    // Closing within that time would otherwise leave the tween moving a box of a closed page.
    tween.clearAll(this.view.box_cp);
  }

  private go(): void {
    const { place } = this;
    app.uiRoot.general.open(PageId.OVERSEA_PUBLISH, (page) => page.setBagIndex(place));
    this.close();
  }
}
