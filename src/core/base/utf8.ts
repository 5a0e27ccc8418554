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

function decodeLenient(bytes: Uint8Array, start: number, end: number): string {
  let text = '';
  let code = 0;
  let missing = 0;
  let least = 0;
  for (let i = start; i < end; i++) {
    const byte = bytes[i];
    if (missing > 0) {
      if (byte >> 6 === 2) {
        code = (code << 6) | (byte & 0x3f);
        if (--missing > 0) continue;
        const valid = code >= least && code <= 0x10ffff && (code < 0xd800 || code > 0xdfff);
        text += String.fromCodePoint(valid ? code : REPLACEMENT);
        continue;
      }
      // The sequence ends early: it is one error, and this byte begins anew.
      text += '\ufffd';
      missing = 0;
    }
    if (byte < 0x80) {
      if (byte !== 0) text += String.fromCharCode(byte);
    } else if (byte < 0xc2 || byte > 0xf4) text += '\ufffd';
    else {
      missing = byte < 0xe0 ? 1 : byte < 0xf0 ? 2 : 3;
      code = byte & (0x3f >> missing);
      least = missing === 1 ? 0x80 : missing === 2 ? 0x800 : 0x10000;
    }
  }
  return missing > 0 ? `${text}\ufffd` : text;
}
