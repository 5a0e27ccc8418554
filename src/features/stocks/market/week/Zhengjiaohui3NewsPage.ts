import { app } from '../../../../core/app';
import { MathUtil } from '../../../../core/math/MathUtil';
import { tween } from '../../../../engine';
import { TemplateStore } from '../../../../templates/TemplateStore';
import { PageBase } from '../../../../ui/page/PageBase';
import { AssetPath } from '../../../../ui/registry/AssetPath';
import type { StockNewsRecord } from '../../records';
import { readNews } from '../rules';
import { showSectors } from '../showSectors';

const TIPS = 276;
/** Where a tip begins, how far beyond the edge it ends, and the milliseconds that a pixel takes. */
const [START, BEYOND, PACE] = [500, 50, 30];

/** The news of the stock market, the latest first. */
export class Zhengjiaohui3NewsPage extends PageBase {
  override readonly viewName = 'ZhengJiaoHui3_XWHKUI';
  protected override _asset = [`${AssetPath.atlas_ui}zhengjiaohui3.atlas`];
  private news: readonly StockNewsRecord[] = [];
  private index = 0;
  private tips: readonly string[] = [];
  private tip = -1;

  protected override onOpen(): void {
    const { view, scope } = this;
    // The records themselves are filled anew while the player reads.
    this.news = app.zhengjiaohuiMgr.allStockNews.map((news) => ({ ...news }));
    if (this.news.length === 0) {
      this.close();
      return;
    }
    this.index = this.news.length - 1;
    scope.tap(view.btn_pre, () => this.turn(-1));
    scope.tap(view.btn_next, () => this.turn(1));
    scope.add(() => tween.clearAll(view.label_tip));
    this.tips = (TemplateStore.getPhb_goodTempById(TIPS)?.word ?? '').split('|');
    this.showNews();
    this.showTip();
  }

  private turn(step: number): void {
    this.index = Math.max(0, Math.min(this.index + step, this.news.length - 1));
    this.showNews();
  }

  private showNews(): void {
    const { view, news, index } = this;
    const { isPublished, text, time, sectors } = readNews(news[index], app.now);
    view.btn_pre.visible = index > 0;
    view.btn_next.visible = index < news.length - 1;
    view.box_notice.visible = !isPublished;
    view.box_news.visible = isPublished;
    view.box_block.visible = sectors.length > 0;
    showSectors(view, sectors);
    const box = isPublished ? view.box_news : view.box_notice;
    box.label_desc.text = isPublished ? text : `预告：${text}`;
    box.label_time.text = `${isPublished ? '影响时间至' : '预计发布时间'}  ${time}`;
  }

  /** One tip after the other runs along the foot of the page, never the same twice unless it is the only one. */
  private showTip(): void {
    const { label_tip } = this.view;
    const { tips } = this;
    this.tip = tips.length > 1 ? MathUtil.randomRangeNum(0, tips.length, this.tip)! : 0;
    label_tip.text = tips[this.tip];
    label_tip.x = START;
    const way = label_tip.textWidth + BEYOND;
    tween.to(label_tip, { x: -way }, PACE * way, 'linear', () => this.showTip());
  }
}
