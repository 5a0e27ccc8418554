/*
 * Draws the lower part of the line-up page: attribute columns, total ability, type counts and the
 * expected grade. The constructor arranges the columns once for the song; after that the page
 * calls the show methods whenever the line-up changes. showTotals must run before showStart, which
 * adds up the totals stored there. The numbers roll to their new values, so clear has to stop them
 * when the page goes.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { tween, type ViewOf } from '../../../engine';
import {
  getMusicLabelSkin3,
  getRecordQualitySkinByType,
  getSkinByAttrType,
} from '../../../ui/display/pictures';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { UIColor } from '../../../ui/registry/UIColor';
import { gates } from '../gates';
import { StarEffectCalculator } from '../rules/StarEffectCalculator';
import type { Lineup } from './Lineup';
import { RollingNumber } from './RollingNumber';

const folder = `${AssetPath.ui}luzhi1/`;
const TYPES = [0, 1, 2, 3, 4];
const ROLL = 300;
/** Without targets all five attributes have the same room. */
const EVEN = { first: 10, step: 149, paper: 92, label: 54 };

const sum = (values: readonly number[]) => values.reduce((all, value) => all + value, 0);

/** What the line-up reaches: its attributes, how many fit and belong together, and how the record may sell. */
export class LineupFoot {
  /** How many fit the genre of the song, and how many there are of each type. */
  counts: readonly number[] = [0, 0, 0, 0];
  /**
   * Indexed by attribute type, not by column.
   */
  private totals: readonly number[] = TYPES.map(() => 0);
  /**
   * In the order of display; each column remembers which type it shows.
   */
  private readonly columns: { type: number; number: RollingNumber }[];
  private readonly ability: RollingNumber;
  /**
   * 0 until a grade has been shown, so the first one appears without the jump.
   */
  private grade = 0;

  constructor(
    private readonly view: ViewOf<'LuZhi2_XZMXUI'>,
    private readonly lineup: Lineup,
  ) {
    const { song, isGold } = lineup;
    const { musicMgr, musicRecordMgr } = app;
    const hasTargets = musicRecordMgr.getRecordById(song.id)?.isAlbum ?? false;
    // Types and goals alternate: [3, 500, 1, 400] asks for 500 of type 3 and 400 of type 1.
    const [first, goal1, second, goal2] = musicMgr.getRecordAttrTarget(song, isGold) ?? [];
    const wanted = [first, second].filter((type) => type !== undefined);
    const goals = hasTargets ? [goal1, goal2] : [];
    // The wanted types come first and the rest follow in order: wanted [3, 1] gives [3, 1, 0, 2,
    // 4].
    const order = [...wanted, ...TYPES.filter((type) => !wanted.includes(type))];
    view.image_mb.visible = hasTargets;
    this.columns = order.map((type, i) => {
      const label = view[`label_Attr${i + 1}`];
      view[`image_Attr${i + 1}`].skin = getSkinByAttrType(type);
      if (!hasTargets) {
        // The fifth column lands at 10 + 149 * 4 = 606.
        view[`box_attr${i + 1}`].x = EVEN.first + EVEN.step * i;
        view[`image_attrBg${i + 1}`].width = EVEN.paper;
        label.width = EVEN.label;
      }
      const number = new RollingNumber((value) => {
        // Only the first two columns can have a goal. The others find undefined here and show a
        // plain white number.
        const goal = goals[i];
        const text = TextHelper.sampleNum(value);
        label.text = goal === undefined ? text : `${text}/${TextHelper.sampleNum(goal)}`;
        label.color =
          goal === undefined ? UIColor.COLOR_WHITE : value >= goal ? UIColor.COLOR_GREEN : UIColor.COLOR_RED;
      });
      // Assigning writes the label at once. rollTo(0) would do nothing, because the number already
      // stands at 0.
      number.value = 0;
      return { type, number };
    });
    this.ability = new RollingNumber((value) => {
      view.clip_force.value = TextHelper.sampleNum(value);
    });
    this.ability.value = 0;
    view.image_qf.skin = getMusicLabelSkin3(song.label[0]);
    this.showMode();
  }

  private showMode(): void {
    const { view, lineup } = this;
    const rhythm = lineup.song.is_boom ? '1' : '';
    const gold = lineup.isGold ? '_1' : '';
    view.btn_start.skin = `${folder}btn_kaishi${rhythm}.png`;
    // The two pictures count differently: a song to play to takes btn_kaishi1 but tu_kaishi2, any
    // other btn_kaishi and tu_kaishi1.
    view.image_startText.skin = `${folder}tu_kaishi${rhythm ? 2 : 1}.png`;
    view.label_jq.visible = lineup.isGold;
    view.image_lzTips.skin = `${folder}tu_mxxz5${gold}.png`;
    view.image_pgTips.skin = `${folder}tu_mxxz7${gold}.png`;
  }

  showTotals(): void {
    const { song, slots } = this.lineup;
    this.totals = app.musicMgr.getMusicAttr(song, slots);
    for (const { type, number } of this.columns) number.rollTo(this.totals[type], ROLL);
  }

  showTypes(): void {
    const { view, lineup } = this;
    view.box_cal.visible = gates.isOpenStarType;
    // While the gate is closed the counts keep their zeros.
    if (!view.box_cal.visible) return;
    this.counts = StarEffectCalculator.getStarTypeCountArr(lineup.slots);
    // Index 0 holds those who fit the genre, 1 to 3 the types.
    const [fitting] = this.counts;
    view.image_qf.gray = fitting === 0;
    view.image_qfBg.visible = fitting > 0;
    view.label_qf.text = fitting ? `X${fitting}` : '';
    for (const type of [1, 2, 3]) {
      const count = this.counts[type];
      view[`image_starType${type}`].gray = count === 0;
      view[`image_star${type}`].visible = count > 0;
      view[`label_starType${type}`].text = count ? `X${count}` : '';
    }
  }

  /** What all of it is worth. */
  showStart(): void {
    const { image_pg } = this.view;
    const ability = sum(this.totals);
    const grade = this.lineup.gradeFor(ability);
    this.ability.rollTo(ability, ROLL);
    image_pg.skin = getRecordQualitySkinByType(grade);
    // Only a rise is celebrated: from 3 to 4 the picture jumps to 1.6 and settles back, from 4 to
    // 3 it just changes.
    if (grade > this.grade && this.grade > 0) {
      // A jump still running would go on scaling against the new one.
      tween.clearAll(image_pg);
      image_pg.scaleBoth(1.6);
      tween.to(image_pg, { scaleX: 1, scaleY: 1 }, 350, 'backOut');
    }
    this.grade = grade;
  }

  clear(): void {
    for (const { number } of this.columns) number.stop();
    this.ability.stop();
    tween.clearAll(this.view.image_pg);
  }
}
