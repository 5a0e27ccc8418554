/*
 * Wraps texts in the markup of rich text, for colour, brackets and pictures, and offers the same
 * patterns for callers that fill them in themselves.
 */
import { StringUtil } from './StringUtil';

/**
 * The order counts: both the constants below and `kind` go by position.
 */
const brackets = ['({0})', '[{0}]', '{{0}}', '【{0}】', '<{0}>'];

/** Fragments of rich text. */
// biome-ignore lint/complexity/noStaticOnlyClass: rich text is built through these names
export class HtmlUtil {
  static readonly HTML_COLOR = "<span style='color:{1}'>{0}</span>";
  static readonly HTML_IMG = "<img src='{0}' style='width:{1};height:{2}'></img>";
  static readonly HTML_SML = brackets[0];
  static readonly HTML_MID = brackets[1];
  static readonly HTML_BIG = brackets[2];
  static readonly HTML_THK = brackets[3];
  static readonly HTML_ANG = brackets[4];

  static addHtmlColor(text: string | number, color?: string | null): string {
    return color ? `<span style='color:${color}'>${text}</span>` : `${text}`;
  }

  /** `kind` 1 to 5: (), [], {}, 【】, <>. */
  static addHtmlBracket(text: string | number, kind: number): string {
    // The function keeps a "$&" in the text literal. An unknown kind, such as 0 or 6, finds no
    // pattern and gives the bare text.
    return brackets[kind - 1]?.replace('{0}', () => `${text}`) ?? `${text}`;
  }

  static addHtmlImg(source?: string, width?: string | number, height?: string | number): string {
    return source && width && height ? StringUtil.substitute(HtmlUtil.HTML_IMG, source, width, height) : '';
  }
}
