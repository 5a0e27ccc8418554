/*
 * Ties one emblem of the bracket to the guild standing there and to the way its line takes. The
 * way is fixed on construction, while show fills in the guild later; until then the logo is hidden
 * and the name blank.
 */
import { TextHelper } from '../../../core/text/TextHelper';
import type { ViewOf } from '../../../engine';
import { isOurGuild } from '../../../objects/player/isMe';
import { guildLogo } from '../../../ui/display/guildLogo';
import { AssetPath } from '../../../ui/registry/AssetPath';
import type { GroupBattleMatchPlayer, Point } from './bracket';

/** The name below the emblem moves its middle up. */
const NAME = 25;

/** A guild in the bracket, and its way to the middle. */
export class GroupBattleBracketNode {
  /**
   * Stays undefined for a place without a guild, which the page takes as a sign to draw no line
   * for it.
   */
  info: GroupBattleMatchPlayer | undefined;

  constructor(
    private readonly view: ViewOf<'JiTuanZhan_LCUI'>['player_gj'],
    readonly way: readonly Point[],
  ) {
    view.image_logo.visible = false;
    view.label_name.text = '';
  }

  static middleOf({ x, y, width, height }: Point & { width: number; height: number }): Point {
    // A node at 100, 200 that is 80 wide and 130 high gives 140 and 200 + 65 - 25 = 240.
    return { x: x + width / 2, y: y + height / 2 - NAME };
  }

  show(info: GroupBattleMatchPlayer | undefined): void {
    this.info = info;
    if (!info) return;
    const { image_bg, image_logo, label_name } = this.view;
    const isOwn = isOurGuild(info.guid);
    image_bg.skin = `${AssetPath.ui}jituan_shzlc/tu_lc2_${isOwn ? 1 : 2}.png`;
    image_logo.visible = true;
    image_logo.skin = guildLogo(info.iconId);
    // An empty name is shown as a bye.
    label_name.text = TextHelper.getPlayerName(info.name) || '轮空';
  }
}
