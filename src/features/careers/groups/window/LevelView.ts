/*
 * Shows the level of a group together with the level it can reach next, or a final panel when
 * `targetOf` finds none. `show` picks between `showNext` and `showLast`, then compares the level
 * row with the one remembered in `seen` and opens the page for a rise when it has grown. `forget`
 * has to run before another group is shown, or the remembered row of the previous one would be
 * compared with it.
 */
import { app } from '../../../../core/app';
import { HtmlUtil } from '../../../../core/text/HtmlUtil';
import { TextHelper } from '../../../../core/text/TextHelper';
import type { ViewOf } from '../../../../engine';
import type { Row } from '../../../../templates/rows';
import { TemplateStore } from '../../../../templates/TemplateStore';
import { HtmlTextHelper } from '../../../../ui/display/HtmlTextHelper';
import { getJiequName } from '../../../../ui/display/texts';
import { RewardRow } from '../../../../ui/page/services/RewardRow';
import { PageId } from '../../../../ui/registry/PageId';
import { UIColor } from '../../../../ui/registry/UIColor';
import { bondOf, rewardBetween, targetOf } from '../rules';
import { percent } from '../showMember';
import type { Team } from '../Team';

type Level = Row<'tb_tt_lv'>;

/** A group has risen. The attributes are those of the rows of its levels. */
export interface LevelUp {
  readonly old_lv: number;
  readonly old_attr: readonly number[];
  readonly new_lv: number;
  readonly new_attr: readonly number[];
  readonly reward: readonly number[];
}

const colored = (text: string, isMet: boolean) =>
  HtmlUtil.addHtmlColor(text, isMet ? UIColor.COLOR_GREEN : UIColor.COLOR_RED);

/** The level of a group, and what it takes to rise. */
export class LevelView {
  private rewards: RewardRow | undefined;
  /** The level at which the player saw the group last. */
  private seen: Level | undefined;

  constructor(private readonly view: ViewOf<'TuanTiZhaoShengBanUI'>) {}

  /** Another group is shown: whatever has happened to it is no news. */
  forget(): void {
    this.seen = undefined;
  }

  clear(): void {
    this.rewards?.clear();
  }

  show(team: Team): void {
    const { view } = this;
    const level = TemplateStore.getTt_lvTempById(app.teamMgr.getTeamLvTempIdByIndex(team.index));
    const ability = app.teamMgr.getTeamAbilityByIndex(team.index);
    const district = app.player.GetJieQu();
    const target = level ? targetOf(level, ability, district) : undefined;
    for (const part of [view.image_arrow, view.box_cur, view.box_nex, view.box_3, view.box_4, view.btn_up])
      part.visible = !!target;
    view.box_max.visible = view.image_max.visible = !target;
    // Without a row there is nothing to fill in, and `seen` keeps its value.
    if (!level) return;
    if (target) this.showNext(team, level, target, ability, district);
    else this.showLast(team, level, ability);
    // Ids are compared only within one type. The first call after `forget` just records the level,
    // and an unchanged row, as after a mere refresh, celebrates nothing.
    if (this.seen && this.seen.type === level.type && level.id > this.seen.id)
      celebrate(team, this.seen, level);
    this.seen = level;
  }

  private showNext({ lv }: Team, level: Level, target: Level, ability: number, district: number): void {
    const { view } = this;
    const short = TextHelper.sampleNum;
    view.label_cur_lv.text = `Lv.${lv}`;
    view.label_cur_attr.text = `录制羁绊加成： +${percent(bondOf(level))}`;
    // The arithmetic allows for a target several rows ahead: at Lv.3 with row 12 and target 14
    // this gives Lv.5. It holds as long as the ids of a type rise by one per level.
    view.label_nex_lv.text = `Lv.${lv + target.id - level.id}`;
    view.label_nex_attr.text = `录制羁绊加成： +${percent(bondOf(target))}`;
    const { type_limit } = level;
    view.label_limit0.text = type_limit ? `需达到:${getJiequName(type_limit)}` : '';
    view.label_limit0.color = district >= type_limit ? UIColor.COLOR_GREEN : UIColor.COLOR_RED;
    const progress = colored(`${short(ability)}/${short(level.ability)}`, ability >= level.ability);
    HtmlTextHelper.setHtmlText(view.label_limit1, `团体总能力达到：${progress}`);
    // Made at the first need and reused, hence the optional call in `clear`.
    this.rewards ??= new RewardRow(view, 'grid{0}', 0, 2);
    // Only the first four numbers are passed on here; `celebrate` uses the whole reward.
    this.rewards.update(rewardBetween(level, target).slice(0, 4));
  }

  private showLast({ lv }: Team, level: Level, ability: number): void {
    const { view } = this;
    view.label_max_lv.text = `Lv.${lv}`;
    view.label_max_attr.text = `录制羁绊加成：+${percent(bondOf(level))}`;
    view.label_max_ability.text = `团体总能力：${TextHelper.sampleNum(ability)}`;
  }
}

function celebrate({ lv }: Team, from: Level, to: Level): void {
  const { general, topUnder } = app.uiRoot;
  // The team already has its new level, so the old one is counted back: Lv.5 with rows 12 and 14
  // gives 3.
  const rise: LevelUp = {
    old_lv: lv + from.id - to.id,
    old_attr: from.effect,
    new_lv: lv,
    new_attr: to.effect,
    reward: rewardBetween(from, to),
  };
  general.open(
    PageId.TEAM_UP_PAGE,
    (page) => page.setData(rise),
    () => topUnder.showReward(rise.reward),
  );
}
