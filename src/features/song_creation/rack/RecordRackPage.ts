/*
 * Runs the record rack, which has a tab of albums and a tab of singles by genre, and a foot with
 * the music box. Opening wires the lists, tabs and buttons and then calls build, which counts
 * songs, updates the reward and chooses the album tab; changes of records, flags or album levels
 * call build again. Choosing a tab leads through showTab, and for singles through showGenre, to
 * fill, which animates the cells. Requests to raise an album or take a reward are freed by the
 * server's result or by the watched property.
 */
import { app } from '../../../core/app';
import { EffectTable } from '../../../core/assets/EffectTable';
import { highestFirst } from '../../../core/highestFirst';
import { ClientData } from '../../../core/platform/ClientData';
import { EngineEvent, Handler, type List, type PointerInput, timer, tween } from '../../../engine';
import type { OperationResult } from '../../../net/protocol/OperationResult';
import { TemplateStore } from '../../../templates/TemplateStore';
import { EffectSprite } from '../../../ui/effects/EffectSprite';
import type { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { RewardRow } from '../../../ui/page/services/RewardRow';
import { TabPanelBase } from '../../../ui/page/TabPanelBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { RackSingleCell } from '../../publishing/catalogue/albums/RackSingleCell';
import { dueReward, singleSongs } from '../../publishing/catalogue/collection';
import { AlbumDetail } from './AlbumDetail';
import { RackAlbumCell } from './RackAlbumCell';

const ALBUMS = 0;
/** The cells grow one after the other. */
const GROW = { time: 200, first: 150, next: 50 } as const;
/** The bubble with the reward: where it comes from and stands, and for how long. */
const BUBBLE = { from: -20, to: -95, time: 300, stays: 2000 } as const;
/** The foot of the rack, with the music box and without it. */
const FOOT = { high: { y: 1031, height: 127, rate: 61 }, low: { y: 1088, height: 70, rate: 10 } } as const;

/** The record rack: albums with their grades, and singles with a reward for having many. */
export class RecordRackPage extends TabPanelBase<'GeQuChuangZuoUI'> {
  private detail!: AlbumDetail;
  private rewards!: RewardRow;
  private glow: EffectSprite | undefined;
  /**
   * The genre on show, -1 for none.
   */
  private genre = -1;
  private readonly rising = this.scope.asking<number>();
  private readonly claiming = this.scope.asking();

  private get rack() {
    return this.view.view_cp;
  }

  protected override onOpen(): void {
    const { rack, scope } = this;
    const { clientDataRemoteMgr, musicRecordMgr } = app;
    const { view_album, view_reward } = rack;
    rack.visible = true;
    rack.list_zj.itemRender = RackAlbumCell;
    rack.list_zj.mouseHandler = Handler.create(this, this.onAlbum);
    rack.list_record.itemRender = RackSingleCell;
    // The lists keep no selection; taps on albums arrive through the mouse handler.
    rack.list_zj.selectEnable = rack.list_record.selectEnable = false;
    this.detail = new AlbumDetail(view_album);
    this.rewards = new RewardRow(view_reward, 'view{0}', 0, 3);
    // Flipping the background makes it extend upwards from its origin, so it is moved down by its
    // height to cover the same place.
    view_reward.image_bg.scaleY = -1;
    view_reward.image_bg.y = view_reward.image_bg.height;
    scope.result('OPRATE_ALBUM_LEVEL', this.onRisen);
    scope.listen(musicRecordMgr, EngineEvent.CHANGE, this.build);
    scope.listen(clientDataRemoteMgr, ClientData.EVENT_UPDATE_FLAG, this.build);
    scope.watch(app.player, 'AlbumLevel', this.build);
    // A claimed reward needs just the reward part updated, which leaves the chosen tab alone.
    scope.watch(app.player, 'MusicCountReward', this.onClaimed);
    scope.tap(rack.btn_reward, this.claim);
    scope.tap(view_album.btn_up, this.rise);
    rack.btn_tab_album.selectHandler = Handler.create(this, this.showTab);
    rack.tab_style.selectHandler = Handler.create(this, this.showGenre);
    // Brings the view to the plain rack before build fills it, whatever it showed at the last
    // closing.
    this.closeAlbum();
    this.build();
  }

  protected override onClose(): void {
    const { rack } = this;
    this.detail.close();
    this.rewards.clear();
    this.glow?.destroy();
    // Lets showGlow make a new one after the next opening, instead of playing the destroyed one.
    this.glow = undefined;
    tween.clearAll(rack.view_reward);
    // The rack is a part of a larger view and is merely hidden here, so its handlers are taken off
    // by hand.
    rack.btn_tab_album.selectHandler = rack.tab_style.selectHandler = undefined;
    rack.visible = false;
  }

  /** Uses the room of tall phones. */
  override layout(): void {
    const { rack } = this;
    const top = app.top_offsetY;
    // With offsets of 40 above and 30 below, the room is 70: the album list gets a height of 948,
    // and its box moves up to 110.
    const room = top + app.bottom_offsetY;
    rack.box_album.y = 150 - top;
    rack.list_zj.height = rack.box_zj.height = 878 + room;
    rack.list_record.height = 892 + room;
    rack.box_style.y = 865 + room;
    rack.view_album.list.height = 307 + top;
    rack.view_album.image_tracks.height = 396 + top;
    rack.view_album.box_2.y = 804 + top;
    this.showMusicBox();
  }

  // The rack.

  private build(): void {
    const { rack, detail } = this;
    const albums = TemplateStore.data.tb_album;
    const songs = new Set(albums.flatMap(({ contain_record }) => contain_record));
    const owned = [...songs].filter((song) => app.musicRecordMgr.isGetRecordById(song)).length;
    const all = albums.reduce((sum, { contain_record }) => sum + contain_record.length, 0);
    rack.txt_zj_desc.text = `${owned}/${all}`;
    rack.pro.value = all > 0 ? owned / all : 0;
    this.showMusicBox();
    this.updateReward();
    // Going through -1 makes the next line a change even if the album tab was chosen already, so
    // that showTab fills the list again. It ignores the -1 itself.
    rack.btn_tab_album.selectedIndex = -1;
    rack.btn_tab_album.selectedIndex = ALBUMS;
    // An album that is open stays open and takes in the new numbers.
    if (detail.album) detail.refresh();
  }

  /** The level of the music box, and how often it finds rare songs. */
  private showMusicBox(): void {
    const { rack } = this;
    const isOpen = !!app.musicMgr.isOpenMusicBox;
    const { y, height, rate } = isOpen ? FOOT.high : FOOT.low;
    rack.box_yyh.visible = isOpen;
    rack.image_desc_bg.height = height;
    rack.box_rate.y = rate;
    // Follows both offsets, which is why layout calls this method too.
    rack.box_zj_desc.y = y + app.top_offsetY + app.bottom_offsetY;
    if (!isOpen) return;
    const level = TemplateStore.getYyh_lvTempById(app.player.GetMusicBoxLevelId())?.show ?? 0;
    // The fourth and fifth rates are the ones shown; a missing one counts as 0.
    const [, , , ssr = 0, sp = 0] = app.player.getMusicBoxRate() ?? [];
    rack.label_yyh_lv.text = `音乐盒：LV.${level}`;
    rack.label_ssr.text = `${ssr}%`;
    rack.label_sp.text = `${sp}%`;
  }

  private showTab(tab: number): void {
    const { rack } = this;
    if (tab < 0) return;
    // Forgets the genre, as showGenre would otherwise take the first one for a repeat and leave
    // the list unfilled.
    this.genre = -1;
    this.hideBubble();
    rack.box_zj.visible = tab === ALBUMS;
    rack.box_record.visible = tab !== ALBUMS;
    if (tab === ALBUMS) {
      // Sorting works in place, so a copy keeps the order of the shared table.
      const albums = [...TemplateStore.data.tb_album].sort(
        highestFirst(({ album_quality }) => album_quality),
      );
      this.fill(rack.list_zj, albums);
    } else {
      rack.tab_style.selectedIndex = -1;
      rack.tab_style.selectedIndex = 0;
    }
  }

  /** The singles of a genre. Those of two genres belong to none. */
  private showGenre(genre: number): void {
    if (genre < 0 || genre === this.genre) return;
    this.genre = genre;
    const rowOf = (song: number) => TemplateStore.getChangpianTempById(song)!;
    const singles = singleSongs().filter((song) => {
      const { label } = rowOf(song);
      // Genre tabs count from 0 and labels from 1: tab 0 shows the songs whose one label is 1.
      return label.length === 1 && label[0] === genre + 1;
    });
    this.fill(this.rack.list_record, singles.sort(highestFirst((song) => rowOf(song).quality)));
  }

  private fill(list: List, rows: readonly unknown[]): void {
    list.array = rows;
    list.scrollTo(0);
    (list.cells as readonly ItemViewBase[]).forEach((cell, i) => {
      const { box_view } = cell.view;
      // Cells are reused, so a growth still running from the last filling is stopped before the
      // cell shrinks to 0.
      tween.clearAll(box_view);
      box_view.scaleBoth(0);
      // The delay rises with the place: the first cell waits 150, the fourth 150 + 3 * 50 = 300.
      tween.to(
        box_view,
        { scaleX: 1, scaleY: 1 },
        GROW.time,
        undefined,
        undefined,
        GROW.first + GROW.next * i,
      );
    });
  }

  // Albums.

  private onAlbum({ type }: PointerInput, index: number): void {
    const album = this.rack.list_zj.array[index] as { id: number } | undefined;
    // The handler hears of other pointer events too, and the index may have no album behind it.
    if (type !== EngineEvent.CLICK || !album) return;
    this.rack.box_album_info.visible = false;
    this.detail.open(album.id);
  }

  /** Goes back from an album to the rack. Returns whether one was shown. */
  closeAlbum(): boolean {
    // Read before closing, which sets the album back to 0.
    const wasOpen = this.detail.album > 0;
    this.detail.close();
    this.rack.box_album_info.visible = true;
    return wasOpen;
  }

  private rise(): void {
    const { album } = this.detail;
    // The same check puts the red dot on the album's cell, so a marked album is one that can be
    // sent.
    if (!album || !app.tujianMgr.checkAlbumUp(album)) app.showTip('未达到升级条件，还不能提升评级哦~');
    else this.rising.ask(album, () => app.network.call_music_album_up(album));
  }

  private onRisen({ text }: OperationResult): void {
    // Frees the request whether or not there is text; the page for the new grade opens only with
    // one.
    this.rising.answered();
    if (text) app.open(PageId.TUJIAN_ALBUM_GRADE_UP_PAGE, text);
  }

  // Singles and their reward.

  private updateReward(): void {
    const { rack } = this;
    const owned = app.musicRecordMgr.getHaveDanquNum();
    const taken = app.player.GetMusicCountReward();
    const next = TemplateStore.getDanquTempById(taken + 1);
    // Rows count from 1: after 3 taken rewards row 4 is next. Once there is no further row, the
    // last one taken still gives the label its goal.
    const goal = next ?? TemplateStore.getDanquTempById(taken);
    const isDue = !!dueReward(taken, owned);
    rack.label_rate.text = `${owned}/${goal?.shouji ?? 0}`;
    rack.view_box.image_icon.skin = `${AssetPath.ui}baoxiang/tu_bx2${next ? '' : '_1'}.png`;
    rack.btn_reward.visible = !!next;
    if (next) {
      this.rewards.update(next.award);
      // Two numbers make one reward of 78, plus 13 for the edges: four numbers give 78 * 2 + 13 =
      // 169.
      rack.view_reward.image_bg.width = 78 * (next.award.length / 2) + 13;
    }
    this.showGlow(isDue);
    this.updateRedPoint(isDue);
  }

  private showGlow(isDue: boolean): void {
    if (!isDue) {
      this.glow?.clear();
      return;
    }
    if (!this.glow) {
      // Made when first needed and put behind the other children of the box. Later it is only
      // stopped and played again.
      this.glow = this.rack.view_box.addChildAt(
        new EffectSprite(EffectTable.EFFECT_REWARD2),
        0,
      ) as EffectSprite;
      this.glow.position.set(-15, 15);
      this.glow.scale.set(0.5);
    }
    // Updates come often; an effect that already plays is not started over.
    if (!this.glow.isPlaying) this.glow.play(true);
  }

  private updateRedPoint(isDue: boolean): void {
    const { rack } = this;
    // One album that can rise is enough for the dot on the album tab.
    rack.image_zj_red0.visible = TemplateStore.data.tb_album.some(({ id }) => app.tujianMgr.checkAlbumUp(id));
    rack.image_zj_red1.visible = isDue;
  }

  private onClaimed(): void {
    this.claiming.answered();
    this.hideBubble();
    this.updateReward();
  }

  /** Takes the reward or, as long as singles are missing, tells for a moment what it is. */
  private claim(): void {
    const { view_reward: bubble } = this.rack;
    // The counts are read anew at the tap, with the same rule that lights the glow and the red
    // dot.
    if (dueReward(app.player.GetMusicCountReward(), app.musicRecordMgr.getHaveDanquNum())) {
      this.claiming.ask(true, () => app.network.call_music_count_reward());
      return;
    }
    // Must be read before hideBubble clears it. A tap on a shown bubble thus closes it instead of
    // opening it again.
    const isShown = bubble.visible;
    this.hideBubble();
    if (isShown) return;
    bubble.visible = true;
    bubble.alpha = 0.5;
    bubble.y = BUBBLE.from;
    tween.to(bubble, { alpha: 1, y: BUBBLE.to }, BUBBLE.time, 'sineOut');
    // Counts from the start of the motion, so the bubble goes after 300 + 2000 = 2300.
    timer.once(BUBBLE.time + BUBBLE.stays, this, this.hideBubble);
  }

  private hideBubble(): void {
    const { view_reward: bubble } = this.rack;
    // Stops timer and motion as well, so that neither reaches into a bubble shown soon after.
    timer.clear(this, this.hideBubble);
    tween.clearAll(bubble);
    bubble.visible = false;
  }
}
