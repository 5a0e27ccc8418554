/*
 * Plays a phone call: setData picks the row and one of two ringing looks, accept() turns either
 * look into the talk, and taps then lead through the lines until none is left. Rows come from
 * TemplateStore, and speakerOf gives the name and icon of whoever speaks. Taps on the call count
 * only once isAccepted is set, and the index of the next line only moves forward, so a page object
 * plays one call through once.
 */
import { app } from '../../core/app';
import { MathUtil } from '../../core/math/MathUtil';
import { TextHelper } from '../../core/text/TextHelper';
import { EngineEvent, type Node, type PointerInput, tween } from '../../engine';
import { TemplateStore } from '../../templates/TemplateStore';
import { TypewriterPageBase } from '../../ui/popups/TypewriterPageBase';
import { AssetPath } from '../../ui/registry/AssetPath';
import { speakerOf } from './speakers';

/** How the phone tells of a call. */
const Mode = { INCOMING: 0, RINGING: 1 } as const;
const SLIDE = 400;
const OUTSIDE = 730;

const iconOf = (name: string) => (name ? `${AssetPath.icon}${name}.png` : '');

/** Somebody calls the player, and they talk. */
export class TelephoneTalkPage extends TypewriterPageBase {
  override readonly viewName = 'JuQing_DH2UI';
  protected override _asset = [`${AssetPath.atlas_ui}juqing.atlas`];

  private lines: readonly number[] = [];
  private next = 0;
  private isAccepted = false;
  private readonly entered = new Set<Node>();

  protected override init(): void {
    const { box_0, box_1, box_talk, btn_refuse1 } = this.view;
    // Nothing of the call shows until setData has chosen a look, and btn_refuse1 stays hidden
    // until the call is accepted.
    for (const node of [box_0, box_1, box_talk, btn_refuse1]) node.visible = false;
  }

  /** The row of `tb_talk` with the call. Without a mode chance decides how the phone tells of it. */
  setData(id: number, mode: number = MathUtil.randomRange(Mode.INCOMING, Mode.RINGING)): void {
    const call = TemplateStore.getTalkTempById(id);
    if (!call) {
      this.close();
      return;
    }
    this.lines = call.next;
    const { box_0, box_1, ani1, img_call, img_head0, txt_name0, txt_call_name, txt_state } = this.view;
    box_0.visible = mode === Mode.INCOMING;
    // Any mode other than INCOMING lands here, so exactly one of the two boxes shows.
    box_1.visible = mode !== Mode.INCOMING;
    if (box_1.visible) ani1.play();
    const { icon, name } = speakerOf(call);
    // Both pictures and both names are filled whatever the mode, since accept() moves from box_0
    // to box_1 without setting them again.
    for (const image of [img_call, img_head0]) image.skin = iconOf(icon);
    for (const label of [txt_name0, txt_call_name]) label.text = TextHelper.getPlayerName(name);
    txt_state.text = '';
  }

  protected override onOpen(): void {
    super.onOpen();
    const { btn_refuse, btn_refuse1, btn_accept, btn_accept1, box_1 } = this.view;
    for (const button of [btn_refuse, btn_refuse1]) button.listen(EngineEvent.CLICK, this, this.close);
    for (const button of [btn_accept, btn_accept1]) this.scope.tap(button, this.accept);
    box_1.listen(EngineEvent.CLICK, this, this.onTap);
  }

  private accept(event: PointerInput): void {
    // The call itself would take it for the wish to hear more.
    event.stopPropagation();
    const { box_0, box_1, box_talk, box_accept, btn_refuse1, ani1 } = this.view;
    this.isAccepted = true;
    box_0.visible = false;
    box_accept.visible = false;
    for (const node of [box_1, box_talk, btn_refuse1]) node.visible = true;
    ani1.gotoAndStop(0);
    this.showLine();
  }

  private onTap(): void {
    if (!this.isAccepted) return;
    // A tap during typing completes the text, and the next one goes on. Three lines tapped through
    // this way take six taps, the sixth closing the page.
    if (this._is_talk_play) this.showTextAll();
    else this.showLine();
  }

  private showLine(): void {
    // Past the last line the index gives undefined, for which no row is found, and that ends the
    // call.
    const line = TemplateStore.getTalkTempById(this.lines[this.next++]);
    if (!line) {
      this.close();
      return;
    }
    const { box_left, box_right, img_left, img_right } = this.view;
    // An empty chat means the player himself speaks, the same rule that speakerOf follows.
    const isCaller = line.chat.length > 0;
    box_right.visible = isCaller;
    box_left.visible = !isCaller;
    if (isCaller) img_right.skin = iconOf(speakerOf(line).icon);
    else app.player.showPlayerImage(0, img_left);
    this.slideIn(isCaller ? box_right : box_left, isCaller ? OUTSIDE : -OUTSIDE);
    this.typerTxt(line.content, Number(isCaller));
  }

  /** Each side slides in with its first line. */
  private slideIn(box: Node, from: number): void {
    // Only before the first slide does x surely hold the resting place. Read again within the 400
    // ms of a slide, it would make a halfway point the new target.
    if (this.entered.has(box)) return;
    this.entered.add(box);
    const { x } = box;
    box.x = from;
    tween.to(box, { x }, SLIDE, 'sineOut');
  }
}
