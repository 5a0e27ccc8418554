/*
 * Lets the player choose what becomes of a record that was graded well: release abroad, use in
 * synthesis, or giving it up. `fill` works out for both cards the tries left and whether they are
 * locked, and picks one to start with. `select` only marks a card; `confirm` checks it again and
 * `take` sends the choice, then leads on to the page that belongs to it. Whoever opens the page
 * calls `setData` for the text and can read `is_click` to learn whether a way was chosen.
 */
import { app } from '../../../core/app';
import { HtmlUtil } from '../../../core/text/HtmlUtil';
import { escapeMarkup, timer, tween } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getRecordQualityNameByType } from '../../../ui/display/texts';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { SystemId } from '../../../ui/registry/SystemId';
import { UIColor } from '../../../ui/registry/UIColor';
import { isGuided, isOpen } from '../../../ui/root/gates';
import { isLibraryFull } from '../rules/composing';
import { isUsedUp, ReleaseModeCard } from './ReleaseModeCard';

/**
 * The places of the cards in `cards`, so `onOpen` must build them in this order.
 */
const Mode = { ABROAD: 0, SYNTHESIS: 1 };
/** What the server is told: the number of the card from 1 on, or this. */
const GIVE_UP = 0;
const TEXTS = 180;
/** The quest in which songs are put together, and the guide that shows the way abroad itself. */
const SYNTHESIS_QUEST = 264;
const ABROAD_GUIDE = 112;

const isSynthesisQuest = () => app.player.GetZhuXianId() === SYNTHESIS_QUEST;
const marked = (text: string) => HtmlUtil.addHtmlColor(text, UIColor.COLOR_ORANGE);

/** A good record goes abroad, becomes part of another, or is given up. */
export class MusicSelectModePage extends PageBase {
  override readonly viewName = 'LuZhi_CFUI';
  protected override _asset = [`${AssetPath.atlas_ui}luzhi_cf.atlas`];

  /** A way has been chosen: whoever opened the page does not go on himself. */
  is_click = false;
  private cards: ReleaseModeCard[] = [];
  private selected = Mode.ABROAD;

  setData(name: string, grade: number): void {
    const { label_content, image_word } = this.view;
    const quality = marked(getRecordQualityNameByType(grade));
    // The name goes into innerHTML, so it is escaped before the colour markup is put around it.
    label_content.innerHTML = `由于本次录制评级达到了${quality}，唱片${marked(escapeMarkup(`${name}`))}可选择之后的发行方式`;
    image_word.scaleBoth(0);
    tween.to(image_word, { scaleX: 1, scaleY: 1 }, 250, 'backOut', undefined, 200);
  }

  protected override onOpen(): void {
    const { scope, view } = this;
    this.cards = [view.view_1, view.view_2].map((card) => new ReleaseModeCard(card));
    for (const [i, card] of this.cards.entries()) scope.tap(card.view, this.select, [i]);
    scope.tap(view.btn_sure, this.confirm);
    scope.tap(view.btn_cancel, this.askToGiveUp);
    // Tries and the next useful VIP level both depend on the VIP level, so a rise while the page
    // is open fills the cards anew.
    scope.watch(app.player, 'Vip', this.fill);
    this.fill();
  }

  protected override onClose(): void {
    tween.clearAll(this.view.image_word);
  }

  private fill(): void {
    const vip = app.player.GetVip();
    // One table text holds both descriptions, abroad first, parted by a bar. A missing part
    // becomes empty.
    const [abroad = '', synthesis = ''] = (TemplateStore.getPhb_goodTempById(TEXTS)?.word ?? '').split('|');
    const [count = 0, maxCount = 0] = app.player.getOverseaRemainCount() ?? [];
    this.cards[Mode.ABROAD].setData({
      title: '海外发行',
      isDifficult: false,
      effect: '销量大幅提升',
      desc: abroad,
      count,
      maxCount,
      isLock: !isOpen(SystemId.SYS_HWFX) || isSynthesisQuest(),
      nextVip: app.player.getNextVip(vip, 'hwfx_time'),
    });
    this.cards[Mode.SYNTHESIS].setData({
      title: '歌曲合成',
      isDifficult: true,
      effect: '可提升唱片评级',
      desc: synthesis,
      count: app.player.GetFHeChengCpCount(),
      maxCount: TemplateStore.getVipTempById(vip)?.hcq_time ?? 0,
      isLock: !isOpen(SystemId.SYS_HCQXZ),
      nextVip: app.player.getNextVip(vip, 'hcq_time'),
    });
    const isAbroadOver = isUsedUp(this.cards[Mode.ABROAD].data) || isSynthesisQuest();
    // Runs on each fill, so a change of VIP level also resets the player's own pick. If the card
    // picked here is locked, `select` shows its tip and leaves `selected` as it was.
    this.select(isAbroadOver ? Mode.SYNTHESIS : Mode.ABROAD);
  }

  private select(mode: number): void {
    if (this.cards[mode].data.isLock) {
      app.showTip('系统未解锁！~');
      return;
    }
    this.selected = mode;
    for (const [i, card] of this.cards.entries()) card.isSelected = i === mode;
  }

  private confirm(): void {
    const { data } = this.cards[this.selected];
    // After a choice the page stays open for a moment, and a second tap must not send it again.
    if (this.is_click) return;
    // `selected` starts at `ABROAD` even when that card is locked, so the lock is tested here too.
    // Without tries left, the player is pointed to recharging only if a higher VIP level would
    // give more.
    if (data.isLock) app.showTip('系统未解锁！~');
    else if (!isUsedUp(data)) this.take();
    else if (data.nextVip > 0) app.uiRoot.alertRecharge('次数不足，提升VIP可增加次数~');
    else app.showTip('次数不足！~');
  }

  private take(): void {
    const { overseaBagList, maxOverseaBag } = app.faxingMgr;
    this.is_click = true;
    // With a full list nobody may record: the last place stays free.
    const isFullAbroad = overseaBagList.length >= maxOverseaBag - 1;
    if (this.selected === Mode.ABROAD && isFullAbroad) app.showTip('海外发行列表已满,请前往发行！');
    if (this.selected === Mode.SYNTHESIS && isLibraryFull()) app.showTip('歌曲合成列表已满,请前往合成！');
    // Sends 1 for abroad and 2 for synthesis, since 0 means giving up. A full list only brings up
    // a tip; the choice is sent all the same.
    app.network.call_select_hwfx_cphc(this.selected + 1);
    // While the guide is running it leads the player itself, so no page is opened here.
    if (isGuided(ABROAD_GUIDE)) this.close();
    else timer.once(300, this, this.leadOn);
  }

  private leadOn(): void {
    app.uiRoot.general.open(
      this.selected === Mode.SYNTHESIS ? PageId.COMPOSE_MAIN_PAGE : PageId.OVERSEA_PUBLISH,
    );
    this.close();
  }

  /**
   * Leaves `is_click` false, so the opener can tell that no way was chosen. Nothing is sent until
   * the player agrees.
   */
  private askToGiveUp(): void {
    const giveUp = () => {
      app.network.call_select_hwfx_cphc(GIVE_UP);
      this.close();
    };
    app.uiRoot.alertTwo('当前还有发行次数，确定要放弃这张唱片吗？', '确定', giveUp, '取消');
  }
}
