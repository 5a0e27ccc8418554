/*
 * Plays a list of guide messages as a dialogue between a left and a right speaker. `setData` must
 * supply the ids before the page opens, since `onOpen` shows the first line at once; from then on
 * `next` moves through them tap by tap. A tap during typing only completes the text.
 */
import { app } from '../../core/app';
import { EngineEvent, type Image, type Node, timer, tween } from '../../engine';
import type { Row } from '../../templates/rows';
import { TemplateStore } from '../../templates/TemplateStore';
import { TypewriterPageBase } from '../../ui/popups/TypewriterPageBase';
import { AssetPath } from '../../ui/registry/AssetPath';

/** The tap that opened the talk must not lead on. */
const CONTROLS_AFTER = 800;
const SLIDE = 400;
const OUTSIDE = 730;
/** The portraits of staff stand in frames of their own. */
const STAFF = 'yg';

const LEFT = 0;
const RIGHT = 1;

/** A talk of several people, each on his side. Every tap brings the next line. */
export class NpcTalkPage extends TypewriterPageBase {
  override readonly viewName = 'KaiChang_DH2UI';
  protected override _asset = [`${AssetPath.atlas_ui}kaichang.atlas`];
  protected override _isTweenOpen = false;

  private lines: readonly number[] = [];
  private next = 0;
  private readonly entered = new Set<Node>();

  /** The rows of `tb_guide_msg`, in order. */
  setData(lines: readonly number[]): void {
    this.lines = lines;
  }

  protected override onOpen(): void {
    super.onOpen();
    const { box_close1, btn_skip } = this.view;
    box_close1.visible = false;
    btn_skip.visible = false;
    box_close1.listen(EngineEvent.CLICK, this, this.onTap);
    btn_skip.listen(EngineEvent.CLICK, this, this.close);
    timer.once(CONTROLS_AFTER, this, this.showControls);
    this.showLine();
  }

  private showControls(): void {
    this.view.box_close1.visible = true;
    this.view.btn_skip.visible = true;
  }

  private onTap(): void {
    if (this._is_talk_play) this.showTextAll();
    else this.showLine();
  }

  private showLine(): void {
    // Past the end the id is undefined, so the end of the list and an id without a row close the
    // page the same way.
    const line = TemplateStore.getGuide_msgTempById(this.lines[this.next++]);
    if (!line) {
      this.close();
      return;
    }
    const { box_left, box_right, image_left, image_right, image_yg_left, image_yg_right } = this.view;
    // A row without `chat` speaks on the left. With a value other than 0 or 1 both boxes are
    // hidden and nothing is typed; the next tap goes on.
    const side = line.chat ?? LEFT;
    box_left.visible = side === LEFT;
    box_right.visible = side === RIGHT;
    if (side === LEFT) this.speak(line, box_left, image_left, image_yg_left, -OUTSIDE);
    else if (side === RIGHT) this.speak(line, box_right, image_right, image_yg_right, OUTSIDE);
    if (side === LEFT || side === RIGHT) this.typerTxt(line.content, side);
  }

  /** The box of a speaker slides in with his first line. */
  private speak({ id_head: head }: Row<'tb_guide_msg'>, box: Node, plain: Image, staff: Image, from: number) {
    // Without a head this is false, and the plain frame takes the player's own picture.
    const isStaff = `${head ?? ''}`.includes(STAFF);
    plain.visible = !isStaff;
    staff.visible = isStaff;
    const portrait = isStaff ? staff : plain;
    if (head) portrait.skin = `${AssetPath.icon}${head}.png`;
    else app.player.showPlayerImage(0, portrait);
    if (this.entered.has(box)) return;
    this.entered.add(box);
    // The resting place must be read before the box is moved out; `entered` keeps a later line
    // from reading it in the middle of the slide.
    const { x } = box;
    box.x = from;
    tween.to(box, { x }, SLIDE, 'sineOut');
  }
}
