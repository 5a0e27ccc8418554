/*
 * Shows one place of the mailbox, with up to six attachments and a single button that first
 * collects and then deletes. setData has to run before onOpen, which reads texts and attachments
 * once. Later CHANGE events only refresh the collected marks and the button, show the reward when
 * the request is answered, or close the page if the place now holds another mail.
 */
import { app } from '../../../core/app';
import { EngineEvent } from '../../../engine';
import { MailData } from '../../../objects/player/MailData';
import { HtmlTextHelper } from '../../../ui/display/HtmlTextHelper';
import { ItemTipGrid } from '../../../ui/page/cells/ItemTipGrid';
import { PageBase } from '../../../ui/page/PageBase';

const SHOWN = [0, 1, 2, 3, 4, 5] as const;
/** The row of attachments, and what one takes of it. */
const [ROW, CELL] = [519, 88];
/** Where the date stands, above the attachments or in their place. */
const [ABOVE, ALONE] = [377, 477];

/** A mail with what is attached to it. */
export class MailPage extends PageBase {
  override readonly viewName = 'YouJian_NRUI';
  protected override _isClick_black = true;
  /**
   * No place until setData has given one.
   */
  private index = -1;
  /** Another mail may come to the same place. */
  private identity = '';
  private readonly collecting = this.scope.asking();

  setData(index: number): void {
    this.index = index;
  }

  protected override onOpen(): void {
    const { view, scope, index } = this;
    // Begin time and title together tell mails apart. The state is left out, so that reading or
    // collecting this mail does not close the page.
    this.identity = this.readIdentity();
    scope.listen(app.mailMgr, EngineEvent.CHANGE, this.onChange);
    scope.tap(view.btn_delete, this.act);
    HtmlTextHelper.setHtmlText(view.lb_zhuti, app.mailMgr.getTitle(index));
    HtmlTextHelper.setHtmlText(view.lb_neirong, app.mailMgr.getDetail(index));
    view.lb_time.text = app.mailMgr.getBeginTime(index);
    // Attachments beyond the sixth are not shown, but they are collected with the rest.
    const attachments = app.mailMgr.getAttachment(index).slice(0, SHOWN.length);
    view.img_jl.visible = attachments.length > 0;
    view.lb_time.y = attachments.length > 0 ? ABOVE : ALONE;
    // Each unused cell takes its width off the row: two attachments give 519 - 88 * 4 = 167, six
    // the full 519.
    view.box_reward.width = ROW - CELL * (SHOWN.length - attachments.length);
    for (const i of SHOWN) {
      const cell = view[`view_${i}`];
      const attachment = attachments[i];
      cell.visible = !!attachment;
      if (!attachment) continue;
      const grid = new ItemTipGrid(cell.view_item);
      grid.setData(attachment.item, attachment.count);
      // The grids live as long as the page is open and are cleared with its scope.
      scope.add(() => grid.clear());
    }
    this.showState();
  }

  private get isCollected(): boolean {
    return app.mailMgr.GetMailState(this.index) === MailData.MAIL_STATE_NULL;
  }
  private get hasAttachment(): boolean {
    return app.mailMgr.isHaveAttachment(this.index);
  }

  private readIdentity(): string {
    return `${app.mailMgr.GetMailBeginTime(this.index)} ${app.mailMgr.getTitle(this.index)}`;
  }

  private showState(): void {
    const { view, isCollected } = this;
    for (const i of SHOWN) {
      const { image_got, image_shade } = view[`view_${i}`];
      image_got.visible = image_shade.visible = isCollected;
    }
    // The same condition as in act, so the label names what the tap will do.
    view.btn_delete.label = this.hasAttachment && !isCollected ? '领取' : '删除';
  }

  private onChange(): void {
    // This comes before the rest, or the state and the award of a different mail would be shown as
    // this one's.
    if (this.readIdentity() !== this.identity) {
      this.close();
      return;
    }
    this.showState();
    // Updates about other mails arrive here too; the wait ends only when this one is collected.
    // Its attachments can still be read then.
    if (this.collecting.answered(() => this.isCollected))
      app.uiRoot.topUnder.showReward(app.mailMgr.getAward(this.index));
  }

  private act(): void {
    const { index } = this;
    if (this.hasAttachment && !this.isCollected) {
      // The page stays open for the answer, while a deletion below closes it without waiting.
      this.collecting.ask(true, () => app.mailMgr.receiveAttachment(index));
      return;
    }
    app.mailMgr.deleteMail(index);
    this.close();
  }
}
