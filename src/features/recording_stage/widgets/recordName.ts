import { escapeMarkup } from '../../../engine';

const COLOURED = /&lt;span style=&apos;color:(#[\da-f]{3,8})&apos;&gt;(.*?)&lt;\/span&gt;/gi;

/** The name of a record as rich text. It may be coloured, and nothing else. */
export const recordName = (name: string): string =>
  escapeMarkup(`${name}`).replace(COLOURED, "<span style='color:$1'>$2</span>");
