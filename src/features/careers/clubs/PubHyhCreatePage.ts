/*
 * Lets the player name and pay for a new fan club. setData has to bring the artist before onOpen
 * runs, since the proposal, the picture and the later request all come from it. A tap on the
 * button runs through the checks in create, and the two result events then lead either back to the
 * input or through the stamp animation to the success page.
 */
import { app } from '../../../core/app';
import { decoded } from '../../../core/text/decoded';
import { EngineEvent, timer } from '../../../engine';
import { itemIds } from '../../../objects/player/itemIds';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { UIColor } from '../../../ui/registry/UIColor';
import { clubPrice } from '../../artists/clubs';
import { StarData } from '../../artists/StarData';

const MAX_LETTERS = 7;
const WITHOUT_CLOSE = 3000;
/** The greatest artists have it before their name. */
const RANK = '天王-';

/** The fans of an artist get a club of their own, and a name for it. */
export class PubHyhCreatePage extends PageBase {
  override readonly viewName = 'HouYuanHui_CJUI';
  protected override _asset = [`${AssetPath.atlas_ui}houyuanhui.atlas`];
  private readonly founding = this.scope.asking();
  private star: StarData | undefined;
  private canClose = true;
  private proposal = '';

  setData(star: StarData, canClose = true): void {
    this.star = star;
    this.canClose = canClose;
  }

  protected override onOpen(): void {
    const { view, scope, star } = this;
    // Without a full artist the page closes before a listener or timer is set.
    if (!(star instanceof StarData) || !star.starTemp) {
      this.close();
      return;
    }
    // The last piece is the bare name: "天王-X" splits into "" and "X", while a name without the
    // prefix stays in one piece.
    const name = star.starTemp.name.split(RANK).at(-1)!;
    this.proposal = `${name}后援会`;
    view.txt_star_name.text = name;
    view.txt_name.maxChars = MAX_LETTERS;
    view.txt_name.text = this.proposal;
    view.imgae_head.skin = app.starMgr.getStarIcon(star.starId);
    view.zhang.gotoAndStop(0);
    // A page that may not be closed at once hides its button for 3000 ms, then showClose brings it
    // back.
    if (!this.canClose) {
      view.btn_close.visible = false;
      timer.once(WITHOUT_CLOSE, this, this.showClose);
    }
    scope.listen(view.txt_name, EngineEvent.FOCUS, this.onFocus);
    scope.listen(view.txt_name, EngineEvent.BLUR, this.onBlur);
    scope.tap(view.btn_create, this.create);
    scope.watch(app.player, 'Diamond', this.showPrice);
    scope.result('OPRATE_GONGGUAN_HYH_NAME', this.onRefused);
    scope.result('OPRATE_GONGGUAN_HYH_SUCCESS', this.onFounded);
    this.showPrice();
  }

  /**
   * The price depends on how many clubs there are already, and is worked out anew at each reading.
   */
  private get price(): number {
    return clubPrice(app.starMgr.starListSortByHyh.length);
  }

  private showPrice(): void {
    const { txt_cost } = this.view;
    const isEnough = app.player.GetDiamond() >= this.price;
    txt_cost.text = this.price === 0 ? '免 费' : `${this.price}`;
    txt_cost.color = isEnough ? UIColor.COLOR_WHITE : UIColor.COLOR_RED;
  }

  private showClose(): void {
    this.view.btn_close.visible = true;
  }

  /**
   * Only the untouched proposal is cleared for typing, so a name that the player has begun stays.
   * onBlur puts the proposal back if nothing was entered.
   */
  private onFocus(): void {
    const { txt_name } = this.view;
    if (txt_name.text === this.proposal) txt_name.text = '';
  }

  private onBlur(): void {
    const { txt_name } = this.view;
    if (!txt_name.text) txt_name.text = this.proposal;
  }

  /**
   * The checks run from cheap to costly: empty text, text that cannot be decoded, forbidden
   * letters, then diamonds. The request goes out only after the last, and it carries the decoded
   * name, not the raw input.
   */
  private create(): void {
    const { txt_name } = this.view;
    const text = txt_name.text.replace('&', '').trim();
    const name = decoded(text);
    if (!text) app.showTip('请输入正确粉丝昵称');
    else if (name === undefined) {
      app.showTip('文字中含非法字符，请重新输入~');
      txt_name.text = '';
    } else if (!app.starMgr.checkNickName(name)) app.showTip('名称只能为汉字、字母或数字哦~');
    else if (app.itemMgr.checkItemCount([itemIds.ITEM_DIAMOND, this.price]))
      this.founding.ask(true, () => app.network.call_gongguan_create_hyh(this.star!.starId, name));
  }

  /**
   * Ends the pending request, so that the player can try another name on the same page.
   */
  private onRefused(): void {
    this.founding.answered();
    app.showTip('请输入正确粉丝昵称');
  }

  /** The papers are stamped before the fans cheer. */
  private onFounded(): void {
    // The button goes dead while the stamp plays, as the club exists by now and a second tap would
    // ask for another.
    this.view.btn_create.mouseEnabled = false;
    this.scope.playOnce(this.view.zhang, this.celebrate);
  }

  private celebrate(): void {
    app.uiRoot.general.open(PageId.PUB_HYH_CREATE_SUCC_PAGE);
    this.close();
  }
}
