/*
 * Lists those who want to join the guild and lets a leader answer them all at once or change how
 * people get in. Opening the page asks the server for the list, and onApplicants shows it when it
 * comes. Decisions made here or in a row come back to onAnswer, which takes the settled applicant
 * out; a differing count from the guild makes catchUp ask for the list again. The mode of entry is
 * held only in this page until it closes, and is sent then.
 */
import { app } from '../../../core/app';
import { readList } from '../../../core/readJson';
import { timer } from '../../../engine';
import type { MessageRecord } from '../../../net/protocol/codec';
import type { OperationResult } from '../../../net/protocol/OperationResult';
import type { OprateName } from '../../../net/protocol/OprateCode';
import { Protocol } from '../../../net/protocol/Protocol';
import { TemplateStore } from '../../../templates/TemplateStore';
import { PageBase } from '../../../ui/page/PageBase';
import { slideInCells } from '../../../ui/page/services/slideInCells';
import { followGuild } from '../followGuild';
import { allows } from '../rules/posts';
import { type Applicant, GroupApplyRow } from './GroupApplyRow';

/**
 * Each number is both the value of the guild's setting and the end of the name of its check box.
 */
const MODES = [0, 1] as const;
/**
 * Sent in the place where a row sends the guid of its applicant.
 */
const ALL = '';

/** After these nobody need decide on the applicant any more. */
const settled: readonly (OprateName | undefined)[] = [
  'OPRATE_JITUAN_AGREE_APPLY_SUCCESS',
  'OPRATE_JITUAN_AGREE_APPLY_NOT_JITUAN',
  'OPRATE_JITUAN_AGREE_APPLY_NOT_APPLY',
  'OPRATE_JITUAN_AGREE_APPLY_HAS_JITUAN',
];

/** Who would like to join the guild, and whether anybody may without being asked. */
export class GroupApplyListPage extends PageBase {
  override readonly viewName = 'JiTuan_SQLBUI';
  private applicants: readonly Applicant[] = [];
  private mode = 0;

  protected override onOpen(): void {
    const { view, scope } = this;
    followGuild(this, scope);
    view.list.itemRender = GroupApplyRow;
    const leads = allows(app.groupMgr.getMyMemberInfo()?.post, 'lead');
    for (const mode of MODES) {
      view[`check_${mode}`].disabled = !leads;
      scope.tap(view[`check_${mode}`], this.chooseMode, [mode]);
    }
    scope.tap(view.btn_agree, this.decide, [1]);
    scope.tap(view.btn_refuse, this.decide, [0]);
    scope.receive(Protocol.MSG_JITUAN_GET_APPLY_LIST, this.onApplicants);
    scope.result('OPRATE_JITUAN_AGREE_APPLY', this.onAnswer);
    scope.watch(app.groupMgr, 'ApplyCount', this.onCount);
    // The mode must start from the guild's own value, since onClose sends any difference. With 1
    // in the guild and 0 left here, merely opening and closing would change the setting.
    this.showMode(app.groupMgr.GetVerify());
    this.showApplicants();
    app.network.call_jituan_get_apply_list('');
  }

  /** Whoever changes his mind and back has changed nothing. */
  protected override onClose(): void {
    const { groupMgr, network } = app;
    const leads = allows(groupMgr.getMyMemberInfo()?.post, 'lead');
    if (leads && this.mode !== groupMgr.GetVerify()) network.call_jituan_verify(this.mode);
  }

  /**
   * Who decides on all decides on those he sees: somebody has just asked to join, or another leader has decided. What
   * the player has decided himself is answered by then.
   */
  private onCount(): void {
    timer.callLater(this, this.catchUp);
  }

  private catchUp(): void {
    // With three shown and one just answered, both sides are at 2 and nothing is asked. If another
    // leader has decided, it is 2 against 3 and the list is fetched anew.
    if (app.groupMgr.GetApplyCount() !== this.applicants.length) app.network.call_jituan_get_apply_list('');
  }

  private onApplicants(_: number, { info }: MessageRecord<'jituan_get_apply_list'>): void {
    if (!info) return;
    // Read before the list is replaced: rows slide in when nothing was shown before, while a later
    // refresh swaps them in place.
    const isFirst = this.applicants.length === 0;
    this.applicants = readList<Applicant>(info);
    this.showApplicants();
    if (isFirst) this.scope.add(slideInCells(this.view.list, 80, 80));
  }

  private showApplicants(): void {
    const { view, applicants } = this;
    view.list.array = [...applicants];
    view.list.visible = applicants.length > 0;
    view.box_empty.visible = applicants.length === 0;
  }

  private showMode(mode: number): void {
    this.mode = mode === 1 ? 1 : 0;
    for (const one of MODES) this.view[`check_${one}`].selected = one === this.mode;
  }

  private chooseMode(chosen: number): void {
    const { groupMgr, sync } = app;
    // While the pause lasts, the boxes go back to what the guild has, whatever was chosen.
    const isLocked = groupMgr.GetVerifyTime() > sync.serverTimeBys;
    if (isLocked) {
      const pause = TemplateStore.getJt_configTempById(1)?.verify ?? 0;
      app.showTip(`验证方式修改${pause}秒后才可再次修改`);
    }
    // A tap on the box already selected switches to the other: with mode 1 a tap on 1 gives 0.
    // With mode 0 a tap on 1 gives 1.
    this.showMode(isLocked ? groupMgr.GetVerify() : this.mode === chosen ? 1 - chosen : chosen);
  }

  private decide(isAccepted: number): void {
    if (this.applicants.length === 0) app.showTip('当前没有需要处理的请求');
    else app.network.call_jituan_agree_apply(ALL, isAccepted);
  }

  private onAnswer({ name, sentence, text }: OperationResult): void {
    if (sentence) app.showTip(sentence);
    if (!settled.includes(name)) return;
    // The answer carries the guid of the applicant in its text.
    this.applicants = this.applicants.filter(({ guid }) => guid !== text);
    this.showApplicants();
  }
}
