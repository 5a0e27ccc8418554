import { type InstructionSet, type Renderer, type RenderLayer, Texture } from 'pixi.js';
import { Image } from '../display/Image';
import { stage } from '../display/Stage';
import { EngineEvent } from '../events/EngineEvent';
import { touches } from '../events/PointerInput';
import { timer } from '../time/Timer';
import { TextNode } from './TextNode';
import type { Run } from './writing/breakLines';
import { fontOf, lineHeightOf, type TextStyle } from './writing/textStyle';

type Field = HTMLInputElement | HTMLTextAreaElement;

const PROMPT_COLOR = '#a89c94';
/** A browser writes the game's font this much lower than the game, in parts of its size. */
const LOWER = 0.056;
/** The code of a key that puts together a Chinese sign: Safari says so of the last one in no other way. */
const COMPOSING = 229;

/**
 * A text that the player writes. While it has the focus a real input field of the browser lies over it, so that the
 * keyboards of phones and Chinese input methods work. Fires `INPUT` at every change, `ENTER`, `FOCUS` and `BLUR`.
 */
export class TextInput extends TextNode {
  /** Most letters that the player can write, 0 for any number. */
  maxChars = 0;
  /** "text", "password", or what keyboard a phone shows: "number", "tel", "email", "url". */
  type = 'text';
  editable = true;
  /** Letters that the player can write, as "a-zA-Z0-9_"; all but these after "^". */
  restrict = '';
  private content = '';
  private hint = '';
  private hasLines = false;
  private field: Field | undefined;
  private background: Image | undefined;

  constructor() {
    super();
    this.valign = 'middle';
    this.listen(EngineEvent.CLICK, this, this.open);
  }

  get text(): string {
    return this.content;
  }
  set text(value: string | number) {
    const text = `${value ?? ''}`;
    if (text === this.content) return;
    this.content = text;
    if (this.field && this.field.value !== text) this.field.value = text;
    this.textChanged();
  }

  /** Shown as long as there is no text. */
  get prompt(): string {
    return this.hint;
  }
  set prompt(value: string) {
    if (value === this.hint) return;
    this.hint = value;
    this.textChanged();
  }

  get multiline(): boolean {
    return this.hasLines;
  }
  set multiline(value: boolean) {
    this.hasLines = value;
    this.wordWrap = value;
  }

  get focus(): boolean {
    return this.field !== undefined;
  }
  set focus(value: boolean) {
    if (value) this.open();
    else this.close();
  }

  get skin(): string {
    return this.background?.skin ?? '';
  }
  set skin(value: string) {
    this.backgroundImage.skin = value;
  }
  get sizeGrid(): string {
    return this.background?.sizeGrid ?? '';
  }
  set sizeGrid(value: string) {
    this.backgroundImage.sizeGrid = value;
  }
  /** A colour behind the text, in place of a skin. */
  set bgColor(value: string) {
    this.backgroundImage.texture = Texture.WHITE;
    this.backgroundImage.tint = value;
  }

  override get dataSource(): any {
    return this.content;
  }
  override set dataSource(value: string | number) {
    this.text = value;
  }

  /** PixiJS draws children above their parent; the background belongs below the text. */
  override collectRenderablesSimple(set: InstructionSet, renderer: Renderer, layer: RenderLayer): void {
    if (this.background?.visible) this.background.collectRenderablesSimple(set, renderer, layer);
    super.collectRenderablesSimple(set, renderer, layer);
  }

  protected get runs(): readonly Run[] {
    if (this.field) return [];
    if (!this.content) return this.hint ? [{ text: this.hint, style: this.promptStyle }] : [];
    const text = this.type === 'password' ? '•'.repeat(this.content.length) : this.content;
    return [{ text, style: this.textStyle }];
  }

  protected override sizeChanged(): void {
    super.sizeChanged();
    this.background?.setSize(this.width, this.height);
  }

  protected override onDestroy(): void {
    this.close();
  }

  private get promptStyle(): TextStyle {
    return { ...this.textStyle, color: PROMPT_COLOR, stroke: 0 };
  }

  private get backgroundImage(): Image {
    if (!this.background) {
      this.background = this.addChild(new Image());
      this.background.includeInBuild = false;
      this.background.setSize(this.width, this.height);
    }
    return this.background;
  }

  private open(): void {
    if (this.field || !this.editable || this.destroyed) return;
    const field = document.createElement(this.hasLines ? 'textarea' : 'input');
    if (field instanceof HTMLInputElement) field.type = this.type === 'password' ? 'password' : 'text';
    const plain = this.restrict === '0-9' ? 'numeric' : 'text';
    field.inputMode = { number: 'numeric', tel: 'tel', email: 'email', url: 'url' }[this.type] ?? plain;
    field.value = this.content;
    field.placeholder = this.hint;
    field.autocomplete = 'off';
    field.addEventListener('input', (event) => !(event as InputEvent).isComposing && this.take());
    field.addEventListener('compositionend', () => this.take());
    field.addEventListener('blur', () => this.close());
    field.addEventListener('keydown', (event) => {
      const { key, keyCode } = event as KeyboardEvent;
      if (key !== 'Enter' || keyCode === COMPOSING || this.hasLines) return;
      this.take();
      this.fire(EngineEvent.ENTER);
    });
    this.field = field;
    this.textChanged();
    this.follow();
    document.body.append(field);
    field.focus({ preventScroll: true });
    timer.clear(stage, lower);
    timer.frameLoop(1, this, this.follow);
    stage.listen(EngineEvent.MOUSE_DOWN, this, this.close);
    this.fire(EngineEvent.FOCUS);
  }

  private close(): void {
    const { field } = this;
    if (!field) return;
    // A keyboard may still hold on to the last word.
    if (!this.destroyed) this.take();
    this.field = undefined;
    timer.clear(this, this.follow);
    stage.unlisten(EngineEvent.MOUSE_DOWN, this, this.close);
    field.remove();
    lower();
    if (this.destroyed) return;
    this.textChanged();
    this.fire(EngineEvent.BLUR);
  }

  /** Takes over what the player has written, without what is not allowed. */
  private take(): void {
    const { field } = this;
    if (!field) return;
    const allowed = this.allowed(field.value);
    if (allowed !== field.value) {
      const end = Math.max(0, field.selectionEnd! - (field.value.length - allowed.length));
      field.value = allowed;
      field.setSelectionRange(end, end);
    }
    if (allowed === this.content) return;
    this.content = allowed;
    this.fire(EngineEvent.INPUT);
  }

  private allowed(text: string): string {
    const { restrict, maxChars } = this;
    let letters = [...text];
    if (restrict) {
      const isExcluding = restrict.startsWith('^');
      const set = restrict.slice(isExcluding ? 1 : 0).replace(/[\\\][^]/g, '\\$&');
      const pattern = new RegExp(`[${isExcluding ? '^' : ''}${set}]`, 'u');
      letters = letters.filter((letter) => pattern.test(letter));
    }
    return (maxChars > 0 ? letters.slice(0, maxChars) : letters).join('');
  }

  /** Keeps the field over the control, wherever a page moves it. */
  private follow(): void {
    const { field } = this;
    if (!field) return;
    if (!stage.holds(this) || !this.isSeen()) {
      this.close();
      return;
    }
    const { canvas } = stage;
    const start = this.localToGlobal({ x: 0, y: 0 });
    const end = this.localToGlobal({ x: this.width, y: this.height });
    const pixel = canvas.getBoundingClientRect().width / canvas.width;
    // Where a keyboard takes a part of the window, the game moves up until the field is seen.
    const covered = Math.max(end.y * pixel - document.documentElement.clientHeight, 0);
    canvas.style.transform = covered > 0 ? `translateY(${-covered}px)` : '';
    const screen = canvas.getBoundingClientRect();
    const scale = ((end.x - start.x) * pixel) / this.width;
    const { color, size } = this.textStyle;
    Object.assign(field.style, {
      position: 'fixed',
      boxSizing: 'border-box',
      margin: '0',
      border: 'none',
      outline: 'none',
      resize: 'none',
      background: 'none',
      left: `${screen.left + start.x * pixel}px`,
      top: `${screen.top + start.y * pixel}px`,
      width: `${(end.x - start.x) * pixel}px`,
      height: `${(end.y - start.y) * pixel}px`,
      padding: this.padding.replace(/[\d.]+,?/g, (side) => `${Number.parseFloat(side) * scale}px `),
      font: fontOf({ ...this.textStyle, size: size * scale }),
      lineHeight: this.hasLines ? `${(lineHeightOf(size) + this.leading) * scale}px` : 'normal',
      translate: `0 ${-LOWER * size * scale}px`,
      textAlign: this.align,
      color,
    });
  }

  private isSeen(): boolean {
    for (let node = this.parent; node; node = node.parent) if (!node.visible) return false;
    return this.visible;
  }
}

/** Puts the game back into its place, but not away from under a finger. */
function lower(): void {
  const { style } = stage.canvas;
  if (style.transform && touches.length > 0) timer.frameOnce(1, stage, lower);
  else style.transform = '';
}
