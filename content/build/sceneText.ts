/** Widths in parts of the font size, as the game's font has them; the rest counts by kind. */
const narrow: Record<string, number> = {
  ' ': 0.23,
  '.': 0.32,
  ',': 0.32,
  ':': 0.32,
  '!': 0.36,
  '/': 0.39,
  '-': 0.37,
};

function widthOf(char: string): number {
  const code = char.charCodeAt(0);
  if (code > 0x2000) return 1;
  if (char in narrow) return narrow[char];
  if (char >= '0' && char <= '9') return 0.59;
  if (char === 'W' || char === 'M' || char === 'm' || char === '%' || char === '@') return 0.94;
  return char >= 'A' && char <= 'Z' ? 0.66 : 0.58;
}

interface Text {
  text?: string;
  innerHTML?: string;
  value?: string;
  sample?: unknown;
  fontSize?: number;
  wordWrap?: boolean;
  leading?: number;
  stroke?: number;
}

/** About as large as the text will be drawn. What is empty so far gets the room of its sample. */
export function textSize(props: Text, room: number): { width: number; height: number } {
  const { fontSize = 26, wordWrap, leading = 0, stroke = 0 } = props;
  const shown =
    props.text || props.innerHTML?.replace(/<br\/?>/g, '\n').replace(/<[^>]*>/g, '') || props.value;
  const words = shown || (typeof props.sample === 'object' ? '' : String(props.sample ?? ''));
  let lines = 0;
  let widest = 0;
  for (const line of words.split('\n')) {
    const width = Array.from(line).reduce((sum, char) => sum + widthOf(char), 0) * fontSize + 2 * stroke;
    const broken = wordWrap && width > room;
    lines += broken ? Math.ceil((width * 1.04) / room) : 1;
    widest = Math.max(widest, broken ? room : width);
  }
  return { width: Math.ceil(widest), height: lines * Math.ceil(fontSize * 1.2) + (lines - 1) * leading };
}
