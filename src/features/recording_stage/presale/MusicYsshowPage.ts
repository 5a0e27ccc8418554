/*
 * Stages the talk about a record in two scenes on one page. init draws the fans and works out the
 * grade, and onOpen depends on both: it seats the staff, writes the host's line, fills the opinion
 * cards and starts the first scene. That scene gives way to the fans after 2200 ms or at a tap on
 * btn_next, whichever comes first. The second scene lights the fans, slides in the cards, shows
 * the score and closes the page. Without a recording init leaves everything empty and onOpen
 * closes at once.
 */
import { app } from '../../../core/app';
import { EffectTable } from '../../../core/assets/EffectTable';
import { MathUtil } from '../../../core/math/MathUtil';
import { EngineEvent, timer, tween } from '../../../engine';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { EffectSprite } from '../../../ui/effects/EffectSprite';
import type { Sequence } from '../../../ui/page/Sequence';
import { TypewriterPageBase } from '../../../ui/popups/TypewriterPageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { BuildingId } from '../../../ui/registry/BuildingId';
import { RecordScoreSprite } from '../widgets/RecordScoreSprite';
import { Facing, StaffFigure } from './StaffFigure';

const FOLDER = `${AssetPath.ui}luzhi_cpyr/`;
const HOST_LINES = 62;
const lights = [1, 2, 3, 4, 5] as const;
const cards = [1, 2, 3] as const;
/** How far each line grows. */
const LINE_WIDTHS = [240, 76, 100, 100, 100, 100];
const MARGIN = 30;
const FRAME = 1000 / 24;
/**
 * 20 frames of 1000 / 24 ms are about 833 ms. The lines to the fans start to grow after this time,
 * and showFans builds its own times on it, so both move together.
 */
const SPREAD = 20 * FRAME;

type Fan = Row<'tb_fs_photo'>;

/** The record is talked about: by those whose work that is, and then from fan to fan. */
export class MusicYsshowPage extends TypewriterPageBase {
  static readonly STEP_1 = 0;
  static readonly STEP_2 = 1;

  override readonly viewName = 'LuZhi2_CPYRUI';
  /** With that of the page that follows, which then opens without a gap. */
  protected override _asset = ['luzhi_cpyr', 'luzhi_tongyong', 'luzhi_xzcd'].map(
    (name) => `${AssetPath.atlas_ui}${name}.atlas`,
  );
  protected override _isTweenOpen = false;

  private readonly recording = app.musicMgr.getMusicRecordData();
  private grade = 0;
  private fans: readonly Fan[] = [];
  private figures: StaffFigure[] = [];
  /**
   * Set in onOpen, and only when there is a recording. The timeline in showFans needs it, so it
   * has to exist before the first scene starts.
   */
  private card!: RecordScoreSprite;
  private steps: Sequence | undefined;
  /**
   * The time of the last moveStaff. It starts at the creation of the page, so the first step of
   * the figures covers the time since then.
   */
  private seen = timer.elapsed;

  protected override init(): void {
    const { view, recording } = this;
    if (!recording) return;
    const isGold = recording.goldState === 1;
    // The grade comes from calc_score, while the card at the end shows show_score. The two can
    // differ.
    this.grade = app.musicMgr.getScoreIDByScore(recording.calc_score, isGold, recording.getRecordType());
    const { fensi_show = [] } = TemplateStore.getLz_configTempById(1) ?? {};
    // fensi_show holds a pair of bounds for each grade: grade 1 reads indexes 0 and 1, grade 3
    // starts at 2 * 3 - 2 = 4 and reads 4 and 5. With no entry there the count is 1, and with a
    // lower bound alone that bound serves as both.
    const [least = 1, most = least] = fensi_show.slice(2 * this.grade - 2);
    const everybody: readonly Fan[] = TemplateStore.data.tb_fs_photo ?? [];
    // One fan is drawn for each quality from 1 upwards, so a count of 3 gives one each of quality
    // 1, 2 and 3. The position in the list therefore tells both the quality and the light.
    const drawn = lights.slice(0, MathUtil.randomRange(least, most)).map((quality) => {
      const fitting = everybody.filter((fan) => fan.quality === quality);
      return fitting[MathUtil.randomRange(0, fitting.length - 1)];
    });
    const missing = drawn.indexOf(undefined as never);
    // A quality without photos yields undefined. The list is cut at the first such gap instead of
    // being filtered, because later fans would otherwise move to the light of another quality:
    // with nobody of quality 3, four drawn fans become two.
    this.fans = missing < 0 ? drawn : drawn.slice(0, missing);
    this.fans.forEach(({ photo, show }, i) => {
      view[`image_icon${lights[i]}`].skin = `${FOLDER}${photo}.png`;
      view[`label_name${lights[i]}`].text = show;
    });
  }

  protected override onOpen(): void {
    super.onOpen();
    const { view, scope, recording, grade } = this;
    if (!recording) {
      this.close();
      return;
    }
    const hasStaff = this.seatStaff();
    const lines = (TemplateStore.getPhb_goodTempById(HOST_LINES)?.word ?? '').split('|');
    this.say(lines[hasStaff ? grade : 0] ?? '');
    this.fillCards();
    this.card = new RecordScoreSprite(view.view_info, RecordScoreSprite.TYPE_1);
    this.card.setData(recording.id, recording.name);
    scope.tap(view.btn_next, this.showFans);
    view.btn_skip.listen(EngineEvent.CLICK, this, this.close);
    timer.frameLoop(1, this, this.moveStaff);
    this.showHost();
  }

  /** Returns false when nobody works there: the guard helps out. */
  private seatStaff(): boolean {
    const { view } = this;
    const staff = app.staffMgr
      .getBuMenStaffByType(BuildingId.BUILD_GONGGUAN)
      .map((id) => TemplateStore.getStaffTempById(id)?.asset);
    const seat = (asset: string, n: number) => {
      // The desk number is the position in the staff list plus one. Somebody without an asset
      // leaves his desk empty and the others keep theirs, and whoever has no desk in the view is
      // passed over. Desks 1 and 2 show the back, later ones the face.
      const [place, above] = [view[`box_pos${n}`], view[`box_posEff${n}`]];
      if (place) this.figures.push(new StaffFigure(asset, n <= 2 ? Facing.BACK : Facing.FRONT, place, above));
    };
    for (const [i, asset] of staff.entries()) if (asset) seat(asset, i + 1);
    if (!staff.length) seat('baoan', 1);
    this.scope.add(() => {
      for (const figure of this.figures) figure.clear();
    });
    return staff.length > 0;
  }

  private moveStaff(): void {
    const now = timer.elapsed;
    // The figures get the time that has passed, not a fixed step, so their pace does not depend on
    // the frame rate.
    for (const figure of this.figures) figure.update(now - this.seen);
    this.seen = now;
  }

  /** The speech bubble is as high as the whole text, which is then written letter by letter. */
  private say(text: string): void {
    const { lab_typer, image_desc } = this.view;
    // The label must hold the whole text before its height can be read. Measuring after typerTxt
    // has begun could catch a text that is still being written.
    lab_typer.text = text;
    image_desc.height = lab_typer.textHeight + MARGIN;
    this.typerTxt(text);
  }

  private fillCards(): void {
    const { view, fans, recording } = this;
    for (const i of cards) {
      const card = view[`view_pt${i}`];
      // The three cards take the first three fans, and a card without a fan is hidden. An opinion
      // is picked by the state of the recording, so state 1 reads the first part of evaluate.
      const fan = fans[i - 1];
      card.visible = !!fan;
      if (!fan) continue;
      card.image_icon.skin = `${FOLDER}${fan.photo}.png`;
      card.label_name.text = fan.show;
      card.label_desc.text = fan.evaluate.split('|')[recording!.state - 1] ?? '';
      // The card waits to the left, from where showFans slides it to 15.
      card.x = -690;
    }
  }

  private showHost(): void {
    const { view } = this;
    view.box_head.visible = true;
    view.box_YR.visible = false;
    view.btn_next.visible = false;
    for (const node of [view.image_head, view.image_desc]) {
      node.scaleBoth(0);
      tween.to(node, { scaleX: 1, scaleY: 1 }, 200, 'backOut');
    }
    // Kept so that showFans can stop it. The button appears after 600 ms, once the bubble has
    // popped up.
    this.steps = this.scope.play([
      [
        600,
        () => {
          view.btn_next.visible = true;
        },
      ],
      [2200, this.showFans],
    ]);
  }

  private showFans(): void {
    const { view, fans, scope, recording } = this;
    // After a tap the step at 2200 ms is still pending. If it ran, the scene would start a second
    // time, with new glows and a second closing.
    this.steps?.cancel();
    view.box_head.visible = false;
    view.btn_next.visible = false;
    view.box_YR.visible = true;
    view.cx.play(0, false);
    for (const i of lights) this.light(i, i <= fans.length);
    // With SPREAD at 833 ms, the panel rises at 1033 ms, the cards start at 1233, 1313 and 1393
    // ms, the score appears at 1473 ms and the page closes at 3473 ms.
    let time = SPREAD + 200;
    view.box_ptInfo.y = 605;
    tween.to(view.box_ptInfo, { y: 85 }, 250, 'backOut', undefined, time);
    // Their opinions need the room.
    tween.to(view.box_office, { alpha: 0 }, 250, 'linear', undefined, time);
    time += 200;
    cards.forEach((i, k) => {
      tween.to(view[`view_pt${i}`], { x: 15 }, 200, 'sineOut', undefined, time + 80 * k);
    });
    time += 240;
    scope.play([
      [time, () => this.card.setScore(recording!.show_score)],
      [time + 2000, this.close],
    ]);
  }

  /** The word reaches another fan, whose light goes on. */
  private light(i: (typeof lights)[number], isReached: boolean): void {
    const { view } = this;
    const [grown, point] = [view[`image_lineL${i}`], view[`image_qd${i}`]];
    for (const control of [grown, point, view[`image_line${i}`]]) control.visible = isReached;
    const fan = view[`box_fan${i}`];
    fan.gray = true;
    // A fan who will be reached waits in grey at 0.8, the others stay at 0.35 for the whole scene.
    fan.alpha = isReached ? 0.8 : 0.35;
    grown.width = 0;
    if (!isReached) return;
    point.gray = true;
    const glow = new EffectSprite(EffectTable.EFFECT_DIANLIANG2);
    glow.blendMode = 'add';
    glow.position.set(point.x - 5, point.y - 10);
    view.box_YR.addChild(glow);
    const reach = () => {
      glow.play();
      point.gray = false;
      fan.gray = false;
      fan.alpha = 1;
    };
    // The line grows from 0 between 833 and 1833 ms. Only when it has arrived does reach play the
    // glow and give point and fan their colours.
    tween.to(grown, { width: LINE_WIDTHS[i] }, 1000, 'linear', reach, SPREAD);
  }
}
