/*
 * Draws one entry of a thread in one of four forms: the player's words, the artist's words, a gift
 * or the mark of an ended talk. The view holds a box for each form, and show leaves just one of
 * them visible. What the forms store in the fields serves later updates: checkFriendship for the
 * artist's head, and showClaimed for the gift, which runs again when the artist's data fires
 * CHANGE.
 */
import { app } from '../../../core/app';
import { EngineEvent } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { RewardRow } from '../../../ui/page/services/RewardRow';
import { PageId } from '../../../ui/registry/PageId';
import type { StarData } from '../../artists/StarData';
import { FriendshipValueView } from './FriendshipValueView';
import { friendshipOf } from './phoneSpeakers';

/** A bubble is this much larger than its text, and at least so high. */
const [MARGIN_X, MARGIN_Y, LOWEST] = [62, 32, 60];
/** Where the player's own bubbles end, before his head. */
const OWN_EDGE = 512;

/** A line of a thread. */
export class ArtistMessageLine extends ItemViewBase {
  static readonly TYPE_SELF = 0;
  static readonly TYPE_STAR = 1;
  static readonly TYPE_AWARD = 3;
  /** What stands above belongs to a talk that has ended. */
  static readonly TYPE_FJX = 4;
  /** From one line to the next. */
  static readonly HEIGHT = 185;

  override readonly viewName = 'component.HaoYouT_YRHY_DH1UI';
  /**
   * Set by showStar alone, so checkFriendship passes over the other forms.
   */
  private head: FriendshipValueView | undefined;
  private artist = 0;
  private friendship = 0;
  private step = 0;
  private star: StarData | null = null;

  showSelf(text: string): void {
    const { box_self } = this.show(ArtistMessageLine.TYPE_SELF);
    new FriendshipValueView(this.scope, box_self.view_head).setPlayer(app.player.GetSex());
    // The bubble grows to the left from a fixed right edge: a text 200 wide makes a bubble of 262
    // at x 250, with the text at 250 + 31 - 5 = 276.
    const width = this.fill(box_self, text);
    box_self.image_bg.x = OWN_EDGE - width;
    box_self.txt_content.x = OWN_EDGE - width + MARGIN_X / 2 - 5;
  }

  showStar(artist: number, text: string): void {
    const { box_star } = this.show(ArtistMessageLine.TYPE_STAR);
    this.artist = artist;
    this.friendship = friendshipOf(artist);
    this.head = new FriendshipValueView(this.scope, box_star.view_head);
    this.head.setStar(artist, this.friendship);
    this.fill(box_star, text);
  }

  /** What the artist gives at a step of the friendship. */
  showAward(artist: number, text: string, step: number): void {
    const { box_award } = this.show(ArtistMessageLine.TYPE_AWARD);
    this.artist = artist;
    this.step = step;
    this.star = app.starMgr.getStarById(artist);
    new FriendshipValueView(this.scope, box_award.view_head).setStar(artist, friendshipOf(artist));
    box_award.txt_content.text = text;
    const rewards = new RewardRow(box_award, 'view_item{0}', 0, 2);
    this.scope.add(() => rewards.clear());
    // The artist's quality chooses which reward column is read, and a missing column adds nothing.
    // Unless both rows are found, the rewards are not filled at all.
    const row = TemplateStore.getOpinionTempById(step);
    const temp = TemplateStore.getArtistTempById(artist);
    if (row && temp)
      rewards.update([temp.contract, row.reward_hetong, ...(row[`reward_${temp.quality}`] ?? [])]);
    this.scope.tap(box_award.btn_get, this.claim);
    this.scope.tap(box_award.box_hint, this.showGifts);
    // A claim changes nothing on the screen by itself; the button gives way to the mark once the
    // artist fires CHANGE with the flag set.
    if (this.star) this.scope.listen(this.star, EngineEvent.CHANGE, this.showClaimed);
    this.showClaimed();
  }

  showEnd(): void {
    this.show(ArtistMessageLine.TYPE_FJX);
  }

  /** Tells when the friendship is another one than before. */
  checkFriendship(): void {
    if (!this.head) return;
    const value = friendshipOf(this.artist);
    // A rise from 40 to 45 hands 5 to showAdd. The new value is kept below, so the next check
    // tells only what came after it.
    if (value !== this.friendship) this.head.showAdd(value - this.friendship);
    this.friendship = value;
  }

  private show(kind: number) {
    const { view } = this;
    const { box_self, box_star, box_award, box_fjx } = view;
    const { TYPE_SELF, TYPE_STAR, TYPE_AWARD, TYPE_FJX } = ArtistMessageLine;
    box_self.visible = kind === TYPE_SELF;
    box_star.visible = kind === TYPE_STAR;
    box_award.visible = kind === TYPE_AWARD;
    box_fjx.visible = kind === TYPE_FJX;
    return view;
  }

  /** Returns the width of the bubble. */
  private fill({ image_bg, txt_content }: this['view']['box_self'], text: string): number {
    // The text goes in first, because its measured size sets the bubble. A text 20 high would give
    // 52, so LOWEST makes it 60.
    txt_content.text = text;
    image_bg.height = Math.max(LOWEST, txt_content.textHeight + MARGIN_Y);
    image_bg.width = txt_content.textWidth + MARGIN_X;
    return image_bg.width;
  }

  private get isClaimed(): boolean {
    // Steps count from 1 and the flags from 0, so step 3 reads place 2. An artist that was not
    // found counts as not claimed.
    return this.star?.friendAwardFlags[this.step - 1] ?? false;
  }

  private showClaimed(): void {
    const { btn_get, image_got } = this.view.box_award;
    // Without an artist neither the button nor the mark is shown.
    btn_get.visible = !!this.star && !this.isClaimed;
    image_got.visible = this.isClaimed;
  }

  private claim(): void {
    if (this.isClaimed) app.showTip('已领取过奖励~！');
    else app.network.call_star_friend(this.artist, this.step);
  }

  private showGifts(): void {
    app.open(PageId.STAR_FRIEND_AWARD, this.artist);
  }
}
