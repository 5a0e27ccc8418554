/*
 * Shows how many points the player has gathered towards the next rhythm song and which quality it
 * will have. Everything is worked out once in the constructor from the player and the row for the
 * company's size, so a later change of points needs a new gauge. A glow is added when the gauge is
 * full or a song is already offered. The owner calls end to release the tip and the glow.
 */
import { app } from '../../../core/app';
import { EffectTable } from '../../../core/assets/EffectTable';
import { whole } from '../../../core/math/rounding';
import { HtmlUtil } from '../../../core/text/HtmlUtil';
import type { ViewOf } from '../../../engine';
import { RecordQuality } from '../../../objects/qualities';
import { TemplateStore } from '../../../templates/TemplateStore';
import { HtmlTextHelper } from '../../../ui/display/HtmlTextHelper';
import { getJiequName, getStrQualityByType } from '../../../ui/display/texts';
import { EffectSprite } from '../../../ui/effects/EffectSprite';
import { ToggleTip } from '../../../ui/page/tools/ToggleTip';
import { UIColor } from '../../../ui/registry/UIColor';
import { gates } from '../gates';

type Controls =
  | 'box_jz'
  | 'box_jzcz'
  | 'box_jzClose'
  | 'btn_jzcz'
  | 'image_jzpz'
  | 'image_jzQuality'
  | 'label_jzcz'
  | 'label_jzczJD'
  | 'label_jzTitle'
  | 'progress_jzczJD';

/**
 * File names count one higher than the quality, so quality 3 uses pzk_yr4.png.
 */
const frame = (quality: number) => `ui/tongyong/pzk_yr${quality + 1}.png`;

/** How near the next song for the rhythm game is, and how good it will be. */
export class RhythmGauge {
  /** How full the gauge is, up to 1. */
  readonly ratio: number;
  private readonly tip: ToggleTip;
  /**
   * Stays undefined while the gauge is not full and no song is offered, hence the optional call in
   * end.
   */
  private glow: EffectSprite | undefined;

  /** `offered` is the quality of such a song if one is there already. */
  constructor(
    private readonly view: Pick<ViewOf<'LuZhi2_CPCZUI'>, Controls>,
    offered?: number,
  ) {
    const player = app.player;
    // A company size without a row gives boon 0 and quality SR.
    const { boon = 0, boon_quality = RecordQuality.SR } =
      TemplateStore.getLz1_generTempById(player.GetCompanyScale()) ?? {};
    const points = player.GetRecordEruptio();
    // Guards against dividing by zero and caps the bar: 30 of 40 points give 0.75 and 75%, while
    // 50 of 40 give 1, though the label still reads 50/40.
    this.ratio = boon > 0 ? Math.min(points / boon, 1) : 0;
    // An offered song's quality outranks the table's; a quality of 0 would count as offered too.
    const quality = offered ?? boon_quality;

    view.box_jz.visible = gates.isOpenJZLZ;
    view.image_jzpz.skin = view.image_jzQuality.skin = frame(quality);
    view.btn_jzcz.skin = `ui/luzhi_tongyong/btn_jzcz${quality === RecordQuality.SR ? '' : 2}.png`;
    view.label_jzcz.text = `${whole(100 * this.ratio)}%`;
    view.label_jzczJD.text = `${points}/${boon}`;
    view.progress_jzczJD.value = this.ratio;
    HtmlTextHelper.setHtmlText(view.label_jzTitle, prospect(quality));
    view.box_jzcz.visible = true;
    this.tip = new ToggleTip(view.btn_jzcz, view.box_jzcz, 0, view.box_jzClose);
    if (offered !== undefined || this.ratio === 1) this.shine(quality);
  }

  hideTip(): void {
    if (this.tip.isShow) this.tip.closeTips();
  }

  end(): void {
    this.tip.clear();
    this.glow?.destroy();
  }

  private shine(quality: number): void {
    const { box_jz, btn_jzcz } = this.view;
    const { EFFECT_FULL, EFFECT_FULL2 } = EffectTable;
    this.glow = new EffectSprite(quality === RecordQuality.SR ? EFFECT_FULL : EFFECT_FULL2, true);
    // Puts the glow on the middle of the button: x 100 and width 60 give 130.
    this.glow.position.set(btn_jzcz.x + btn_jzcz.width / 2, btn_jzcz.y + btn_jzcz.height / 2);
    // Index 0 places it behind the other children of the box.
    box_jz.addChildAt(this.glow, 0);
    this.glow.play(true);
  }
}

/** How large the company must be for a better one. */
function prospect(quality: number): string {
  // Takes the first row in table order with a higher quality. If there is none, or no table, the
  // text says the maximum is reached.
  const row = TemplateStore.data.tb_lz1_gener?.find(({ boon_quality }) => boon_quality > quality);
  if (!row) return '已达到最大品质';
  const { COLOR_ORANGE, COLOR_QUALITYS } = UIColor;
  // The colour list is indexed by the next quality itself, while the text lookup takes one more,
  // as the file names do.
  return `${HtmlUtil.addHtmlColor(getJiequName(row.id), COLOR_ORANGE)}后可提升至${HtmlUtil.addHtmlColor(getStrQualityByType(quality + 2), COLOR_QUALITYS[quality + 1])}`;
}
