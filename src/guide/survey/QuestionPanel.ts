/*
 * Leads the player through a questionnaire one question at a time and sends the answers together
 * at the end. setData has to come first, since the rest reads the id, the question list and the
 * answer set that it stores. A step in either direction reads the controls into that set and then
 * slides to the neighbour or submits. The set comes from answersOf and outlives the panel, so a
 * questionnaire opened again shows what was given before. Whether the questionnaire is finished is
 * read from the player, not kept here.
 */
import { app } from '../../core/app';
import { StringUtil } from '../../core/text/StringUtil';
import { timer, tween } from '../../engine';
import { TemplateStore } from '../../templates/TemplateStore';
import { RewardRow } from '../../ui/page/services/RewardRow';
import { TabPanelBase } from '../../ui/page/TabPanelBase';
import { PageId } from '../../ui/registry/PageId';
import {
  AnswerType,
  answersOf,
  isAnswered,
  isOpen,
  isOther,
  OPTIONS,
  type Questionnaire,
  type QuestionnaireAnswer,
  type QuestionnaireAnswerSet,
} from './answers';
import { WrittenText } from './WrittenText';

const LETTERS = 'ABCDE';
const CELLS = 3;
const REWARD = { room: 307, cell: 109, gap: 19 };
/** Where a question stands, and where it comes from and goes to. */
const SLIDE = { x: 23, out: -444, back: 490, from: 682 };
/**
 * Time for one half of a slide; out and in together take 300 ms.
 */
const SLIDE_MS = 150;

/** One question of a questionnaire at a time. */
export class QuestionPanel extends TabPanelBase<'WenJuanDiaoChaUI'> {
  private wjId = 0;
  private questions: readonly number[] = [];
  private index = 0;
  /**
   * The very object that answersOf keeps, not a copy. move puts a new list into it, and that is
   * how answers survive the closing of the panel.
   */
  private answers!: QuestionnaireAnswerSet;
  private rewards!: RewardRow;
  private words!: WrittenText;
  private other!: WrittenText;

  protected override onOpen(): void {
    const { view, scope } = this;
    this.rewards = new RewardRow(view, 'item{0}', 0, CELLS);
    this.words = new WrittenText(view.txt_input1, view.label_count1, 300);
    this.other = new WrittenText(view.txt_input, view.label_count, 80);
    for (const option of OPTIONS) {
      // The check takes no input of its own; a tap counts for the box, and choose decides what
      // becomes selected.
      this.box(option).check.mouseEnabled = false;
      scope.tap(this.box(option), this.choose, [option]);
    }
    scope.tap(view.btn_pre, this.move, [-1]);
    scope.tap(view.btn_nex, this.move, [1]);
  }

  protected override onClose(): void {
    this.rewards.clear();
    tween.clearAll(this.view.box_info);
    tween.clearAll(this.view.pro);
  }

  setData({ wjId, wtIds }: Questionnaire): void {
    this.wjId = wjId;
    this.questions = wtIds;
    this.answers = answersOf(wjId);
    // isDone reads wjId, so the id must be stored before this. Of three questions, a finished
    // questionnaire starts at index 2 and an unfinished one at 0.
    this.index = this.isDone ? wtIds.length - 1 : 0;
    const award: readonly number[] = TemplateStore.getWjdcTempById(wjId)?.award ?? [];
    this.rewards.update(award);
    // The award lists pairs of item and amount, hence the half. Four numbers make two cells: 109 *
    // 2 - 19 = 199 wide, without the gap after the last, so the box starts at (307 - 199) / 2 =
    // 54.
    const width = (REWARD.cell * award.length) / 2 - REWARD.gap;
    this.view.box_reward.x = (REWARD.room - width) / 2;
    this.view.pro.value = 0;
    this.showQuestion();
    this.showProgress();
    this.updateState();
  }

  /** The server has the answers. */
  get isDone(): boolean {
    return app.player.GetWenJuanBit(this.wjId);
  }

  updateState(): void {
    const { btn_pre, btn_nex, image_over } = this.view;
    const { isDone, index } = this;
    // Hiding the way back on the first question is what keeps the index from falling below 0; move
    // does not check it.
    btn_pre.visible = index > 0 && !isDone;
    btn_nex.visible = !isDone;
    btn_nex.label = index === this.questions.length - 1 ? '提 交' : '下一题';
    image_over.visible = isDone;
  }

  private get question() {
    return TemplateStore.getWjdc_questionTempById(this.questions[this.index]);
  }

  private box(option: number) {
    return this.view[`box_click${option}`];
  }

  private get chosen(): number[] {
    return OPTIONS.filter((option) => this.box(option).check.selected);
  }

  // Showing.

  private showQuestion(): void {
    const { question, view } = this;
    if (!question) return;
    const isText = question.answer_type === AnswerType.TEXT;
    // Undefined for a question not answered yet; the checks and both fields are then emptied, so
    // nothing of the previous question remains.
    const held = this.answers.answers.find(({ id }) => id === question.id);
    const number = StringUtil.paddingLeft(this.index + 1, '0', 2);
    view.label_problem.text = `${number}.${question.describe}`;
    view.box_type0.visible = !isText;
    view.box_type1.visible = isText;
    for (const option of OPTIONS) {
      const box = this.box(option);
      const text = question[`answer${option}`];
      box.visible = !!text;
      box.txt_answer.text = `${LETTERS[option - 1]}.${text}`;
      // An answer holds option numbers by place: [0, 2, 0, 0, 0] selects the second check.
      box.check.selected = !!held?.check_box[option - 1];
    }
    // An answer has one text, but there are two fields. It goes to the one that fits the type of
    // the question, and the other is cleared.
    this.words.text = (isText && held?.text) || '';
    this.other.text = (!isText && held?.text) || '';
    this.showOther();
  }

  /** The field for other words stands beside the option that asks for them. */
  private showOther(): void {
    const { box_input } = this.view;
    const option = this.chosen.find((one) => isOther(this.question!.id, one));
    box_input.visible = option !== undefined;
    if (option) box_input.position.set(this.box(option).x + 44, this.box(option).y + 40);
  }

  private showProgress(): void {
    // An answer that is held but says nothing does not count. With two of three answered the part
    // is 0.666…, shown as 66%.
    const part = this.answers.answers.filter(isAnswered).length / this.questions.length;
    const { pro, label_bar } = this.view;
    // A finished questionnaire counts as full even if the answer set is empty, as it is when
    // answersOf has just made it.
    const value = this.isDone ? 1 : part;
    label_bar.text = `${Math.floor(value * 100)}%`;
    tween.clearAll(pro);
    tween.to(pro, { value }, 300);
  }

  // Answering.

  private choose(option: number): void {
    const { question } = this;
    // The boxes can still be tapped when the questionnaire is finished, so this keeps the shown
    // answers as they are.
    if (this.isDone || !question || question.answer_type === AnswerType.TEXT) return;
    if (question.answer_type === AnswerType.SEVERAL) {
      const { check } = this.box(option);
      check.selected = !check.selected;
    } else for (const one of OPTIONS) this.box(one).check.selected = one === option;
    this.showOther();
  }

  /**
   * Going back also stores the answer, and is refused like going on if readAnswer gives nothing. A
   * question with no option chosen does pass; submit stops it later.
   */
  private move(by: number): void {
    const { question, answers } = this;
    if (this.isDone || !question) return;
    const answer = this.readAnswer(question.id, question.answer_type);
    if (!answer) return;
    // Drops the former answer to the same question, so there is at most one for each id. A changed
    // answer moves to the end, which is why submit sorts.
    answers.answers = [...answers.answers.filter(({ id }) => id !== answer.id), answer];
    this.showProgress();
    if (this.index + by < this.questions.length) this.slideTo(this.index + by);
    else this.submit();
  }

  /** What the player has answered; undefined if something is missing or cannot be read. */
  private readAnswer(id: number, type: number): QuestionnaireAnswer | undefined {
    // take puts the cleaned words into the field, so the text may be read only after it. An empty
    // text is a valid answer here.
    if (type === AnswerType.TEXT)
      return this.words.take() ? { id, check_box: OPTIONS.map(() => 0), text: this.words.text } : undefined;
    const { chosen } = this;
    const needsWords = chosen.some((option) => isOther(id, option));
    // take has already shown its own tip when it fails, so no second one is needed.
    if (needsWords && !this.other.take()) return undefined;
    if (needsWords && !this.other.text) {
      app.showTip('请填写您的答案或选择其他选项~');
      return undefined;
    }
    // Options 1 and 5 become [1, 0, 0, 0, 5]; the place and the number both name the option.
    const check_box = OPTIONS.map((option) => (chosen.includes(option) ? option : 0));
    // Words typed before the player chose something else stay in the hidden field and must not be
    // sent.
    return { id, check_box, text: needsWords ? this.other.text : '' };
  }

  private slideTo(index: number): void {
    const { box_info, btn_pre, btn_nex } = this.view;
    const isForward = index > this.index;
    // The index changes before the old question has left the screen. Until bring has run, a second
    // press would store the old controls under the id of the new question, so both buttons are off
    // for that time.
    this.index = index;
    this.updateState();
    for (const button of [btn_pre, btn_nex]) button.mouseEnabled = false;
    const bring = () => {
      this.showQuestion();
      box_info.alpha = 1;
      // Going on, the box leaves to -444, jumps to 682 and comes in to 23. Going back, it leaves
      // to 490, jumps to -682 and comes in to 23.
      box_info.x = isForward ? SLIDE.from : -SLIDE.from;
      tween.to(box_info, { x: SLIDE.x }, SLIDE_MS);
      for (const button of [btn_pre, btn_nex]) button.mouseEnabled = true;
    };
    tween.to(box_info, { x: isForward ? SLIDE.out : SLIDE.back, alpha: 0 }, SLIDE_MS, 'linear', bring);
  }

  private submit(): void {
    const { answers } = this.answers;
    // Looking through the held answers is enough: the last question can be reached only step by
    // step, and each step has stored an answer.
    if (answers.some(isOpen)) {
      app.uiRoot.alert('尚有问题未填写，请返回填写后在提交哦~');
      return;
    }
    // Sorts a copy by question id, so the stored list keeps its order.
    const sorted = [...answers].sort((a, b) => a.id - b.id);
    app.network.call_wen_juan(this.wjId, JSON.stringify(sorted));
    // With the buttons gone the answers cannot be sent a second time while the reply is awaited.
    this.view.btn_pre.visible = false;
    this.view.btn_nex.visible = false;
    // Should the server not take them, they can be sent again.
    timer.once(10_000, this, this.updateState);
  }

  /** The server has taken the answers. */
  finish(): void {
    // The bit of the player must be set before this is called. updateState and showProgress read
    // it through isDone, and without it the buttons would come back.
    timer.clear(this, this.updateState);
    this.updateState();
    this.showProgress();
    app.uiRoot.general.open(PageId.INVESTIGATE_RESULT_PAGE);
  }
}
