/*
 * Lets the player choose an artist from the guild's pool for one place and sends the changed
 * line-up to the server. The place comes in through setData, the choice is read from the inherited
 * `chosen`, and confirm joins both with the current line-up. Choosing also fills the box with the
 * artist's details.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getArtistIdentifyImg } from '../../../ui/display/pictures';
import { AssetPath } from '../../../ui/registry/AssetPath';
import type { GroupFightStar } from '../records/GroupMember';
import { arrangementText, placeStar } from './arrangement';
import { BattlePoolPage } from './BattlePoolPage';
import { GroupBattlePoolRow } from './GroupBattlePoolRow';

/** Puts one of all members' artists into a place of the guild's line-up. */
export class GroupBattleStarPoolPage extends BattlePoolPage<GroupFightStar> {
  override readonly viewName = 'JiTuanZhan_MDGLUI';
  protected readonly row = GroupBattlePoolRow;
  /**
   * 0 stands for no place, and hasPlace is then false.
   */
  private place = 0;

  /** The place, from 1 on. */
  setData(place: number): void {
    this.place = place;
  }

  protected get hasPlace(): boolean {
    return this.place > 0;
  }

  protected pool(isAll: boolean): readonly GroupFightStar[] {
    return app.groupMgr.getGroupFightStarsPool(isAll);
  }

  protected override choose(star: GroupFightStar | undefined): void {
    super.choose(star);
    const { view } = this;
    // Without a choice the box is hidden and its old texts stay in it.
    view.box_info.visible = !!star;
    if (!star) return;
    const row = TemplateStore.getArtistTempById(star.starID);
    view.label_name.text = star.starName;
    view.image_type.skin = getArtistIdentifyImg(row?.identity ?? 0);
    view.label_force.text = `艺人能力：${TextHelper.sampleNum(star.force)}`;
    view.label_owner.text = `归属玩家：${star.playerName}`;
    view.image_star.skin = row ? `${AssetPath.icon}${row.icon}.png` : '';
  }

  /** The others stand as they do now, whoever has placed them meanwhile. */
  protected confirm(): void {
    const { chosen } = this;
    if (!chosen) return;
    // The message carries all places, so the others have to be sent along. An artist who stands in
    // place 2 and is put into place 1 leaves place 2 empty instead of standing in both.
    const places = placeStar(app.groupMgr.getGroupFightStars(), this.place, chosen);
    app.network.call_jituan_fight_buzhen(arrangementText(places));
    this.close();
  }
}
