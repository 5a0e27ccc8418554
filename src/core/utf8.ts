/**
 * The game's UTF-8 coder. It differs from the platform's in two things that peers rely on: U+0000 is dropped
 * when reading, and a malformed sequence gives one U+FFFD as a whole.
 */

const encoder = new TextEncoder();
const strict = new TextDecoder('utf-8', { fatal: true, ignoreBOM: true });

/** Below this many bytes our own loops beat the call into the platform's coder. */
const SHORT = 48;
const REPLACEMENT = 0xfffd;

/** Bytes that a text may take at most. */
export const maxUtf8Length = (text: string): number => text.length * 3;

export const utf8Length = (text: string): number => encoder.encode(text).length;

/** Writes a text into `bytes`, which has room for it, and returns the position behind it. */
export function encodeUtf8(text: string, bytes: Uint8Array, at: number): number {
  const length = text.length;
  if (length > SHORT) return at + encoder.encodeInto(text, bytes.subarray(at)).written;
  let end = at;
  for (let i = 0; i < length; i++) {
    let code = text.charCodeAt(i);
    if (code < 0x80) {
      bytes[end++] = code;
      continue;
    }
    if (code < 0x800) {
      bytes[end++] = 0xc0 | (code >> 6);
      bytes[end++] = 0x80 | (code & 0x3f);
      continue;
    }
    if (code >= 0xd800 && code < 0xe000) {
      const low = code < 0xdc00 ? text.charCodeAt(i + 1) : 0;
      if (low >= 0xdc00 && low < 0xe000) {
        code = 0x10000 + ((code - 0xd800) << 10) + (low - 0xdc00);
        i++;
        bytes[end++] = 0xf0 | (code >> 18);
        bytes[end++] = 0x80 | ((code >> 12) & 0x3f);
        bytes[end++] = 0x80 | ((code >> 6) & 0x3f);
        bytes[end++] = 0x80 | (code & 0x3f);
        continue;
      }
      code = REPLACEMENT;
    }
    bytes[end++] = 0xe0 | (code >> 12);
    bytes[end++] = 0x80 | ((code >> 6) & 0x3f);
    bytes[end++] = 0x80 | (code & 0x3f);
  }
  return end;
}

/** The text of the bytes from `start` up to `end`. */
export function decodeUtf8(bytes: Uint8Array, start: number, end: number): string {
  if (end - start <= SHORT) return decodeAscii(bytes, start, end) ?? decodeLenient(bytes, start, end);
  try {
    const text = strict.decode(bytes.subarray(start, end));
    return text.includes('\0') ? text.replaceAll('\0', '') : text;
  } catch {
    return decodeLenient(bytes, start, end);
  }
}

/** Four characters at a time, as joining single ones costs more than all the rest. */
function decodeAscii(bytes: Uint8Array, start: number, end: number): string | undefined {
  let text = '';
  let i = start;
  for (; i + 4 <= end; i += 4) {
    const a = bytes[i];
    const b = bytes[i + 1];
    const c = bytes[i + 2];
    const d = bytes[i + 3];
    if ((a | b | c | d) >= 0x80 || a === 0 || b === 0 || c === 0) return undefined;
    text += d === 0 ? String.fromCharCode(a, b, c) : String.fromCharCode(a, b, c, d);
  }
  for (; i < end; i++) {
    if (bytes[i] >= 0x80) return undefined;
    if (bytes[i] !== 0) text += String.fromCharCode(bytes[i]);
  }
  return text;
}

/** The least code point of a sequence by the number of bytes that follow its first. */
const LEAST = [0, 0x80, 0x800, 0x10000];

function decodeLenient(bytes: Uint8Array, start: number, end: number): string {
  let text = '';
  let i = start;
  while (i < end) {
    const first = bytes[i++];
    if (first < 0x80) {
      if (first !== 0) text += String.fromCharCode(first);
      continue;
    }
    const following = first < 0xc2 || first > 0xf4 ? 0 : first < 0xe0 ? 1 : first < 0xf0 ? 2 : 3;
    let code = first & (0x3f >> following);
    let missing = following;
    // A sequence that ends early is one error, and the byte that ends it begins anew.
    for (; missing > 0 && i < end && bytes[i] >> 6 === 2; missing--) code = (code << 6) | (bytes[i++] & 0x3f);
    const isWhole = following > 0 && missing === 0 && code >= LEAST[following];
    const isCharacter = isWhole && code <= 0x10ffff && (code < 0xd800 || code > 0xdfff);
    if (!isCharacter) text += '\ufffd';
    else text += code < 0x10000 ? String.fromCharCode(code) : String.fromCodePoint(code);
  }
  return text;
}
