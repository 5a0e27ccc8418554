/*
 * Turns marked-up text into a flat list of runs, each carrying its full style and link. The source
 * is scanned once for known tags; text between them is written in the style on top of a stack,
 * which opening tags push to and closing tags cut back. Entities are decoded only after the tags
 * are found, which is what lets escaped text pass through as plain letters.
 */
import type { Run } from './writing/breakLines';
import type { TextStyle } from './writing/textStyle';

/**
 * After the name must come a space, a slash or ">", so `<ifr a>` is not taken for `<i>`. Quoted
 * values may contain "<" and ">".
 */
const TAG = /<(\/?)(span|font|a|img|b|u|i|br)((?:\s(?:[^<>"']|"[^"]*"|'[^']*')*)?)\/?>/gi;
const ATTRIBUTE = /([\w-]+)\s*=\s*(?:"([^"]*)"|'([^']*)'|([^\s"']+))/g;
const ENTITY = /&(?:(nbsp|lt|gt|amp|quot|apos)|#(\d{1,7})|#x([\da-f]{1,6}));/gi;
const entities: Record<string, string> = { nbsp: '\u00A0', lt: '<', gt: '>', amp: '&', quot: '"', apos: "'" };

/** Pictures come from the game's own files alone. */
const ASSET = /^(?!.*\.\.)[\w-][\w\-./]*\.(?:png|jpg|jpeg|webp)$/i;
const LINK = 'event:';

interface Open {
  tag: string;
  style: TextStyle;
  link: string | undefined;
}

/** Reads text with the tags that the game uses. Any other tag is text like all the rest. */
export function parseMarkup(source: string, style: TextStyle): Run[] {
  const runs: Run[] = [];
  // The bottom entry has an empty tag name that no closing tag can match, so the stack never runs
  // empty.
  const open: Open[] = [{ tag: '', style, link: undefined }];
  const write = (text: string) => {
    const { style, link } = open[open.length - 1];
    // One pass only: `&amp;lt;` becomes `&lt;` and is not decoded again.
    if (text) runs.push({ text: text.replace(ENTITY, entityText), style, link });
  };
  let end = 0;
  for (const found of source.matchAll(TAG)) {
    write(source.slice(end, found.index));
    end = found.index + found[0].length;
    const tag = found[2].toLowerCase();
    const inside = open[open.length - 1];
    if (tag === 'br') write('\n');
    else if (found[1]) {
      const from = open.map((one) => one.tag).lastIndexOf(tag);
      // Also drops tags left open inside: with "", b, i on the stack, `</b>` finds index 1 and
      // leaves only the bottom entry. A tag that was never opened gives -1 and changes nothing.
      if (from > 0) open.length = from;
    } else if (tag === 'img') {
      const picture = pictureOf(attributesOf(found[3]), inside.style);
      if (picture) runs.push({ text: '', style: inside.style, link: inside.link, picture });
    } else open.push(opened(tag, attributesOf(found[3]), inside));
  }
  write(source.slice(end));
  return runs;
}

/** Makes text from elsewhere, as the name of a player, safe to stand in markup. */
export function escapeMarkup(text: string): string {
  // "&" goes first, or the "&" of the entities made below would be escaped too.
  return text
    .replace(/&/g, '&amp;')
    .replace(/</g, '&lt;')
    .replace(/>/g, '&gt;')
    .replace(/"/g, '&quot;')
    .replace(/'/g, '&apos;');
}

function entityText(all: string, name?: string, decimal?: string, hex?: string): string {
  if (name) return entities[name.toLowerCase()];
  const code = decimal ? Number(decimal) : Number.parseInt(hex!, 16);
  // `String.fromCodePoint` throws above 0x10ffff, which seven digits can exceed; such codes, and
  // zero, stay as written.
  return code > 0 && code <= 0x10ffff ? String.fromCodePoint(code) : all;
}

/** Attributes by name in lower case, those in `style` beside the others. */
function attributesOf(text: string): Record<string, string> {
  const found: Record<string, string> = {};
  for (const [, name, ...values] of text.matchAll(ATTRIBUTE)) {
    const value = values.find((one) => one !== undefined) ?? '';
    if (name.toLowerCase() !== 'style') found[name.toLowerCase()] = value.replace(ENTITY, entityText);
    else {
      for (const rule of value.split(';')) {
        const [key, ...rest] = rule.split(':');
        // Without its hyphen `font-size` shares the key `fontsize` with `fontSize`. Joining on ":"
        // restores values that contain one.
        if (rest.length > 0) found[key.trim().toLowerCase().replace('-', '')] = rest.join(':').trim();
      }
    }
  }
  return found;
}

function opened(tag: string, { color, fontsize, size, href }: Record<string, string>, inside: Open): Open {
  // A copy, as runs already written hold the outer style object itself.
  const style = { ...inside.style };
  if (color) style.color = color;
  const pixels = Number.parseFloat(fontsize ?? size);
  // A missing or unreadable size is NaN, fails this test and leaves the outer size; "30px" reads
  // as 30.
  if (pixels > 0) style.size = pixels;
  if (tag === 'b') style.bold = true;
  if (tag === 'i') style.italic = true;
  if (tag === 'u') style.underline = true;
  let { link } = inside;
  if (tag === 'a' && href?.startsWith(LINK)) {
    link = href.slice(LINK.length);
    style.underline = true;
  }
  return { tag, style, link };
}

function pictureOf({ src = '', width, height }: Record<string, string>, { size }: TextStyle): Run['picture'] {
  if (!ASSET.test(src)) return undefined;
  // A side that is missing, unreadable or zero becomes the font size around the picture.
  return { skin: src, width: Number.parseFloat(width) || size, height: Number.parseFloat(height) || size };
}
