/*
 * Shows the current stage with its demands and rewards, and starts the fight for it. onOpen sets
 * the stage once, and the other methods count on it being there. challenge sends one of two calls,
 * for a played fight or a quick one, and does not move on by itself. The page waits for the
 * server's result, which leads to the fight page or to the outcome and then closes this one.
 */
import { app } from '../../../core/app';
import { ClientData } from '../../../core/platform/ClientData';
import { TextHelper } from '../../../core/text/TextHelper';
import type { OperationResult } from '../../../net/protocol/OperationResult';
import { isComplete, type Stage } from '../../../templates/avenueStages';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getSkinByAttrType } from '../../../ui/display/pictures';
import { getAttrLabel, getJiequName } from '../../../ui/display/texts';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { QuestType } from '../../../ui/registry/QuestType';
import { isWanted } from '../../../ui/root/gates';
import { openPage } from '../../../ui/root/openPage';
import { currentStage, editLineup, SETTLED, savedLineup, totalBy } from './lineup';
import { showDefeat, showVictory } from './outcome';

const CELLS = 4;

/** The next stage of the star avenue: what waits there, and whether the line-up is ready for it. */
export class AvenueStarDetailPage extends PageBase {
  override readonly viewName = 'XingGuangDaDao_XGDDUI';
  protected override _asset = [`${AssetPath.atlas_ui}xingguangdadao.atlas`];
  private stage: Stage | undefined;
  private total = 0;
  /** A second tap would begin another stage, or win it without a look at the line-up. */
  private readonly fighting = this.scope.asking();

  protected override onOpen(): void {
    const { view, scope } = this;
    this.stage = currentStage();
    if (!this.stage) {
      this.close();
      return;
    }
    const { row, attribute, ability } = this.stage;
    const sign = getSkinByAttrType(attribute);
    view.image_attr0.skin = view.image_attr1.skin = view.image_attr2.skin = sign;
    view.txt_name.text = row.checkpoint_name;
    view.txt_robot.text = this.written(ability);
    view.txt_need.text = this.written(row.open_fight);
    view.box_add.visible = row.add_award > 0;
    view.txt_add.text = `+${TextHelper.sampleNum(row.add_award)}/小时`;
    view.btn_check.selected = app.clientDataRemoteMgr.getCommonBit(ClientData.AVENUE_STAR_QUICK);
    this.initGridView('view_item{0}', 0, CELLS, true);
    this.updateGridView(row.award);
    this.showTotal();
    // The line-up editor saves through the server, so a new line-up arrives here as a change of
    // the player.
    scope.watch(app.player, 'AosStarList', this.showTotal);
    scope.tap(view.btn_lineup, editLineup);
    scope.tap(view.btn_sure, this.challenge);
    scope.tap(view.btn_check, this.toggle);
    scope.result('OPRATE_AOS_AOS_CHALLENGE', this.onAccepted);
    scope.result('OPRATE_AOS_AOS_SUCCESS', this.onVictory);
    scope.result('OPRATE_AOS_AOS_FAIL', this.onDefeat);
    if (!isWanted(QuestType.AVENUE)) return;
    this.addWeakGuide(QuestType.AVENUE, false, 'btn_sure');
    scope.play([[SETTLED, this.updateTask]]);
  }

  private written(value: number): string {
    return `${getAttrLabel(this.stage!.attribute)}:${Math.floor(value)}`;
  }

  private showTotal(): void {
    // The last argument makes this total differ from the one that challenge compares with
    // skip_bility, so the two must not be swapped for each other.
    this.total = totalBy(savedLineup(), this.stage!.attribute, true);
    this.view.txt_my.text = this.written(this.total);
  }

  private toggle(): void {
    const { btn_check } = this.view;
    const district = TemplateStore.getOpen_configTempById(1)?.open_xgyj ?? 0;
    // The box has already flipped when the tap arrives, so a refusal has to flip it back. With a
    // district of 5 needed and the player in 3, the tick is taken away and the mark is not stored.
    // Taking the tick off is allowed in any district, and a missing row asks for 0.
    if (btn_check.selected && app.player.GetJieQu() < district) {
      btn_check.selected = false;
      app.showTip(`达到${getJiequName(district)}后开启`);
      return;
    }
    app.clientDataRemoteMgr.setCommonBit(ClientData.AVENUE_STAR_QUICK, btn_check.selected);
  }

  private challenge(): void {
    const { row, attribute } = this.stage!;
    const lineup = savedLineup();
    // The artists may have changed since.
    this.showTotal();
    // The order decides which obstacle the player hears of first: empty places open the editor,
    // then the total must reach open_fight, and with the box ticked the other total must reach
    // skip_bility too. Reaching a limit exactly is enough: 900 passes for 900, 899 does not. Both
    // calls go through the same guard, so a quick win and a played fight cannot be asked for
    // together.
    if (!isComplete(lineup, this.stage!)) editLineup();
    else if (this.total < row.open_fight) app.showTip('需阵容对应属性能力达到要求才可发起挑战~');
    else if (!this.view.btn_check.selected) this.fighting.ask(true, () => app.network.call_aos_challenge());
    else if (totalBy(lineup, attribute) < row.skip_bility)
      app.showTip(`阵容能力大于${TextHelper.sampleNum(row.skip_bility)}才能快速挑战哦~`);
    else this.fighting.ask(true, () => app.network.call_aos_end(1));
  }

  private onAccepted(): void {
    openPage(PageId.AVENUE_STAR_FIGHT_PAGE);
    this.close();
  }

  private onVictory({ object }: OperationResult): void {
    // A result without an object is passed on as an empty one.
    showVictory(object ?? {});
    this.close();
  }

  private onDefeat(): void {
    showDefeat();
    this.close();
  }
}
