/*
 * Shows an album's progress, its songs and a chest whose state follows the player's flags. A
 * change in the records redraws the whole page, while a change of the two flags redraws just the
 * chest. Until the album is unlocked, tapping the chest toggles a bubble with its contents, which
 * a timer hides again. Closing marks the owned songs as seen and stops whatever still runs.
 */
import { app } from '../../../../core/app';
import { EffectTable } from '../../../../core/assets/EffectTable';
import { HtmlUtil } from '../../../../core/text/HtmlUtil';
import { EngineEvent, timer, tween } from '../../../../engine';
import { TemplateStore } from '../../../../templates/TemplateStore';
import { showAlbumInfo } from '../../../../ui/display/composites';
import { getArtistRateImg } from '../../../../ui/display/pictures';
import { EffectSprite } from '../../../../ui/effects/EffectSprite';
import { PageBase } from '../../../../ui/page/PageBase';
import { RewardRow } from '../../../../ui/page/services/RewardRow';
import { AssetPath } from '../../../../ui/registry/AssetPath';
import { UIColor } from '../../../../ui/registry/UIColor';
import { RackSingleCell } from './RackSingleCell';

const { COLOR_GRAY, COLOR_GREEN, COLOR_RED } = UIColor;
const CELL_SCALE = 0.8;
/** Where the bubble with the reward comes from and where it stands. */
const BUBBLE = [16, 89] as const;
/**
 * In milliseconds, counted from the tap and so including the 300 that the bubble takes to arrive.
 */
const BUBBLE_STAYS = 2000;

/** An album with its songs, and the chest for whoever has them all. */
export class TujianAlbumXqPage extends PageBase {
  override readonly viewName = 'TuJian_ZJXQUI';
  protected override _asset = [`${AssetPath.atlas_ui}tujian.atlas`];
  protected override _isTweenOpen = false;
  private album = 0;
  private rewards!: RewardRow;
  private glow: EffectSprite | undefined;

  setData(album: number): void {
    this.album = album;
  }

  protected override init(): void {
    const { view } = this;
    view.list.itemRender = RackSingleCell;
    this.rewards = new RewardRow(view.view_reward, 'view{0}', 0, 3);
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    const player = app.player;
    scope.listen(app.musicRecordMgr, EngineEvent.CHANGE, this.refresh);
    scope.watch(player, ['AlbumUnlockFlag', 'AlbumRewadFlag'], this.showChest);
    scope.tap(view.view_box, this.onChest);
    // The chest toggles the bubble, so it has to start hidden for the first tap to show it.
    view.view_reward.visible = false;
    this.refresh();
  }

  protected override onClose(): void {
    const { clientDataRemoteMgr, musicRecordMgr } = app;
    // Songs are marked as seen on leaving. Those still missing stay unmarked, so they count as new
    // once they are owned, and those already marked are not written again.
    for (const song of TemplateStore.getAlbumTempById(this.album)?.contain_record ?? [])
      if (musicRecordMgr.isGetRecordById(song) && !clientDataRemoteMgr.getNewRecordState(song - 1))
        clientDataRemoteMgr.setNewRecordState(song - 1);
    // A pending `hideBubble` would otherwise still fire after the page has closed.
    timer.clearAll(this);
    tween.clearAll(this.view.view_reward);
    this.rewards.clear();
    this.glow?.destroy();
  }

  private refresh(): void {
    const { view, album } = this;
    const row = TemplateStore.getAlbumTempById(album);
    if (!row) return;
    const { view_zj } = view;
    const [owned = 0, all = 0] = app.musicRecordMgr.getAlbumCollectById(album);
    const isComplete = owned >= all;
    showAlbumInfo(view_zj.view_album, album);
    view_zj.image_quality.skin = getArtistRateImg(row.album_quality + 1);
    // The bar takes a fraction: two songs of four give 0.5, beside the text 2/4.
    view_zj.progressBar.value = owned / all;
    view_zj.label_rate.text = `${owned}/${all}`;
    view_zj.image_add.visible = isComplete;
    for (const image of [view_zj.image_rate, view_zj.image_yhd, view_zj.image_new]) image.visible = false;

    const missing = isComplete ? '' : HtmlUtil.addHtmlColor('（未集齐）', COLOR_GRAY);
    const count = HtmlUtil.addHtmlColor(`${owned}/${all}`, isComplete ? COLOR_GREEN : COLOR_RED);
    view.label_zj_name.innerHTML = `${row.album_name}${missing}`;
    view.label_rate.innerHTML = `曲目收录：${count}`;
    view.label_desc.text = `专辑介绍：${row.album_introduce}`;
    view.label_add.visible = false;
    const { view_reward: bubble } = view;
    const reward: readonly number[] = row.collect_reward1 ?? [];
    this.rewards.update(reward);
    // Two reward entries give 34 + 51 × 2 = 136.
    bubble.image_bubble.width = 34 + 51 * reward.length;
    // The position and the drawn width add up to the same sum whatever the number of rewards, so a
    // longer row grows to the left.
    bubble.x = bubble.width - bubble.image_bubble.width;
    // A copy, so the list does not hold the template's own array.
    view.list.array = [...row.contain_record];
    // Comes after the array is set, so that the cells the list holds by then get the smaller size.
    for (const cell of view.list.cells as RackSingleCell[]) cell.view.box_view.scaleBoth(CELL_SCALE);
    this.showChest();
  }

  private showChest(): void {
    const { view_box } = this.view;
    const player = app.player;
    const isTaken = player.GetAlbumRewadFlag(this.album);
    view_box.image_icon.skin = `${AssetPath.ui}baoxiang/tu_bx2${isTaken ? '_1' : ''}.png`;
    // The glow belongs to the time between unlocking and taking. Before and after that it is
    // cleared, if there is one.
    if (isTaken || !player.GetAlbumUnlockFlag(this.album)) {
      this.glow?.clear();
      return;
    }
    if (!this.glow) {
      // At index 0 the glow lies behind the other children of the chest.
      this.glow = view_box.addChildAt(new EffectSprite(EffectTable.EFFECT_REWARD2), 0) as EffectSprite;
      this.glow.position.set(-15, 15);
      this.glow.scale.set(0.5);
    }
    this.glow.play(true);
  }

  /** As long as songs are missing, a tap tells for a moment what is in the chest. */
  private onChest(): void {
    const { view_reward: bubble } = this.view;
    if (app.player.GetAlbumUnlockFlag(this.album)) return;
    // Without this, a running slide would go on moving the bubble that is set up anew below.
    tween.clearAll(bubble);
    // Taps at 0, 500 and 1000 ms show, hide and show the bubble. Were the first timer left
    // running, it would hide the bubble at 2000 instead of 3000.
    timer.clear(this, this.hideBubble);
    bubble.visible = !bubble.visible;
    // When the tap has just hidden the bubble, no timer is needed.
    if (!bubble.visible) return;
    const [from, to] = BUBBLE;
    bubble.alpha = 0.5;
    bubble.y = from;
    tween.to(bubble, { y: to, alpha: 1 }, 300, 'sineOut');
    timer.once(BUBBLE_STAYS, this, this.hideBubble);
  }

  private hideBubble(): void {
    this.view.view_reward.visible = false;
  }
}
