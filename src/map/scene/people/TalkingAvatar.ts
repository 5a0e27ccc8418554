/*
 * Adds a sign over the head of a walking person and texts that fly up from him. Setters and
 * `awardInfo` only note what there is to show; `update` picks one thing for the sign, in the order
 * reward, speech, title, and hides it for a hidden person. The sign is made on first need, lives
 * in the signs layer rather than under the person's node, and so is moved and destroyed here.
 */
import type { Texture } from 'pixi.js';
import { app } from '../../../core/app';
import { MathUtil } from '../../../core/math/MathUtil';
import { Label, textures, tween } from '../../../engine';
import { CityMap } from '../../CityMap';
import type { Creature } from '../../units/Creature';
import { Unit } from '../../units/Unit';
import { framesOf } from '../frames/AssetFrameAnimation';
import { FrameAnimation } from '../frames/FrameAnimation';
import { HeadSign } from './HeadSign';
import { UnitAvatar } from './UnitAvatar';

const titles: Record<number, string> = {
  [Unit.TITLE_NEW]: 'maps/part/status_icon_160_{0}.png',
  [Unit.TITLE_FIRE]: 'maps/part/status_icon_fire_{0}.png',
  [Unit.TITLE_LAZY]: 'maps/part/status_icon_sleep_{0}.png',
};
const TITLE_FRAME = 0.25;
const AWARD = 'maps/part/status_icon_170_1.png';

/** A text that flies up begins and ends so far above the feet. */
const FLIGHT = { from: -80, to: -110, ms: 500 };

/** A person with something over his head: a reward, what he says, or how he is. */
export class TalkingAvatar<Person extends Creature = Creature> extends UnitAvatar<Person> {
  protected readonly talkLines: readonly string[] = [];
  private readonly title = new FrameAnimation<Texture>();
  private titleOf = 0;
  private award: Texture | undefined;
  private speech = '';
  private sign: HeadSign | undefined;
  /**
   * Whether the bubble already shows the current speech.
   */
  private isSpeaking = false;
  private flying: Label | undefined;

  /** How the person is: one of the titles of `Unit`, 0 for none. */
  set titleState(state: number) {
    if (state === this.titleOf) return;
    this.titleOf = state;
    // `framesOf` finds only pictures that are loaded by now. A state without a title gives an
    // empty list, which leaves the sign free to hide.
    this.title.textures = titles[state] ? framesOf(titles[state]) : [];
    this.title.baseFrameTime = TITLE_FRAME;
    this.title.loop = true;
    this.title.play();
  }

  /** What he says as long as his speech lasts. */
  get speakString(): string {
    return this.speech;
  }
  /**
   * The unit's `speakRemainTime` has to be above 0 by the next `update`, or the text is emptied
   * there. Another text makes the bubble pop up anew.
   */
  set speakString(text: string) {
    if (text === this.speech) return;
    this.speech = text;
    this.isSpeaking = false;
  }

  randomTalk(): void {
    const { talkLines } = this;
    // With no lines to choose from, the index finds nothing and he says nothing new.
    this.speakString = talkLines[MathUtil.randomRange(0, talkLines.length - 1)] ?? '';
  }

  /** Shows that a reward waits with him. */
  awardInfo(): void {
    this.award = textures.get(AWARD);
  }
  clearAwardInfo(): void {
    this.award = undefined;
  }

  /** Lets a text fly up, such as the amount of a reward. */
  setFlyStr(text: string): void {
    // One text flies at a time; a new one replaces it.
    this.dropFlying();
    const flying = new Label();
    Object.assign(flying, { text, fontSize: 24, color: '#fedd53', stroke: 3, strokeColor: '#000000' });
    // The place is taken once, so the text does not follow him when he walks on. With his feet at
    // y 300 it rises from 220 to 190.
    flying.position.set(this.pos.x, this.pos.y + FLIGHT.from);
    this.flying = this.layers.signs.addChild(flying);
    tween.to(flying, { y: this.pos.y + FLIGHT.to }, FLIGHT.ms, 'linear', () => this.dropFlying());
  }

  override update(elapsed: number): void {
    super.update(elapsed);
    const { unit, award, title } = this;
    const speaks = !unit.isHidden && unit.speakRemainTime > 0;
    if (!speaks) this.speakString = '';
    if (unit.isHidden) this.hideSign();
    else if (award) this.openSign().showIcon(award);
    else if (speaks) this.speak();
    else if (title.texture) {
      // The title moves on only while it is shown, and stands still behind a reward or a speech.
      title.update(elapsed);
      this.openSign().showIcon(title.texture);
    } else this.hideSign();
    // A reward hides the bubble, so the speech must be said again if the reward goes first. A
    // wordless speech needs this too when it ends: its text is "" already, and the setter would
    // return early.
    if (award || !speaks) this.isSpeaking = false;
  }

  override onMouseUp(x: number, y: number): boolean {
    // `holds` counts from the feet, hence the subtraction. The sign is asked before the body and
    // takes the tap if it is hit.
    if (!this.sign?.holds(x - this.pos.x, y - this.pos.y)) return super.onMouseUp(x, y);
    app.mapManager.event(CityMap.CLICK_UNIT_TITLE, this.unit);
    return true;
  }

  override clear(): void {
    this.sign?.destroy();
    this.sign = undefined;
    this.dropFlying();
    super.clear();
  }

  protected override move(x: number, y: number): void {
    super.move(x, y);
    this.sign?.position.set(x, y);
  }

  private speak(): void {
    // Saying it at every update would start the pop of the bubble over and over.
    if (this.isSpeaking) return;
    this.openSign().say(this.speech);
    this.isSpeaking = true;
  }

  private openSign(): HeadSign {
    if (!this.sign) {
      this.sign = this.layers.signs.addChild(new HeadSign(this.layers.pictureScale));
      // `move` runs only when the person changes place, so a sign made while he stands still needs
      // its position here.
      this.sign.position.set(this.pos.x, this.pos.y);
    }
    if (!this.sign.visible) this.sign.visible = true;
    return this.sign;
  }

  private hideSign(): void {
    if (this.sign?.visible) this.sign.visible = false;
  }

  private dropFlying(): void {
    // The tween goes first, so that it does not move a destroyed label.
    if (this.flying) tween.clearAll(this.flying);
    this.flying?.destroy();
    this.flying = undefined;
  }
}
