import { TextHelper } from '../../core/text/TextHelper';

const TAG_OR_SIGN = /<(\/?)(a|font|span|b|u|i|br)(?=[\s/>])([^<>]*)>|[<>"']/gi;
const COLOR = /\bcolor\s*[=:]\s*["']?(#[\da-f]{3,6}|[a-z]+)/i;
const LINK = /\bhref\s*=\s*(["'])(event:[^"'<>]*)\1/i;
const signs: Readonly<Record<string, string>> = { '<': '&lt;', '>': '&gt;', '"': '&quot;', "'": '&apos;' };

/**
 * What a chat line shows, with its faces as pictures. Of its markup, colours, plain styles and links stay; any other
 * tag, as that of a picture, is read as it was written.
 */
export function chatText(content: string): string {
  const kept = content.replace(TAG_OR_SIGN, (found, end?: string, tag?: string, attributes = '') => {
    if (!tag) return signs[found];
    if (end) return `</${tag}>`;
    const color = COLOR.exec(attributes)?.[1];
    const link = LINK.exec(attributes)?.[2];
    return `<${tag}${color ? ` color='${color}'` : ''}${link ? ` href='${link}'` : ''}>`;
  });
  // Line breaks would push away what others have said.
  return TextHelper.getGongGaoText(kept.replace(/\n+/g, ' ')).msg;
}
