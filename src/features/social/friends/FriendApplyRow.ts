import { app } from '../../../core/app';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { GuideId } from '../../../ui/registry/GuideId';
import { PageId } from '../../../ui/registry/PageId';
import { isGuided } from '../../../ui/root/gates';
import type { FriendEntry } from './FriendEntry';
import { showPerson } from './showPerson';

const NAME = [288, 220] as const;
const [SHORT_LABEL, LONG_LABEL] = [38, 32];
/** A button that the server does not answer works again after this time. */
const PATIENCE = 5000;
export const FULL = '好友已经满啦！~';

/** Somebody whom the player can ask to be his friend. */
export class FriendApplyRow extends ItemViewBase {
  override readonly viewName = 'component.HaoYouT_TJHYUI';
  /** Whether he has asked himself. */
  protected readonly isApplicant: boolean = false;
  private person: FriendEntry | undefined;
  /** Another application may come to the place of this one before the list is drawn anew. */
  private guid = '';
  private readonly accepting = this.scope.asking(this.showAccept, PATIENCE);
  /** The next applicant comes under the finger. */
  private readonly deciding = this.scope.redrawing(0);

  protected override onCreate(): void {
    const { view, scope, isApplicant } = this;
    view.btn_tj.visible = !isApplicant;
    view.box_sq.visible = isApplicant;
    scope.tap(view.btn_tj, this.apply);
    scope.tap(view.btn_tg, this.accept);
    scope.tap(view.btn_jj, this.reject);
    scope.tap(view.img_head, this.lookUp);
  }

  override set dataSource(person: FriendEntry | null) {
    this.person = person ?? undefined;
    if (!person) return;
    if (person.guid !== this.guid) this.accepting.answered();
    this.guid = person.guid;
    showPerson(this.view, person, ...NAME);
    this.showApply();
    this.showAccept();
  }

  private showApply(): void {
    const { btn_tj } = this.view;
    const { isFriend, isApply } = this.person!;
    btn_tj.label = isFriend ? '好友' : isApply ? '已申请' : '添加';
    btn_tj.labelSize = isApply && !isFriend ? LONG_LABEL : SHORT_LABEL;
    btn_tj.disabled = isFriend || isApply;
  }

  private showAccept(): void {
    this.view.btn_tg.disabled = this.accepting.isWaiting;
  }

  private apply(): void {
    const { person, guid } = this;
    if (!person) return;
    if (app.socialMgr.isMaxCountFriend()) {
      app.showTip(FULL);
      return;
    }
    app.network.call_apply_friend(guid, '');
    person.isApply = true;
    this.showApply();
    if (isGuided(GuideId.QUEST_FRIEND)) app.uiRoot.general.close(PageId.SOCIAL_ADD);
  }

  private accept(): void {
    if (app.socialMgr.isMaxCountFriend()) app.showTip(FULL);
    else
      this.deciding.ask(true, () => this.accepting.ask(true, () => app.network.call_add_friend(this.guid)));
    this.showAccept();
  }

  private reject(): void {
    this.deciding.ask(true, () => app.network.call_reject_friend(this.guid));
  }

  private lookUp(): void {
    if (!this.person?.isNpc) app.queryInfoMgr.queryPlayInfo(this.guid);
  }
}

/** Somebody who wants to be the player's friend. */
export class ApplicantRow extends FriendApplyRow {
  protected override readonly isApplicant = true;
}
