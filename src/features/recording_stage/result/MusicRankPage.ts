/*
 * Sets the player beside the one he has passed, the player in the first half of the view and the
 * other in the second. The page shows nothing of its own on opening: setData fills both halves and
 * then plays the animation from its start.
 */
import { TextHelper } from '../../../core/text/TextHelper';
import { headPicture } from '../../../ui/display/headPicture';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import type { SingerRankInfo } from '../../recording/salesRank';

/** A record has lifted the player past another one. */
export class MusicRankPage extends PageBase {
  override readonly viewName = 'LuZhi2_PMUI';
  protected override _asset = [`${AssetPath.atlas_ui}paiming.atlas`];
  protected override _isTweenOpen = false;

  setData(own: SingerRankInfo, other: SingerRankInfo): void {
    this.fill(1, own);
    this.fill(2, other);
    this.view.ss.play(0, false);
  }

  private fill(i: 1 | 2, { name, totalSale, rank, jq, vip, isRobot, head: picture }: SingerRankInfo): void {
    const { view } = this;
    const head = view[`view_head${i}`];
    // The head of a robot is the name of a picture that comes with the game, any other goes
    // through headPicture.
    head.img_head.skin = isRobot ? `${AssetPath.head}${picture}.jpg` : headPicture(picture);
    head.label_name.visible = false;
    view[`label_name${i}`].text = TextHelper.getPlayerName(name);
    view[`label_sale${i}`].text = TextHelper.sampleNum(totalSale);
    view[`label_rank${i}`].text = `NO.${rank}`;
    view[`label_jq${i}`].text = `销量评级：${jq}`;
    view[`view_vip${i}`].font_lv.value = `${vip}`;
  }
}
