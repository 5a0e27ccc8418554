/*
 * Celebrates a reached goal from a payload that setData parses before the page opens. onOpen picks
 * the boss box or the city box by pve_type, fills the reward cells and then either names the
 * boss's gain or plays the growing progress bar. On closing, the same award is read again and its
 * icons fly off.
 */
import { app } from '../../../core/app';
import { ratio, whole } from '../../../core/math/rounding';
import { readObject } from '../../../core/readJson';
import { tween } from '../../../engine';
import { readPairs } from '../../../net/protocol/OperationResult';
import { TemplateStore } from '../../../templates/TemplateStore';
import { FireworksEffect } from '../../../ui/effects/FireworksEffect';
import { PageBase } from '../../../ui/page/PageBase';
import { RewardRow } from '../../../ui/page/services/RewardRow';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { Goal, goalsOf } from '../journey';
import { hourlyGain } from './bosses';

/** How a goal of a city has been reached. */
interface CityCompleteResult {
  readonly pve_type: number;
  readonly pve_id: number;
  readonly city_id: number;
  readonly is_pass: boolean;
  readonly target_count: number;
  readonly award: unknown;
}

const CELLS = 5;
const GROW = { delay: 200, ms: 200 };

/** A goal of a city has been reached, or its boss has been beaten. */
export class PveMendianCityInfoPage extends PageBase {
  override readonly viewName = 'MenDianJingYing_CSJDUI';
  protected override _asset = [`${AssetPath.atlas_ui}mendianjingying.atlas`];
  /**
   * Any field may be missing, so each reader below has its own fallback.
   */
  private result: Partial<CityCompleteResult> = {};

  setData(payload: string): void {
    // A payload that yields no object leaves an empty result, which shows the city box without
    // rewards or progress.
    this.result = readObject(payload) ?? {};
  }

  private get award(): number[] {
    return readPairs(this.result.award);
  }

  protected override onOpen(): void {
    const { view, scope, result } = this;
    const fireworks = view.box_eff.addChild(new FireworksEffect());
    fireworks.Play();
    scope.add(() => fireworks.clear());
    // A missing pve_type is not a boss either and falls to the city box.
    const isBoss = result.pve_type === Goal.BOSS;
    view.box_city.visible = !isBoss;
    view.box_boss.visible = isBoss;
    const goals = goalsOf(result.pve_id ?? 0);
    // An unknown city has no goals; stopping here also keeps showCity from dividing by a count of
    // zero.
    if (goals.length === 0) return;
    const cells = new RewardRow(isBoss ? view.box_boss : view.box_city, 'view_item{0}', 0, CELLS, true);
    cells.update(this.award);
    scope.add(() => cells.clear());
    if (isBoss) this.showBoss();
    else this.showCity(goals.length);
  }

  private get city(): string {
    return TemplateStore.getMdjy_detailsTempById(this.result.city_id ?? 0)?.city_name ?? '';
  }

  private showBoss(): void {
    const { txt_boss_city, txt_add, txt_next } = this.view.box_boss;
    const { pve_id = 0, is_pass } = this.result;
    const boss = goalsOf(pve_id).find(({ kind }) => kind === Goal.BOSS);
    txt_boss_city.text = this.city;
    txt_add.text = boss ? `门店效益${hourlyGain(boss.award)}` : '';
    // The hint at what follows is hidden when is_pass is set.
    txt_next.visible = !is_pass;
  }

  /** How much of the city is done: the bar grows by the goal that has been reached. */
  private showCity(all: number): void {
    const { pro, txt_rate, txt_city } = this.view.box_city;
    const { is_pass, target_count = 0 } = this.result;
    // is_pass overrules target_count, so a won city ends with a full bar whatever count was sent.
    const done = is_pass ? all : target_count;
    pro.visible = false;
    txt_rate.text = txt_city.text = '';
    // The tween acts on the bar and not on the page, so it has to be stopped when the scope ends.
    this.scope.add(() => tween.clearAll(pro));
    this.scope.play([
      [
        GROW.delay,
        () => {
          pro.visible = true;
          txt_city.text = this.city;
          // Starts one goal back: with 4 goals and a target_count of 2, the bar grows from
          // ratio(1, 4) to ratio(2, 4). The maximum keeps a count of 0 from starting below zero.
          pro.value = ratio(Math.max(done - 1, 0), all);
          tween.to(pro, { value: ratio(done, all) }, GROW.ms, 'sineOut');
        },
      ],
      [
        GROW.delay + GROW.ms,
        () => {
          txt_rate.text = `${whole(100 * ratio(done, all))}%`;
        },
      ],
    ]);
  }

  protected override onClosed(): void {
    const { award } = this;
    // A list of two numbers or fewer sends no icons.
    if (award.length > 2) app.uiRoot.topUnder.flyIcon(award);
  }
}
