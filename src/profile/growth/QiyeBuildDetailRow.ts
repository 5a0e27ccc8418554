/*
 * Draws one department in the list: its picture, its name and up to two lines, each with an effect
 * now and at the next scale. The list assigns `dataSource`, and everything on the row is derived
 * from that.
 */
import { StringUtil } from '../../core/text/StringUtil';
import { ItemViewBase } from '../../ui/page/ItemViewBase';
import { AssetPath } from '../../ui/registry/AssetPath';

export interface Effect {
  readonly kind: number;
  readonly value: number;
  /** At the next scale of the company. */
  readonly next: number;
}

export interface DepartmentEffects {
  readonly department: number;
  readonly effects: readonly Effect[];
}

/**
 * Indexed by department, as is `pictures`; the two must keep the same order and length.
 */
const names = ['录音室', '发行部', '公关部', '商务部'];
const pictures = ['tu_lyp', 'tu_scb', 'tu_ggb', 'tu_swb'];
const texts = [
  '',
  '录制销量+{0}%',
  '普通发行时钞票+{0}%',
  '粉丝获得数+{0}%',
  '音乐币基础奖励+{0}',
  '系统钞票消耗+{0}%',
];
const lines = [0, 1];
/** Where the lines stand, and where one alone does. */
const TOP = [26, 74];
const MIDDLE = 50;

/** What the scale of the company gives to one department. */
export class QiyeBuildDetailRow extends ItemViewBase {
  override readonly viewName = 'component.BMXQ_TUI';

  override set dataSource({ department, effects }: DepartmentEffects) {
    const { view } = this;
    view.image_bm.skin = `${AssetPath.ui}bumenxiangqing/${pictures[department]}.png`;
    view.txt_name.text = names[department];
    for (const i of lines) {
      const effect = effects[i];
      // The kind is the index into `texts`: kind 1 with value 34 reads 录制销量+34%. A missing effect
      // or unknown kind gives an empty text.
      const text = texts[effect?.kind] ?? '';
      const [now, then] = [view[`txt_desc_${i}`], view[`txt_desc_new_${i}`]];
      // Set both ways every time, so a row that receives new data doesn't keep a line from its
      // former department.
      now.visible = !!effect;
      then.visible = !!effect;
      if (!effect) continue;
      now.text = StringUtil.substitute(text, effect.value);
      then.text = StringUtil.substitute(text, effect.next);
      // Two effects stand at 26 and 74, a single one at 50 between them.
      now.y = effects.length > 1 ? TOP[i] : MIDDLE;
      then.y = now.y;
    }
  }
}
