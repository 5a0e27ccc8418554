/*
 * Shows the notice of the guild, and lets it be changed if setData allowed that before the page
 * opened. One button serves both cases: it sends the text for an editor and merely closes the page
 * for a reader. The page closes after a successful answer only, so a refused text stays in the
 * input.
 */
import { app } from '../../../core/app';
import type { OperationResult } from '../../../net/protocol/OperationResult';
import { PageBase } from '../../../ui/page/PageBase';
import { followGuild } from '../followGuild';
import { written } from '../guildNames';

const MAX_NOTICE = 50;
const NONE = '暂无公告';

/** What the chairman tells everybody in the guild. He can change it here, others read it. */
export class GroupNoticePage extends PageBase {
  override readonly viewName = 'JiTuan_GGUI';
  private readonly writing = this.scope.asking();
  private isEditable = true;

  setData(isEditable: boolean): void {
    this.isEditable = isEditable;
  }

  protected override onOpen(): void {
    const { view, scope, isEditable } = this;
    const { input_notice } = view;
    followGuild(this, scope);
    input_notice.maxChars = MAX_NOTICE;
    input_notice.prompt = NONE;
    input_notice.text = app.groupMgr.GetNotice();
    input_notice.editable = isEditable;
    scope.tap(view.btn_sure, isEditable ? this.write : this.close);
    scope.result('OPRATE_JITUAN_NOTICE', this.onAnswer);
  }

  private write(): void {
    const notice = written(this.view.input_notice, '公告不能为空哦~');
    // An undefined notice means that the input was not usable, and no request is sent.
    if (notice !== undefined) this.writing.ask(true, () => app.network.call_jituan_edit_notice(notice));
  }

  private onAnswer({ name, sentence }: OperationResult): void {
    // An answer that belongs to no request of this page is passed over, without a message and
    // without closing.
    if (!this.writing.answered()) return;
    if (sentence) app.showTip(sentence);
    if (name === 'OPRATE_JITUAN_NOTICE_SUCCESS') this.close();
  }
}
