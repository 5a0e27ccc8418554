/*
 * Turns markup into styled runs and adds what plain text lacks: child images at the places the
 * layout leaves for them, and taps that are traced back to a link. The runs are parsed when first
 * needed and kept until the source or the base style changes. Changes of text or size first drop
 * the old layout in the parent class and then place the pictures by the new one.
 */
import { Image } from '../display/Image';
import { EngineEvent } from '../events/EngineEvent';
import type { PointerInput } from '../events/PointerInput';
import { parseMarkup } from './markup';
import { TextNode } from './TextNode';
import type { Run } from './writing/breakLines';
import type { TextStyle } from './writing/textStyle';

/** A text with tags for colours, sizes, pictures and links. A tapped link fires `LINK` with what follows "event:". */
export class RichText extends TextNode {
  private source = '';
  private parsed: readonly Run[] = [];
  private parsedStyle: TextStyle | undefined;
  private readonly pictures: Image[] = [];

  constructor(innerHTML = '') {
    super();
    this.wordWrap = true;
    this.innerHTML = innerHTML;
  }

  get innerHTML(): string {
    return this.source;
  }
  set innerHTML(value: string | number) {
    const source = `${value ?? ''}`;
    if (source === this.source) return;
    this.source = source;
    // The style may be the same object as before, so the mark is removed to force the new source
    // to be parsed.
    this.parsedStyle = undefined;
    const hasLinks = this.runs.some((run) => run.link !== undefined);
    if (hasLinks) this.listen(EngineEvent.CLICK, this, this.tapped);
    else this.unlisten(EngineEvent.CLICK, this, this.tapped);
    this.textChanged();
  }

  override get dataSource(): any {
    return this.source;
  }
  override set dataSource(value: string | number) {
    this.innerHTML = value;
  }

  protected get runs(): readonly Run[] {
    // Comparing by identity is enough, since each change of style makes a new object.
    if (this.parsedStyle !== this.textStyle) {
      this.parsedStyle = this.textStyle;
      this.parsed = parseMarkup(this.source, this.textStyle);
    }
    return this.parsed;
  }

  protected override textChanged(): void {
    // This order matters: the parent discards the old lines, which would otherwise give the
    // pictures their old places.
    super.textChanged();
    this.placePictures();
  }
  protected override sizeChanged(): void {
    super.sizeChanged();
    this.placePictures();
  }

  private placePictures(): void {
    let count = 0;
    // Asking the runs first spares a text without pictures from being laid out before somebody
    // needs its lines.
    if (this.runs.some((run) => run.picture)) {
      const { textX, textY } = this;
      for (const { picture, x, y } of this.layout.pieces) {
        if (!picture) continue;
        this.pictures[count] ??= this.addChild(new Image());
        const image = this.pictures[count++];
        image.skin = picture.skin;
        image.setSize(picture.width, picture.height);
        image.position.set(textX + x, textY + y);
      }
    }
    // Cuts the images that are no longer needed off the list and destroys them; with a count of 0
    // that is the whole list.
    for (const image of this.pictures.splice(count)) image.destroy();
  }

  private tapped({ stageX, stageY }: PointerInput): void {
    const at = this.globalToLocal({ x: stageX, y: stageY });
    const x = at.x - this.textX;
    const y = at.y - this.textY;
    const hit = this.layout.pieces.find(
      (piece) =>
        x >= piece.x && x < piece.x + piece.width && y >= piece.top && y < piece.top + piece.lineHeight,
    );
    // An empty link still fires, as only a piece without one has `undefined`.
    if (hit?.link !== undefined) this.fire(EngineEvent.LINK, hit.link);
  }
}
