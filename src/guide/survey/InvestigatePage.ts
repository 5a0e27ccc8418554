/*
 * Shows questionnaires one at a time in a single panel, with a row of buttons to switch between
 * them when there are several. choose() fills the panel and notes whether that questionnaire was
 * done already. A change of WenJuanBit on the player then updates the dots and finishes the panel
 * if the one shown has just been answered. All questionnaires share one tab, so the buttons call
 * choose() and not selectTab().
 */
import { app } from '../../core/app';
import { Button, Image } from '../../engine';
import { TemplateStore } from '../../templates/TemplateStore';
import { TabbedPageBase } from '../../ui/page/TabbedPageBase';
import { AssetPath } from '../../ui/registry/AssetPath';
import { getInvestigateTemps } from './answers';
import { QuestionPanel } from './QuestionPanel';

/**
 * Buttons and selection frame both use this distance, so they stay aligned. A button 131 wide at
 * scale 0.7 takes about 92 of the 120.
 */
const STEP = 120;

/** Asks the player what he thinks of the game. */
export class InvestigatePage extends TabbedPageBase {
  static readonly TAB_WENJUAN = 0;
  static readonly MAX_TAB = 1;

  override readonly viewName = 'WenJuanDiaoChaUI';
  protected override _asset = [`${AssetPath.atlas_ui}wenjuandiaocha.atlas`];
  protected override _isTweenOpen = false;

  private readonly questionnaires = getInvestigateTemps();
  private panel!: QuestionPanel;
  private dots: Image[] = [];
  private shown = 0;
  private isAnswered = false;

  protected override initTab(): void {
    this.panel = new QuestionPanel(this.view);
    this.addTabPage(InvestigatePage.TAB_WENJUAN, this.panel);
  }

  protected override onOpen(): void {
    // Without this return, choose(0) would hand the panel an undefined questionnaire.
    if (this.questionnaires.length === 0) {
      this.close();
      return;
    }
    this.initMoneyView();
    this.scope.watch(app.player, 'WenJuanBit', this.updateDone);
    this.view.image_sel.visible = this.questionnaires.length > 1;
    if (this.questionnaires.length > 1) this.makeButtons();
    this.panel.open();
    this.selectTab(InvestigatePage.TAB_WENJUAN);
    this.choose(0);
  }

  private makeButtons(): void {
    const { btn_tab } = this.view;
    this.dots = this.questionnaires.map(({ wjId }, i) => {
      const button = new Button(
        `${AssetPath.ui}wenjuandiaocha/btn_wj1.png`,
        TemplateStore.getWjdcTempById(wjId)?.name,
      );
      Object.assign(button, {
        stateNum: 1,
        labelSize: 34,
        labelColors: '#ffffff',
        labelStroke: 5,
        labelStrokeColor: '#000000',
        labelPadding: '92,0,0,0',
      });
      button.setSize(131, 136);
      button.scaleBoth(0.7);
      button.x = i * STEP;
      const dot = new Image(`${AssetPath.ui}hud/tu_tips1.png`);
      dot.position.set(button.x + 70, -5);
      btn_tab.addChild(button, dot);
      this.scope.tap(button, this.choose, [i]);
      return dot;
    });
  }

  private choose(index: number): void {
    const questionnaire = this.questionnaires[index];
    this.shown = index;
    this.panel.setData(questionnaire);
    // Remembering this keeps updateDone from finishing a questionnaire that was already done when
    // it was chosen.
    this.isAnswered = this.panel.isDone;
    const { btn_tab, image_sel } = this.view;
    // The frame is placed relative to btn_tab: for index 2 it lands at btn_tab.x + 225, 15 to the
    // left of the third button.
    image_sel.position.set(btn_tab.x + index * STEP - 15, btn_tab.y - 16);
  }

  private updateDone(): void {
    const player = app.player;
    // A single questionnaire has no buttons and so no dots, and this loop then does nothing.
    this.dots.forEach((dot, i) => {
      dot.visible = !player.GetWenJuanBit(this.questionnaires[i].wjId);
    });
    if (this.isAnswered || !player.GetWenJuanBit(this.questionnaires[this.shown].wjId)) return;
    this.isAnswered = true;
    this.panel.finish();
  }
}
