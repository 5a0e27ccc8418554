/*
 * Shows how a fight has ended and leads on from there. CGData or FailData has to run before the
 * page opens; which of them did decides between the two looks. A victory shows its rewards and
 * keeps the chest back until onClose, which opens it and, behind it, the news of a new chapter. A
 * defeat shows red dots where the player could improve, with buttons that lead there.
 */
import { app } from '../../../core/app';
import { SoundMgr } from '../../../core/assets/SoundMgr';
import { readList } from '../../../core/readJson';
import { TextHelper } from '../../../core/text/TextHelper';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { openPage } from '../../../ui/root/openPage';
import { currentStage, editLineup, savedLineup } from './lineup';

const CELLS = 4;
const CHESTS = 5;
const AVENUE = 2;
/** The rewards stand higher without the line about the income. */
const ALONE = 40;

interface Victory {
  readonly reward: readonly number[];
  readonly chest: readonly number[];
  readonly income: number;
}

/** Whether somebody of the line-up can become better, its tutor can, or others would do better. */
function advice(): boolean[] {
  const { starMgr, tutorMgr } = app;
  const lineup = savedLineup();
  // Just the first tutor of the list counts; an empty list gives the id 0.
  const [tutorId = 0] = readList<number>(app.player.GetAosTutorList());
  const tutor = tutorMgr.getTutorById(tutorId);
  const stage = currentStage();
  const best = stage
    ? starMgr
        .getStarSortByAttr(stage.attribute)
        .slice(0, stage.rivals.length)
        .map(({ starId }) => starId)
    : [];
  // The order is that of image_red0 to image_red2. The last entry compares who is there, not
  // where: with the best at [15, 16, 17], a line-up of [17, 15, 16] needs no dot, while [15, 16,
  // 20] or an empty place does.
  return [
    lineup.some((id) => {
      const star = starMgr.getStarById(id);
      return !!star && starMgr.canStarStreng(star);
    }),
    !!tutor && tutorMgr.getCpUpStateByIndex(tutor.index),
    best.some((_, place) => !best.includes(lineup[place])),
  ];
}

/** How a fight on the star avenue has ended. Behind it waits the chest of half a chapter. */
export class AvenueResultPage extends PageBase {
  override readonly viewName = 'XingGuangDaDao_JSUI';
  protected override _asset = [`${AssetPath.atlas_ui}shengji.atlas`];
  private victory: Victory | undefined;
  private advice: readonly boolean[] | undefined;

  CGData(reward: readonly number[], chest: readonly number[], income: number): void {
    this.victory = { reward, chest, income };
  }

  FailData(): void {
    this.advice = advice();
  }

  protected override onOpen(): void {
    const { view, victory, scope } = this;
    // Without a result there is nothing to show. The onClose that follows finds no chest and opens
    // nothing.
    if (!victory && !this.advice) {
      this.close();
      return;
    }
    view.ani1.play(0, false);
    view.box_win.visible = !!victory;
    view.box_lose.visible = !victory;
    view.image_glow.visible = view.image_light.visible = !!victory;
    app.soundMgr.playSound(victory ? SoundMgr.SOUND_42 : SoundMgr.SOUND_25);
    const [ground, title] = victory ? ['tu_di0', 'tu_shengli'] : ['tu_di0_1', 'tu_shibai'];
    view.image_di.skin = `${AssetPath.ui}shengji/${ground}.png`;
    view.image_title.skin = `${AssetPath.ui}shengji/${title}.png`;
    if (victory) this.showVictory(victory);
    scope.tap(view.btn_star, this.lead, [PageId.STAR_MAIN_PAGE]);
    scope.tap(view.btn_tutor, this.lead, [PageId.TUTOR_LIST_PAGE]);
    scope.tap(view.btn_lineup, this.changeLineup);
    this.advice?.forEach((isDue, i) => {
      view[`image_red${i as 0 | 1 | 2}`].visible = isDue;
    });
  }

  private showVictory({ reward, income }: Victory): void {
    const { view } = this;
    view.ani_bg.play();
    view.ani_light.play();
    view.ani_up.play();
    view.box_add.visible = income > 0;
    view.txt_add.text = `+${TextHelper.sampleNum(income)}/时`;
    if (income <= 0) view.box_award.y = ALONE;
    this.initGridView('view_item{0}', 0, CELLS, true);
    this.updateGridView(reward);
  }

  /** The server has opened the next stage by now. */
  protected override onClose(): void {
    const { chest = [] } = this.victory ?? {};
    // A defeat and a victory without a chest end here.
    if (chest.length === 0) return;
    const { general } = app.uiRoot;
    // This is the chapter of the stage that comes next. In chapter 2 the page is given min(5, 2) +
    // 1 = 3, and from chapter 5 on it stays at 6. When no stage is left, 1 is used.
    const chapter = currentStage()?.row.highest_id ?? 1;
    general.open(
      PageId.COMMON_ITEM_PAGE,
      (page) => page.setData(0, chest, Math.min(CHESTS, chapter) + 1),
      () => {
        // Read again after the chest page has closed. The news appears just when the next stage is
        // the first of its chapter.
        const next = currentStage()?.row;
        if (next?.checkpoint === 1) app.open(PageId.NEWS_AVENUE_PAGE, AVENUE, next.id);
      },
    );
  }

  private lead(page: number): void {
    // This has to come first, or it would close the page that is about to open as well.
    app.uiRoot.general.closeAll();
    openPage(page);
  }

  private changeLineup(): void {
    editLineup();
    this.close();
  }
}
