import { app } from '../../../core/base/app';
import { MathUtil } from '../../../core/base/math/MathUtil';
import { TextHelper } from '../../../core/base/text/TextHelper';
import { EngineEvent, timer } from '../../../engine';
import type { OperationResult } from '../../../net/protocol/OperationResult';
import { TutorData } from '../../../objects/company/TutorData';
import { TemplateStore } from '../../../templates/TemplateStore';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { UIColor } from '../../../ui/registry/UIColor';
import type { Tutor } from '../Tutor';

const MAX_LETTERS = 6;
const PROPOSALS = 3;

/** Gives a tutor another name, the first time for nothing. */
export class TutorChangeNamePage extends PageBase {
  override readonly viewName = 'T_GMUI';
  private id = 0;
  private tutor: Tutor | null = null;
  private oldName = '';
  /** The name that the server has been asked for. */
  private asked = '';

  setData(id: number): void {
    this.id = id;
  }

  protected override onOpen(): void {
    const { scope, view } = this;
    const { lb_content } = view;
    lb_content.maxChars = MAX_LETTERS;
    view.label_type.text = '导师\n改名';
    this.tutor = app.tutorMgr.getTutorById(this.id);
    this.oldName = this.tutor?.name ?? '';
    lb_content.text = this.oldName;
    scope.tap(view.btn_sure, this.rename);
    scope.tap(view.btn_romdon, this.proposeName);
    scope.result('OPRATE_STAR_NAME_FUCK_PINGBI', this.refuse);
    scope.listen(lb_content, EngineEvent.FOCUS, this.onFocus);
    scope.listen(lb_content, EngineEvent.BLUR, this.onBlur);
    scope.listen(app.tutorMgr, EngineEvent.CHANGE, this.onChange);
    scope.listen(app.itemMgr, EngineEvent.CHANGE, this.showPrice);
    scope.watch(app.objectMgr.mainPlayerData, 'Diamond', this.showPrice);
    this.showPrice();
  }

  /** Nothing for the first time. */
  private get price(): readonly number[] {
    const isPaid = app.tutorMgr.GetTutorBit(this.id - 1, TutorData.TUTOR_BIT_RENAME);
    return (isPaid && TemplateStore.getConfigTempById(1)?.re_tutorname_cost) || [];
  }

  private showPrice(): void {
    const { txt_num, img_zuanshi } = this.view;
    const [item, count] = this.price;
    img_zuanshi.visible = !!item;
    txt_num.text = item ? TextHelper.sampleNum(count) : '本次免费';
    const isEnough = !item || app.itemMgr.getMaterialCount(item) >= count;
    txt_num.color = isEnough ? UIColor.COLOR_GREEN : UIColor.COLOR_RED;
    if (item) img_zuanshi.skin = `${AssetPath.icon}${TemplateStore.getItemTempById(item)?.icon ?? ''}.png`;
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
    if (!this.tutor || !app.itemMgr.checkItemCount(this.price)) return;
    if (text === this.oldName) app.showTip('名称与原来一致');
    else if (!app.starMgr.checkNickName(text)) app.showTip('名称只能为汉字、字母或数字哦~');
    else {
      this.asked = text;
      app.network.call_tutor_rename(this.id, text);
    }
  }

  private refuse({ sentence }: OperationResult): void {
    app.showTip(sentence);
    this.asked = '';
    this.view.lb_content.text = this.oldName;
  }

  private proposeName(): void {
    const { lb_content } = this.view;
    const names = `${this.tutor?.temp?.random_name || ''}`.split('|').slice(0, PROPOSALS);
    const others = names.filter((name) => name && name !== lb_content.text);
    if (others.length > 0) lb_content.text = others[MathUtil.randomRange(0, others.length - 1)];
  }

  /** Much else about tutors may change meanwhile. */
  private onChange(): void {
    this.showPrice();
    if (!this.asked || this.tutor?.name !== this.asked) return;
    this.asked = '';
    app.showTip('改名成功');
    timer.once(1000, this, this.close);
  }
}
