/*
 * Dresses one of two places on a page as an offer of bullets, with its count, its pictures and a
 * mark when it is chosen. It keeps nothing but the view; the page decides which offer is selected.
 */
import type { ViewOf } from '../../../engine';
import { AssetPath } from '../../../ui/registry/AssetPath';

const folder = `${AssetPath.ui}youxizhongxin/`;
const looks = [
  { image_bg: 'tu_gm2', image_title: 'tu_slpd' },
  { image_bg: 'tu_gm2_1', image_title: 'tu_slpd2' },
];

/** Bullets for sale. */
export class BulletBuyOption {
  static readonly TYPE_SL = 0;
  static readonly TYPE_DL = 1;

  constructor(private readonly view: ViewOf<'YouXiZhongXin_GMPDUI'>['view_pd1']) {
    this.isSelect = false;
  }

  /**
   * The kind is also the place in `looks`, so it must be 0 or 1.
   */
  setData(kind: number, bullets: number): void {
    const { view } = this;
    view.label_count.text = `X${bullets}`;
    view.txt_name.text = '炮弹';
    view.image_bg.skin = `${folder}${looks[kind].image_bg}.png`;
    view.image_title.skin = `${folder}${looks[kind].image_title}.png`;
  }

  set isSelect(value: boolean) {
    this.view.image_select.visible = value;
  }
}
