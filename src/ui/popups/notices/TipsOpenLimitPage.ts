import { app } from '../../../core/app';
import { HtmlUtil } from '../../../core/text/HtmlUtil';
import { StringUtil } from '../../../core/text/StringUtil';
import { tween } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getJiequName } from '../../display/texts';
import { PageBase } from '../../page/PageBase';
import { AssetPath } from '../../registry/AssetPath';
import { PageId } from '../../registry/PageId';
import { UIColor } from '../../registry/UIColor';
import { openRecharge } from '../../root/openPage';

/** So many VIP points come with a yuan. */
const POINTS_PER_YUAN = 10;
const cards = ['', '超值月卡', '至尊月卡'];

const orange = (text: string) => HtmlUtil.addHtmlColor(text, UIColor.COLOR_ORANGE);

/** Tells which VIP level or month card opens something, and leads to where the player gets it. */
export class TipsOpenLimitPage extends PageBase {
  override readonly viewName = 'Tips_KJGNUI';
  protected override _asset = [`${AssetPath.atlas_ui}tongyong.atlas`];
  private card = 0;

  /** A month card counts before a VIP level. A district opens the same, 0 for none. */
  setData(vip: number, district = 0, card = 0): void {
    const { label_desc0, label_desc1, btn_1 } = this.view;
    const name = cards[card];
    const place = getJiequName(district);
    this.card = card;
    label_desc1.visible = district !== 0;
    if (name) {
      label_desc0.innerHTML = `拥有${orange(name)}即可使用该功能`;
      label_desc1.text = `获得${name}或达到${place}开启该功能`;
      btn_1.label = '购 买';
    } else {
      label_desc0.innerHTML = StringUtil.substitute(
        '只要再投资{0}就可升至{1},<br>即可使用该功能',
        orange(`${missingYuan(vip)}元`),
        orange(`VIP${vip}`),
      );
      label_desc1.text = `达到VIP${vip}或${place}开启该功能`;
    }
  }

  protected override onOpen(): void {
    const { btn_1, box_tip } = this.view;
    this.scope.tap(btn_1, this.go);
    box_tip.scaleBoth(0);
    tween.to(box_tip, { scaleX: 1, scaleY: 1 }, 300, 'backOut', undefined, 500);
  }

  private go(): void {
    const { general } = app.uiRoot;
    if (this.card) general.open(PageId.ACTIVITY_YK_PAGE);
    else openRecharge();
    this.close();
  }
}

/** What the player has to pay until he reaches a level. */
function missingYuan(vip: number): number {
  const needed = TemplateStore.getVipTempById(vip - 1)?.vip_integra ?? 0;
  return Math.max(Math.ceil((needed - app.player.GetVipJiFen()) / POINTS_PER_YUAN), 0);
}
