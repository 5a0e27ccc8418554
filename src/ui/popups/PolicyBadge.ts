/*
 * Puts a badge on a view and lets a tap unfold a hint with the policy's name and effect for two
 * seconds. The badge starts hidden, and init shows it only if the policy is held, filling in the
 * text and starting the glow. After that, taps and a timer open and close the hint, until clear
 * takes off the listener, the timer, the tween and the glow.
 */
import { app } from '../../core/app';
import { EffectTable } from '../../core/assets/EffectTable';
import { HtmlUtil } from '../../core/text/HtmlUtil';
import { StringUtil } from '../../core/text/StringUtil';
import { EngineEvent, type PointerInput, stage, timer, tween, type ViewOf } from '../../engine';
import { TemplateStore } from '../../templates/TemplateStore';
import { EffectSprite } from '../effects/EffectSprite';
import { ButtonTween } from '../page/tools/ButtonTween';
import { UIColor } from '../registry/UIColor';

const SHOWN_FOR = 2000;
/** Room between the hint and the edge of the screen. */
const EDGE = 8;

/** Shows, where a policy of the company helps, that it does; a tap tells how much. */
export class PolicyBadge {
  private _is_show = false;
  private side = 0;
  private glow: EffectSprite | undefined;

  constructor(private readonly view: ViewOf<'kit.PolicyBadgeUI'>) {
    view.visible = false;
  }

  /** `isLeft` tells on which side of the badge the hint would stand. */
  init(policy: number, isLeft = true): void {
    const { view } = this;
    const { btn_zc, box_tips, txt_desc, txt_name } = view;
    box_tips.visible = false;
    // Without the policy nothing below runs: no listener, no text and no glow.
    view.visible = app.qiyeMgr.isHavePolicy(policy);
    if (!view.visible) return;
    btn_zc.listen(EngineEvent.CLICK, this, this.onClick);
    const row = TemplateStore.getQiye_policyTempById(policy);
    if (row) {
      const number = HtmlUtil.addHtmlColor(`${row.number}`, UIColor.COLOR_GREEN);
      txt_desc.innerHTML = StringUtil.substitute(row.desc, number);
      txt_name.text = row.name;
    }
    // The wanted x of the hint, kept because keepInside starts from it again at each opening.
    this.side = isLeft ? 26 : 210;
    box_tips.x = this.side;
    // A repeated init reuses the sprite instead of stacking a second glow on the first.
    this.glow ??= view.addChild(new EffectSprite(EffectTable.EFFECT_ZC));
    this.glow.blendMode = 'add';
    this.glow.position.set(-23.5, -22.5);
    this.glow.play(true);
  }

  clear(): void {
    this.view.btn_zc.unlisten(EngineEvent.CLICK, this, this.onClick);
    timer.clearAll(this);
    tween.clearAll(this.view.box_tips);
    this.view.txt_desc.innerHTML = '';
    this.glow?.destroy();
    // Lets a later init build a new sprite rather than play the destroyed one.
    this.glow = undefined;
  }

  private onClick(event: PointerInput): void {
    const { btn_zc, box_tips } = this.view;
    ButtonTween.BtnTween(btn_zc);
    // With the hint out, a tap only moves the button; it neither prolongs the two seconds nor
    // stops the event.
    if (this._is_show) return;
    event.stopPropagation();
    this._is_show = true;
    this.keepInside();
    box_tips.visible = true;
    box_tips.scaleBoth(0);
    tween.to(box_tips, { scaleX: 1, scaleY: 1 }, 200, 'sineOut');
    timer.once(SHOWN_FOR, this, this.hide);
  }

  /** Badges stand anywhere, also at the edge of the screen. */
  private keepInside(): void {
    const { box_tips } = this.view;
    const left = this.view.globalToLocal({ x: 0, y: 0 }).x + EDGE;
    const right = this.view.globalToLocal({ x: stage.width, y: 0 }).x - EDGE;
    // For a badge at x 650 on an unscaled stage 720 wide, the limits are -642 and 62. A hint 200
    // wide that wants 26 moves to -138 and ends 8 before the edge. If it is too wide for both
    // limits, the left one wins.
    box_tips.x = Math.max(Math.min(this.side, right - box_tips.width), left);
  }

  private hide(): void {
    this._is_show = false;
    this.view.box_tips.visible = false;
  }
}
