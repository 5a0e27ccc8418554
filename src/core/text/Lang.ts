import { StringUtil } from './StringUtil';

class LanguageTable {
  private texts: Map<string, string> | undefined;

  constructor(private readonly complaint: string) {}

  /** Reads lines "key:text". A key that is there already stays, unless `overwrite` is given. */
  load(lines: string, overwrite = false): void {
    this.texts ??= new Map();
    for (const line of lines.split('\r\n')) {
      const end = line.indexOf(Lang.FH_0);
      const key = line.slice(0, end);
      if (end < 0 || (this.texts.has(key) && !overwrite)) continue;
      this.texts.set(key, line.slice(end + 1).replaceAll('\\r', '\r'));
    }
  }

  get(key: string, values: unknown[]): string | undefined {
    if (!this.texts) {
      console.log(this.complaint);
      return undefined;
    }
    const text = this.texts.get(key) ?? '';
    return values.length > 0 ? StringUtil.substitute(text, ...values) : text;
  }
}

/** Texts by number, and by type and reason of an operation result. The game ships none of them. */
// biome-ignore lint/complexity/noStaticOnlyClass: one table for the whole game
export class Lang {
  static readonly FH_0 = ':';
  static readonly language = new LanguageTable('lang not initial please check');
  static readonly operations = new LanguageTable('oprate not initial please check');

  static GetLang(id: number, ...values: unknown[]): string | undefined {
    return Lang.language.get(`${id}`, values);
  }

  static GetOprate(type: number, reason: number, ...values: unknown[]): string | undefined {
    return Lang.operations.get(`${type}_${reason}`, values);
  }
}
