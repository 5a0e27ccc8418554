/*
 * Serves as the hub of the races: it shows grade, points and today's races, and leads to the pages
 * around them. Changes in `carMgr` redraw the figures. The page also watches the race pages open
 * and close, and if none is left while the server still counts a race as running, it reports the
 * last place.
 */
import { app } from '../../../core/app';
import { ClientData } from '../../../core/platform/ClientData';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { UIEvent } from '../../../ui/registry/UIEvent';
import { openPage } from '../../../ui/root/openPage';
import { showRules } from '../../../ui/root/showRules';
import { ownGrade, racesToday } from './grades';
import { showProgress } from './league';

const RULES = 179;
const GIFT = 3;
const RANKING = 4;
const LAST_PLACE = 4;
/** A race is under way as long as one of these is open. */
const racing = [PageId.CAR_RACING_RIVAL, PageId.CAR_RACING_GAME];

/** The races of a day, and how far the team has come with them. */
export class CarRacingPage extends PageBase {
  override readonly viewName = 'QiangCheWei_SCWFUI';
  protected override _asset = [
    `${AssetPath.atlas_ui}qiangchewei_scwf.atlas`,
    `${AssetPath.ui}qiangchewei_scyx/bg_saiche.jpg`,
  ];
  protected override _isTweenOpen = false;

  protected override onOpen(): void {
    const { view, scope } = this;
    const { carMgr, clientDataRemoteMgr, uiRoot } = app;
    this.initMoneyView();
    scope.tap(view.btn_start, this.start);
    scope.tap(view.btn_preview, () => openPage(PageId.CAR_RACING_GRADE_PREVIEW));
    scope.tap(view.btn_up, () => openPage(PageId.CAR_RACING_UPGRADE_INFO));
    scope.tap(view.btn_gift, () => app.open(PageId.SMALL_GAME_TIMES_REWARD, GIFT));
    scope.tap(view.btn_rule, showRules, [RULES]);
    scope.tap(view.btn_rank, () => app.open(PageId.COMMON_RANK_PAGE, RANKING));
    scope.watch(
      carMgr,
      ['MountTodayFightCount', 'MountDuanWei', 'MountFightAward', 'MountRank'],
      this.updateInfo,
    );
    // Flags concern only the red marks, so the rest is not redrawn.
    scope.listen(clientDataRemoteMgr, ClientData.EVENT_UPDATE_FLAG, this.updateRed);
    scope.listen(uiRoot, UIEvent.PAGE_OPEN_CLOSE, this.onPage);
    this.updateInfo();
    // A race still running when the hub opens is reported as lost, so it does not stay open.
    this.endRace();
  }

  private updateInfo(): void {
    const { view } = this;
    const grade = ownGrade();
    const races = racesToday();
    showProgress(view);
    // Without a grade both labels keep their text. Otherwise 2 races done of 3 needed read
    // `进度:2/3`.
    if (grade) {
      view.label_grade.text = `当前段位：${grade.name}`;
      const done = app.carMgr.GetMountTodayFightCount();
      view.label_gift.text = `进度:${done}/${grade.day_condition}`;
    }
    if (races) view.label_times.text = `今日可参与次数：${races.left}/${races.most}`;
    this.updateRed();
  }

  private updateRed(): void {
    const { image_red_gift, image_red_up } = this.view;
    image_red_gift.visible = app.carMgr.checkRacingGiftRed();
    image_red_up.visible = app.carMgr.checkRacingUpgradeRed();
  }

  private start(): void {
    const races = racesToday();
    // Stops only when the figures are known and used up; without figures the next page still
    // opens.
    if (races && races.left <= 0) app.showTip('今日次数已用完');
    else openPage(PageId.CAR_RACING_DISPATCH);
  }

  /** Whoever leaves a race is last. */
  private endRace(): void {
    if (app.carMgr.GetMountFightState()) app.network.call_mount_fight_end(LAST_PLACE);
  }

  /**
   * Hears both opening and closing, so a change from rivals to race starts more than one check.
   * The delay of 500 ms lets the next page open before `endIfLeft` looks.
   */
  private onPage(_layer: unknown, page: number): void {
    // The race follows its rivals at once.
    if (racing.includes(page as (typeof racing)[number])) this.scope.play([[500, this.endIfLeft]]);
  }

  private endIfLeft(): void {
    const { general } = app.uiRoot;
    // The result page counts too, although it is not in `racing`: the race page opens it and
    // closes itself, and that must not count as leaving.
    const isUnderWay = [...racing, PageId.CAR_RACING_RESULT].some((page) => general.getPage(page));
    // `endRace` asks for the race state itself, so nothing is sent once the server has ended the
    // race.
    if (!isUnderWay) this.endRace();
  }
}
