/*
 * Fills one row of the ranking from an entry whose place and ownership the panel has already
 * worked out. The first three places get a picture, the others a number.
 */
import { TextHelper } from '../../../core/text/TextHelper';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';

export interface ShootingRank {
  readonly guid: string;
  /** As it is stored. */
  readonly name: string;
  readonly val: number;
}

interface Placed extends ShootingRank {
  readonly place: number;
  readonly isOwn: boolean;
}

const PODIUM = 3;

/** One of the best shots of the day. */
export class ShootingRankRow extends ItemViewBase {
  override readonly viewName = 'component.YouXiZhongXinT_JFPHUI';

  override set dataSource(entry: Placed | null) {
    // Null leaves the row as it was.
    if (!entry) return;
    const { view } = this;
    const { place, isOwn, name, val } = entry;
    const isOnPodium = place <= PODIUM;
    // Odd places get this background, so the rows alternate.
    view.img_an.visible = place % 2 === 1;
    view.img_liang.visible = isOwn;
    view.lb_playerName.text = TextHelper.getPlayerName(name);
    view.lb_piaofang.text = TextHelper.sampleNum(val);
    view.img_Title_icon.visible = isOnPodium;
    view.lb_Title_icon_num.visible = !isOnPodium;
    // The picture's file is chosen by place, so top_1 to top_3 must exist. Only the visible one of
    // the two is filled.
    if (isOnPodium) view.img_Title_icon.skin = `${AssetPath.ui}tongyong/top_${place}.png`;
    else view.lb_Title_icon_num.text = `${place}`;
  }
}
