import { TextHelper } from '../../core/text/TextHelper';
import { escapeMarkup } from '../../engine';

const COLOURED = /&lt;font color=(?:&apos;|&quot;)?(#[\da-f]{3,8})(?:&apos;|&quot;)?&gt;(.*?)&lt;\/font&gt;/i;

/** The name that a player gave his record, as rich text of a width. Its beginning may be coloured, and nothing else. */
export const recordTitle = (name: string, width: number): string =>
  escapeMarkup(TextHelper.getHtmlRecordName(name, width)).replace(
    COLOURED,
    "<span style='color:$1'>$2</span>",
  );
