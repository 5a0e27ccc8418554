/*
 * Puts the robbery to the player and carries it out when he agrees. The place has to arrive
 * through setData first, since create sends it as stored. Tickets are counted once on opening, and
 * that number serves both the label and the check before the request. An answer counts only while
 * the page's own question is pending.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import type { OperationResult } from '../../../net/protocol/OperationResult';
import { TemplateStore } from '../../../templates/TemplateStore';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { ROB_TICKET } from '../creationRules';
import { robsLeft, robsLeftText, robTickets } from '../robbing/robs';

/** Asks before all missing fragments of a place are robbed at once. */
export class GequCreateOnekeyPage extends PageBase {
  override readonly viewName = 'GeQuChuangZuo_YJCZUI';
  private place = 0;
  private tickets = 0;
  /** Without word of what has been won, the fragments behind the page tell. */
  private readonly creating = this.scope.asking(() => this.close());

  setData(slot: number): void {
    this.place = slot;
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    this.tickets = robTickets();
    view.label_count.text = robsLeftText();
    view.txt_zd.text = TextHelper.sampleNum(this.tickets);
    view.image_zdp.skin = `${AssetPath.icon}${TemplateStore.getItemTempById(ROB_TICKET)?.icon}.png`;
    scope.tap(view.btn_0, this.close);
    scope.tap(view.btn_1, this.create);
    scope.result('OPRATE_GQCZ', this.onResult);
  }

  private create(): void {
    // Either source is enough: with no robs left but 2 tickets, the request still goes out.
    if (robsLeft() <= 0 && this.tickets === 0) app.showTip('争夺次数不足');
    else this.creating.ask(true, () => app.network.call_gqcz_auto_make(this.place));
  }

  private onResult(result: OperationResult): void {
    if (!this.creating.answered()) return;
    // Another outcome, or this one without text, closes the page and shows no rewards.
    if (result.is('OPRATE_GQCZ_AUTO_FIGHT') && result.text)
      app.open(PageId.GEQU_CREATE_ONEKEY_RESULT_PAGE, result.rewards);
    this.close();
  }
}
