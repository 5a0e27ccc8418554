/*
 * Shows the progress of a brand as a bar and a percentage, and the grade of the department beside
 * it. The field shown holds the last ratio displayed: show draws only while it is unknown, whereas
 * rollTo moves on from it with an animation. Call forget before the next brand, or show will
 * ignore it.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { timer, tween, type ViewOf } from '../../../engine';
import { PlayerData } from '../../../objects/player/PlayerData';
import { NumberRoller } from '../../../ui/page/tools/NumberRoller';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { UIColor } from '../../../ui/registry/UIColor';

const { BM_TYPE_TGB } = PlayerData;
const UNKNOWN = -1;
/**
 * Rounds down, so 0.996 gives 99 and the text reaches 100% only when the ratio does.
 */
const percent = (ratio: number) => Math.floor(100 * ratio);

/** How far a brand is prepared, and how able the department is that does it. */
export class Preparation {
  static readonly ROLL = 300;

  private shown = UNKNOWN;

  constructor(private readonly view: ViewOf<'ShangWuBuUI'>) {
    view.image_crit.visible = false;
    const { businessMgr } = app;
    const [, grade] = businessMgr.getBrandCostByScale();
    const player = app.player;
    view.txt_grade.text = player.getBumenForceStr(BM_TYPE_TGB, grade);
    view.txt_grade.color = UIColor.COLOR_GRADES[grade];
    view.txt_grade_add.text = `+${TextHelper.sampleNum(player.getBumenForceAward(BM_TYPE_TGB, grade))}`;
    view.image_tip.skin = `${AssetPath.ui}bumen_tips/tu_dian2.png`;
  }

  /** The next brand begins without a motion. */
  forget(): void {
    this.shown = UNKNOWN;
  }

  /** Shows how far it is. What the player has just added moves there by itself. */
  show(ratio: number): void {
    const { view } = this;
    // Once a ratio is known, further calls do nothing, so a refresh of the page cannot cut off the
    // motion that rollTo has started.
    if (this.shown !== UNKNOWN) return;
    this.stop();
    this.shown = ratio;
    view.pro.value = ratio;
    view.txt_pro.text = `${percent(ratio)}%`;
  }

  rollTo(ratio: number, isCritical: boolean): void {
    const { view, shown } = this;
    const { ROLL } = Preparation;
    // Has to come before the mark is set, because stop hides it.
    this.stop();
    this.shown = ratio;
    view.image_crit.visible = isCritical;
    timer.once(ROLL, this, this.hideMark);
    tween.to(view.pro, { value: ratio }, ROLL, 'sineOut');
    // Uses the ratio from before the assignment above: going from 0.25 to 0.4 counts from 25% to
    // 40%. The unknown value of −1 starts at 0.
    NumberRoller.runNum_1(view.txt_pro, this, percent(Math.max(shown, 0)), percent(ratio), ROLL, '{0}%');
  }

  clear(): void {
    this.stop();
    this.forget();
  }

  private stop(): void {
    timer.clearAll(this);
    tween.clearAll(this.view.pro);
    // The timer that would have hidden the mark has just been cleared, so it is hidden here.
    this.hideMark();
  }

  private hideMark(): void {
    this.view.image_crit.visible = false;
  }
}
