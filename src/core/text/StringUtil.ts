import { ByteArray } from '../ByteArray';
import { loge } from '../log';
import { decoded } from './decoded';

// biome-ignore lint/complexity/noStaticOnlyClass: the texts of the game are built through these names
export class StringUtil {
  /**
   * Puts the values, or the elements of a list as the only value, in place of "{0}", "{1}" … One after
   * another, so a placeholder that an earlier value brought along is filled too.
   */
  static substitute(pattern: string | null | undefined, ...values: unknown[]): string {
    const list = values.length === 1 && Array.isArray(values[0]) ? values[0] : values;
    return list.reduce<string>(
      (text, value, i) => text.replaceAll(`{${i}}`, () => `${value}`),
      pattern ?? '',
    );
  }

  static paddingLeft(text: string | number, pad: string, length: number): string {
    const plain = `${text}`;
    return pad.repeat(Math.max(length - plain.length, 0)) + plain;
  }

  static trim<T extends string | null | undefined>(text: T): T {
    return text?.trim() as T;
  }

  /** Only blanks count as nothing, no other white space. */
  static isEmpty(text: string | null | undefined): boolean {
    return !text || /^ *$/.test(text);
  }

  /**
   * The values behind the "?" of an address, or of the whole text, by lower-case name. Nothing is decoded.
   */
  static parseParameters(address: string | null | undefined): Record<string, string> {
    const parameters: Record<string, string> = Object.create(null);
    if (!address) return parameters;
    for (const piece of address.slice(address.indexOf('?') + 1).split('&')) {
      const end = piece.indexOf('=');
      parameters[piece.slice(0, Math.max(end, 0)).toLowerCase()] = piece.slice(end + 1);
    }
    return parameters;
  }

  static getParameter(address: string | null | undefined, name: string): string {
    return StringUtil.parseParameters(address)[name.toLowerCase()] ?? '';
  }

  /** The text of a zlib block with its byte count in front; reads on behind it. */
  static readZlibData(bytes: ByteArray): string {
    const count = bytes.readUint32();
    const start = bytes.position;
    const block = new ByteArray(bytes.slice(start, start + count));
    bytes.position = start + count;
    block.uncompress();
    return block.readUTFBytes(block.length);
  }

  /** Decodes the %XX of a text from the server; one that is malformed stays as it is. */
  static safeDecode(text: string): string {
    const plain = decoded(text);
    if (plain === undefined) loge('not a URI component:', text);
    return plain ?? text;
  }
}
