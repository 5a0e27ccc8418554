/*
 * Draws one record of the bag on view_tab1: title, cover and quality, then its markets. Each call
 * of show starts from the slot alone and passes every market it finds to showMarket, which takes
 * rank and share from the standings handed in. Neither slot nor standings are kept, so a change in
 * them appears only after another show.
 */
import { StringUtil } from '../../../../core/text/StringUtil';
import type { ViewOf } from '../../../../engine';
import { updateOverseaFire } from '../../../../ui/display/composites';
import { getArtistRateImg, getMusicLabelSkin } from '../../../../ui/display/pictures';
import { coverOf } from '../../../../ui/page/cells/RecordIcon';
import { AssetPath } from '../../../../ui/registry/AssetPath';
import { UIColor } from '../../../../ui/registry/UIColor';
import { recordTitle } from '../../recordTitle';
import { GoldCover } from '../GoldCover';
import type { MarketStandings } from '../MarketStandings';
import type { OverseaBagSlot } from '../OverseaBagSlot';
import type { OverseaMarket } from '../OverseaMarket';

const { ui } = AssetPath;
const sides = [1, 2] as const;
const MEDALS = 3;
const NAME_WIDTH = 16;
/** The number of a market's picture in this list. */
const pictures = [2, 4, 3, 1];

/** The pictures of a market: its size, and what it is known for. */
export const sizePicture = (market: OverseaMarket['temp']): string =>
  market ? `${ui}faxinghaiwai/tu_hs${market.scale - 1}.png` : '';
export const photoOf = (market: OverseaMarket['temp']): string =>
  market ? `${ui}faxinghaiwai/${market.photo}.png` : '';

/** A record of the bag, and the two markets that want it. */
export class RecordCard {
  private readonly gold: GoldCover;

  constructor(private readonly view: ViewOf<'FaXingHaiWaiUI'>['view_tab1']) {
    this.gold = new GoldCover(view.box_cp, -27, -31, 2);
  }

  show(slot: OverseaBagSlot, standings: MarketStandings): void {
    const { view } = this;
    const { cpTemp, cpName, isGold, marketInfoArr } = slot;
    view.label_name.innerHTML = recordTitle(cpName, NAME_WIDTH);
    this.gold.show(isGold);
    if (cpTemp) {
      view.image_cpIcon.skin = coverOf(cpTemp);
      // The rate picture is asked for one above the template's quality, so quality 2 takes picture
      // 3.
      view.image_quality.skin = getArtistRateImg(cpTemp.quality + 1);
      view.image_style.skin = getMusicLabelSkin(cpTemp.label[0]);
      view.label_desc.text = `详情：${cpTemp.tips}`;
    }
    // Sides count from 1 because the number is part of the view's field names, while marketInfoArr
    // counts from 0: side 2 reads entry 1 and fills box_market2. A side without a market is hidden
    // and its fields are left untouched.
    for (const side of sides) {
      const market = marketInfoArr[side - 1];
      view[`box_market${side}`].visible = !!market;
      if (market) this.showMarket(side, market, standings);
    }
  }

  clear(): void {
    this.gold.clear();
  }

  private showMarket(side: 1 | 2, market: OverseaMarket, standings: MarketStandings): void {
    const { view } = this;
    const { rank, share } = standings.of(market.id);
    const medal = view[`image_top${side}`];
    const income = view[`label_sy${side}`];
    // The share is a fraction and is rounded down, so 0.129 reads 12%.
    view[`label_zy${side}`].text = `市场占有：${Math.floor(100 * share)}%`;
    // Ids count from 1: market 1 reads pictures[0] and gets tu_hwq2, market 4 gets tu_hwq1.
    view[`image_marketIcon${side}`].skin = `${ui}faxinghaiwai/tu_hwq${pictures[market.id - 1]}.png`;
    view[`label_marketName${side}`].text = market.temp?.name ?? '';
    income.text = market.getSyStr();
    // White is written explicitly, or the colour of the market shown before would stay on the
    // label.
    income.color = market.getSyColor() ?? UIColor.COLOR_WHITE;
    medal.visible = rank <= MEDALS;
    if (medal.visible) medal.skin = StringUtil.substitute(`${ui}tongyong/tu_top{0}.png`, rank);
    view[`image_marketStyle${side}`].skin = getMusicLabelSkin(market.style);
    view[`image_marketSize${side}`].skin = sizePicture(market.temp);
    updateOverseaFire(view[`view_marketRq${side}`], market.fire);
  }
}
