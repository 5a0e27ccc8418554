/*
 * Gives a chosen member another post or hands over the guild. The caller names the member through
 * setData before the page opens; from then on he is known by guid and looked up afresh whenever he
 * is needed. A tap on a row sets the choice, confirm checks it and ask puts the question, and only
 * a yes sends the request. The page closes once the server reports success.
 */
import { app } from '../../../core/app';
import { StringUtil } from '../../../core/text/StringUtil';
import type { OperationResult } from '../../../net/protocol/OperationResult';
import { JituanMainData } from '../../../objects/guild/JituanMainData';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getPositionIcon } from '../../../ui/display/pictures';
import { PageBase } from '../../../ui/page/PageBase';
import { followGuild } from '../followGuild';
import type { GroupMember } from '../records/GroupMember';
import { MEMBER_CHOICE, postNames, seats } from '../rules/posts';

const { JITUAN_CEO, JITUAN_PS_MANAGER, JITUAN_SC_MANAGER, JITUAN_MEMBER } = JituanMainData;
/**
 * Rows of the position table and of the view. They are not quite the posts themselves: confirm
 * turns MEMBER_CHOICE into JITUAN_MEMBER.
 */
const CHOICES = [1, 2, 3, 4] as const;

const fullTips: Readonly<Record<number, string>> = {
  [JITUAN_PS_MANAGER]: '已经有两个副会长了哦~',
  [JITUAN_SC_MANAGER]: '已经有五个精英了哦~',
};

/** The chairman gives a member a post, or the whole guild. */
export class GroupCommitPage extends PageBase {
  override readonly viewName = 'JiTuan_ZWRMUI';
  private guid = '';
  /**
   * 0 while nothing is chosen, which keeps the confirm button hidden.
   */
  private choice = 0;

  /** Whom it is about, by his place in the guild: another may have it by the time that the chairman decides. */
  setData(index: number): void {
    this.guid = app.groupMgr.getMemberByIdx(index)?.guid ?? '';
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    followGuild(this, scope);
    // Nobody was found at the place given to setData.
    if (!this.guid) this.close();
    for (const choice of CHOICES) {
      const row = view[`view_post${choice}`];
      row.label_desc.text = TemplateStore.getJt_positionTempById(choice)?.describe ?? '';
      row.image_post.skin = getPositionIcon(choice);
      scope.tap(row, this.choose, [choice]);
    }
    scope.tap(view.btn_sure, this.confirm);
    scope.result('OPRATE_JITUAN_ZHIWEI', this.onAnswer);
    this.showChoice();
  }

  private get member(): GroupMember | undefined {
    return app.groupMgr.allMember.find(({ guid }) => guid === this.guid);
  }

  private showChoice(): void {
    const { view, choice } = this;
    for (const one of CHOICES) view[`view_post${one}`].image_select.visible = one === choice;
    view.btn_sure.visible = choice > 0;
    view.btn_sure.label = choice === JITUAN_CEO ? '移交' : '任命';
  }

  private choose(choice: number): void {
    const row = TemplateStore.getJt_positionTempById(choice);
    // The second number of limit is the guild level needed: if it is 3, a guild of level 2 gets
    // the tip and the former choice stays.
    if (row && app.groupMgr.GetLevel() < row.limit[1]) app.showTip('尚未解锁');
    else {
      this.choice = choice;
      this.showChoice();
    }
  }

  private confirm(): void {
    const { member } = this;
    const post = this.choice === MEMBER_CHOICE ? JITUAN_MEMBER : this.choice;
    if (!member) return;
    // The order matters: handing over and dismissing come before the count of seats, as neither is
    // bound by it. For other posts, two holders of two seats are enough to refuse.
    if (member.post === post) app.showTip(post === JITUAN_MEMBER ? '已经是成员了哦~' : '成员已在该岗位上~');
    else if (post === JITUAN_CEO) this.ask('是否将商会移交给{0}？', post, member.name);
    else if (post === JITUAN_MEMBER)
      this.ask('要罢免{0}的{1}岗位吗？', post, member.name, postNames[member.post]);
    else if (app.groupMgr.allMember.filter((one) => one.post === post).length >= seats[post])
      app.showTip(fullTips[post]);
    else this.ask('是否将{0}任命为{1}？', post, member.name, postNames[post]);
  }

  private ask(question: string, post: number, ...names: string[]): void {
    app.uiRoot.alert(StringUtil.substitute(question, ...names), () => {
      // Looked up again after the yes, because his place may have changed while the question stood
      // open; if he has left, nothing is sent.
      if (this.member) app.network.call_jituan_edit_zhi_wei(this.member.index, post);
    });
  }

  private onAnswer({ name, sentence }: OperationResult): void {
    if (sentence) app.showTip(sentence);
    if (name === 'OPRATE_JITUAN_ZHIWEI_SUCCESS') this.close();
  }
}
