/*
 * Shows the two guilds of a decided fight with the player's own in view_my, and plays the
 * animation and sound for a win or a loss. setData has to come before opening, because onOpen
 * closes the page at once when it finds no sides. The result is given from the first guild's point
 * of view, so onOpen finds out which guild is ours and turns sides and result to match.
 */
import { app } from '../../../core/app';
import { SoundMgr } from '../../../core/assets/SoundMgr';
import { TextHelper } from '../../../core/text/TextHelper';
import type { ViewOf } from '../../../engine';
import { isOurGuild } from '../../../objects/player/isMe';
import { guildLogo } from '../../../ui/display/guildLogo';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { followGuild } from '../followGuild';

interface Side {
  readonly guid?: string;
  readonly icon_id?: number;
  readonly name?: string;
  readonly total_hp?: number;
}

/** Which of two guilds has won a fight. */
export class GroupBattleResultPage extends PageBase {
  override readonly viewName = 'JiTuanZhan_JSUI';
  protected override _asset = [`${AssetPath.atlas_ui}jiesuan.atlas`];
  private sides: readonly [Side, Side] | undefined;
  private result = 0;

  /** `result` is 1 if the first one has won. */
  setData(first: Side, second: Side, result: number): void {
    this.sides = [first, second];
    this.result = result;
  }

  protected override onOpen(): void {
    const { view, sides, result, scope } = this;
    followGuild(this, scope);
    if (!sides) {
      this.close();
      return;
    }
    // If neither guild is ours, the second one is treated as our own.
    const isFirst = isOurGuild(sides[0].guid);
    const [own, other] = isFirst ? sides : [sides[1], sides[0]];
    // Our guild has won if it is first and the result is 1, or second and the result is not 1.
    // With result 0 and our guild second, false === false gives a win.
    const isWon = (result === 1) === isFirst;
    showSide(view.view_my, own);
    showSide(view.view_target, other);
    view.image_guang.visible = isWon;
    // A win keeps the title that the view already has; only a loss replaces it.
    if (!isWon) view.image_title.skin = `${AssetPath.ui}jiesuan/tu_sb.png`;
    (isWon ? view.ani_win : view.ani_lose).play(0, false);
    app.soundMgr.playSound(isWon ? SoundMgr.SOUND_42 : SoundMgr.SOUND_25);
  }
}

/**
 * Missing fields are filled in: logo 1, an empty name and force 0.
 */
function showSide(
  view: ViewOf<'JiTuanZhan_JSUI'>['view_my'],
  { icon_id, name = '', total_hp = 0 }: Side,
): void {
  view.image_logo.skin = guildLogo(icon_id || 1);
  view.label_name.text = TextHelper.getPlayerName(name, false, 20);
  view.label_force.text = TextHelper.sampleNum(total_hp);
}
