/*
 * Draws a building or a policy as a list row and sends the order for its next step. The entry
 * holds only a type and an id, so drawing and tapping both look the step up afresh. Setting
 * `dataSource` first ends the wait for an earlier order if the step has changed, then draws what
 * the thing is and after that what comes next. A tap checks the post, a pending order and the cost
 * before it calls the server.
 */
import { app } from '../../../core/app';
import { StringUtil } from '../../../core/text/StringUtil';
import { TextHelper } from '../../../core/text/TextHelper';
import { TemplateStore } from '../../../templates/TemplateStore';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { itemPicture } from '../../../ui/popups/purchase/itemPicture';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { UIColor } from '../../../ui/registry/UIColor';
import { allows } from '../rules/posts';
import { isFree } from './costs';
import { BUILDING, type Entry, isMet, type Step, stepOf } from './steps';

const { ui } = AssetPath;
const NAME_WIDTH = 20;
/** A second tap before the guild has changed would pay for another step. */
const PATIENCE = 2000;

/** A building or a policy, and its next step. */
export class GroupBuildRow extends ItemViewBase {
  override readonly viewName = 'component.JiTuanT_JTJS1UI';
  private entry: Entry | undefined;
  private readonly asking = this.scope.asking<string>(undefined, PATIENCE);

  protected override onCreate(): void {
    this.scope.tap(this.view.btn_up, this.goOn);
  }

  override set dataSource(entry: Entry | null) {
    if (!entry) return;
    this.entry = entry;
    const step = stepOf(entry);
    if (!step) {
      app.showTip('数据异常~');
      app.uiRoot.general.close(PageId.GROUP_BUILD_POLICY_PAGE);
      return;
    }
    // Compares with the state kept at the tap. A building X that rises from level 3 to 4 turns
    // `XLv.3false` into `XLv.4false`, which counts as the answer; a mere change of the funds does
    // not.
    this.asking.answered((before) => before !== this.state(step));
    this.show(step, entry);
    this.showNext(step, entry);
  }

  /** What changes with each step. */
  private state({ name, isDone }: Step): string {
    // A building carries its level in its name, while a policy only flips `isDone`, so it takes
    // both to notice a step of either kind.
    return `${name}${isDone}`;
  }

  private show({ icon, name, describe, value }: Step, { type, id }: Entry): void {
    const { view } = this;
    const isBuilding = type === BUILDING;
    view.box_build.visible = isBuilding;
    view.box_policy.visible = !isBuilding;
    view.image_policy_lv.visible = false;
    view.image_lock.visible = isBuilding && app.groupMgr.GetJiTuanBuildLv(id) === 0;
    (isBuilding ? view.image_build : view.image_policy).skin = `${ui}jituan/${icon}.png`;
    view.label_name.text = TextHelper.getLimitStr(name, NAME_WIDTH);
    view.label_desc.text = StringUtil.substitute(describe, value);
  }

  private showNext({ isDone, condition, cost }: Step, { type }: Entry): void {
    const { view } = this;
    const isBuilding = type === BUILDING;
    const isOpen = isMet(condition);
    // Three cases exclude each other: done shows `image_max`, an unmet condition shows `box_need`,
    // and the rest shows the button with its cost.
    const canGoOn = !isDone && isOpen;
    view.image_max.visible = isDone;
    if (isDone) view.image_max.skin = `${ui}jituan/${isBuilding ? 'tu_ymj' : 'tu_yfb'}.png`;
    view.box_need.visible = !isDone && !isOpen;
    view.image_black.visible = !isBuilding && !isDone && !isOpen;
    view.btn_up.visible = view.box_cost.visible = canGoOn;
    // `isMet` passes an empty condition, so `condition[0]` is there when this branch runs. With
    // [0, 5] and building 0 at level 3 the text asks for Lv.5.
    if (!isOpen) {
      const name = TemplateStore.getGroup_build_develop_sort(condition[0], 0)?.name ?? '';
      view.label_need.text = `需要${name}达Lv.${condition[1]}`;
    }
    if (!canGoOn) return;
    const isGift = isFree(cost);
    const [first, later] = isBuilding ? ['建 设', '升 级'] : ['解 锁', '发 布'];
    view.btn_up.label = isGift ? first : later;
    view.image_cost.visible = !isGift;
    view.label_cost.text = isGift ? '本次免费' : TextHelper.sampleNum(cost[1]);
    // `isGift` comes first because a free cost may have no `cost[1]` to compare with.
    const isRich = isGift || app.groupMgr.GetFund() >= cost[1];
    view.label_cost.color = isRich ? UIColor.COLOR_GREEN : UIColor.COLOR_COST_RED;
    if (!isGift) view.image_cost.skin = itemPicture(cost[0]);
  }

  private goOn(): void {
    const { entry } = this;
    const step = entry && stepOf(entry);
    if (!step) return;
    if (!allows(app.groupMgr.getMyMemberInfo()?.post, 'manage')) {
      app.showTip('会长或者副会长可操作');
      return;
    }
    // The pending order is tested first, so a quick second tap ends here without checking the
    // items again.
    if (this.asking.isWaiting || !app.itemMgr.checkItemCount(step.cost)) return;
    this.asking.ask(this.state(step), () =>
      entry.type === BUILDING
        ? app.network.call_jituan_buid(entry.id)
        : app.network.call_jituan_policy(entry.id),
    );
  }
}
