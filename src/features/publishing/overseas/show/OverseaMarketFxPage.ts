/*
 * Shows the player's place, sales and share in one market after a release, with a pie of the three
 * best and everybody else. divideMarket does the reckoning; setData writes its result into the
 * labels and hands it to drawShares for the sectors. Opening and closing concern only the growing
 * box.
 */
import { app } from '../../../../core/app';
import { TextHelper } from '../../../../core/text/TextHelper';
import { tween } from '../../../../engine';
import { TemplateStore } from '../../../../templates/TemplateStore';
import { PageBase } from '../../../../ui/page/PageBase';
import { AssetPath } from '../../../../ui/registry/AssetPath';
import { UIColor } from '../../../../ui/registry/UIColor';
import type { Seller } from '../MarketStandings';
import { divideMarket, type MarketShare } from './marketShare';

const sectors = [1, 2, 3, 4] as const;
const colors = ['#ff6d9c', '#ffb636', '#4fc46a', '#6f8ce8'];
const REST = 4;
/**
 * Angles count from the right-hand side in degrees, so -90 starts the pie at the top.
 */
const TOP = -90;
const RADIUS = 180;
/** Sectors overlap a little, so that no line shows between them. */
const OVERLAP = 0.5;
const NAME_WIDTH = 5;

/**
 * One decimal place: 0.1234 becomes 12.3.
 */
const percent = (part: number) => (100 * part).toFixed(1);

/** The player's part of a market after a release. */
export class OverseaMarketFxPage extends PageBase {
  override readonly viewName = 'FaXingHaiWai_SCFXUI';
  protected override _asset = [`${AssetPath.atlas_ui}faxinghaiwai.atlas`];
  protected override _isClick_black = true;
  protected override _isTweenOpen = false;

  /** `previous` is what the player had sold there before. */
  setData(sellers: readonly Seller[], added: number, market: number, previous: number): void {
    const { view } = this;
    const player = app.player;
    const own = { guid: player.getGuid(), name: player.GetName(), head: player.GetHead() };
    const share = divideMarket(sellers, added, previous, own);
    const { before, after, total, gap, ownShare } = share;
    view.label_market.text = TemplateStore.getHwfx_marketTempById(market)?.name ?? '';
    view.label_rank.text = after ? `第${after}名` : '未上榜';
    view.image_new.visible = after !== before;
    view.label_sale.text = TextHelper.sampleNum(total);
    // The first has nobody ahead and a gap of 0, so the gap is hidden. For 50, 30, 20 and a player
    // going from 10 to 25, the place is 3 and the gap 5.
    view.label_diffTips.visible = view.label_diff.visible = after !== 1;
    view.label_diff.text = TextHelper.sampleNum(gap);
    view.label_myRank.text = after || '未上榜';
    view.label_mySale.text = `当前市场占比：${percent(ownShare)}%`;
    this.drawShares(share);
  }

  protected override onOpen(): void {
    const { box_condition } = this.view;
    box_condition.scaleBoth(0);
    tween.to(box_condition, { scaleX: 1, scaleY: 1 }, 250, 'sineOut', undefined, 200);
  }

  protected override onClose(): void {
    tween.clearAll(this.view.box_condition);
  }

  private drawShares({ sellers, shares, after }: MarketShare): void {
    const { view } = this;
    let from = TOP;
    for (const i of sectors) {
      const part = shares[i - 1];
      const { graphics } = view[`sprite_mask${i}`];
      const label = view[`label_name${i}`];
      const name =
        i === REST ? '总占比' : TextHelper.getPlayerName(sellers[i - 1]?.name ?? '', false, NAME_WIDTH);
      // A sector drawn by an earlier call must go even if the new part is 0.
      graphics.clear();
      // Without this check the overlap alone would paint a sliver of half a degree for nobody.
      if (part > 0)
        graphics.drawPie(RADIUS, RADIUS, RADIUS, from, from + 360 * part + OVERLAP, colors[i - 1]);
      // The overlap is not carried on, or it would add up. A first part of 0.25 is drawn from -90
      // to 0.5, and the next starts at 0.
      from += 360 * part;
      label.visible = part > 0;
      label.text = `${name}：${percent(part)}%`;
      label.color = i === after ? UIColor.COLOR_ORANGE : UIColor.COLOR_WHITE;
    }
  }
}
