/*
 * Lets the player put together a tutor and three artists and sends them as the lineup for the
 * gigs. The choice lives in this page alone: pickers hand back an id through a callback, the
 * fields are replaced, and updateUI draws everything and adds up the ability again. Sending does
 * not close the page; the change of the player's saved lineup does, and opens the lineup page with
 * the ability last shown. Going back sends nothing and returns to the judge.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { timer } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getArtistIdentifyImg } from '../../../ui/display/pictures';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { showRules } from '../../../ui/root/showRules';
import { bonusOf, raised, readLineup, SEATS, suits } from './gigs';
import { fadeIn } from './requests';

const RULES = 132;
const BY_FORCE = -1;
const ORDER = '列表按能力数值进行排序';

/** Who goes to the gigs of the period: a tutor and three artists, chosen anew each time. */
export class TonggaoSelectLineupPage extends PageBase {
  override readonly viewName = 'TongGao_TGZRUI';
  protected override _asset = [`${AssetPath.atlas_ui}tonggao.atlas`];
  private tutor = 0;
  /**
   * One id for each seat, 0 for an empty one. The array is replaced as a whole and not changed in
   * place, as the picker is given it too.
   */
  private artists: readonly number[] = [0, 0, 0];
  private ability = 0;
  private readonly sending = this.scope.asking();

  protected override init(): void {
    this.view.btn_close_1.visible = false;
    timer.once(200, this, fadeIn, [this.view.btn_close_1]);
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    // The saved lineup changing is what ends this page, through onLineup.
    scope.watch(app.player, 'TongGaoSzInfo', this.onLineup);
    scope.tap(view.btn_go, this.send);
    scope.tap(view.btn_onekey, this.chooseBest);
    scope.tap(view.image_title_tip, showRules, [RULES]);
    scope.tap(view.btn_close_1, this.goBack);
    scope.tap(view.box_tutor, this.chooseTutor);
    for (const seat of SEATS) scope.tap(this.seatAt(seat).box_star, this.chooseArtist, [seat]);
    this.updateUI();
  }

  private seatAt(seat: number) {
    return this.view[`view_star${seat}`];
  }

  // What is shown.

  private updateUI(): void {
    const { view, tutor } = this;
    const icon = TemplateStore.getDaoshiTempById(tutor)?.icon ?? 'daoshi_0';
    view.image_tutor_add.visible = tutor === 0;
    view.image_tutor.skin = `${AssetPath.icon}${icon}.png`;
    // The sum starts over with the tutor's force. It must be set before the seats are shown,
    // because each showSeat adds its artist to it, and the label must come after them.
    this.ability = app.tutorMgr.getTutorById(tutor)?.force ?? 0;
    for (const seat of SEATS) this.showSeat(seat);
    view.label_ability.text = `通告能力：${TextHelper.sampleNum(Math.floor(this.ability))}`;
  }

  private showSeat(seat: number): void {
    const { image_type, image_add, view_star, label_desc } = this.seatAt(seat);
    const { starMgr, tonggaoMgr } = app;
    const id = this.artists[seat];
    const wanted = tonggaoMgr.getSeatIdentity(seat);
    const star = id ? starMgr.getStarById(id) : null;
    const row = star?.starTemp;
    image_type.skin = getArtistIdentifyImg(wanted);
    // Grey marks a seat that is empty or held by an artist of another kind.
    image_type.gray = !row || !suits(row, wanted);
    image_add.visible = !row;
    view_star.img_head.skin = row ? starMgr.getStarIcon_1(id) : '';
    const add = row ? tonggaoMgr.getStarForceAdd(id, wanted) : 0;
    label_desc.visible = add > 0;
    label_desc.text = `通告加成：+${add}%`;
    // The bonus is in tenths of a per cent: a force of 1000 with a bonus of 215 adds 1215. The sum
    // may have fractions, which updateUI cuts for display.
    if (row) this.ability += raised(star.starForce, bonusOf(row, wanted));
  }

  // Who is chosen.

  private chooseTutor(): void {
    const { tutorMgr, tonggaoMgr } = app;
    const selection = {
      data: tutorMgr.tutors,
      tutorIds: [this.tutor],
      pos: 0,
      other: tonggaoMgr.getLimitTutorIds(),
    };
    // Choosing the tutor who is already there takes him out again.
    const place = (id: number) => {
      this.tutor = id === this.tutor ? 0 : id;
      this.updateUI();
    };
    app.open(
      PageId.TONGGAO_SELECT_TUTOR_PAGE,
      selection,
      PageId.TONGGAO_SELECT_LINEUP_PAGE,
      true,
      0,
      place,
      false,
      false,
      '',
      true,
      ORDER,
    );
  }

  private chooseArtist(seat: number): void {
    const selection = { data: app.starMgr.starList, starIds: this.artists, pos: seat };
    const place = (id: number) => {
      // Must be known before the ids are cleared below. An artist chosen for a second seat leaves
      // the first: with [4, 0, 0], choosing 4 for seat 1 gives [0, 4, 0]. Choosing 4 there once
      // more gives [0, 0, 0], so nobody can sit twice.
      const isLeaving = this.artists[seat] === id;
      const others = this.artists.map((artist) => (artist === id ? 0 : artist));
      others[seat] = isLeaving ? 0 : id;
      this.artists = others;
      this.updateUI();
    };
    app.open(PageId.TONGGAO_SELECT_STAR_PAGE, selection, 0, true, ORDER, BY_FORCE, place, true, false);
  }

  private chooseBest(): void {
    // Replaces the whole choice, including seats filled by hand; nothing is sent until btn_go is
    // pressed.
    const { tutorId, starIds } = app.tonggaoMgr.oneKeySz();
    this.tutor = tutorId;
    this.artists = starIds;
    this.updateUI();
  }

  // What becomes of it.

  private send(): void {
    const { tutor, artists, sending } = this;
    // A missing tutor or a single empty seat is enough to refuse, before any request is made.
    if (!tutor || artists.includes(0)) {
      app.showTip('通告人数不足，请检查阵容后再试');
      return;
    }
    sending.ask(true, () => app.network.call_tonggao_sz(app.tonggaoMgr.getLineupStr(tutor, artists)));
  }

  private onLineup(): void {
    const { ability } = this;
    // A lineup without a tutor, which is also how unreadable text is read, closes the page without
    // opening the next one.
    if (readLineup(app.player.GetTongGaoSzInfo()).tutorId) app.open(PageId.TONGGAO_LINEUP_PAGE, ability);
    this.close();
  }

  private goBack(): void {
    app.uiRoot.general.open(PageId.TONGGAO_JUDGES_PAGE);
    this.close();
  }
}
