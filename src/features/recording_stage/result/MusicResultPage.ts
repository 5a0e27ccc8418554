/*
 * Presents what a record has earned and then leads on. setData must bring the result before the
 * page opens, as onOpen closes the page without one. onOpen first fills the view and creates the
 * bars for company, genre and weekly target, then starts one timeline that slides the boxes in,
 * counts up the gains, stamps the grade and finally shows the button to go on. Bars, heads and
 * fireworks are handed to the scope, which clears them.
 */
import { app } from '../../../core/app';
import { SoundMgr } from '../../../core/assets/SoundMgr';
import { TextHelper } from '../../../core/text/TextHelper';
import { type Node, tween } from '../../../engine';
import { MusicData } from '../../../objects/company/MusicData';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getMusicLabelSkin2, getRecordQualitySkinByType } from '../../../ui/display/pictures';
import { FireworksEffect } from '../../../ui/effects/FireworksEffect';
import { ArtistHeadSlot } from '../../../ui/page/cells/ArtistHeadSlot';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { BuildingId } from '../../../ui/registry/BuildingId';
import { PageId } from '../../../ui/registry/PageId';
import { SystemId } from '../../../ui/registry/SystemId';
import { WeeklyTargetWidget } from '../../papers/WeeklyTargetWidget';
import { leadToLibrary } from '../../publishing/leadToLibrary';
import type { RecordResultData } from '../../recording/data/choices';
import { countUp } from '../widgets/countUp';
import { ExpLevelBar } from '../widgets/ExpLevelBar';
import { recordName } from '../widgets/recordName';
import { GenreBar } from './GenreBar';

const { SALES_TYPE_ZHIXIAO, SALES_TYPE_DAMAI } = MusicData;
const RECORDING = 0;
/** The kind of weekly targets that counts records. */
const RECORDS = 1;
const places = [0, 1, 2, 3, 4] as const;
const SLOT_WIDTH = 98;
const FRAME = 1000 / 24;
/**
 * The moment when the grade is stamped, in ms from the start. Fireworks, sound and the last step
 * are counted from it in frames of about 41.7 ms.
 */
const STAMP = 1700;

/** What a record has brought. */
export class MusicResultPage extends PageBase {
  override readonly viewName = 'LuZhi2_JSUI';
  protected override _asset = ['luzhi3', 'luzhi_tongyong', 'ribaozhoubao_ty'].map(
    (name) => `${AssetPath.atlas_ui}${name}.atlas`,
  );
  protected override _isTweenOpen = false;

  private result: RecordResultData | undefined;
  private company!: ExpLevelBar;
  /**
   * Stays undefined for a record whose cpTemp has no label, so the timeline has to allow for that.
   */
  private genre: GenreBar | undefined;
  private target!: WeeklyTargetWidget;

  setData(result: RecordResultData): void {
    this.result = result;
  }
  /** Not of a recording, but of a release or a mix. */
  get isRelease(): boolean {
    // Type 0 is a recording, so any other type counts as a release. Without a result the answer is
    // false.
    return !!this.result?.type;
  }

  protected override onOpen(): void {
    const { view, scope, result } = this;
    view.btn_next.visible = false;
    if (!result) {
      this.close();
      return;
    }
    this.showRecord(result);
    this.showGains(result);
    this.showTarget(result);
    // Comes after the three methods above, because its steps use the bars that they create.
    this.play(result);
    scope.tap(view.btn_1, this.openArtists);
    scope.tap(view.btn_2, () => app.uiRoot.general.open(PageId.TUTOR_LIST_PAGE));
    scope.tap(view.btn_3, this.openStudio);
    scope.tap(view.btn_4, this.openStaff);
    scope.tap(view.btn_next, this.goOn);
  }

  private showRecord({ name, cpTemp, cpID, posInfo, total_sale, state, reward }: RecordResultData): void {
    const { view } = this;
    view.clip_XL.value = 0;
    view.label_CPName.innerHTML = recordName(name);
    view.image_cp.skin = cpTemp ? `${AssetPath.icon}${cpTemp.icon}.jpg` : '';
    // Marked as new when the sales beat the stored best. A record that is not stored yet has a
    // best of 0, so any sale above 0 is enough.
    view.image_new.visible = total_sale > (app.musicRecordMgr.getRecordById(cpID)?.max_sale ?? 0);
    for (const i of places) {
      const slot = new ArtistHeadSlot(view[`view_star_${i}`]);
      slot.visible = !!posInfo[i];
      if (posInfo[i]) slot.setData(posInfo[i]);
      // Registered for empty places too, since a slot is created for all five.
      this.scope.add(() => slot.clear());
    }
    // The box is as wide as its heads, which keeps them centred: three artists take 3 * 98 = 294,
    // and more than five still take 490.
    view.box_Star.width = SLOT_WIDTH * Math.min(posInfo.length, places.length);
    view.box_Star.centerX = -25;
    for (const stamp of [view.image_type, view.image_type1]) stamp.skin = getRecordQualitySkinByType(state);
    this.initGridView('view_reward_{0}', 0, 6, true);
    // The first two rewards are left out of the grid.
    this.updateGridView(reward.slice(2));
  }

  private showGains({ type, state, jifen, old_jifen, gener_exp, cpTemp }: RecordResultData): void {
    const { view, scope } = this;
    // The box with the points gives way to the other one only for a record of the lowest grade,
    // SALES_TYPE_ZHIXIAO, that has brought no points.
    const isGain = state !== SALES_TYPE_ZHIXIAO || jifen > 0;
    view.box_JF.visible = isGain;
    view.box_TJ.visible = !isGain;
    view.label_Score.text = `+${jifen}`;
    const needs = Object.fromEntries(
      (TemplateStore.data.tb_lv ?? []).map(({ id, integral }) => [id, integral]),
    );
    const level = app.player.GetCompanyLv();
    // Starts from the points held before this record. The gain is added in the timeline, so that
    // the player sees the bar move.
    this.company = new ExpLevelBar(
      view.progress_Score,
      level,
      old_jifen,
      needs,
      view.label_ScoreJD,
      view.label_lv,
    );
    scope.add(() => this.company.clear());

    const [genre] = cpTemp?.label ?? [];
    view.box_style1.visible = !!genre;
    if (!genre) return;
    view.image_style1.skin = getMusicLabelSkin2(genre);
    // A recording is credited when the player goes on, any other sale before its result is shown.
    const counted = type === RECORDING ? 0 : gener_exp;
    const { progress_style1, label_styleLv1, label_styleExp1 } = view;
    const bar = new GenreBar(genre, progress_style1, label_styleLv1, label_styleExp1, counted);
    this.genre = bar;
    scope.add(() => bar.clear());
  }

  /** A target that counts records counts this one at once. */
  private showTarget({ type, state }: RecordResultData): void {
    // Other sales, and recordings below SALES_TYPE_DAMAI, add 0.
    const isCounted = type === RECORDING && state >= SALES_TYPE_DAMAI;
    this.target = new WeeklyTargetWidget(this.view.view_rbzb, { [RECORDS]: Number(isCounted) });
    this.scope.add(() => this.target.clear());
  }

  private play({ total_sale, jifen, gener_exp, state }: RecordResultData): void {
    const { view } = this;
    const { box_cp, box_1, box_2, box_3, box_4, image_InfoBG, image_type, image_type1, ani1 } = view;
    const slideFrom = (box: Node, from: number, to: number) => {
      // The box is moved to its start at once, while the timeline is being built, and the returned
      // step slides it in later. All boxes are therefore out of place before the first step runs.
      box.x = from;
      return () => tween.to(box, { x: to }, 300, 'sineOut');
    };
    const stamps = [image_type, image_type1, view.image_burst];
    for (const stamp of stamps) stamp.visible = false;
    image_InfoBG.alpha = 0;
    // The times count from the start, not from the step before, so the order in the list does not
    // matter: the sound at 1867 ms is written after the fireworks at 1908 ms.
    this.scope.play([
      [0, slideFrom(box_cp, -824, -190)],
      [300, slideFrom(box_1, 972, 0)],
      [
        300,
        () =>
          countUp(this.scope, total_sale, 500, 'linear', (sales) => {
            view.clip_XL.value = TextHelper.sampleNum(sales);
          }),
      ],
      [600, () => tween.to(image_InfoBG, { alpha: 1 }, 200, 'sineOut')],
      [800, slideFrom(box_2, 820, 319)],
      [950, slideFrom(box_3, 720, 130)],
      [
        1250,
        () => {
          // Both bars begin together at 1250 ms, when their box has come to rest.
          this.company.addExp(jifen);
          this.genre?.add(gener_exp);
        },
      ],
      [1400, slideFrom(box_4, 720, 153)],
      [
        STAMP,
        () => {
          for (const stamp of stamps) stamp.visible = true;
          ani1.play(0, false);
        },
      ],
      [STAMP + 5 * FRAME, () => state >= SALES_TYPE_DAMAI && this.celebrate()],
      [STAMP + 4 * FRAME, () => state === SALES_TYPE_ZHIXIAO && app.soundMgr.playSound(SoundMgr.SOUND_19)],
      [
        STAMP + 41 * FRAME,
        () => {
          // At about 3408 ms. Until then btn_next is hidden, so the player cannot go on before the
          // stamp has been shown.
          this.target.show();
          view.btn_next.visible = true;
        },
      ],
    ]);
  }

  private celebrate(): void {
    // Added last and thus on top of the rest of the view.
    const fireworks = this.view.addChild(new FireworksEffect());
    this.scope.add(() => fireworks.clear());
    fireworks.Play();
  }

  private openArtists(): void {
    // While this system is not open yet, the tap does nothing.
    if (app.guideMgr.getSysopen(SystemId.SYS_STAR)) app.uiRoot.general.open(PageId.STAR_MAIN_PAGE);
  }

  private openStudio(): void {
    // The window of another department may lie below.
    app.uiRoot.general.close(PageId.BUMEN_MAIN_PAGE);
    app.open(PageId.BUMEN_MAIN_PAGE, BuildingId.BUILD_LUYIN);
  }

  private openStaff(): void {
    const { type = 0 } = TemplateStore.getBumenTempById(BuildingId.BUILD_LUYIN) ?? {};
    app.uiRoot.general.open<number>(PageId.STAFF_APPOINT_PAGE, (page) => page.setData(type));
  }

  private goOn(): void {
    const isRecording = this.result?.type === RECORDING;
    // A recording needs room in the library. Without it the player is led there, and neither the
    // request is sent nor the page closed here.
    if (isRecording && !app.faxingMgr.isCanLuZhi) {
      // A mix may have filled the library since the recording was begun. The record waits in the studio.
      leadToLibrary(this);
      return;
    }
    // This credits a recording, so it is sent when the player goes on and not earlier. A release
    // has been credited before and is merely closed.
    if (isRecording) app.network.call_record_result();
    this.close();
  }
}
