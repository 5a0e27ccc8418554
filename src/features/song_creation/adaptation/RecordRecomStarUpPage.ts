/*
 * Celebrates a new star with fireworks, a box that slides in and the strengths before and after.
 * The record comes through setData ahead of opening and already has its new star, so the old
 * values are worked out from one star less.
 */
import { tween } from '../../../engine';
import { FireworksEffect } from '../../../ui/effects/FireworksEffect';
import { RecordIcon } from '../../../ui/page/cells/RecordIcon';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import type { OwnedRecord } from '../../recording/records/OwnedRecord';
import { starTexts } from './stars';

/**
 * The box waits 250 ms and then moves for 250, so it stands still half a second after opening.
 */
const SLIDE = { from: -665, to: 55, time: 250, delay: 250 } as const;

/** Celebrates a song that has risen by a star. */
export class RecordRecomStarUpPage extends PageBase {
  override readonly viewName = 'GeQuGaiBian_SXCGUI';
  protected override _asset = [`${AssetPath.atlas_ui}gequgaibian.atlas`];
  protected override _isTweenOpen = false;
  private record: OwnedRecord | undefined;
  private readonly fireworks = new FireworksEffect();

  setData(record: OwnedRecord): void {
    this.record = record;
  }

  protected override init(): void {
    this.view.addChild(this.fireworks);
  }

  protected override onOpen(): void {
    const { view, record } = this;
    this.fireworks.Play();
    view.ani1.play(0, false);
    view.box_act.x = SLIDE.from;
    tween.to(view.box_act, { x: SLIDE.to }, SLIDE.time, 'sineOut', undefined, SLIDE.delay);
    if (!record?.temp) return;
    const { id, temp, starLv } = record;
    view.txt_name.text = temp.name;
    new RecordIcon(view.view_record).setData(id, starLv);
    this.showTexts('txt_add_new_', starTexts(temp, starLv));
    // A song that now has 3 stars shows the texts of 2 stars here.
    this.showTexts('txt_add_old_', starTexts(temp, starLv - 1));
  }

  protected override onClose(): void {
    this.fireworks.clear();
    // The page can close while the box is still waiting or sliding, and the tween would go on
    // moving it.
    tween.clearAll(this.view.box_act);
  }

  private showTexts(names: 'txt_add_new_' | 'txt_add_old_', texts: readonly (string | undefined)[]): void {
    texts.forEach((text, i) => {
      const label = this.view[`${names}${i}`];
      // A missing text hides its label, so a song with one strength leaves no empty line.
      label.visible = text !== undefined;
      label.text = text ?? '';
    });
  }
}
