/*
 * Tells the player whether he has won, with the rewards if so and ways to get stronger in either
 * case. A win that completes the market occupation is celebrated first, and the tap that would
 * close the page then leads on to the result. `isCelebrating` keeps the two stages apart.
 * setData() has to bring the settlement beforehand, or the page shows a defeat.
 */
import { app } from '../../../core/app';
import { SoundMgr } from '../../../core/assets/SoundMgr';
import { FireworksEffect } from '../../../ui/effects/FireworksEffect';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { SystemId } from '../../../ui/registry/SystemId';
import { openGuild, openPage } from '../../../ui/root/openPage';

export interface Settlement {
  isWin: boolean;
  /** Item, count, item, count … */
  reward?: readonly number[];
  /** The last stage of the market occupation has been completed. */
  isSczl?: boolean;
}

/**
 * Number of reward cells in the grid.
 */
const CELLS = 4;
/** Where the player gets stronger, and what must be open for that. */
const ways: readonly (readonly [system: number, open: () => void])[] = [
  [SystemId.SYS_STAR, () => openPage(PageId.STAR_MAIN_PAGE)],
  [SystemId.SYS_EXPLORE, () => openPage(PageId.SELECT_CARD)],
  [SystemId.SYS_DS, () => openPage(PageId.TUTOR_LIST_PAGE)],
  [0, openGuild],
];

/** Won or lost, and what it has brought. */
export class PveChallengeSettlePage extends PageBase {
  override readonly viewName = 'MingRenTiaoZhan_JSUI';
  protected override _asset = [`${AssetPath.atlas_ui}shengji.atlas`];

  private result: Settlement = { isWin: false };
  private readonly fireworks = new FireworksEffect();
  /** The player still looks at what he has completed. */
  private isCelebrating = false;

  setData(result: Settlement): void {
    this.result = result;
  }

  protected override onOpen(): void {
    const { view, scope, result } = this;
    for (const [i, way] of ways.entries()) scope.tap(view[`image_link${i}`], this.go, [way]);
    view.box_eff.addChild(this.fireworks);
    scope.add(() => this.fireworks.clear());
    this.initGridView('view_item{0}', 0, CELLS, true);
    // Both flags are needed: a defeat goes straight to the result, even with isSczl set.
    if (result.isSczl && result.isWin) this.celebrate();
    else this.showResult();
  }

  private celebrate(): void {
    const { view } = this;
    this.isCelebrating = true;
    this.fireworks.Play();
    view.image_title0.skin = view.image_title1.skin = `${AssetPath.ui}shichangzhanling/tu_wctz.png`;
    // The result stays hidden for now; showResult() brings back the box that fits.
    view.box_win.visible = view.box_lose.visible = false;
    view.txt_done.visible = true;
    view.txt_close.text = '点击空白处继续';
  }

  private showResult(): void {
    const { view, result } = this;
    // A settlement without a reward fills the grid with an empty list.
    const { isWin, reward = [] } = result;
    // Cleared here, so the next tap closes the page.
    this.isCelebrating = false;
    view.txt_done.visible = false;
    view.txt_close.text = '点击空白处关闭';
    view.box_win.visible = view.image_light.visible = isWin;
    view.box_lose.visible = !isWin;
    view.image_title0.skin =
      view.image_title1.skin = `${AssetPath.ui}shengji/${isWin ? 'tu_shengli' : 'tu_shibai'}.png`;
    app.soundMgr.playSound(isWin ? SoundMgr.SOUND_42 : SoundMgr.SOUND_25);
    // Fireworks, the winning animation and the reward grid are for a victory; a defeat is complete
    // at this point.
    if (!isWin) return;
    this.fireworks.Play();
    view.ani_win.play(0, false);
    this.updateGridView(reward);
  }

  protected override onCloseTap(): void {
    // With a celebration it takes two taps to leave, without one a single tap.
    if (this.isCelebrating) this.showResult();
    else this.close();
  }

  private go([system, open]: (typeof ways)[number]): void {
    // System 0, used for the guild, skips this check. If another system is not open yet, the page
    // stays and its target is not opened.
    if (system && !app.guideMgr.getSysopen(system)) return;
    open();
    this.close();
  }
}
