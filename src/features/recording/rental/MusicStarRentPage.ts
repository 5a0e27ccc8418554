/*
 * Lets the player pick one artist lent by the guild, or none, and sends the line-up with that
 * choice. `setData` brings the line-up and the skip flag, which are kept untouched until `send`. A
 * tap on a row and a change in the guild's offers both set `row` and `rent` together and then
 * redraw the rows and the figure. Both buttons end in `send`, which closes the page at once;
 * closing it by hand leads back to the line-up instead.
 */
import { app } from '../../../core/app';
import { logd } from '../../../core/log';
import { TextHelper } from '../../../core/text/TextHelper';
import { Handler, type Node, tween } from '../../../engine';
import { ArtistFigure } from '../../../ui/effects/ArtistFigure';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { GroupMgr } from '../../guild/GroupMgr';
import type { RentOffer } from '../../guild/rules/offers';
import { RentArtistRow } from './RentArtistRow';

/**
 * Stands for no row as well as for no offer. An array has nothing at -1, so `offers[NONE]` is
 * undefined and needs no check of its own.
 */
const NONE = -1;
/** Where the guild's artists stand, and where they come from. */
const [INSIDE, OUTSIDE] = [544, 1280];

/** At a contest an artist of the guild may help out. */
export class MusicStarRentPage extends PageBase {
  override readonly viewName = 'LuZhi2_XZMX1UI';
  protected override _asset = [`${AssetPath.atlas_ui}luzhi1.atlas`];
  protected override _isTweenOpen = false;

  private ids: readonly number[] = [];
  private skipFlag = 0;
  /** The chosen row, and the place where the guild keeps its offer. */
  private row = NONE;
  /**
   * Not the same number as `row`: offers can lie at places 4 and 6 and still fill rows 0 and 1.
   * The server is told this one.
   */
  private rent = NONE;
  /** The player has closed the page. */
  private isLeaving = false;
  private readonly helper = new ArtistFigure();

  setData(ids: readonly number[], skip: number): void {
    this.ids = ids;
    this.skipFlag = skip;
  }

  protected override onOpen(): void {
    const { scope, view } = this;
    const { list_star, view_empty, view_star } = view;
    list_star.itemRender = RentArtistRow;
    list_star.selectHandler = Handler.create(this, this.select);
    view_empty.label_tips1.text = '尚无艺人';
    view_empty.label_tips2.text = '还没有相关的艺人哦~';
    view_star.image_avatar.skin = '';
    view_star.image_avatar.addChild(this.helper);
    scope.listen(app.groupMgr, GroupMgr.GROUP_STAR_RENT_LIST, this.updateList);
    scope.tap(view.btn_start, this.start);
    scope.tap(view.btn_skip, this.startAlone);
    // The listener only hears later changes, so the offers that are there already are drawn by
    // hand.
    this.updateList();
    this.comeIn();
  }

  protected override onClose(): void {
    const { image_title, view_star, image_ability, box_star, list_star } = this.view;
    // The handler and the tweens still point at this page and its nodes, so they are let go before
    // the figure is destroyed.
    list_star.selectHandler = undefined;
    for (const node of [image_title, view_star, image_ability, box_star]) tween.clearAll(node);
    this.helper.destroy();
  }

  protected override onCloseTap(): void {
    // Set before the base class closes the page, because `onClosed` reads it. `send` calls `close`
    // directly and leaves it false, so a line-up that was sent does not lead back.
    this.isLeaving = true;
    super.onCloseTap();
  }

  /** Whoever does not want to start goes back to his line-up. */
  protected override onClosed(): void {
    if (this.isLeaving) app.musicMgr.updateMusicProcess();
  }

  override layout(): void {
    super.layout();
    if (!this.view) return;
    const { btn_start, view_star, image_ability, box_star } = this.view;
    // A tween that is still running would go on writing `y` and undo the new position.
    tween.clearAll(box_star);
    box_star.y = INSIDE + app.bottom_offsetY;
    btn_start.y = 1228 + app.bottom_offsetY;
    view_star.y = 298 + app.bottom_offsetY / 2;
    image_ability.y = 529 + app.bottom_offsetY;
  }

  private comeIn(): void {
    const { image_title, view_star, image_ability, box_star } = this.view;
    // Title, figure and ability grow one after another, at 0, 150 and 300. The box follows at 450
    // and arrives at 750.
    [image_title, view_star, image_ability].forEach((node: Node, i) => {
      node.scaleBoth(0);
      tween.to(node, { scaleX: 1, scaleY: 1 }, 300, 'backOut', undefined, 150 * i);
    });
    box_star.y = OUTSIDE + app.bottom_offsetY;
    tween.to(box_star, { y: INSIDE + app.bottom_offsetY }, 300, 'backOut', undefined, 450);
  }

  /** The guild's offers have changed: the same row stays chosen as long as there is one. */
  private updateList(): void {
    const { list_star, box_empty } = this.view;
    const offers = app.groupMgr.memberRentInfo;
    // The choice is kept by position and not by artist: if another offer moves into the row, that
    // one is now chosen. `rent` is therefore read again each time, and both are set before the
    // list hears of `selectedIndex`.
    if (!offers[this.row]) this.row = NONE;
    this.rent = offers[this.row]?.index ?? NONE;
    list_star.selectedIndex = this.row;
    box_empty.visible = offers.length === 0;
    this.showRows(offers);
    this.showStar();
  }

  private select(position: number): void {
    const offers = app.groupMgr.memberRentInfo;
    // Ignores -1, the row that is chosen already, and a position whose offer has gone in the
    // meantime.
    if (position < 0 || position === this.row || !offers[position]) return;
    this.row = position;
    this.rent = offers[position].index;
    this.showRows(offers);
    this.showStar();
  }

  private showRows(offers: readonly RentOffer[]): void {
    // Rows get their mark through the data, so a new choice needs a new array.
    this.view.list_star.array = offers.map((info, i) => ({ info, select: i === this.row }));
  }

  private showStar(): void {
    const { view_star, label_ability } = this.view;
    const { image_avatar, box_add } = view_star;
    // The offer is looked up afresh by its place. If it is missing there, the page shows the empty
    // stand and an ability of 0.
    const offer = this.rent === NONE ? undefined : app.groupMgr.getRentStarByIndex(this.rent);
    image_avatar.visible = !!offer;
    box_add.visible = !offer;
    label_ability.text = `能力：${offer ? TextHelper.sampleNum(offer.force) : 0}`;
    if (!offer) {
      this.helper.clear();
      return;
    }
    const { width, height } = image_avatar;
    this.helper.loadSkeleton(offer.id, width / 2, height, false, ArtistFigure.STAND, false);
  }

  private start(): void {
    // 0 means without help on the wire, so places are sent one higher: place 6 goes out as 7.
    if (this.rent === NONE) app.showTip('还没有选择助阵艺人哦~');
    else this.send(this.rent + 1);
  }

  private startAlone(): void {
    this.send(0);
  }

  private send(lease: number): void {
    const ids = JSON.stringify(this.ids);
    app.network.call_record_select_star(ids, this.skipFlag, lease);
    logd('[record_select_star]', ids, this.skipFlag, lease);
    this.close();
  }
}
