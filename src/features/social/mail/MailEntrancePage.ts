/*
 * Lists the player's mails and lets him collect or delete them together. The page changes no mail
 * itself: a tap sends a request through app.mailMgr, and the CHANGE event fired after the server's
 * update brings showMails, which redraws the list and decides whether a reward is due. Opening
 * fires that event once by hand, so the first filling takes the same path.
 */
import { app } from '../../../core/app';
import { DAY } from '../../../core/time';
import { EngineEvent, timer } from '../../../engine';
import { PageBase } from '../../../ui/page/PageBase';
import { slideInCells } from '../../../ui/page/services/slideInCells';
import { AssetPath } from '../../../ui/registry/AssetPath';
import type { MailEntry } from './MailMgr';
import { MailRow } from './MailRow';

/**
 * In seconds, like the time left that it is compared with.
 */
const SOON = 3 * DAY;
/** The rows come in one after the other; until then a tap beside the window does not close it. */
const [ROW_DELAY, SLIDE, LONGEST_SLIDE] = [80, 300, 800];

/** The player's mail, with everything attached to it at one tap. */
export class MailEntrancePage extends PageBase {
  override readonly viewName = 'YouJianUI';
  protected override _asset = [`${AssetPath.atlas_ui}youjian.atlas`];
  /** With the mails that had been collected before: a new one may still come in, and is collected too. */
  private readonly collecting = this.scope.asking<readonly MailEntry[]>();
  /**
   * Ends the sliding in; kept so that closing can stop it halfway.
   */
  private endSlide: (() => void) | undefined;

  protected override onOpen(): void {
    const { view, scope } = this;
    view.list.itemRender = MailRow;
    scope.tap(view.btn_remove, this.removeRead);
    scope.tap(view.btn_receive, this.collectAll);
    scope.listen(app.mailMgr, EngineEvent.CHANGE, this.showMails);
    scope.result('OPRATE_MAIL_PACK_FULL', ({ sentence }) => {
      // A full pack ends the wait, so a later update is not taken for the answer and shows no
      // reward.
      this.collecting.answered();
      app.showTip(sentence);
    });
    // Also the mail button of the main screen looks again: a mail may have ended.
    app.mailMgr.event(EngineEvent.CHANGE);
    // The event above has filled the list by now, so there are rows to slide.
    this.endSlide = slideInCells(view.list, ROW_DELAY, ROW_DELAY);
    this.remind();
    // Taps beside the window count again after 80 for each mail plus 300, at most 800: three mails
    // wait 540, seven already the full 800.
    this._isClick_black = false;
    view.txt_hint.visible = false;
    timer.once(
      Math.min(ROW_DELAY * app.mailMgr.getMails.length + SLIDE, LONGEST_SLIDE),
      this,
      this.allowClose,
    );
  }

  protected override onClose(): void {
    this.endSlide?.();
  }

  private showMails(): void {
    const { view } = this;
    const { mailMgr } = app;
    // The server may answer in several updates. The request counts as answered once nothing is
    // left to collect, so the reward is shown once and whole.
    const before = this.collecting.answered(() => mailMgr.collectable.length === 0);
    // The entries are the same objects as long as the manager lives, so comparing them by identity
    // finds the places collected since the tap.
    const fresh = before && mailMgr.collected.filter((mail) => !before.includes(mail));
    if (fresh) app.uiRoot.topUnder.showReward(fresh.flatMap(({ award }) => award));
    // The state decides first, and within one state attachments come before none: state 1 gives 2
    // with them and 3 without. Equal ranks keep the order of getMails, so new mails stay sorted by
    // age.
    const mails = mailMgr.getMails
      .map((mail) => ({ mail, rank: 2 * mail.state + mailMgr.isHaveAttachment1(mail.index) }))
      .sort((a, b) => a.rank - b.rank)
      .map(({ mail }) => mail);
    view.list.array = mails;
    view.box_empty.visible = mails.length === 0;
    for (const control of [view.list, view.btn_remove, view.btn_receive]) control.visible = mails.length > 0;
  }

  private remind(): void {
    const { mailMgr } = app;
    // A mail without an end has endTime 0, and its time left would come out far below zero:
    // without the first check it would always be urgent.
    const isUrgent = ({ index, endTime }: MailEntry) => endTime > 0 && mailMgr.getTimeDiff1(index) <= SOON;
    if (mailMgr.collectable.some(isUrgent)) app.showTip('您有邮件尚未查看或领取，请及时查收！');
  }

  private allowClose(): void {
    this._isClick_black = true;
    this.view.txt_hint.visible = true;
  }

  private removeRead(): void {
    const { mailMgr } = app;
    if (mailMgr.getMails.length === 0) app.showTip('暂时未获得邮件');
    else if (!mailMgr.isHaveCanDelet()) app.showTip('暂无已读邮件');
    else
      app.uiRoot.alert('是否删除所有已读邮件', () => {
        mailMgr.deleteMail(0, true);
        app.showTip('邮件已删除~');
      });
  }

  private collectAll(): void {
    const { mailMgr } = app;
    if (mailMgr.getMails.length === 0) app.showTip('暂时未获得邮件');
    else if (mailMgr.getAllGetAwardList().length === 0) app.showTip('没有可领取的附件哦~');
    else this.collecting.ask(mailMgr.collected, () => mailMgr.receiveAttachment(0, true));
  }
}
