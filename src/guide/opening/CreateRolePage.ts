/*
 * Leads a new player through one page in four phases: comic frames, a narrated arrival, a talk
 * with answers, and a form for name and sex. `nextStep` drives the middle two: `isArrival` decides
 * whether `step` indexes `arrival` or `talk`, and `enterHall` flips it and sets the count back to
 * zero. A tap on the text either completes what is being typed or asks for the next step. When the
 * talk has no further line the form appears, and `confirm` stores the answers in
 * `app.uiRoot.userInfo` before `create` calls `dataSource`.
 */
import { app } from '../../core/app';
import { SoundMgr } from '../../core/assets/SoundMgr';
import { TextHelper } from '../../core/text/TextHelper';
import { EngineEvent, Handler, loader, timer, tween } from '../../engine';
import { ArtistFigure } from '../../ui/effects/ArtistFigure';
import { TypewriterPageBase } from '../../ui/popups/TypewriterPageBase';
import { AssetPath } from '../../ui/registry/AssetPath';
import { NO_NAME, randomNickname, readNickname } from './nickname';
import { arrival, COMIC_FRAMES, talk } from './story';

const CAPITAL = 10000;
const NARRATION = 1;
const MOST_LETTERS = 8;

/** Where the answers stand, and where they come from and go to. */
const ANSWER = { from: -178, x: 192, to: 552 };
/**
 * Staggers the three buttons: 100, 150 and 200 ms for index 0, 1 and 2.
 */
const answerDelay = (index: number) => 100 + 50 * index;

const frameSkin = (frame: number) => `${AssetPath.ui}manhua/${frame}.jpg`;

/** The opening of a new account: a comic, the way to the company, a talk, and the form that founds it. */
export class CreateRolePage extends TypewriterPageBase {
  override readonly viewName = 'KaiChang_DHUI';
  /**
   * Of the comic only frame 1 is listed; frames 2 to 7 are first named when `nextFrame` sets them
   * as skin.
   */
  protected override _asset = [
    `${AssetPath.atlas_ui}kaichang.atlas`,
    `${AssetPath.ui}kaichang/tu_bj.jpg`,
    frameSkin(1),
  ];
  protected override _isTweenOpen = false;
  protected override _isPlayOCSound = false;
  protected override _isModal = false;

  private frame = 1;
  private isArrival = true;
  /** The next step of the arrival or the talk. */
  private step = 0;
  /**
   * Exists only from `arrive` until `meetReporters` destroys it.
   */
  private scenery: ArtistFigure | undefined;

  protected override onOpen(): void {
    super.onOpen();
    const { img_ma, box_root, box_desc, image_talk, txt_name, group, btn_random, btn_sure } = this.view;
    txt_name.maxChars = MOST_LETTERS;
    txt_name.prompt = NO_NAME;
    txt_name.text = randomNickname();
    box_root.visible = false;
    img_ma.skin = frameSkin(1);
    img_ma.listen(EngineEvent.CLICK, this, this.nextFrame);
    box_desc.listen(EngineEvent.CLICK, this, this.tapText);
    image_talk.listen(EngineEvent.CLICK, this, this.tapText);
    group.selectHandler = Handler.create(this, this.showSex);
    this.scope.tap(btn_random, this.changeName);
    this.scope.tap(btn_sure, this.confirm);
    this.answers.forEach((button, i) => {
      this.scope.tap(button, this.answer, [i]);
    });
  }

  protected override onClosed(): void {
    for (let frame = 1; frame <= COMIC_FRAMES; frame++) loader.clearRes(frameSkin(frame));
  }

  // The comic.

  private nextFrame(): void {
    // Frame 1 is up since `onOpen`, so six taps show frames 2 to 7, and the seventh counts to 8
    // and leads to `arrive`.
    this.frame++;
    if (this.frame <= COMIC_FRAMES) this.view.img_ma.skin = frameSkin(this.frame);
    else this.arrive();
  }

  // On the way.

  private arrive(): void {
    const { img_ma, box_root, box_figure } = this.view;
    box_root.visible = true;
    img_ma.visible = false;
    img_ma.skin = '';
    this.scenery = box_figure.addChild(new ArtistFigure());
    this.scenery.isPlaySount = false;
    this.scenery.loadSkeleton(0, 360, 640, false, ArtistFigure.STAND, false, 'KaiChang00', 1);
    // Down and up take 1000 ms each, so a breath of 2000 ms is over before the loop starts the
    // next one at 2500. The direct call spares the wait for the first round.
    timer.loop(2500, this, this.pulse);
    this.pulse();
    this.nextStep();
  }

  /** "点击继续" breathes. */
  private pulse(): void {
    const { txt_continue } = this.view;
    const back = () => tween.to(txt_continue, { alpha: 1 }, 1000, 'sineOut');
    tween.to(txt_continue, { alpha: 0.5 }, 1000, 'sineOut', back);
  }

  private nextStep(): void {
    const { step } = this;
    // Counted up before the line is shown, so `current` has to look one back: with `talk[1]` on
    // screen `step` is 2.
    this.step++;
    if (!this.isArrival) this.talk(step);
    else if (step < arrival.length) this.narrate(arrival[step]);
    else this.enterHall();
  }

  private narrate(text: string): void {
    const { box_desc, lab_typer1, box_sj, image_mask, txt_continue, cx2, jt2 } = this.view;
    box_desc.visible = true;
    cx2.play(0, false);
    jt2.play();
    if (text) {
      this.typerTxt(text, NARRATION);
      return;
    }
    // Set directly instead of typed. `tapText` gets here only when no text is running, so the next
    // tap has nothing to complete and goes on to `enterHall`.
    lab_typer1.text = '就是这里了……';
    box_sj.visible = true;
    image_mask.visible = true;
    timer.clear(this, this.pulse);
    txt_continue.visible = false;
  }

  private enterHall(): void {
    const { box_desc, box_sj, image_mask } = this.view;
    for (const node of [box_desc, box_sj, image_mask]) node.visible = false;
    this.isArrival = false;
    this.step = 0;
    if (this.scenery) this.scenery.action = ArtistFigure.POSE;
    timer.once(3500, this, this.meetReporters);
  }

  private meetReporters(): void {
    this.scenery?.destroy();
    this.scenery = undefined;
    this.view.image_two.visible = true;
    this.nextStep();
  }

  // The talk.

  private talk(index: number): void {
    const { image_mask, box_talk, img_head, lb_name, panel_btn, cx1, jt1 } = this.view;
    const step = talk[index];
    panel_btn.visible = false;
    image_mask.visible = true;
    box_talk.visible = step !== undefined;
    if (!step) {
      this.showForm();
      return;
    }
    cx1.play(0, false);
    jt1.play();
    img_head.visible = step.portrait !== undefined;
    img_head.skin = step.portrait ?? '';
    lb_name.text = step.speaker;
    this.typerTxt(step.text);
  }

  /** A tap completes the text first; one with answers waits for one of them. */
  private tapText(): void {
    if (this.isArrival || !this._is_talk_play) app.soundMgr.playSound(SoundMgr.SOUND_9);
    if (this._is_talk_play) this.showTextAll();
    else if (this.isArrival || !this.current?.answers) this.nextStep();
  }

  protected override completeTalk(): void {
    // During the arrival `step` counts other lines, and `current` would read an unrelated line of
    // the talk.
    const answers = this.isArrival ? undefined : this.current?.answers;
    if (!answers) return;
    this.view.panel_btn.visible = true;
    this.answers.forEach((button, i) => {
      // Two questions can follow each other. The last button slides out until 500 ms after an
      // answer, but the next line starts at 200 ms; without clearing, the old tween could still
      // pull the button away.
      tween.clearAll(button);
      button.label = answers[i];
      button.disabled = false;
      button.x = ANSWER.from;
      tween.to(button, { x: ANSWER.x }, 300, 'quartOut', undefined, answerDelay(i));
    });
  }

  private answer(): void {
    this.answers.forEach((button, i) => {
      button.disabled = true;
      tween.to(button, { x: ANSWER.to }, 300, 'quartOut', undefined, answerDelay(i));
    });
    timer.once(200, this, this.nextStep);
  }

  private get current() {
    return talk[this.step - 1];
  }

  private get answers() {
    const { btn0, btn1, btn2 } = this.view;
    return [btn0, btn1, btn2];
  }

  // The form.

  private showForm(): void {
    const { box_name, image_zhang, group, txt_num } = this.view;
    box_name.visible = true;
    box_name.scaleBoth(0);
    tween.to(box_name, { scaleX: 1, scaleY: 1 }, 300, 'sineOut');
    image_zhang.visible = false;
    group.selectedIndex = 0;
    txt_num.text = TextHelper.sampleNum(CAPITAL);
  }

  /**
   * Anything but index 1, even no selection, counts as 1.
   */
  private get sex(): 1 | 2 {
    return this.view.group.selectedIndex === 1 ? 2 : 1;
  }

  private showSex(): void {
    this.view.imgae_head.skin = `${AssetPath.icon}lead_${this.sex}.png`;
  }

  private changeName(): void {
    this.view.txt_name.text = randomNickname();
  }

  private confirm(): void {
    const { txt_name, image_zhang, zhang, btn_sure } = this.view;
    const answer = readNickname(txt_name.text);
    // Any complaint ends here, before `userInfo` is touched. The field is emptied only for illegal
    // text; otherwise the player can go on editing what he wrote.
    if ('complaint' in answer) {
      app.showTip(answer.complaint);
      if (answer.isIllegal) txt_name.text = '';
      return;
    }
    // Sex 1 gives `head_0.jpg`, sex 2 gives `head_1.jpg`.
    app.uiRoot.userInfo = {
      nickName: answer.name,
      avatarUrl: `${AssetPath.head}head_${this.sex - 1}.jpg`,
      gender: this.sex,
    };
    image_zhang.visible = true;
    zhang.play(0, false);
    // The button stays off for 1500 ms while `create` runs after 500, so a second press cannot
    // start another round before the first is handed over. If the page is still open then, the
    // player can press again.
    btn_sure.disabled = true;
    timer.once(1500, this, this.allowConfirm);
    timer.once(500, this, this.create);
  }

  private allowConfirm(): void {
    this.view.btn_sure.disabled = false;
  }

  private create(): void {
    this.dataSource();
  }
}
