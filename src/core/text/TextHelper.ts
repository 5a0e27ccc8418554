import { app } from '../app';
import { AppConfig } from '../platform/AppConfig';
import { Lang } from './Lang';
import { StringUtil } from './StringUtil';

declare module '../app' {
  interface AppServices {
    /** The configuration tables by name, for the parts below them. */
    templateStore: { readonly data: Readonly<Record<string, any>> };
  }
}

/** Faces that a chat text can show. */
const FACES = 32;
const MYRIAD = 10000;

/** What a notice or a chat line shows. */
export interface NoticeText {
  msg: string;
  id: number;
  tele: string;
  guid: string;
  groupId: string;
}

/** Names, numbers and chat texts as the player reads them. */
// biome-ignore lint/complexity/noStaticOnlyClass: every page shows its texts through these names
export class TextHelper {
  /** A face in a chat text, as "[微笑]". */
  static readonly LABEL_BQ = /\[[\u4e00-\u9fa5]+\d*\]/g;
  /** A name in thick brackets. */
  static readonly LABEL_SERVER = /【(.+?)】/g;

  private static words: string[] | undefined;

  /** A number in short: 9.9万, 1.5亿, 2兆. */
  static sampleNum(value: number): string {
    if (value < 99999) return `${Math.floor(value)}`;
    let count = value / MYRIAD;
    for (const unit of ['万', '亿']) {
      if (count < MYRIAD) return oneDecimal(count) + unit;
      count /= MYRIAD;
    }
    return `${oneDecimal(count)}兆`;
  }

  /**
   * The name out of its stored form "account_12,Bob". `withServer` puts the server in front, as "s12.Bob";
   * merged servers always do so, unless `plain` is given.
   */
  static getPlayerName(stored: string, withServer = false, width = 12, plain = false): string {
    if (!stored) return stored;
    const decoded = StringUtil.safeDecode(stored);
    const [server, name] = decoded.slice(decoded.indexOf('_') + 1).split(',');
    if (name === undefined) return TextHelper.getLimitStr(server, width);
    const isNamed = ((withServer && !AppConfig.is_channel) || AppConfig.isMerge) && !plain;
    if (!isNamed) return TextHelper.getLimitStr(name, width);
    const full = decoded.slice(decoded.indexOf('_') + 1).replace(',', '.');
    return TextHelper.getLimitStr(`s${full}`, width);
  }

  /** Shows every stored name in thick brackets as a name. */
  static getServerName(text: string): string {
    if (!text) return text;
    return StringUtil.safeDecode(text).replace(
      TextHelper.LABEL_SERVER,
      (_, name: string) => `【${TextHelper.getPlayerName(name, false, 30)}】`,
    );
  }

  /** Cuts a text to a width, in which a Latin letter counts 1 and anything wider 2. */
  static getLimitStr(text: string | null | undefined, width: number): string {
    if (!text) return '';
    let end = 0;
    for (let taken = 0; taken < width && end < text.length; end++) taken += widthOf(text.charCodeAt(end));
    if (end >= text.length) return text;
    // Never half of a character.
    const isSplit = end > 0 && text.codePointAt(end - 1)! > 0xffff;
    return `${text.slice(0, isSplit ? end - 1 : end)}...`;
  }

  /** A record's name to a width; what stands behind its colour is cut by itself. */
  static getHtmlRecordName(name: string, width = 10): string {
    const [colored, rest] = name.split('</font>');
    if (rest === undefined) return TextHelper.getLimitStr(name, width);
    return `${colored}</font>${TextHelper.getLimitStr(rest, width - 3)}`;
  }

  /** A chat text with its faces as pictures. */
  static getGongGaoText(text: string, _isUnused?: boolean): NoticeText {
    TextHelper.words ??= app.templateStore.data.tb_expression.map((row: { word: string }) => row.word);
    const msg = text.replace(TextHelper.LABEL_BQ, (label) => {
      const face = TextHelper.words!.indexOf(label);
      if (face < 0 || face >= FACES) return label;
      return `<img src='ui/face/face_${face}.png' style='width:32px;height:29.6px'></img>&nbsp;`;
    });
    return { msg, id: 0, tele: '', guid: '', groupId: '' };
  }

  static getTipsMsg(type: number, reason: number): string | undefined {
    return Lang.GetOprate(type, reason);
  }
}

const oneDecimal = (value: number) => Math.floor(10 * value) / 10;

const widthOf = (unit: number) => ((unit > 0 && unit < 0x7f) || (unit >= 0xff60 && unit < 0xffa0) ? 1 : 2);
