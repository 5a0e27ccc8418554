/*
 * Lets the player pick up to two of the offered skills. init wraps the three card views once, and
 * onOpen fills as many cards as there are skills, places them and makes them tappable. The cards
 * themselves hold the selection: toggle changes it, while the hint and the final choice are worked
 * out from it. next sends the choice through asking, which also blocks the way back as long as an
 * answer is awaited.
 */
import { app } from '../../../core/app';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { TutorSkillCard } from './TutorSkillCard';

/** Where the cards stand when there are fewer than three. */
const places: Readonly<Record<number, readonly number[]>> = { 1: [251], 2: [127, 376] };
const STEP = 80;
/** A second tap while the server answers the first. */
const ANSWER = 1000;
/**
 * Found by the number of chosen skills. For two there is no entry, which hides the box.
 */
const hints = ['导师技能三选二', '还可选择一个技能'];

/** The player chooses which skills of his tutors help with a recording. */
export class MusicTutorSelectPage extends PageBase {
  static readonly MAX_SELECT_COUNT = 2;

  override readonly viewName = 'LuZhi2_DSZDUI';
  protected override _asset = [`${AssetPath.atlas_ui}luzhi_dszd.atlas`];
  protected override _isTweenOpen = false;
  private cards: TutorSkillCard[] = [];
  private readonly asking = this.scope.asking(undefined, ANSWER);

  protected override init(): void {
    const { view_1, view_2, view_3 } = this.view;
    this.cards = [view_1, view_2, view_3].map((view) => new TutorSkillCard(view));
    // The first card starts out chosen, so the hint begins with one skill still to pick.
    this.cards[0].isSelect = true;
  }

  protected override onOpen(): void {
    const { scope, view, cards } = this;
    const skills = (app.musicMgr.getTutorSkillArr() ?? []).slice(0, cards.length);
    skills.forEach((skill, i) => {
      const card = cards[i];
      card.visible = true;
      // One skill stands at 251, two at 127 and 376. For three there is no entry, and the cards
      // keep their places from the layout.
      card.viewUI.x = places[skills.length]?.[i] ?? card.viewUI.x;
      card.setData(skill);
      card.show(STEP * i);
      scope.tap(card.viewUI, this.toggle, [card]);
    });
    scope.tap(view.btn_next, this.next);
    scope.tap(view.btn_back, this.back);
    this.showHint();
  }

  private get selected(): number {
    return this.cards.filter(({ isSelect }) => isSelect).length;
  }

  private toggle(card: TutorSkillCard): void {
    // Giving up a skill is possible at any time; the limit applies to adding one.
    if (!card.isSelect && this.selected >= MusicTutorSelectPage.MAX_SELECT_COUNT) {
      app.showTip('最多只能选择2个技能！~');
      return;
    }
    card.isSelect = !card.isSelect;
    this.showHint();
  }

  private showHint(): void {
    const { box_tips, label_tips } = this.view;
    const hint = hints[this.selected];
    box_tips.visible = !!hint;
    if (hint) label_tips.text = hint;
  }

  private next(): void {
    // Places count from 1: the first and the third card give [1,3]. The test for visible is needed
    // because the first card is selected even when there is no skill to show on it. No choice at
    // all is sent as an empty list.
    const chosen = this.cards.flatMap(({ visible, isSelect }, i) => (visible && isSelect ? [i + 1] : []));
    this.asking.ask(true, () => app.network.call_record_select_tutor(JSON.stringify(chosen)));
  }

  private back(): void {
    if (this.asking.isWaiting) return;
    app.network.call_record_back_star();
    this.close();
  }
}
