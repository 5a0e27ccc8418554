/*
 * Handles a check box that is bound to a company scale and a bubble that grows and shrinks on
 * taps. The constructor sets the starting state and the taps; isChosen reads the tick straight
 * from the check box, which is its only store. showTip is the one place that changes the bubble,
 * whether a tap or its own timer asks for it.
 */
import { app } from '../../../core/app';
import { type CheckBox, type Label, type Node, timer, tween } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import type { Scope } from '../../../ui/page/Scope';

export interface QuickView {
  readonly box_check: Node;
  readonly btn_check: CheckBox;
  readonly image_ks_tip: Node;
  readonly box_ks_tip: Node;
  readonly label_ks_tip: Label;
}

const CHANGE = 300;
const SHOWN = 10_000;

/** The box that lets the server play, and the bubble that explains it. Large companies alone can tick it. */
export class QuickChallenge {
  private isTipShown = false;
  /**
   * Minus infinity lets the very first tap pass the waiting time in toggleTip.
   */
  private changed = Number.NEGATIVE_INFINITY;

  constructor(
    scope: Scope<object>,
    private readonly view: QuickView,
    private readonly shown = SHOWN,
  ) {
    const { box_check, btn_check, image_ks_tip, box_ks_tip, label_ks_tip } = view;
    btn_check.selected = false;
    // The check box must not react by itself, or a tap could tick it without the scale check in
    // toggle.
    btn_check.mouseEnabled = false;
    box_ks_tip.scaleBoth(0);
    label_ks_tip.text = `1、快速挑战需达到${scaleName()}后才可使用 \n2、快速挑战会自动生成中上水准的游戏数据，想寻求高等奖励建议自行挑战`;
    scope.tap(box_check, () => this.toggle());
    scope.tap(image_ks_tip, () => this.toggleTip());
    scope.add(() => {
      timer.clearAll(this);
      tween.clearAll(box_ks_tip);
    });
  }

  get isChosen(): boolean {
    return this.view.btn_check.selected;
  }

  private toggle(): void {
    const { btn_check } = this.view;
    if (app.player.GetCompanyScale() < neededScale()) app.showTip(`达到${scaleName()}后开启`);
    else btn_check.selected = !btn_check.selected;
  }

  private toggleTip(): void {
    // Taps during the 300 ms animation are ignored: after a change at 1000, one at 1200 does
    // nothing and one at 1300 counts.
    if (timer.elapsed - this.changed >= CHANGE) this.showTip(!this.isTipShown);
  }

  private showTip(isShown: boolean): void {
    const { box_ks_tip } = this.view;
    const scale = isShown ? 1 : 0;
    this.isTipShown = isShown;
    this.changed = timer.elapsed;
    // Without this, the timer of an earlier showing could close a bubble that has been opened
    // again.
    timer.clearAll(this);
    tween.clearAll(box_ks_tip);
    tween.to(box_ks_tip, { scaleX: scale, scaleY: scale }, CHANGE, isShown ? 'backOut' : 'backIn');
    if (isShown) timer.once(this.shown, this, this.showTip, [false]);
  }
}

/**
 * Without a template the needed scale is 0.
 */
const neededScale = (): number => TemplateStore.getOpen_configTempById(1)?.oepn_ylykswc ?? 0;
const scaleName = (): string => TemplateStore.getQiyeTempById(neededScale())?.name ?? '';
