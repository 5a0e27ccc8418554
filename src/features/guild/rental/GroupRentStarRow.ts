/*
 * Shows an artist with the income that he would bring, and lends him at a tap on the button. The
 * page hands in the candidate through dataSource and sets isChosen separately, so the frame can
 * change without drawing the row anew. Lending uses the candidate stored last and does not depend
 * on the frame.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { tween } from '../../../engine';
import { getArtistRateImg, getMusicLabelSkin2 } from '../../../ui/display/pictures';
import { showArtistStars } from '../../../ui/display/stars';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import type { StarData } from '../../artists/StarData';
import { OFFERS } from '../rules/offers';

const { ui, icon } = AssetPath;
const SIZE = 0.9;

export interface Candidate {
  readonly star: StarData;
  /**
   * Worked out by the page, which also sorts by it.
   */
  readonly perHour: number;
}

/** An artist whom the player can lend. */
export class GroupRentStarRow extends ItemViewBase {
  override readonly viewName = 'component.JiTuanYiRenZuJieT_ZJSZUI';
  private candidate: Candidate | undefined;

  protected override onCreate(): void {
    this.view.scaleBoth(SIZE);
    this.scope.tap(this.view.btn_go, this.lend);
  }

  override set dataSource(candidate: Candidate | null) {
    const row = candidate?.star.starTemp;
    // Without a template row nothing changes, so the button goes on lending the artist that is
    // still shown.
    if (!candidate || !row) return;
    this.candidate = candidate;
    const { view } = this;
    view.image_quality.skin = getArtistRateImg(row.quality);
    view.image_bg.skin = `${ui}tongyong/tu_di_yr${row.quality}.png`;
    view.image_star.skin = `${icon}${row.icon}.png`;
    view.label_name.text = candidate.star.starName;
    showArtistStars(view.view_stars, candidate.star.starXing);
    view.image_style.skin = row.style ? `${ui}jituan_yrzj/tu_lx${row.style}.png` : '';
    // Both pictures are set each time, with 0 for a missing entry, so none is left from the artist
    // shown before.
    [view.image_label0, view.image_label1].forEach((image, i) => {
      image.skin = getMusicLabelSkin2(row.best[i] ?? 0);
    });
    view.label_income.text = `收益:${TextHelper.sampleNum(candidate.perHour)}/小时`;
  }

  /** The frame around the one that was tapped pops up. */
  set isChosen(isChosen: boolean) {
    const { image_select } = this.view;
    tween.clearAll(image_select);
    // The old visibility tells whether the choice is new, so it must be read before it is set
    // below.
    if (isChosen && !image_select.visible) {
      image_select.scaleBoth(0);
      tween.to(image_select, { scaleX: 1, scaleY: 1 }, 200, 'sineOut');
    }
    image_select.visible = isChosen;
  }

  private lend(): void {
    if (!this.candidate) return;
    // With a full list nothing is sent, and the page stays open for another try.
    if (app.groupMgr.rentInfo.length >= OFFERS) {
      app.showTip('租借列表已满~');
      return;
    }
    app.network.call_star_rent(this.candidate.star.starId);
    // Closes at once, without waiting for the answer.
    app.uiRoot.general.close(PageId.GROUP_ZUJIE_SELECT);
  }
}
