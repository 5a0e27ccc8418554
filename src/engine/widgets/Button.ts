import { Box } from '../display/Node';
import { EngineEvent } from '../events/EngineEvent';
import { pixiEvents } from '../events/PointerInput';
import { Label } from '../text/Label';
import { StateImage } from './StateImage';

/** Looks in a skin, from top to bottom. The last of three is that of a chosen or of a disabled button. */
const UP = 0;
const PRESSED = 1;
const LAST = 2;

/** Pressed looks stand lower, and the text with them. */
const SUNK = 4;
/** A single look is darkened while it is pressed. */
const PRESSED_TINT = 0xd8d0dc;

/** A picture with a text that can be pressed. */
export class Button extends Box {
  private static pressed: Button | undefined;

  /** A finger that began to scroll presses no button any more. */
  static cancelPress(): void {
    Button.pressed?.release();
  }

  private turns = false;
  private last: 'disabled' | 'selected' = 'disabled';
  protected readonly image = new StateImage();
  private text: Label | undefined;
  private colors: string[] = [];
  private isDisabled = false;
  private isSelected = false;
  private isPressed = false;
  private madeGray = false;

  constructor(skin = '', label = '') {
    super();
    this.mouseEnabled = true;
    this.addChild(this.image);
    this.image.listen(EngineEvent.RESIZE, this, this.imageChanged);
    // Before any other listener, so that they find the button turned over.
    this.on('pointerdown', this.pointerDown, this);
    this.on('pointertap', this.pointerTap, this);
    this.on('pointerup', this.release, this);
    this.on('pointerupoutside', this.release, this);
    this.on('pointerout', this.release, this);
    if (skin) this.skin = skin;
    if (label) this.label = label;
  }

  get skin(): string {
    return this.image.skin;
  }
  set skin(value: string) {
    this.image.skin = value;
  }

  /** How many looks the skin holds, one below the other: up, pressed, and disabled or selected. */
  get stateNum(): number {
    return this.image.stateNum;
  }
  set stateNum(value: number) {
    this.image.stateNum = value;
    this.updateLook();
  }

  get sizeGrid(): string {
    return this.image.sizeGrid;
  }
  set sizeGrid(value: string) {
    this.image.sizeGrid = value;
  }

  override get label(): string {
    return this.text?.text ?? '';
  }
  override set label(value: string) {
    // The constructor of PixiJS writes it too, when nothing of this class exists yet.
    if (!this.image || (!value && !this.text)) return;
    this.labelControl.text = value ?? '';
  }

  /** The text itself, for what has no property here. */
  get labelControl(): Label {
    if (!this.text) {
      this.text = new Label();
      this.text.align = 'center';
      this.text.valign = 'middle';
      this.addChild(this.text);
      this.arrange(this.text);
      this.updateLook();
    }
    return this.text;
  }

  /** Whether a tap turns `selected` over. */
  get toggle(): boolean {
    return this.turns;
  }
  set toggle(value: boolean) {
    this.turns = value;
    if (value) this.lastLook = 'selected';
  }

  /** What the last of three looks is for. */
  get lastLook(): 'disabled' | 'selected' {
    return this.last;
  }
  set lastLook(value: 'disabled' | 'selected') {
    this.last = value;
    this.updateLook();
  }

  /** Colours of the text: "up,pressed,selected or disabled"; what is left out looks as before it. */
  get labelColors(): string {
    return this.colors.join(',');
  }
  set labelColors(value: string) {
    this.colors = value ? value.split(',') : [];
    this.updateLook();
  }

  get labelSize(): number {
    return this.labelControl.fontSize;
  }
  set labelSize(value: number) {
    this.labelControl.fontSize = value;
  }
  get labelBold(): boolean {
    return this.labelControl.bold;
  }
  set labelBold(value: boolean) {
    this.labelControl.bold = value;
  }
  get labelStroke(): number {
    return this.labelControl.stroke;
  }
  set labelStroke(value: number) {
    this.labelControl.stroke = value;
  }
  get labelStrokeColor(): string {
    return this.labelControl.strokeColor;
  }
  set labelStrokeColor(value: string) {
    this.labelControl.strokeColor = value;
  }
  /** Room that the text leaves free: "top,right,bottom,left". */
  get labelPadding(): string {
    return this.labelControl.padding;
  }
  set labelPadding(value: string) {
    this.labelControl.padding = value;
  }

  /** A disabled button is gray and dead. */
  get disabled(): boolean {
    return this.isDisabled;
  }
  set disabled(value: boolean) {
    if (value === this.isDisabled) return;
    this.isDisabled = value;
    this.isPressed = false;
    this.updateLook();
  }

  get selected(): boolean {
    return this.isSelected;
  }
  set selected(value: boolean) {
    if (value === this.isSelected) return;
    this.isSelected = value;
    this.updateLook();
    this.fire(EngineEvent.CHANGE);
  }

  override get dataSource(): any {
    return this.label;
  }
  override set dataSource(data: any) {
    if (typeof data === 'string' || typeof data === 'number') this.label = `${data}`;
    else super.dataSource = data;
  }

  /** Silent while disabled; what the button stands in still hears of the tap. */
  override fire(event: string, data?: unknown): boolean {
    return !(this.isDisabled && event in pixiEvents) && super.fire(event, data);
  }

  protected override measureWidth(): number {
    return this.image.width;
  }
  protected override measureHeight(): number {
    return this.image.height;
  }

  /** Puts picture and text where they belong for the present size. */
  protected arrange(text: Label | undefined): void {
    if (!Number.isNaN(this.ownWidth)) this.image.width = this.ownWidth;
    if (!Number.isNaN(this.ownHeight)) this.image.height = this.ownHeight;
    if (!text) return;
    text.width = this.width;
    text.height = this.height;
    text.y = this.isSunk ? SUNK : 0;
  }

  protected override sizeChanged(): void {
    if (this.image) this.arrange(this.text);
    super.sizeChanged();
  }

  protected override onDestroy(): void {
    if (Button.pressed === this) Button.pressed = undefined;
  }

  private get look(): number {
    if (this.isDisabled && this.lastLook === 'disabled') return LAST;
    if (this.isSelected && this.lastLook === 'selected') return LAST;
    return this.isPressed || this.isSelected ? PRESSED : UP;
  }

  /** Whether the skin shows the button pressed down. */
  private get isSunk(): boolean {
    return this.isPressed && this.stateNum > 1;
  }

  private updateLook(): void {
    const { look } = this;
    const isGrayPainted = this.lastLook === 'disabled' && this.stateNum > LAST;
    const madeGray = this.isDisabled && !isGrayPainted;
    // Somebody may have made the button gray for another reason.
    if (madeGray !== this.madeGray) this.gray = madeGray;
    this.madeGray = madeGray;
    this.image.state = isGrayPainted || !this.isDisabled ? look : UP;
    this.image.tint = this.isPressed && this.stateNum === 1 ? PRESSED_TINT : 0xffffff;
    const color = this.colors[Math.min(look, this.colors.length - 1)];
    if (color && this.text) this.text.color = color;
    this.arrange(this.text);
  }

  private imageChanged(): void {
    if (Number.isNaN(this.ownWidth) || Number.isNaN(this.ownHeight)) this.sizeChanged();
    else this.arrange(this.text);
  }

  private pointerDown(): void {
    if (this.isDisabled) return;
    Button.pressed = this;
    this.isPressed = true;
    this.updateLook();
  }

  private pointerTap(): void {
    if (this.toggle && !this.isDisabled) this.selected = !this.isSelected;
  }

  private release(): void {
    if (Button.pressed === this) Button.pressed = undefined;
    if (!this.isPressed) return;
    this.isPressed = false;
    this.updateLook();
  }
}
