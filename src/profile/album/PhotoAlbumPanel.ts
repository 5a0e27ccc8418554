/*
 * Shows the regions of the photo album and, after a choice, the photos of one region with its
 * progress and award. Opening the panel sets up the lists and watches the player's data; choosing
 * a region stores it, and the progress, glow and bubble all work from that. An award is only
 * requested here: the panel shows it as taken when the player's award bits change. Which of the
 * two lists is visible also serves as the state of the panel.
 */
import { app } from '../../core/app';
import { EffectTable } from '../../core/assets/EffectTable';
import { highestFirst } from '../../core/highestFirst';
import { ClientData } from '../../core/platform/ClientData';
import { TextHelper } from '../../core/text/TextHelper';
import { Handler, tween } from '../../engine';
import { TemplateStore } from '../../templates/TemplateStore';
import { getSkinByAttrType } from '../../ui/display/pictures';
import { EffectSprite } from '../../ui/effects/EffectSprite';
import { RewardRow } from '../../ui/page/services/RewardRow';
import { slideInCells } from '../../ui/page/services/slideInCells';
import { TabPanelBase } from '../../ui/page/TabPanelBase';
import { AssetPath } from '../../ui/registry/AssetPath';
import { PhotoAlbumPhotoRow } from './PhotoAlbumPhotoRow';
import { PhotoAlbumRegionRow } from './PhotoAlbumRegionRow';
import { albumBonus, isActivated, isAwardTaken, markSeen, photosOf, progressOf } from './photos';

/** The first regions of the list; the others follow in the order of the table. */
const weights: Readonly<Record<number, number>> = { 1: 10_000, 2: 1000, 6: 100 };
/** On a screen as high as the design. */
const height = { regions: 1016, photos: 879, progress: 864 };
const TOP = 262;
const ELASTIC = 100;
/** Where the bubble with the award comes from and where it stands. */
const BUBBLE = [15, -80];

/** The photo album: all regions, or the photos of one. */
export class PhotoAlbumPanel extends TabPanelBase<'LaoBanShiUI'> {
  /** The region whose photos were shown last. */
  private region = 0;
  /**
   * The last known state of the region's award. A change from false to true is what makes onAward
   * show the reward.
   */
  private isTaken = false;
  private isBubbleOpen = false;
  private rewards: RewardRow | undefined;
  private glow: EffectSprite | undefined;

  private get album() {
    return this.view.view_xc;
  }

  protected override onOpen(): void {
    const { album, scope } = this;
    const player = app.player;
    album.visible = true;
    this.rewards = new RewardRow(album, 'view_item{0}', 0, 2);
    album.list_region.itemRender = PhotoAlbumRegionRow;
    album.list_photo.itemRender = PhotoAlbumPhotoRow;
    album.list_region.selectHandler = Handler.create(this, this.choose);
    for (const list of [album.list_region, album.list_photo]) list.elasticDistance = ELASTIC;
    scope.watch(player, ['PhotosBit', 'AllPhotosBit'], this.refresh);
    // Awards have their own handler because a new one also has to be announced, not just redrawn.
    scope.watch(player, 'PhotosAwardBit', this.onAward);
    scope.listen(app.clientDataRemoteMgr, ClientData.EVENT_UPDATE_FLAG, this.refreshLists);
    scope.tap(album.box_award, this.takeAward);
    this.goBack();
    // Sorts a copy, as sorting in place would reorder the shared table. The list itself holds only
    // row ids.
    album.list_region.array = [...(TemplateStore.data.tb_region_award ?? [])]
      .sort(highestFirst(({ region_id }) => weights[region_id] ?? 0))
      .map(({ id }) => id);
    scope.add(slideInCells(album.list_region, 80, 80));
    this.showBonus();
  }

  protected override onClose(): void {
    this.album.visible = false;
    this.rewards?.clear();
    this.glow?.destroy();
    this.glow = undefined;
    // Only activated photos of the region chosen last are marked; the others can still count as
    // new later.
    for (const photo of photosOf(this.region)) if (isActivated(photo)) markSeen(photo);
  }

  /**
   * Fits the album to the screen: it moves up by the top offset and its lists grow by both. With
   * offsets of 40 and 30 the album stands at 222, the region list is 1086 high and the progress
   * box stands at 934.
   */
  override layout(): void {
    const { album } = this;
    const more = app.top_offsetY + app.bottom_offsetY;
    album.y = TOP - app.top_offsetY;
    album.list_region.height = height.regions + more;
    album.list_photo.height = height.photos + more;
    album.box_progress.y = height.progress + more;
  }

  /** Leads from the photos of a region to the regions; false if it shows them already. */
  goBack(): boolean {
    const { list_region, list_photo, box_progress } = this.album;
    // Read before the lists are switched, because it is the answer to the caller.
    const wasInside = list_photo.visible;
    list_region.visible = true;
    list_photo.visible = false;
    box_progress.visible = false;
    list_photo.scrollTo(0);
    list_region.selectedIndex = -1;
    return wasInside;
  }

  private choose(index: number): void {
    const { list_region, list_photo, box_progress } = this.album;
    const region = list_region.array[index];
    const row = TemplateStore.getRegion_awardTempById(region);
    // Checked before any field is set, so a choice without a template row leaves the panel as it
    // was.
    if (!row) return;
    this.region = region;
    // Has to be known before showProgress, which picks the picture of the award and the glow by
    // it.
    this.isTaken = isAwardTaken(region);
    list_region.visible = false;
    list_photo.visible = true;
    box_progress.visible = true;
    // Activated photos count as 1 and the others as 0, so the activated ones come first.
    list_photo.array = [...photosOf(region)]
      .sort(highestFirst((photo) => Number(isActivated(photo))))
      .map(({ id }) => id);
    this.rewards?.update(row.award.slice(0, 4));
    this.showBubble(false);
    this.showProgress();
  }

  private showProgress(): void {
    const { lab_progress, lab_count, pro, img_award } = this.album;
    const { collected, total, ratio, isComplete } = progressOf(this.region);
    // Rounded down, so that 100% does not appear early: a ratio of 0.999 reads 99%.
    lab_progress.text = `收集进度：${Math.floor(100 * ratio)}%`;
    lab_count.text = `${collected}/${total}`;
    pro.value = ratio;
    img_award.skin = `${AssetPath.ui}baoxiang/tu_bx2${this.isTaken ? '_1' : ''}.png`;
    this.showGlow(isComplete && !this.isTaken);
  }

  private showGlow(isShown: boolean): void {
    if (!isShown) {
      // The sprite is kept, so the glow can be played again without making a new one.
      this.glow?.clear();
      return;
    }
    // Every refresh comes through here; a running glow is left alone so that it does not start
    // over.
    if (this.glow?.isPlaying) return;
    const { box_award } = this.album;
    this.glow ??= new EffectSprite(EffectTable.EFFECT_REWARD2, true);
    this.glow.setScale(1.7);
    this.glow.position.set(box_award.width / 2, box_award.height / 2);
    // Index 0 puts the glow behind the other children of the box.
    box_award.addChildAt(this.glow, 0);
    this.glow.play(true);
  }

  private showBonus(): void {
    const album = this.album;
    // The position of a value is also its attribute type and the number in the names of its
    // picture and label.
    for (const [i, value] of albumBonus().entries()) {
      album[`img_attr${i}`].skin = getSkinByAttrType(i);
      album[`lab_attr${i}`].text = TextHelper.sampleNum(value);
    }
  }

  private refreshLists(): void {
    const { list_region, list_photo } = this.album;
    list_region.refresh();
    list_photo.refresh();
  }

  private refresh(): void {
    this.showBonus();
    this.refreshLists();
    // Progress belongs to a chosen region, so it is left alone while the regions are shown.
    if (this.album.list_photo.visible) this.showProgress();
  }

  /** The server has given an award, maybe the one of the region that is shown. */
  private onAward(): void {
    this.refreshLists();
    const wasTaken = this.isTaken;
    this.isTaken = isAwardTaken(this.region);
    // Stops if the award was known already or belongs to another region, so the reward appears
    // once.
    if (wasTaken || !this.isTaken) return;
    app.uiRoot.topUnder.showReward(TemplateStore.getRegion_awardTempById(this.region)?.award);
    this.showProgress();
  }

  /**
   * A tap has three outcomes: a hint if the award is taken, a request if the region is complete,
   * otherwise the bubble opens or closes. The request counts regions from 0, so region 1 is sent
   * as 0.
   */
  private takeAward(): void {
    if (this.isTaken) app.showTip('已领取');
    else if (progressOf(this.region).isComplete) app.network.call_photos_award(this.region - 1);
    else this.showBubble(!this.isBubbleOpen);
  }

  private showBubble(isOpen: boolean): void {
    const { box_bubble } = this.album;
    const [from, to] = BUBBLE;
    this.isBubbleOpen = isOpen;
    // Ends a running move first; otherwise it would go on changing the height and alpha that are
    // set here.
    tween.clearAll(box_bubble);
    // An opening bubble starts half visible and moves from 15 to -80 within 300 ms; a closing one
    // vanishes at once.
    box_bubble.alpha = isOpen ? 0.5 : 0;
    if (!isOpen) return;
    box_bubble.y = from;
    tween.to(box_bubble, { y: to, alpha: 1 }, 300, 'sineInOut');
  }
}
