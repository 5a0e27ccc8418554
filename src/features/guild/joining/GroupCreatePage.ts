/*
 * Lets the player choose an emblem, a name and a way to join, and sends them as one request to
 * found a guild. The choices live in the fields logo and mode, which the tap handlers set along
 * with the marks on the view. The create method checks cost, waiting time and name before it asks;
 * onAnswer then either tells why it failed or leads on to the success page.
 */
import { app } from '../../../core/app';
import type { OperationResult } from '../../../net/protocol/OperationResult';
import { itemIds } from '../../../objects/player/itemIds';
import { TemplateStore } from '../../../templates/TemplateStore';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { UIColor } from '../../../ui/registry/UIColor';
import { CommonEffPage } from '../../../ui/rewards/CommonEffPage';
import { openPage } from '../../../ui/root/openPage';
import { MAX_LETTERS, written } from '../guildNames';

const LOGOS = [0, 1, 2, 3, 4, 5, 6, 7];
/** Ways to join: at once, and after an approval. */
const MODES = [0, 1] as const;

/** Founds a guild with an emblem, a name and a way to join. */
export class GroupCreatePage extends PageBase {
  override readonly viewName = 'JiTuan_CJJTUI';
  protected override _asset = [`${AssetPath.atlas_ui}jituan.atlas`, `${AssetPath.atlas_ui}groupIcon.atlas`];
  /**
   * Ties the request sent by create to the answer that reaches onAnswer.
   */
  private readonly founding = this.scope.asking();
  private logo = 0;
  private mode = 0;

  protected override onOpen(): void {
    const { view, scope } = this;
    view.input_name.prompt = '请输入商会名称';
    view.input_name.maxChars = MAX_LETTERS;
    // The number goes to the handler as its argument. The view must have an image_logo and an
    // image_sel for each entry of LOGOS, as both are found by name.
    for (const i of LOGOS) scope.tap(view[`image_logo${i}`], this.chooseLogo, [i]);
    for (const mode of MODES) scope.tap(view[`check_${mode}`], this.chooseMode, [mode]);
    scope.tap(view.btn_create, this.create);
    scope.watch(app.player, 'Diamond', this.showPrice);
    scope.result('OPRATE_JITUAN_CREATE', this.onAnswer);
    // Sets the first marks through the same methods as a tap, so that fields and view agree from
    // the start.
    this.chooseLogo(0);
    this.chooseMode(0);
    this.showPrice();
  }

  private get price(): readonly number[] {
    // A pair of item id and count. Without a template the price is 0 diamonds.
    return TemplateStore.getJt_configTempById(1)?.new_jt_cost ?? [itemIds.ITEM_DIAMOND, 0];
  }

  private showPrice(): void {
    const { label_cost } = this.view;
    const [, count] = this.price;
    // Having exactly the price is enough: at a cost of 500, 500 diamonds show white and 499 show
    // red.
    const isEnough = app.player.GetDiamond() >= count;
    label_cost.text = `${count}`;
    label_cost.color = isEnough ? UIColor.COLOR_WHITE : UIColor.COLOR_RED;
  }

  private chooseLogo(logo: number): void {
    this.logo = logo;
    for (const i of LOGOS) this.view[`image_sel${i}`].visible = i === logo;
  }

  private chooseMode(chosen: number): void {
    this.mode = chosen;
    for (const mode of MODES) this.view[`check_${mode}`].selected = mode === chosen;
  }

  private create(): void {
    // The first check that fails ends the attempt, and nothing has been sent by then.
    if (!app.itemMgr.checkItemCount(this.price)) return;
    if (app.player.GetJiTuanJoinCd() > app.now) {
      app.showTip('退出商会需要12小时候才能创建新的商会哦~');
      return;
    }
    // The result is undefined when the input has no usable name.
    const name = written(this.view.input_name, '请输入正确商会名称');
    if (name === undefined) return;
    // Emblems count from 0 here but from 1 in the request, so the third one, logo 2, is sent as 3.
    // The mode goes out unchanged.
    if (!app.starMgr.checkNickName(name)) app.showTip('名称只能为汉字、字母或数字哦~');
    else this.founding.ask(true, () => app.network.call_jituan_create(name, this.logo + 1, this.mode));
  }

  private onAnswer({ name, sentence }: OperationResult): void {
    // Comes before the outcome is looked at, because a refusal also answers the request, and the
    // player must be able to try again.
    this.founding.answered();
    if (name !== 'OPRATE_JITUAN_CREATE_SUCCESS') {
      if (sentence) app.showTip(sentence);
      return;
    }
    const { general, top } = app.uiRoot;
    // The effect is given the button of this page, so it is started before the page closes.
    top.moneyCommonEffect(this.price, CommonEffPage.TYPE_USE_MONEY, this.view.btn_create);
    openPage(PageId.GROUP_CREATE_SUCC_PAGE);
    // The join page has no more use once the player has a guild, so it goes too.
    general.close(PageId.GROUP_JOIN_PAGE);
    this.close();
  }
}
