/*
 * Plays the result of the first day as one timed show: the background slides in, the sales count
 * up with fireworks and applause, the titles won appear one by one, and a hint fades in last.
 * `onOpen` first puts the controls in their starting state and then hands the steps to the scope.
 * Only the end of the hint's fade sets `isOver`, and until then `leave` ignores taps.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { tween } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { FireworksEffect } from '../../../ui/effects/FireworksEffect';
import { PageBase } from '../../../ui/page/PageBase';
import type { Step } from '../../../ui/page/Sequence';
import { PolicyBadge } from '../../../ui/popups/PolicyBadge';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { ConcertMood } from '../ConcertMood';
import { countUp } from '../widgets/countUp';

/** The policy that raises the sales of the first day. */
const BETTER_START = 4;
const titles = [1, 2, 3, 4] as const;

/** What the first day has brought. It is left by a tap, once all has been told. */
export class MusicFirstSalePage extends PageBase {
  override readonly viewName = 'LuZhi2_SZXLUI';
  /** With that of the page that follows, which then opens without a gap. */
  protected override _asset = ['luzhi3', 'luzhi_tongyong', 'luzhi_cpyr'].map(
    (name) => `${AssetPath.atlas_ui}${name}.atlas`,
  );
  protected override _isTweenOpen = false;
  private isOver = false;

  protected override onOpen(): void {
    const { view, scope } = this;
    const recording = app.musicMgr.getMusicRecordData();
    if (!recording) {
      this.close();
      return;
    }
    const { cpTemp, add_labels, goldState, first_sale } = recording;
    view.image_icon.skin = cpTemp ? `${AssetPath.icon}${cpTemp.icon}.jpg` : '';
    view.image_gold.visible = goldState === 1;
    scope.tap(view.btn_close1, this.leave);
    const policy = new PolicyBadge(view.view_zc);
    policy.init(BETTER_START, false);
    // Each effect leaves its own ending with the scope right after it is made, so that it does not
    // outlive the page.
    scope.add(() => policy.clear());
    const mood = new ConcertMood(view);
    scope.add(() => mood.stop());
    const fireworks = view.addChild(new FireworksEffect());
    scope.add(() => fireworks.clear());

    view.box_Bg.x = -941;
    view.box_1.y = 640;
    view.box_1.alpha = 0;
    view.box_first.scaleBoth(2);
    view.box_first.alpha = 0;
    view.clip_XL.value = 0;
    view.label_jx.alpha = 0;
    // The view has four places for titles; further ones are dropped, which also keeps `titles[i]`
    // in the steps below within its list.
    const won = add_labels.slice(0, titles.length);
    for (const i of titles) this.fillTitle(i, won[i - 1]);
    // Times count from the start of the show. The sales count from 300 to 1300 ms, just when the
    // first title comes. With two titles these come at 1300 and 1500, the hint starts at 2000, and
    // a tap closes the page from about 2300.
    scope.play([
      [0, () => tween.to(view.box_Bg, { x: -221 }, 300, 'backOut')],
      [
        300,
        () => {
          tween.to(view.box_1, { y: 583, alpha: 1 }, 300, 'sineOut');
          tween.to(view.box_first, { scaleX: 1, scaleY: 1, alpha: 1 }, 500, 'backOut');
          fireworks.Play();
          countUp(scope, first_sale, 1000, 'sineOut', (sale) => {
            view.clip_XL.value = TextHelper.sampleNum(sale);
          });
          mood.applaud();
        },
      ],
      ...won.map((_, i): Step<this> => [1300 + 200 * i, () => this.showTitle(titles[i])]),
      [
        1600 + 200 * won.length,
        () => tween.to(view.label_jx, { alpha: 1 }, 300, 'linear', () => this.finishShow()),
      ],
    ]);
  }

  private fillTitle(i: (typeof titles)[number], title = 0): void {
    const { view } = this;
    const row = TemplateStore.getTitleTempById(title);
    // Both controls are hidden before the row is looked up, so an unused place shows nothing;
    // `showTitle` is called only for places in `won`.
    view[`image_ch${i}`].visible = false;
    view[`label_ch${i}`].visible = false;
    if (!row) return;
    // The picture numbers run one ahead of the quality: quality 3 takes `tu_ch4.png`.
    view[`image_ch${i}`].skin = `${AssetPath.ui}tongyong/tu_ch${row.quality + 1}.png`;
    view[`label_ch${i}`].text = row.name;
  }

  private showTitle(i: (typeof titles)[number]): void {
    for (const control of [this.view[`image_ch${i}`], this.view[`label_ch${i}`]]) {
      control.visible = true;
      control.scaleBoth(1.5);
      tween.to(control, { scaleX: 1, scaleY: 1 }, 300, 'backOut');
    }
  }

  private finishShow(): void {
    this.isOver = true;
  }

  private leave(): void {
    if (this.isOver) this.close();
  }
}
