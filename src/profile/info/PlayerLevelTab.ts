/*
 * Shows the company's level, its points and what comes next, all drawn from the template row of
 * the level. Where the next level lies in another district, both districts are compared and the
 * conditions listed; elsewhere a single reward is shown. The same pass settles isBlocked, which
 * gives the button its label and later decides what a tap does. It runs on opening and whenever
 * level, points or force change.
 */
import { app } from '../../core/app';
import { pairsOf } from '../../core/pairs';
import { TextHelper } from '../../core/text/TextHelper';
import type { Row } from '../../templates/rows';
import { TemplateStore } from '../../templates/TemplateStore';
import { RewardRow } from '../../ui/page/services/RewardRow';
import { TabPanelBase } from '../../ui/page/TabPanelBase';
import { AssetPath } from '../../ui/registry/AssetPath';
import { PageId } from '../../ui/registry/PageId';

/** What the view has room for. */
const CONDITIONS = [0, 1];
/**
 * Four places, both for the rewards and for the systems that open.
 */
const PLACES = [0, 1, 2, 3];
/** Where the rewards stand, without and below the systems that open. */
const REWARDS_ALONE = 138;
const REWARDS_BELOW = 203;

/** The company level: how far the next one is, and what the next district brings. */
export class PlayerLevelTab extends TabPanelBase<'GeRenXinXiUI'> {
  /** The points are there, but not what else the level takes. */
  private isBlocked = false;
  /**
   * Made on each opening and cleared with the scope.
   */
  private rewards: RewardRow | undefined;

  protected override onOpen(): void {
    const { view, scope } = this;
    const player = app.player;
    view.box_level.visible = true;
    this.rewards = new RewardRow(view, 'view_item{0}', 0, PLACES.length, true);
    scope.add(() => this.rewards?.clear());
    scope.tap(view.btn_up, this.rise);
    scope.watch(player, ['CompanyLv', 'JieQuJiFen', 'Force'], this.updataInfo);
    this.updataInfo();
  }

  protected override onClose(): void {
    this.view.box_level.visible = false;
  }

  private updataInfo(): void {
    const { view } = this;
    const player = app.player;
    const level = player.GetCompanyLv();
    const row = TemplateStore.getLvTempById(level);
    // Reset before the early return, so that a level without a row does not keep an old block.
    this.isBlocked = false;
    if (!row) return;
    const next = TemplateStore.getLvTempById(level + 1);
    // True when the next level has another district. The very last level has no next row, so it
    // shows the plain reward.
    const isLast = !!next && next.jiequ !== row.jiequ;
    view.box_level_0.visible = isLast;
    view.box_level_1.visible = !isLast;
    if (isLast) this.showDistricts(level, row, next);
    else this.showReward(level, row);

    const points = player.GetJieQuJiFen();
    const conditions = pairsOf(row.duanwei_condition);
    const isFull = points >= row.integral;
    // Blocked means full points and at least one condition unmet. With 120 of 100 points and a
    // condition open the button is blocked; with 80 of 100 it is not, and leads to the tasks.
    this.isBlocked = isFull && conditions.some(([kind, target]) => !isMet(kind, target));
    // A level that asks for no points shows an empty bar, which avoids a division by zero.
    view.progressBar_jf.value = row.integral > 0 ? points / row.integral : 0;
    view.lab_jf.text = `${points}/${row.integral}`;
    view.lab_level.text = `LV.${level}`;
    view.lab_tip.text = conditions.length > 0 ? '（达到要求后自动升级）' : '（积分集满后自动升级）';
    view.btn_up.label = this.isBlocked ? '提升' : '获取';
    this.haveUnLock(level);
  }

  /** The district changes with the next level. */
  private showDistricts(level: number, row: Row<'tb_lv'>, next: Row<'tb_lv'>): void {
    const { view } = this;
    [row, next].forEach(({ upper, jiequ }, i) => {
      // Both lines show the present level against two limits: at level 10 with limits of 10 and 20
      // they read 10/10 and 10/20.
      view[`lab_level_top_${i}`].text = `等级上限：LV${level}/${upper}`;
      view[`lab_sale_${i}`].text = `销量评级：${jiequ}`;
    });
    const conditions = pairsOf(row.duanwei_condition);
    for (const i of CONDITIONS) {
      // Boxes without a condition are hidden, and the loop goes no further for them.
      view[`box_con_${i}`].visible = i < conditions.length;
      if (i >= conditions.length) continue;
      const [kind, target] = conditions[i];
      view[`lab_tj_${i}`].text = app.qiyeMgr.getConditionDesc(kind, target);
      view[`img_fail_${i}`].skin = isMet(kind, target) ? 'ui/tongyong/tu_gou.png' : 'ui/gerenxinxi/tu_cw.png';
    }
  }

  private showReward(level: number, { reward }: Row<'tb_lv'>): void {
    const { lab_top_level, img_reward, lab_reward } = this.view;
    // The reward is read as a flat pair, the item id first and its amount second.
    const item = TemplateStore.getItemTempById(reward[0]);
    lab_top_level.text = `企业等级：LV.${level}`;
    img_reward.skin = item ? `${AssetPath.icon}${item.icon}.png` : '';
    lab_reward.text = item ? TextHelper.sampleNum(reward[1]) : '';
  }

  /** What opens with the next district, and what its first level gives. */
  private haveUnLock(level: number): void {
    const { view } = this;
    const district = app.player.GetJieQu() + 1;
    const systems = app.qiyeMgr.haveUnLock(district);
    view.box_js.visible = systems.length > 0;
    // The rewards move up into the free room when no system opens.
    view.box_jl.y = systems.length > 0 ? REWARDS_BELOW : REWARDS_ALONE;
    const levels = TemplateStore.data.tb_lv;
    // Takes the first row found with that district, so the order of the table matters; 0 if there
    // is none.
    const first = levels.find(({ jiequ }) => jiequ === district)?.id ?? 0;
    // With 50 levels numbered from 1, levels up to 48 aim at the start of the next district, level
    // 49 at 50, and level 50 at 51, which has no row.
    const target = level < levels.length - 1 ? first : level + 1;
    // Without a row for the target, the text, the rewards and the icons below stay as they were.
    if (!TemplateStore.getLvTempById(target)) return;
    view.lab_ts.text = `提升至LV${target}级后生效`;
    // A row holds the reward for leaving its level, so what level 11 brings is read from row 10.
    this.rewards?.update(TemplateStore.getLvTempById(target - 1)?.reward ?? []);
    for (const i of PLACES) {
      const system = TemplateStore.getOpenTempById(systems[i] ?? 0);
      // Every place is written, also those without a system, so that no icon of an earlier
      // district remains.
      view[`img_${i}`].visible = !!system;
      view[`img_${i}`].skin = system ? `${AssetPath.ui}xitongkaiqi/${system.icon}.png` : '';
      view[`txt_system${i}`].text = system?.name ?? '';
    }
  }

  /**
   * Sends no request to rise. A blocked player is told that conditions are missing; any other is
   * led to the tasks that bring points.
   */
  private rise(): void {
    if (this.isBlocked) app.showTip('升级条件未完成~');
    else app.uiRoot.general.open(PageId.LEVEL_TASK_PAGE);
  }
}

/**
 * Reaching the target exactly is enough. Being a const below the class, it can be used only once
 * the module has loaded, which holds for calls from the tab's methods.
 */
const isMet = (kind: number, target: number) => app.qiyeMgr.GetQiYeLvConditionNum(kind) >= target;
