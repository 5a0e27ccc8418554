/*
 * Lets the player enter a new name and tick a sex, which go to the server as two separate
 * requests. Two bits of the player, read on opening, decide whether the sex can still be set and
 * whether the name costs diamonds. Saving checks the field first, then sends the sex, then the
 * name. The page closes when the player's data shows the change, and stays open when the name is
 * refused or still unanswered.
 */
import { app } from '../../core/app';
import { decoded } from '../../core/text/decoded';
import { TextHelper } from '../../core/text/TextHelper';
import { type CheckBox, EngineEvent } from '../../engine';
import type { OperationResult } from '../../net/protocol/OperationResult';
import { itemIds } from '../../objects/player/itemIds';
import { PlayerData } from '../../objects/player/PlayerData';
import { TemplateStore } from '../../templates/TemplateStore';
import { PageBase } from '../../ui/page/PageBase';
import { AssetPath } from '../../ui/registry/AssetPath';
import { UIColor } from '../../ui/registry/UIColor';

const { BIT_CHANGE_NAME, BIT_CHANGE_SEX, SEX_MAN, SEX_WOMAN } = PlayerData;
const EMPTY_NAME = '输入新公司名字';
const refusals = ['OPRATE_PLAYER_NAME_FUCK_PINGBI', 'OPRATE_PLAYER_NAME_SAME_NAME'] as const;

/** Changes the name of the company, the first time for nothing, and the sex of its boss, once. */
export class PlayerChangeInfoPage extends PageBase {
  override readonly viewName = 'GeRenXinXi_XXXGUI';
  protected override _asset = [`${AssetPath.atlas_ui}gerenxinxi.atlas`];
  private hasSex = false;
  /**
   * Decides between the free and the paid button; save compares the tapped button with it.
   */
  private hasChangedName = false;
  private cost = 0;
  /** What the player has touched. */
  private selectname = false;
  /**
   * Without a tap on a box no sex is sent, whatever the boxes show.
   */
  private selectId = false;
  /** The server has still to answer to a new name. */
  private isRenaming = false;

  protected override onOpen(): void {
    const { btn_sure, btn_cost, btn_check_1, btn_check_2, txt_name } = this.view;
    const player = app.player;
    this.hasSex = player.GetPlayerBit(BIT_CHANGE_SEX);
    this.hasChangedName = player.GetPlayerBit(BIT_CHANGE_NAME);
    // Without the config row the cost counts as 0.
    this.cost = TemplateStore.getConfigTempById(1)?.rename_cost ?? 0;
    txt_name.prompt = EMPTY_NAME;
    txt_name.maxChars = 8;
    this.initUI();
    this.scope.listen(txt_name, EngineEvent.FOCUS, this.onInputFocus);
    for (const name of refusals) this.scope.result(name, this.onRefused);
    // Both buttons lead to save; the argument tells which of them was tapped, free or paid.
    this.scope.tap(btn_sure, this.save, [false]);
    this.scope.tap(btn_cost, this.save, [true]);
    for (const box of [btn_check_1, btn_check_2]) this.scope.tap(box, this.chooseSex, [box]);
    for (const flag of [BIT_CHANGE_SEX, BIT_CHANGE_NAME])
      this.scope.watch(player, 'PlayerBit', this.ChangeSex, flag);
    this.scope.watch(player, 'Name', this.ChangeName);
  }

  private initUI(): void {
    const { view } = this;
    const player = app.player;
    const isWoman = player.GetSex() === SEX_WOMAN;
    if (this.hasSex) {
      view.img_sex.skin = `${AssetPath.ui}tongyong/${isWoman ? 'tu_nv' : 'tu_nan'}.png`;
      view.lab_sex.text = isWoman ? '女' : '男';
      // Once the sex is fixed box_nv is hidden, and box_nan moves to stand alone.
      view.box_nan.position.set(260, 50);
    }
    view.btn_check_1.visible = !this.hasSex;
    view.box_nv.visible = !this.hasSex;
    view.lab_txt.text = this.hasSex
      ? '性别只可设置一次，您已更改过性别'
      : '性别只可设置一次，确定后将无法更改';
    const isPaid = this.hasChangedName;
    view.btn_cost.visible = isPaid;
    view.box_cost.visible = isPaid;
    view.btn_sure.visible = !isPaid;
    view.lab_free.visible = !isPaid;
    view.lab_free.text = '本次免费';
    view.lb_cost.text = `${this.cost}`;
    view.lb_cost.color = player.GetDiamond() >= this.cost ? UIColor.COLOR_WHITE : UIColor.COLOR_RED;
  }

  private onInputFocus(): void {
    this.selectname = true;
  }

  /** The name in the field, which counts as the prompt while it is empty; none if it is unfit. */
  private readName(): string | undefined {
    const { txt_name } = this.view;
    // Percent sequences are decoded before the check, so '%E6%96%B0' is tested and sent as '新'. A
    // stray percent sign, as in '50%', cannot be decoded and empties the field.
    const written = decoded(txt_name.text.trim());
    if (written === undefined) {
      app.showTip('文字中含非法字符，请重新输入~');
      txt_name.text = '';
      return undefined;
    }
    // The prompt stands in for an empty field and passes the check, so that a sex can be saved
    // without a name. As a name it is turned down later, in save.
    const name = written || EMPTY_NAME;
    if (app.starMgr.checkNickName(name)) return name;
    app.showTip('名称只能为汉字、字母或数字哦~');
    return undefined;
  }

  /** One of the two is ticked from now on, whatever stands in the field of the name. */
  private chooseSex(box: CheckBox): void {
    const { btn_check_1, btn_check_2 } = this.view;
    // Both boxes are set from the tapped one, so a second tap on the same box leaves it ticked.
    btn_check_1.selected = box === btn_check_1;
    btn_check_2.selected = box === btn_check_2;
    this.selectId = true;
    // Called for its tips alone; the result is not used, and an unfit name does not undo the tick.
    this.readName();
  }

  private save(isPaid: boolean): void {
    const name = this.readName();
    // An unfit name stops the sex as well, although the two are sent separately.
    if (name === undefined) return;
    if (!this.hasSex && this.selectId)
      app.network.call_change_sex(this.view.btn_check_1.selected ? SEX_MAN : SEX_WOMAN);
    // The free button is good only before the first change of name, the paid one only after it.
    // The sex has already been sent by this point.
    if (isPaid !== this.hasChangedName) return;
    if (!this.selectname) {
      // With a sex chosen and the name untouched there is nothing to complain about.
      if (!this.selectId) app.showTip('请输入正确的公司名');
    } else if (name === TextHelper.getPlayerName(app.player.GetName())) app.showTip('当前已经使用此名字了');
    else if (name === EMPTY_NAME) app.showTip('请输入正确的公司名');
    else if (!isPaid || app.itemMgr.checkItemCount([itemIds.ITEM_DIAMOND, this.cost])) {
      // Set before the request, so that a confirmed sex does not close the page while the name is
      // pending. A free change gets here without a count of diamonds; a paid one needs the full
      // cost.
      this.isRenaming = true;
      app.network.call_change_name(name);
    }
  }

  /**
   * The page stays open for another try, and a confirmed sex may close it again.
   */
  private onRefused({ sentence }: OperationResult): void {
    this.isRenaming = false;
    app.showTip(sentence);
  }

  /** The flags of the player have changed, of which there are many more. */
  private ChangeSex(): void {
    const player = app.player;
    // A bit counts as news only if it was unset when last read, so changes of other flags pass
    // through both branches without effect.
    if (!this.hasSex && player.GetPlayerBit(BIT_CHANGE_SEX)) {
      this.hasSex = true;
      // The name may still be refused.
      if (this.isRenaming) this.initUI();
      else this.conclude('修改性别成功');
    } else if (!this.hasChangedName && player.GetPlayerBit(BIT_CHANGE_NAME)) this.conclude('修改姓名成功');
  }

  /**
   * For a paid change the bit was set long before and tells nothing new, so the name itself has to
   * be watched.
   */
  private ChangeName(): void {
    this.conclude('修改姓名成功');
  }

  private conclude(text: string): void {
    app.showTip(text);
    this.close();
  }
}
