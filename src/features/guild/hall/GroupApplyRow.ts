/*
 * Shows one applicant and sends the decision on him. The list hands a row its applicant through
 * dataSource, which also keeps the guid for the buttons; the answer is dealt with by the page and
 * not here.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { headPicture } from '../../../ui/display/headPicture';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';

/** Somebody who would like to join. */
export interface Applicant {
  readonly guid: string;
  readonly name: string;
  readonly ability: number;
  readonly vip: number;
  /** 1 for a man. */
  readonly sex: number;
  readonly head: string;
}

export class GroupApplyRow extends ItemViewBase {
  override readonly viewName = 'component.JiTuanT_SQLBUI';
  private guid = '';
  /** The next applicant comes under the finger. */
  private readonly deciding = this.scope.redrawing(0);

  /**
   * The buttons are bound once, while the applicant may change, so decide looks up the guid at the
   * tap.
   */
  protected override onCreate(): void {
    this.scope.tap(this.view.btn_agree, this.decide, [1]);
    this.scope.tap(this.view.btn_refuse, this.decide, [0]);
  }

  override set dataSource(applicant: Applicant | null) {
    if (!applicant) return;
    const { view } = this;
    this.guid = applicant.guid;
    view.label_name.text = TextHelper.getPlayerName(applicant.name);
    view.label_force.text = TextHelper.sampleNum(applicant.ability);
    view.font_vip.value = `${applicant.vip}`;
    view.image_sex.skin = `${AssetPath.ui}tongyong/${applicant.sex === 1 ? 'tu_nan' : 'tu_nv'}.png`;
    view.view_head.img_head.skin = headPicture(applicant.head);
  }

  private decide(isAccepted: number): void {
    // Copied before asking, so that the request names the applicant shown at the tap even if the
    // row has been given another since.
    const { guid } = this;
    if (guid) this.deciding.ask(true, () => app.network.call_jituan_agree_apply(guid, isAccepted));
  }
}
