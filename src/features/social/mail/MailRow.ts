/*
 * Draws one mail of the list, counts down its time and opens it on a tap. The list hands a row its
 * mail through dataSource, and may hand the same row another one later, so the setter first stops
 * the old countdown and then sets everything anew. From there showTime runs each second until the
 * mail has ended.
 */
import { app } from '../../../core/app';
import { EngineEvent, timer } from '../../../engine';
import { MailData } from '../../../objects/player/MailData';
import { HtmlTextHelper } from '../../../ui/display/HtmlTextHelper';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { PageId } from '../../../ui/registry/PageId';
import type { MailEntry } from './MailMgr';

const { MAIL_STATE_NEW, MAIL_STATE_OPEN } = MailData;
/** Pictures of a mail with and without attachments. */
const pictures: Readonly<Record<number, readonly [number, number]>> = {
  [MAIL_STATE_NEW]: [3, 1],
  [MAIL_STATE_OPEN]: [4, 2],
};
/**
 * Also the picture of an opened mail that has nothing attached.
 */
const READ = 2;

/** A mail in the list, with the time that is left for it. */
export class MailRow extends ItemViewBase {
  override readonly viewName = 'component.YouJian_TUI';
  private mail: MailEntry | undefined;

  protected override onCreate(): void {
    this.scope.tap(this.view.box_view, this.open);
  }

  override set dataSource(mail: MailEntry | null) {
    // Before anything else, so that a row left without a mail does not keep ticking.
    timer.clear(this, this.showTime);
    this.mail = mail ?? undefined;
    if (!mail) return;
    const { index, state } = mail;
    const { box_view, image_icon, lb_title } = this.view;
    // An opened mail with attachments gets picture 4 in colour, one without gets 2 and is grey. A
    // collected mail is not in the table and falls back to 2 either way.
    const [attached, plain] = pictures[state] ?? [READ, READ];
    const picture = app.mailMgr.isHaveAttachment(index) ? attached : plain;
    HtmlTextHelper.setHtmlText(lb_title, app.mailMgr.getTitle(index));
    image_icon.skin = `ui/youjian/tu_youjian${picture}.png`;
    box_view.gray = picture === READ;
    this.showTime();
    // Started after the first showing: if the mail has already ended, the first tick stops the
    // loop.
    timer.loop(1000, this, this.showTime);
  }

  private get hasEnded(): boolean {
    const { mail } = this;
    // An endTime of 0 means no end, and is kept from counting as long past.
    return !!mail && mail.endTime > 0 && app.mailMgr.getTimeDiff1(mail.index) < 0;
  }

  private showTime(): void {
    const { mail, hasEnded } = this;
    if (!mail) return;
    const left = hasEnded ? '失效' : `剩余${app.mailMgr.getTimeDiff(mail.index)}`;
    this.view.lb_time.text = mail.endTime > 0 ? left : '';
    if (hasEnded) timer.clear(this, this.showTime);
  }

  private open(): void {
    const { mail, hasEnded } = this;
    if (!mail) return;
    // The mail may have ended while its row was on the screen, since the list is only read again
    // on CHANGE.
    if (hasEnded) {
      app.showTip('邮件已失效');
      // It is not listed any more.
      app.mailMgr.event(EngineEvent.CHANGE);
      return;
    }
    const { general } = app.uiRoot;
    const list = general.getPage(PageId.MAIL_ENTRANCE_PAGE);
    // The mail opens over the list, and only while that is open. The request to mark it as read
    // goes out in both cases.
    if (list?.isOpened) general.open(PageId.MAIL_PAGE, (page) => page.setData(mail.index), null, list.view);
    app.mailMgr.seeMail(mail.index);
  }
}
