/*
 * Shows the current main quest with its target, description and rewards, and offers one of two
 * buttons: one to go where it is done, one to claim it. Opening the page sets up a watch on the
 * player's quest id and progress; a change of either redraws the page with the same method that
 * fills it at first. Both buttons hand over to the guide manager and then close the page.
 */
import { app } from '../../core/app';
import { isQuestDone, questTitle } from '../../hud/quest/questText';
import { PageBase } from '../../ui/page/PageBase';
import { AssetPath } from '../../ui/registry/AssetPath';
import { PageId } from '../../ui/registry/PageId';
import { currentQuest } from '../../ui/root/gates';

const CELLS = 5;

/** The main quest: what it asks for and what it brings. */
export class TaskMainlinePage extends PageBase {
  override readonly viewName = 'RenWu_ZXUI';
  protected override _asset = [`${AssetPath.atlas_ui}renwu.atlas`];

  setData(): void {}

  protected override onOpen(): void {
    const { btn_go, btn_get, txt_title } = this.view;
    const player = app.player;
    txt_title.text = '';
    this.initGridView('view_item_{0}', 0, CELLS);
    this.scope.watch(player, ['ZhuXianId', 'ZhuXianVal'], this.updataInfo);
    this.scope.tap(btn_go, this.go);
    this.scope.tap(btn_get, this.claim);
    this.updataInfo();
  }

  private updataInfo(): void {
    const quest = currentQuest();
    // The quest can vanish while the page is open, so the redraw itself has to end the page.
    if (!quest) {
      this.close();
      return;
    }
    const { txt_target, txt_desc, box_reward, btn_go, btn_get, image_state } = this.view;
    txt_target.text = questTitle(quest);
    txt_desc.text = quest.describe;
    const edge = this.updateGridView(quest.reward ?? []);
    box_reward.width = edge ?? 0;
    box_reward.centerX = 0;

    const isDone = isQuestDone(quest, app.player.GetZhuXianVal());
    btn_go.visible = !isDone;
    btn_get.visible = isDone;
    image_state.skin = `${AssetPath.ui}renwu/${isDone ? 'tu_ywc' : 'tu_jxz'}.png`;
    // A guide that waits for the quest gives way.
    if (isDone) app.uiRoot.top.close(PageId.LOCK_MASK);
  }

  private claim(): void {
    app.guideMgr.claimQuest();
    this.close();
  }

  private go(): void {
    app.guideMgr.gotoQuest();
    this.close();
  }
}
