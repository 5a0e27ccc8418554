import { Label, type Node, RichText } from '../../engine';

const MARKUP = /<[\s\S]*>/;
/** The part of the free room that lies above a text, by its vertical alignment. */
const above = { top: 0, middle: 0.5, bottom: 1 };
const style = [
  'color',
  'fontSize',
  'font',
  'bold',
  'italic',
  'underline',
  'stroke',
  'strokeColor',
  'leading',
  'align',
  'wordWrap',
  'overflow',
  'padding',
] as const;

/**
 * Puts texts that may hold markup into plain labels: a rich text in the style of the label then stands in its place.
 * Names and other words of players go through `escapeMarkup` before they become part of such a text.
 */
export const HtmlTextHelper = {
  /**
   * Shows a text in a label, or in a rich text itself. Returns its width and height: those of what is written or,
   * without `measure`, those of the control.
   */
  setHtmlText(
    control: Node | null | undefined,
    text: string | number | null | undefined,
    measure = true,
  ): [width: number, height: number] | undefined {
    const words = `${text ?? ''}`.replaceAll('R&B', 'RnB');
    if (control instanceof RichText) {
      control.innerHTML = words;
      return sizeOf(control, measure);
    }
    if (!(control instanceof Label)) return undefined;
    const held = control.children.find((child) => child instanceof RichText);
    if (MARKUP.test(words)) {
      const rich = held ?? control.addChild(new RichText());
      write(rich, control, words);
      return sizeOf(rich, measure);
    }
    held?.destroy();
    control.text = words;
    return measure ? [control.textWidth + 8, control.textHeight + 5] : [control.width, control.height];
  },

  /** Adds another rich text to a label. It belongs to the caller, who may move and style it and hear its links. */
  createHtmlText(control: Node | null | undefined, text = ''): RichText | undefined {
    if (!(control instanceof Label)) return undefined;
    const rich = control.addChild(new RichText());
    write(rich, control, text);
    return rich;
  },
};

function sizeOf(rich: RichText, measure: boolean): [number, number] {
  return measure ? [rich.textWidth, rich.textHeight] : [rich.width, rich.height];
}

function write(rich: RichText, label: Label, text: string): void {
  label.text = '';
  for (const name of style) (rich as Record<typeof name, unknown>)[name] = label[name];
  // A label without a size of its own has none now, and its text never wraps.
  rich.width = label.width || Number.NaN;
  rich.innerHTML = text;
  rich.y = Math.max(label.height - rich.height, 0) * above[label.valign];
}
