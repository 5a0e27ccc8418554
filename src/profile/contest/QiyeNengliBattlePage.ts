/*
 * Plays back a contest whose outcome is already in the payload, so nothing here decides who wins.
 * `setData` parses the text, `onOpen` fills in both companies and starts a chain of timers:
 * `updataNext` presents a duel, `clash` plays its animation, `mark` records the winner and calls
 * `updataNext` again. All three rely on `round`, which `updataNext` alone advances. When no duel
 * is left, `showResult` notes the contest in `qiyeMgr`, opens the result page and closes this one.
 */
import { app } from '../../core/app';
import { TextHelper } from '../../core/text/TextHelper';
import { type Box, timer, type ViewOf } from '../../engine';
import { PlayerData } from '../../objects/player/PlayerData';
import { TemplateStore } from '../../templates/TemplateStore';
import { ownHead } from '../../ui/display/headPicture';
import { ArtistFigure } from '../../ui/effects/ArtistFigure';
import { HeadNameCell } from '../../ui/page/HeadNameCell';
import { PageBase } from '../../ui/page/PageBase';
import { AssetPath } from '../../ui/registry/AssetPath';
import { PageId } from '../../ui/registry/PageId';
import { type ContestResult, currentScale, Duel, ownName, readContest, rivalHead } from './contest';

const ABILITY_FIGHT = 2;
/**
 * There is one pair of marks on the page for each index, so this list also caps how many duels are
 * played.
 */
const marks = [0, 1, 2, 3, 4];
const [OWN, RIVAL] = [0, 1];
/**
 * These numbers end the picture names of the dots: `tu_dian1` before a duel, then `tu_dian2` for
 * its winner and `tu_dian3` for its loser.
 */
const [OPEN, WON, LOST] = [1, 2, 3];
/** Milliseconds before the first duel, before both sides clash, and until the result shows. */
const BEGIN = 500;
const WATCH = 1000;
/**
 * A duel takes WATCH + CLASH = 1800 ms and the next starts at once, so with two duels the result
 * comes after 500 + 2 * 1800 = 4100 ms.
 */
const CLASH = 800;

const markSkin = (name: string) => `${AssetPath.ui}laobanshi/${name}.png`;

/** Shows the duels that the server has decided, one after the other, and then the result. */
export class QiyeNengliBattlePage extends PageBase {
  override readonly viewName = 'LaoBanShi_ZDUI';
  protected override _asset = [`${AssetPath.atlas_ui}laobanshi.atlas`];
  protected override _isTweenOpen = false;
  private contest: ContestResult = { result: 0, fight_info: [] };
  /**
   * Starts one below the first index because `updataNext` increments before it reads.
   */
  private round = -1;
  private readonly figures = [new ArtistFigure(), new ArtistFigure()];

  setData(payload: string): void {
    this.contest = readContest(payload);
  }

  protected override init(): void {
    const { view } = this;
    const { box_yiren, box_ds, box_yg, image_title, box_force0, box_force1 } = view;
    // Nothing of a duel may show during the opening pause; `updataNext` and `showSide` reveal the
    // parts that a duel needs.
    for (const part of [box_yiren, box_ds, box_yg, image_title, box_force0, box_force1]) part.visible = false;
    view.image_ava0.addChild(this.figures[OWN]);
    view.image_ava1.addChild(this.figures[RIVAL]);
  }

  protected override onOpen(): void {
    const { view } = this;
    const row = currentScale();
    new HeadNameCell(view.view_my).setData(ownHead());
    new HeadNameCell(view.view_target).setData(row ? rivalHead(row) : '');
    view.txt_my_name.text = ownName();
    view.txt_target_name.text = row?.match_name ?? '';
    for (const i of marks) {
      for (const mark of [view[`win${i}`], view[`t_win${i}`]]) {
        mark.image_bg.skin = markSkin(`tu_dian${OPEN}`);
        mark.image_flag.visible = false;
      }
    }
    timer.once(BEGIN, this, this.updataNext);
  }

  protected override onClose(): void {
    for (const figure of this.figures) figure.clear();
  }

  private get animations() {
    const { yr, ds, yg } = this.view;
    return { yr, ds, yg };
  }

  private updataNext(): void {
    const duel = this.contest.fight_info[++this.round];
    // A short list ends the show early, and an empty one leads straight to the result. A sixth
    // duel is not played, as it would have no marks to fill.
    if (!duel || this.round >= marks.length) {
      this.showResult();
      return;
    }
    const { view } = this;
    // The payload names only the player's fighter. The rival's comes from the row of the current
    // scale, by position of the duel, and is 0 if there is none.
    const rival: number = currentScale()?.match_show[this.round] ?? 0;
    for (const animation of Object.values(this.animations)) animation.stop();
    view.image_title.visible = true;
    view.image_title.skin = markSkin(`tu_zt${duel.type}`);
    view.box_ds.visible = duel.type === Duel.TUTOR;
    view.box_yg.visible = duel.type === Duel.STAFF;
    // Duels over fans and sales are shown with artists too, so every type other than tutor and
    // staff falls to this box.
    view.box_yiren.visible = !view.box_ds.visible && !view.box_yg.visible;
    this.showSide(OWN, duel.type, duel.id, duel.my_val);
    this.showSide(RIVAL, duel.type, rival, duel.target_val);
    timer.once(WATCH, this, this.clash, [duel.type]);
  }

  private showSide(side: number, type: number, id: number, value: number): void {
    const { view } = this;
    const name = view[`txt_name${side}`];
    view[`box_force${side}`].visible = true;
    view[`clip_v${side}`].value = TextHelper.sampleNum(value);
    if (type === Duel.TUTOR || type === Duel.STAFF) {
      const isTutor = type === Duel.TUTOR;
      const tutor = isTutor ? TemplateStore.getDaoshiTempById(id) : null;
      const row = tutor ?? TemplateStore.getStaffTempById(id);
      const picture = view[`${isTutor ? 'image_ds' : 'image_yg'}${side}`];
      // Who has nobody of the kind stands there himself.
      const boss = `lead_${app.player.GetSex() === PlayerData.SEX_MAN ? 1 : 2}`;
      // With no row found, the player's side takes his own name and the rival's side stays blank,
      // while the picture on either side falls back to the `lead_` one.
      name.text = row?.name ?? (side === OWN ? ownName() : '');
      picture.skin = `${AssetPath.icon}${tutor?.figure ?? row?.icon ?? boss}.png`;
    } else {
      name.text = TemplateStore.getArtistTempById(id)?.name ?? '';
      this.showFigure(this.figures[side], view[`image_ava${side}`], id, side === RIVAL);
    }
  }

  /** An artist, or the player himself for number 0; then a rival looks the other way. */
  private showFigure(figure: ArtistFigure, place: Box, artist: number, isRival: boolean): void {
    const isMan = app.player.GetSex() === PlayerData.SEX_MAN;
    // An artist number leaves this empty; number 0 picks the player's figure by sex, which is also
    // drawn at 1.5 times the size.
    const own = artist ? '' : isMan ? 'Boy' : 'Girl';
    // The figure is placed at the middle of the bottom edge of its box.
    const [x, y] = [place.width / 2, place.height];
    figure.clear();
    figure.loadSkeleton(artist, x, y, isRival && !artist, ArtistFigure.STAND, false, own, own ? 1.5 : 1);
  }

  private clash(type: number): void {
    const { yr, ds, yg } = this.animations;
    // The grouping must match the box that `updataNext` made visible, or the animation would play
    // for a hidden one.
    const animation = type === Duel.TUTOR ? ds : type === Duel.STAFF ? yg : yr;
    animation.play(0, false);
    timer.once(CLASH, this, this.mark);
  }

  private mark(): void {
    const { view, round } = this;
    // A result of 1 is a win for the player; any other value gives the duel to the rival, so there
    // is no draw.
    const hasWon = this.contest.fight_info[round].result === 1;
    const show = (mark: ViewOf<'LaoBanShi_ZD#win0UI'>, isWinner: boolean) => {
      mark.image_bg.skin = markSkin(`tu_dian${isWinner ? WON : LOST}`);
      mark.image_flag.skin = markSkin(`tu_sheng${isWinner ? 1 : 2}`);
      mark.image_flag.visible = true;
    };
    // `round` still points at the duel just fought. The call of `updataNext` has to stay last,
    // since it moves the index on.
    show(view[`win${round}`], hasWon);
    show(view[`t_win${round}`], !hasWon);
    this.updataNext();
  }

  private showResult(): void {
    const player = app.player;
    const row = currentScale();
    const result = {
      t_guid: '',
      t_head: row?.match_head ?? '',
      t_name: row?.match_name ?? '',
      t_force: row?.match_nengli ?? 0,
      t_c_name: '',
      is_hot: false,
      type: this.contest.result,
      my_head: '',
      my_name: player.GetName(),
      my_force: player.GetForce(),
      is_qiye: true,
      award: [],
    };
    // Has to be set before the result page can close: `QiyeMgr` waits for that closing and,
    // finding 2 here, offers the larger scale if it is within reach. The empty list means that
    // there is no reward to show first.
    app.qiyeMgr.qiyeBossData(ABILITY_FIGHT, []);
    app.uiRoot.topUnder.open(PageId.SHANGYEYANCHU_BATTLE_RESULT, (page) => page.setData(result));
    this.close();
  }
}
