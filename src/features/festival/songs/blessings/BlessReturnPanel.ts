/*
 * Lists the people who have asked the player for a blessing, each with a button to give it, or a
 * stamp if that is done.
 */
import { app } from '../../../../core/app';
import type { ViewOf } from '../../../../engine';
import { InsertedPanel } from '../../../../ui/page/InsertedPanel';
import { Bless, BlessFriendRow } from './BlessFriendRow';
import { inviters, isBlessed } from './blessings';

/** Who has asked the player for a blessing. */
export class BlessReturnPanel extends InsertedPanel<'HuanQiuXHS_YQUI'> {
  constructor(view: ViewOf<'HuanQiuXHS_YQUI'>) {
    super(view, view.box_tab, view.view_return);
  }

  protected override onOpen(): void {
    const { list } = this.view.view_return;
    list.itemRender = BlessFriendRow;
    list.selectEnable = false;
    // The first list decides who appears and the second who counts as blessed, so a change in
    // either one rebuilds the rows.
    this.scope.watch(app.player, ['MingQuBoxGetInviteList', 'MingQuBoxSendZhuFuList'], this.showPeople);
    this.showPeople();
    super.onOpen();
  }

  private showPeople(): void {
    const { list, box_jj_empty } = this.view.view_return;
    list.array = inviters().map((data) => ({
      data,
      type: Bless.RETURN,
      isgroup: false,
      isDone: isBlessed(data.guid),
    }));
    box_jj_empty.visible = list.array.length === 0;
  }
}
