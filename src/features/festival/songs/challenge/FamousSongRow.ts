/*
 * Draws one offered song for the challenge page: its picture, difficulty, pass rate, score,
 * rewards and whether it is locked. The page hands over a SongRow, the offer plus a mark for the
 * selection, and the setter redraws the whole row from it. The row reacts to no choice itself;
 * clicks are handled by the page through its list.
 */
import { app } from '../../../../core/app';
import { TextHelper } from '../../../../core/text/TextHelper';
import { TemplateStore } from '../../../../templates/TemplateStore';
import { ItemGrid } from '../../../../ui/page/cells/ItemGrid';
import { ItemTipGrid } from '../../../../ui/page/cells/ItemTipGrid';
import { ItemViewBase } from '../../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../../ui/registry/AssetPath';
import { GuideId } from '../../../../ui/registry/GuideId';
import { UIColor } from '../../../../ui/registry/UIColor';
import { isGuided } from '../../../../ui/root/gates';
import { isLocked, type SongOffer, VIP_STAR, vipForBest } from '../challenges';

export const songPicture = (icon: string): string => `${AssetPath.ui}huanqiuxunhuisai_mq/${icon}.jpg`;

/**
 * The selection is part of the data, so the page has to hand over new rows when another song is
 * chosen.
 */
export interface SongRow extends SongOffer {
  readonly select: boolean;
}

/** A famous song: how hard it is, and what it brings. */
export class FamousSongRow extends ItemViewBase {
  override readonly viewName = 'component.HuanQiuXHST_MQTZUI';
  private rewards: ItemGrid[] = [];
  private song: SongRow | undefined;

  /**
   * The kind of cell is settled once, when the row is created; a guide that ends later does not
   * change the cells already made.
   */
  protected override onCreate(): void {
    const { item0, item1, item2, item3 } = this.view;
    // While a guide leads to the row, its cells must not take the tap.
    const Cell = isGuided(GuideId.QUEST_XUNHUI) ? ItemGrid : ItemTipGrid;
    this.rewards = [item0, item1, item2, item3].map((cell) => new Cell(cell));
  }

  override get dataSource(): SongRow | undefined {
    return this.song;
  }
  override set dataSource(song: SongRow | undefined) {
    if (!song) return;
    this.song = song;
    const { view } = this;
    // Each offered song must have an entry in the challenge table, as there is no fallback here.
    const row = TemplateStore.getMusic_challengeTempById(song.YuePu)!;
    const player = app.player;
    // From VIP_STAR upwards the VIP badge takes the place of the quality frame.
    const isForVip = song.starnum >= VIP_STAR;
    // The row that has left with the last song comes back with the next.
    this.alpha = 1;
    view.lab_name.text = row.music_name;
    view.img_head.skin = songPicture(row.music_icon);
    view.img_quality.visible = !isForVip;
    view.img_quality.skin = `${AssetPath.ui}tongyong/pzk_yr${song.starnum}.png`;
    view.img_vip.visible = isForVip;
    view.lab_force.text = `推荐能力:${TextHelper.sampleNum(song.ability)}`;
    // The force must be greater than the recommended ability to be green; an equal one is still
    // red.
    view.lab_force.color = player.GetForce() > song.ability ? UIColor.COLOR_GREEN : UIColor.COLOR_RED;
    view.lab_rate.text = `${song.passrate}%`;
    view.lab_exp.text = `挑战分+${song.fenshu}`;
    view.img_sel.visible = song.select;
    view.box_lock.visible = isLocked(player, song);
    view.lab_lock.text = `vip${vipForBest()}后解锁`;
    this.rewards.forEach((cell, i) => {
      // The reward is a flat list of item and count in turn. With [11, 5, 12, 1] the second cell
      // starts at position 2 and shows item 12 once, while the third finds nothing and is hidden.
      const [item, count] = song.reward.slice(2 * i);
      cell.viewUI.visible = item !== undefined;
      if (item !== undefined) cell.setData(item, count, true);
    });
  }

  protected override onDestroy(): void {
    // The row has made these cells itself, so it also destroys them, before the base class ends
    // the row.
    for (const cell of this.rewards) cell.destroy();
    super.onDestroy();
  }
}
