import { app } from '../../core/app';
import { MathUtil } from '../../core/math/MathUtil';
import { decoded } from '../../core/text/decoded';
import { TextHelper } from '../../core/text/TextHelper';
import { EngineEvent } from '../../engine';
import type { OprateName } from '../../net/protocol/OprateCode';
import { TemplateStore } from '../../templates/TemplateStore';
import { PageBase } from '../page/PageBase';
import { AssetPath } from '../registry/AssetPath';
import { UIColor } from '../registry/UIColor';

export const renameTexts = {
  free: '本次免费',
  empty: '名字不能为空',
  same: '名字与原来一样哦',
  illegal: '文字中含非法字符，请重新输入~',
  letters: '名称只能为汉字、字母或数字哦~',
  /** In place of the server's own sentence. */
  refused: '',
  done: '改名成功',
};
type RenameTexts = typeof renameTexts;

/** Gives somebody or something another name, usually the first time for nothing. */
export abstract class RenamePageBase extends PageBase {
  override readonly viewName = 'T_GMUI';
  /** What is renamed, in two lines. */
  protected abstract readonly kind: string;
  /** The result of a name that the server refuses. */
  protected abstract readonly refusal: OprateName;
  protected readonly texts: RenameTexts = renameTexts;
  protected readonly affordableColor: string = UIColor.COLOR_WHITE;
  protected readonly maxLetters: number = 6;
  /** Whether the player begins anew after a refusal, or with the old name. */
  protected readonly isCleared: boolean = false;
  /** Stands in an empty field where the player does not begin with the old name. */
  protected readonly hint: string = '';
  private readonly renaming = this.scope.asking<string>();
  private firstText = '';

  protected abstract get currentName(): string;
  /** As [item, count], empty when it is free. */
  protected abstract get price(): readonly number[];
  /** Names that the dice offers. */
  protected abstract get proposals(): readonly string[];
  protected abstract send(name: string): void;

  protected override onOpen(): void {
    const { scope, view } = this;
    const { lb_content } = view;
    this.firstText = this.hint ? '' : this.currentName;
    lb_content.maxChars = this.maxLetters;
    lb_content.prompt = this.hint;
    lb_content.text = this.firstText;
    view.label_type.text = this.kind;
    scope.tap(view.btn_sure, this.rename);
    scope.tap(view.btn_romdon, this.propose);
    scope.result(this.refusal, ({ sentence }) => this.refuse(this.texts.refused || sentence));
    scope.listen(lb_content, EngineEvent.FOCUS, this.onFocus);
    scope.listen(lb_content, EngineEvent.BLUR, this.onBlur);
    scope.listen(app.itemMgr, EngineEvent.CHANGE, this.showPrice);
    scope.watch(app.player, 'Diamond', this.showPrice);
    this.showPrice();
  }

  /** Something about the named one has changed, maybe its name. */
  protected onChange(): void {
    this.showPrice();
    if (!this.renaming.answered((name) => name === this.currentName)) return;
    app.showTip(this.texts.done);
    this.close();
  }

  protected showPrice(): void {
    const { txt_num, img_zuanshi } = this.view;
    const [item, count] = this.price;
    const isEnough = !item || app.itemMgr.getMaterialCount(item) >= count;
    img_zuanshi.visible = !!item;
    if (item) img_zuanshi.skin = `${AssetPath.icon}${TemplateStore.getItemTempById(item)?.icon ?? ''}.png`;
    txt_num.text = item ? TextHelper.sampleNum(count) : this.texts.free;
    txt_num.color = isEnough ? this.affordableColor : UIColor.COLOR_RED;
  }

  private onFocus(): void {
    const { lb_content } = this.view;
    if (lb_content.text === this.firstText) lb_content.text = '';
  }

  private onBlur(): void {
    const { lb_content } = this.view;
    if (!lb_content.text) lb_content.text = this.firstText;
  }

  private rename(): void {
    const { price, texts } = this;
    const text = this.view.lb_content.text.trim();
    if (price.length > 0 && !app.itemMgr.checkItemCount(price)) return;
    const name = decoded(text);
    if (!text) app.showTip(texts.empty);
    else if (text === this.currentName) app.showTip(texts.same);
    else if (name === undefined) this.refuse(texts.illegal);
    else if (!app.starMgr.checkNickName(name)) app.showTip(texts.letters);
    else this.renaming.ask(name, () => this.send(name));
  }

  protected refuse(tip: string): void {
    this.renaming.answered();
    if (tip) app.showTip(tip);
    this.view.lb_content.text = this.isCleared ? '' : this.firstText;
  }

  /** Another name than the one that is shown. */
  private propose(): void {
    const { lb_content } = this.view;
    const others = this.proposals.filter((name) => name && name !== lb_content.text);
    if (others.length > 0) lb_content.text = others[MathUtil.randomRange(0, others.length - 1)];
  }
}
