import { app } from '../../../core/base/app';
import { MathUtil } from '../../../core/base/math/MathUtil';
import { StringUtil } from '../../../core/base/text/StringUtil';
import { EngineEvent } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { PageBase } from '../../../ui/page/PageBase';
import { UIColor } from '../../../ui/registry/UIColor';
import { ItemMgr } from '../../items/ItemMgr';
import type { StarData } from '../StarData';

const MAX_LETTERS = 6;

/** Gives an artist another name, the first time for nothing. */
export class StarChangeNamePage extends PageBase {
  override readonly viewName = 'T_GMUI';
  private star!: StarData;
  private isPaid = false;
  private price = 0;
  private oldName = '';
  private names: readonly string[] = [];
  private picked = -1;

  setData(star: StarData): void {
    this.star = star;
    this.isPaid = app.starMgr.IsStarFirstName(star.index);
    this.price = TemplateStore.getConfigTempById(1)?.re_starname_cost[1] ?? 0;
    this.names = `${star.starTemp?.random_name || ''}`.split('|').filter(Boolean);
    this.oldName = star.starAllName;
    this.view.lb_content.text = this.oldName;
    this.showPrice();
  }

  protected override onOpen(): void {
    const { scope, view } = this;
    const { lb_content } = view;
    lb_content.maxChars = MAX_LETTERS;
    view.label_type.text = '艺人\n改名';
    scope.tap(view.btn_sure, this.rename);
    scope.tap(view.btn_romdon, this.pickName);
    scope.result('OPRATE_STAR_NAME_FUCK_PINGBI', ({ sentence }) => this.refuse(sentence));
    scope.listen(lb_content, EngineEvent.FOCUS, this.onFocus);
    scope.listen(lb_content, EngineEvent.BLUR, this.onBlur);
    scope.listen(this.star, EngineEvent.CHANGE, this.onChange);
    scope.watch(app.objectMgr.mainPlayerData, 'Diamond', this.showPrice);
  }

  private showPrice(): void {
    const { txt_num, img_zuanshi } = this.view;
    const isEnough = !this.isPaid || app.objectMgr.mainPlayerData.GetDiamond() >= this.price;
    img_zuanshi.visible = this.isPaid;
    txt_num.text = this.isPaid ? `${this.price}` : '本次免费';
    txt_num.color = isEnough ? UIColor.COLOR_WHITE : UIColor.COLOR_RED;
  }

  private onFocus(): void {
    const { lb_content } = this.view;
    if (lb_content.text === this.oldName) lb_content.text = '';
  }

  private onBlur(): void {
    const { lb_content } = this.view;
    if (!lb_content.text) lb_content.text = this.oldName;
  }

  private rename(): void {
    const { text } = this.view.lb_content;
    if (this.isPaid && !app.itemMgr.checkItemCount([ItemMgr.ITEM_DIAMOND, this.price])) return;
    if (StringUtil.isEmpty(text)) app.showTip('名字不能为空');
    else if (text === this.star.starAllName) app.showTip('名字与原来一样哦');
    else this.send(text);
  }

  private send(text: string): void {
    let name: string;
    try {
      name = decodeURIComponent(text);
    } catch {
      this.refuse('文字中含非法字符，请重新输入~');
      return;
    }
    if (app.starMgr.checkNickName(name)) app.network.call_star_name(name, this.star.starId);
    else app.showTip('名称只能为汉字、字母或数字哦~');
  }

  private refuse(tip: string): void {
    app.showTip(tip);
    this.view.lb_content.text = '';
  }

  /** Another name than the last one; a single name stays. */
  private pickName(): void {
    const next = MathUtil.randomRangeNum(0, this.names.length - 1, this.picked);
    if (next === undefined) return;
    this.picked = next;
    this.view.lb_content.text = this.names[next];
  }

  /** Much else about the artist may change meanwhile. */
  private onChange(): void {
    if (this.star.starAllName === this.oldName) return;
    app.showTip('修改成功');
    this.close();
  }
}
