/*
 * Shows step by step how the tutors raise the score of a recording. First their heads appear; then
 * report switches to the second box, sets the board to the score without them and sends in a row
 * for each tutor. When a row arrives, count adds its share to `total` and lets the displayed value
 * run up to it. Heads, rows and shares are matched by index, so they depend on the order in
 * `tutors`, strongest first.
 */
import { app } from '../../core/app';
import { SoundMgr } from '../../core/assets/SoundMgr';
import { tween } from '../../engine';
import { TemplateStore } from '../../templates/TemplateStore';
import { PageBase } from '../../ui/page/PageBase';
import type { Step } from '../../ui/page/Sequence';
import { AssetPath } from '../../ui/registry/AssetPath';
import { MusicRecordData } from '../recording/data/MusicRecordData';
import { ownCompany } from '../recording/rules/Company';
import { ConcertMood } from './ConcertMood';
import { ReportTutorRow } from './ReportTutorRow';
import { ScoreBoard } from './ScoreBoard';
import { shareScore } from './shares';

const MOST = 5;
const ROW_HEIGHT = 193;
/** Where the heads stand, by how many there are. */
const heads: readonly (readonly number[])[] = [
  [],
  [387],
  [457, 325],
  [387, 255, 519],
  [467, 335, 599, 229],
  [387, 255, 519, 149, 636],
];
/** Rows come in from both sides in turn: from where, and to where. */
const ways = [
  [-718.5, 0.5],
  [750, 25],
] as const;

/** After a recording with tutors: what each of them has added to its score. */
export class MusicReportPage extends PageBase {
  override readonly viewName = 'LuZhi2_DSPJUI';
  protected override _asset = ['luzhi_dspj', 'luzhi_tongyong', 'kaichang'].map(
    (name) => `${AssetPath.atlas_ui}${name}.atlas`,
  );
  protected override _isTweenOpen = false;
  private board!: ScoreBoard;
  private rows: ReportTutorRow[] = [];
  /** Counts up as the tutors arrive, to the total of those who have. */
  private readonly score = { value: 0 };
  private total = 0;

  private readonly recording = app.musicMgr.getMusicRecordData() ?? new MusicRecordData();

  /** The strongest of those who are still with the company. */
  private get tutors() {
    const { tutorIDArr, cpTemp } = this.recording;
    const { ds_float_number = [] } = TemplateStore.getLz_configTempById(1) ?? {};
    // Tutors that are not found drop out. The configured number for the record's quality limits
    // the rest, and MOST caps it because the page has five rows.
    return tutorIDArr
      .flatMap((tutor) => app.tutorMgr.getTutorById(tutor) ?? [])
      .sort((a, b) => b.force - a.force)
      .slice(0, Math.min(ds_float_number[(cpTemp?.quality ?? 1) - 1] ?? MOST, MOST));
  }

  protected override onOpen(): void {
    const { view, scope, tutors } = this;
    this.board = new ScoreBoard(view, this.recording);
    const mood = new ConcertMood(view);
    scope.add(() => mood.stop());
    const { ds_standard = [] } = TemplateStore.getLz2_guochangTempById(ownCompany.scale) ?? {};
    this.rows = [1, 2, 3, 4, 5].map((i) => new ReportTutorRow(view[`view_${i}`], ds_standard));
    view.btn_close.visible = false;
    view.box_1.visible = true;
    view.box_2.visible = false;
    for (let i = 0; i < MOST; i++) {
      const icon = view[`icon${i}`];
      icon.visible = i < tutors.length;
      if (!icon.visible) continue;
      icon.skin = `${AssetPath.icon}${iconOf(tutors[i].id)}.png`;
      // With three tutors the strongest stands at 387 in the middle, the second at 255 to his left
      // and the third at 519 to his right.
      icon.x = heads[tutors.length][i];
      icon.scaleBoth(0);
      tween.to(icon, { scaleX: 1, scaleY: 1 }, 200, 'backOut', undefined, 200 + 80 * i);
    }
    // `score` is a plain object and no part of the view, so its tween has to be stopped by hand
    // when the page goes.
    scope.add(() => {
      for (const moving of [this.score, ...this.rows]) tween.clearAll(moving);
    });
    // The button comes before the last rows do, so the player may leave while they are still
    // arriving.
    scope.play([
      [2500, this.report],
      [
        3000,
        () => {
          view.btn_close.visible = true;
        },
      ],
    ]);
  }

  private report(): void {
    const { view, board, score, tutors, rows } = this;
    const { calc_score, tutor_score } = this.recording;
    view.box_1.visible = false;
    view.box_2.visible = true;
    // With a calc_score of 1000 of which 200 is from the tutors, the count begins at 800.
    this.total = calc_score - tutor_score;
    score.value = this.total;
    board.showScore(score.value);
    // The grade is that of the full score from the start and does not climb with the count.
    board.showGrade(calc_score);
    const shares = shareScore(
      tutor_score,
      tutors.map(({ force }) => force),
    );
    const height = ROW_HEIGHT * tutors.length;
    view.image_bg.height = height;
    view.box_content.height = height;
    this.scope.play(
      tutors.map((tutor, i): Step<this> => {
        const [from, to] = ways[i % 2];
        // Done at once for all rows, which wait outside at `from`; only the slide is put off.
        rows[i].setData({ name: tutor.name, icon: iconOf(tutor.id) }, shares[i]);
        rows[i].visible = true;
        rows[i].x = from;
        const arrive = () => this.count(rows[i], shares[i]);
        // Row 2 starts at 800 + 800 * 2 = 2400 ms. Slide and count take 250 ms each, so one row is
        // finished before the next sets out.
        return [800 + 800 * i, () => tween.to(rows[i], { x: to }, 250, 'sineOut', arrive)];
      }),
    );
  }

  private count(row: ReportTutorRow, share: number): void {
    const { score, board } = this;
    row.showStar();
    app.soundMgr.playSound(SoundMgr.SOUND_17);
    // Raised at once, while `score.value` only runs after it: the next share then builds on the
    // exact sum and not on a half-counted one.
    this.total += share;
    tween.to(score, { value: this.total }, 250, 'sineOut', undefined, 0, () => board.showScore(score.value));
  }
}

const iconOf = (tutor: number): string => TemplateStore.getDaoshiTempById(tutor)?.icon ?? '';
