import { TextHelper } from '../../../core/text/TextHelper';
import type { ViewOf } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { headPicture } from '../../../ui/display/headPicture';
import { getChengHaoSkin } from '../../../ui/display/pictures';
import type { FriendEntry } from './FriendEntry';

/** The row of `tb_phb_good` with what is said about the built-in friend. */
const ABOUT_NPC = 178;
const NO_HEAD = 'ui/tongyong/wpk_3.png';
/** How far the sign of the sex stands before what follows it. */
const [BEFORE_TITLE, BEFORE_NAME] = [42, 48];

type PersonView = ViewOf<'component.HaoYouT_1UI'> | ViewOf<'component.HaoYouT_TJHYUI'>;

/** Shows who somebody is. His name stands at `behindTitle`, or at `alone` if he has no title. */
export function showPerson(
  { txt_name, view_vip, box_force, txt_force, txt_desc, img_head, img_sex, img_ch }: PersonView,
  { name, vip, force, head, sex, titleID, isNpc }: FriendEntry,
  behindTitle: number,
  alone: number,
): void {
  txt_name.text = TextHelper.getPlayerName(name);
  view_vip.font_lv.value = vip;
  box_force.visible = !isNpc;
  txt_desc.visible = isNpc;
  txt_force.text = TextHelper.sampleNum(force);
  txt_desc.text = TemplateStore.getPhb_goodTempById(ABOUT_NPC)?.word ?? '';
  img_head.skin = isNpc ? `ui/q_head/${head}.jpg` : headPicture(head) || NO_HEAD;
  img_sex.skin = `ui/tongyong/${sex === 1 ? 'tu_nan' : 'tu_nv'}.png`;
  img_ch.visible = !isNpc && titleID !== 0;
  if (img_ch.visible) img_ch.skin = getChengHaoSkin(titleID);
  txt_name.x = img_ch.visible ? behindTitle : alone;
  img_sex.x = img_ch.visible ? img_ch.x - BEFORE_TITLE : alone - BEFORE_NAME;
}
