/*
 * Takes the player through the paper of the day: a cover, then the figures, then the salaries,
 * with `index` naming the part in view. setData has to run before onOpen, which reads `index` to
 * decide whether the cover is skipped. The sliders belong to SalaryPanel, which works on the same
 * view and scope. A payment waits in `paying` until the server answers, and then this page makes
 * way for the one that tells its effect.
 */
import { app } from '../../../core/app';
import { ClientData } from '../../../core/platform/ClientData';
import { readObject } from '../../../core/readJson';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getGLMJBIcon } from '../../../ui/display/pictures';
import { getGLMRank } from '../../../ui/display/texts';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { numberIn, showFigures } from '../figures';
import type { SalaryChange } from './NewspaperDaypayPage';
import { SalaryPanel } from './SalaryPanel';

const [COVER, FIGURES, SALARIES] = [0, 1, 2];
const READ = 14;
const [FIGURES_TALK, SALARIES_TALK] = [[170], [171]];

interface Payment {
  readonly amount: number;
  readonly changes: readonly SalaryChange[];
}

/** The paper of the day: how the company has done, and what its departments are paid today. */
export class NewspaperDayPage extends PageBase {
  override readonly viewName = 'RiBaoZhouBao_RBUI';
  protected override _asset = ['ribaozhoubao', 'ribaozhoubao_ty'].map(
    (name) => `${AssetPath.atlas_ui}${name}.atlas`,
  );
  private index = COVER;
  /**
   * Taken once in onOpen, so onClose goes by the state at opening.
   */
  private isRead = false;
  private salaries!: SalaryPanel;
  /**
   * Keeps the payment from the tap until its answer, because onPaid needs the amount and the steps
   * once more. The tip appears when no answer comes.
   */
  private readonly paying = this.scope.asking<Payment>(() => app.showTip('支付失败，请重试~'));

  /** Begins with the figures; without a call the cover comes first. */
  setData(index = FIGURES): void {
    this.index = index;
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    this.isRead = app.activityMgr.isLookDayPaper();
    this.salaries = new SalaryPanel(view, scope);
    // The cover of an unread paper has no close button. A tap on box_click goes on to the figures,
    // and turnTo brings the button back.
    view.btn_close.visible = this.isRead;
    view.box_click.visible = !this.isRead;
    view.box_cover.visible = true;
    view.box_report.visible = view.box_tip.visible = false;
    scope.tap(view.btn_look, this.DayFun_one);
    scope.tap(view.box_click, this.DayFun_one);
    scope.tap(view.btn_sure, this.close);
    scope.tap(view.btn_salary, this.DayFun_two);
    scope.tap(view.btn_sure_0, this.pay);
    scope.tap(view.image_tip, () => this.showHint(true));
    scope.tap(view.box_tip, () => this.showHint(false));
    scope.result('OPRATE_BUILD_SALARY', this.onPaid);
    if (this.index === FIGURES) this.DayFun_one();
  }

  protected override onClose(): void {
    // This also runs when pay or onPaid closes the page, so paying counts as reading too.
    if (!this.isRead) app.network.call_buy_add_timer(READ, 0);
  }

  /** Shows how the company has done. */
  DayFun_one(): void {
    const { view } = this;
    // A missing or broken report becomes an empty object, and its numbers are then shown as 0.
    const report = readObject(app.player.GetQiYeRiBao()) ?? {};
    const rank = numberIn(report, 'rank');
    this.turnTo(FIGURES);
    showFigures(view, report);
    view.image_rank.skin = getGLMJBIcon(rank);
    view.txt_rank.text = getGLMRank(rank);
    view.txt_prize.text =
      TemplateStore.getPrize_themeTempById(numberIn(report, 'prize'))?.name ?? '未获得奖项';
    void this.explain(ClientData.GUID_RIBAO1, FIGURES_TALK, 'btn_salary');
  }

  /** Shows what the departments are paid. */
  DayFun_two(): void {
    // The hand may still point at btn_salary from the figures, so it goes before explain can put
    // it on btn_sure_0.
    this.clearGuideEffect();
    this.turnTo(SALARIES);
    this.salaries.open();
    void this.explain(ClientData.GUID_RIBAO2, SALARIES_TALK, 'btn_sure_0');
  }

  private turnTo(index: number): void {
    const { view } = this;
    this.index = index;
    view.box_cover.visible = view.box_click.visible = false;
    view.box_report.visible = view.btn_close.visible = true;
    view.box_data.visible = index === FIGURES;
    view.box_salary.visible = index === SALARIES;
  }

  /** The first time ever somebody explains the page, and the hand shows where to go on. */
  private async explain(mark: number, lines: readonly number[], target: string): Promise<void> {
    const data = app.clientDataRemoteMgr;
    if (data.getCommonBit(mark)) return;
    // Set before the talk is awaited, so it counts as given even if the player never ends it.
    data.setCommonBit(mark, true);
    await app.uiRoot.general.openAndWait(PageId.NPC_TALK_PAGE, (page) => page.setData(lines));
    this.addGuideEffect(target);
  }

  private showHint(isShown: boolean): void {
    this.view.box_tip.visible = isShown;
  }

  /** Untouched salaries stay as they are. */
  private pay(): void {
    const { salaries } = this;
    if (!salaries.isTouched) {
      this.close();
      return;
    }
    // getSalaryData can move the sliders back, so it is asked once, and the same result serves the
    // request and later onPaid.
    const payment = salaries.getSalaryData();
    // Types and steps travel as two lists matched by position: [1,2,3,4] with [2,0,0,2] puts
    // departments 1 and 4 on step 2 and the others on step 0.
    this.paying.ask(payment, () =>
      app.network.call_staff_grant_salary(
        JSON.stringify(payment.changes.map(({ type }) => type)),
        JSON.stringify(payment.changes.map(({ new_state }) => new_state)),
      ),
    );
  }

  private onPaid(): void {
    const payment = this.paying.answered();
    // An answer without a waiting payment has nothing to tell and leaves the page open.
    if (!payment) return;
    this.close();
    app.open(PageId.NEWSPAPER_DAYPAY, payment.amount, payment.changes);
  }
}
