/*
 * Plays the release of a record abroad as three timed steps while coins count up its sales.
 * setData must come before opening, since onOpen reads the slot and the result and closes the page
 * without them. begin then chains itself: each step flashes its sign, fades in its box and fills a
 * bar, whose end starts the next step. The rain runs only while a bar fills. skip breaks this
 * chain, shows the final state and closes shortly after.
 */
import { app } from '../../../../core/app';
import { TextHelper } from '../../../../core/text/TextHelper';
import { timer, tween } from '../../../../engine';
import { TemplateStore } from '../../../../templates/TemplateStore';
import { updateOverseaFire } from '../../../../ui/display/composites';
import { coverOf } from '../../../../ui/page/cells/RecordIcon';
import { PageBase } from '../../../../ui/page/PageBase';
import { AssetPath } from '../../../../ui/registry/AssetPath';
import { PageId } from '../../../../ui/registry/PageId';
import type { RecordResultData } from '../../../recording/data/choices';
import { recordTitle } from '../../recordTitle';
import { GoldCover } from '../GoldCover';
import type { OverseaBagSlot } from '../OverseaBagSlot';
import { photoOf } from '../publish/RecordCard';
import { CoinRain } from './CoinRain';
import { SHOW } from './coins';

const steps = [1, 2, 3] as const;
const MOVE = 250;
/** When the sign of a step has flashed. */
const FLASH = MOVE + (1000 / 24) * 4;
/**
 * 6000 ms over three steps gives 2000 ms each. The rain is paused between them, so its clock gets
 * just these 6000 ms.
 */
const PHASE = SHOW / steps.length;
const SKIP = 800;
const HOT = 6;
const NAME_WIDTH = 20;
const NOBODY = 'yg_ba';

/** How a record is received abroad, in three steps. Meanwhile it sells. */
export class OverseaShowPage extends PageBase {
  static readonly STEP_1 = 0;
  static readonly STEP_2 = 1;
  static readonly STEP_3 = 2;
  static readonly MAX_STEP = 3;

  override readonly viewName = 'FaXingHaiWai_FXUI';
  protected override _asset = [`${AssetPath.atlas_ui}faxinghaiwai.atlas`];
  protected override _isTweenOpen = false;

  private sent: OverseaBagSlot | undefined;
  private result: RecordResultData | undefined;
  private rain: CoinRain | undefined;

  setData(slot: OverseaBagSlot, result: RecordResultData): void {
    this.sent = slot;
    this.result = result;
  }

  private get boxes() {
    const { box_1, box_2, box_3 } = this.view;
    return [box_1, box_2, box_3];
  }

  protected override onOpen(): void {
    const { view, scope, sent: slot, result } = this;
    view.progress_step.value = 0;
    view.progress_jd.value = 0;
    view.clip_sale.value = 0;
    for (const box of this.boxes) box.visible = false;
    if (!slot || !result) {
      this.close();
      return;
    }
    const rain = new CoinRain(view.box_coin, result.total_sale, (sale) => {
      view.clip_sale.value = TextHelper.sampleNum(sale);
    });
    this.rain = rain;
    // The rain has a frame loop of its own, which the page's timers do not cover, so it is ended
    // with the scope.
    scope.add(() => rain.end());
    this.showRecord(slot);
    scope.tap(view.btn_skip, this.skip);
    const market = slot.getSelectMarketInfo();
    // Levels from 7 up first get the page of the waiting market; 6 and below start at once.
    if (market && market.fireLv > HOT && slot.cpTemp) {
      const { cpTemp, cpName } = slot;
      // The steps start from the last callback. By then this page may have been closed, hence the
      // check on isOpened.
      app.uiRoot.general.open(
        PageId.OVERSEA_ZZ,
        (page) => page.setData(cpTemp, cpName, market),
        () => this.isOpened && this.begin(0),
      );
    } else this.begin(0);
  }

  protected override onClose(): void {
    const { view } = this;
    // The bar's tween calls begin when it ends, so left running it would start another step after
    // closing.
    for (const node of [view.progress_step, view.progress_jd, ...this.boxes]) tween.clearAll(node);
  }

  private showRecord(slot: OverseaBagSlot): void {
    const { view, scope } = this;
    const market = slot.getMarketTemp();
    const staff = TemplateStore.getStaffTempById(slot.workerID);
    updateOverseaFire(view.view_fire, slot.getSelectMarketInfo()?.fire ?? 0);
    view.image_marketIcon.skin = photoOf(market);
    view.label_marketName.text = market?.name ?? '';
    // Without a worker's template a default picture is used.
    view.image_worker.skin = `${AssetPath.icon}${staff?.icon ?? NOBODY}.png`;
    view.image_cpIcon.skin = slot.cpTemp ? coverOf(slot.cpTemp) : '';
    // recordTitle escapes the name and leaves at most one colour span, so it can be set as HTML.
    view.label_cpName.innerHTML = recordTitle(slot.cpName, NAME_WIDTH);
    const gold = new GoldCover(view.box_cp, -27, -31, 2);
    gold.show(slot.isGold);
    scope.add(() => gold.clear());
  }

  /**
   * Step counts from 0, while the views are numbered from 1. MAX_STEP is no step but the end,
   * which closes the page.
   */
  private begin(step: number): void {
    const { view, rain, boxes } = this;
    rain?.run(false);
    if (step === OverseaShowPage.MAX_STEP) {
      this.close();
      return;
    }
    // The bar goes to 0, 0.5 and 1 for the three steps.
    tween.to(view.progress_step, { value: 0.5 * step }, MOVE);
    view.progress_jd.value = 0;
    timer.once(MOVE, this, () => view[`view_btn${steps[step]}`].ani1.play(0, false));
    timer.once(
      FLASH,
      this,
      () => {
        // Step 0 has no box before it, so nothing fades out.
        const [before, box] = [boxes[step - 1], boxes[step]];
        if (before) tween.to(before, { alpha: 0 }, MOVE);
        box.visible = true;
        box.alpha = 0;
        tween.to(box, { alpha: 1 }, MOVE);
      },
      undefined,
      false,
    );
    // The bar starts once the box has faded in, about 667 ms after the step began, and the coins
    // fall with it.
    timer.once(
      FLASH + MOVE,
      this,
      () => {
        rain?.run(true);
        tween.to(view.progress_jd, { value: 1 }, PHASE, 'linear', () => this.begin(step + 1));
      },
      undefined,
      false,
    );
  }

  private skip(): void {
    const { view, boxes } = this;
    // A second tap would start the closing delay again.
    view.btn_skip.disabled = true;
    // Timers and tweens must both be stopped, as either could still lead to begin. The rain is its
    // own timer owner and is paused separately.
    timer.clearAll(this);
    this.rain?.run(false);
    for (const node of [view.progress_step, view.progress_jd, ...boxes]) tween.clearAll(node);
    view.progress_jd.value = 1;
    view.progress_step.value = 1;
    // Alpha is put back to 1 because a fade may have been cut off halfway.
    boxes.forEach((box, i) => {
      box.visible = i === OverseaShowPage.STEP_3;
      box.alpha = 1;
    });
    for (const i of steps) view[`view_btn${i}`].ani1.play(0, false);
    timer.once(SKIP, this, this.close);
  }
}
