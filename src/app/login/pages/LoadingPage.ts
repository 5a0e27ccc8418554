import { app } from '../../../core/app';
import { MathUtil } from '../../../core/math/MathUtil';
import { AppConfig } from '../../../core/platform/AppConfig';
import { clock, timer } from '../../../engine';
import { WXTool } from '../../../net/WXTool';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { AppBase } from '../../AppBase';

declare module '../../../core/app' {
  interface AppServices {
    /** How far the loading page is, 0 to 1. The game is not entered before its end. */
    load_value: number;
  }
}

const HINTS = [
  '提升企业效益可大幅度增加每分钟获得的钞票',
  '格莱美奖的第一名可以获得奖杯记录',
  '在部门场景的右下角可升级部门，能够提升部门专业能力',
  '收集图鉴和相片都能够增加艺人属性',
  '新一轮的格莱美奖又开始了！这回你参加了吗？',
  '录制时选择合适的艺人上阵录制出优秀唱片的概率更大~',
];
const HINT_TIME = 2000;

const TICK = 17;
const BAR_START = 10;
const BAR_WIDTH = 554;
const HEAD_START = 88;
const HEAD_END = 635;

/** Shows that the game loads, with a bar that moves by itself. */
export class LoadingPage extends PageBase {
  override readonly viewName = 'DengLu_Load2UI';
  protected override _asset = [`${AssetPath.atlas_ui}denglu.atlas`];
  protected override _isTweenOpen = false;
  protected override _isPlayOCSound = false;
  protected override _isShowLoad = false;

  private _v = 0;
  /** What the bar gains with each tick; 0 while it stands. */
  private _add = 0;
  private _max = -1;
  private _isPlay = false;
  private _time_out = HINT_TIME;
  private _id = 0;

  /**
   * Shows a text and lets the bar move on from `value`, three ticks for each `step`. With a `max` the bar begins anew
   * when it is full. While a progress runs, only a forced one takes its place.
   */
  setProgress(text: string, value = -1, step = 0, max = -1, force = false): void {
    if (this._isPlay && !force) return;
    this._isPlay = true;
    this._add = step / 3;
    this._max = max;
    this._v = value;
    this.view.txt_info.text = text;
  }

  /** Shows a text, and percents that somebody else counts. */
  showLoginInfo(text: string, percent = 0): void {
    this._add = 0;
    this.view.txt_info.text = percent > 0 ? `${text}${percent}%` : text;
    if (percent > 0) this.showBar(Math.min(percent, 100) / 100);
  }

  protected override init(): void {
    const { progress_1, image_pro, box_pro, lab_version } = this.view;
    progress_1.width = BAR_START;
    image_pro.x = HEAD_START;
    box_pro.visible = AppConfig.passExamine;
    lab_version.text = `版本号：${WXTool.VERSION}`;
    this._id = MathUtil.randomRange(0, HINTS.length - 1);
  }

  protected override onOpen(): void {
    this.scope.listen(app.dispatcher, AppBase.LOGIN_INFO, this.showLoginInfo);
    timer.loop(TICK, this, this.tick);
  }

  /** The version and the text beside it stand at the upper edge of the screen. */
  override layout(): void {
    super.layout();
    if (!this.view) return;
    this.view.lab_version.y = 24 - app.top_offsetY;
    this.view.txt_info1.y = 14 - app.top_offsetY;
  }

  private tick(): void {
    if (this._add <= 0) return;
    if (this._max !== -1 && this._v >= 1) {
      this._v = 0;
      this.showBar(0);
      return;
    }
    // A slow device draws fewer frames, but must not wait longer.
    const ticks = Math.max(clock.delta / TICK, 1);
    this._v = Math.min(this._v + this._add * ticks, 1);
    app.load_value = this._v;
    this.showBar(this._v);
    if (this._time_out < 0) {
      this._time_out = HINT_TIME;
      this.changeHint();
    }
    this._time_out -= TICK * ticks;
    this.view.txt_info.text = `${HINTS[this._id]}\n${Math.floor(100 * this._v)}%`;
  }

  /** Another hint than the one before. */
  private changeHint(): void {
    this._id = (this._id + MathUtil.randomRange(1, HINTS.length - 1)) % HINTS.length;
  }

  private showBar(part: number): void {
    const { progress_1, image_pro } = this.view;
    progress_1.width = Math.max(BAR_WIDTH * part, 0);
    image_pro.x = Math.min(HEAD_START + progress_1.width, HEAD_END);
  }
}
