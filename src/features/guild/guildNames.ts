import { app } from '../../core/app';
import { decoded } from '../../core/text/decoded';
import { StringUtil } from '../../core/text/StringUtil';
import type { TextInput } from '../../engine';

export const MAX_LETTERS = 8;
const ILLEGAL = '文字中含非法字符，请重新输入~';

/** What the player has written, without its first "&" and percent escapes; none with a tip that says why. */
export function written(input: TextInput, emptyTip: string): string | undefined {
  const text = input.text.replace('&', '').trim();
  if (StringUtil.isEmpty(text) || text === input.prompt) {
    app.showTip(emptyTip);
    return undefined;
  }
  const plain = decoded(text);
  if (plain === undefined) {
    app.showTip(ILLEGAL);
    input.text = '';
  }
  return plain;
}
