/*
 * Fills two cards side by side, one for each way of releasing, with speaker, company, duration and
 * rewards, and puts the diamond price below the players' means in red. The slot supplies the data
 * and its market template the company and time of each column. show ends with showCost, which can
 * also run alone when only the diamonds have changed. moveIn and clear both go through stopMotion,
 * so no earlier slide outlives them.
 */
import { app } from '../../../../core/app';
import { StringUtil } from '../../../../core/text/StringUtil';
import { tween, type ViewOf } from '../../../../engine';
import { TemplateStore } from '../../../../templates/TemplateStore';
import { getArtistRateImg } from '../../../../ui/display/pictures';
import { RewardRow } from '../../../../ui/page/services/RewardRow';
import { slideInCells } from '../../../../ui/page/services/slideInCells';
import { AssetPath } from '../../../../ui/registry/AssetPath';
import { UIColor } from '../../../../ui/registry/UIColor';
import type { OverseaBagSlot } from '../OverseaBagSlot';

const columns = [1, 2] as const;
const REWARDS = 3;
const TOP = { from: -162, to: 76 };
const CARD = { delay: 280, step: 80 };
const SLIDE = 250;

/** Diamonds for a release with a campaign. */
export const campaignCost = (): readonly number[] =>
  TemplateStore.getFaxing_configTempById(1)?.hwfx_gj_cost ?? [];

/** The two ways to release a record abroad. */
export class TypeCards {
  private readonly rewards: readonly RewardRow[];
  private endSlide = () => {};

  constructor(private readonly view: ViewOf<'FaXingHaiWaiUI'>['view_tab1']) {
    // Only the column is filled in here; {0} stays in the name as a pattern for RewardRow, as in
    // view_grid2_{0}.
    this.rewards = columns.map((i) => new RewardRow(view, `view_grid${i}_{0}`, 1, REWARDS));
  }

  show(slot: OverseaBagSlot): void {
    const { view } = this;
    const market = slot.getMarketTemp();
    for (const i of columns) {
      const speaker = [slot.spokeMan1, slot.spokeMan2][i - 1];
      view[`image_icon${i}`].skin = speaker?.icon ?? '';
      view[`image_quality${i}`].skin = speaker ? getArtistRateImg(speaker.quality) : '';
      view[`label_name${i}`].text = speaker?.name ?? '';
      view[`label_tips${i}`].text = i === 1 ? '少量增加唱片人气' : '大幅增加唱片人气';
      view[`image_comp${i}`].skin = market ? `${AssetPath.icon}${market[`icon_${i}`]}.png` : '';
      view[`label_comp${i}`].text = market?.[`name_${i}`] ?? '';
      view[`label_time${i}`].text = StringUtil.substitute('发行周期：{0}分钟', market?.[`time_${i}`] ?? 0);
      // Release types count from 0, columns from 1. A reward takes two entries of the list, so
      // three rewards are its first six.
      this.rewards[i - 1].update(slot.getPublishAwardByType(i - 1).slice(0, 2 * REWARDS));
    }
    this.showCost();
  }

  showCost(): void {
    // The amount is the second entry of the cost; a missing row or entry makes it 0.
    const [, count = 0] = campaignCost();
    const { label_cost } = this.view;
    label_cost.text = count;
    const canPay = app.player.GetDiamond() >= count;
    label_cost.color = canPay ? UIColor.COLOR_WHITE : UIColor.COLOR_COST_RED;
  }

  moveIn(): void {
    const { view } = this;
    // An earlier slide must end before the box is put at its start, or the old tween would go on
    // moving it.
    this.stopMotion();
    view.box_2Top.y = TOP.from;
    tween.to(view.box_2Top, { y: TOP.to }, SLIDE, 'sineOut');
    const cards = [view.box_2Info1, view.box_2Info2];
    this.endSlide = slideInCells({ cells: cards }, CARD.delay, CARD.step, SLIDE);
  }

  clear(): void {
    this.stopMotion();
    for (const row of this.rewards) row.clear();
  }

  private stopMotion(): void {
    // endSlide begins as an empty function, so this also works before the first moveIn.
    this.endSlide();
    tween.clearAll(this.view.box_2Top);
  }
}
