/*
 * Turns the pairs in a scale's `add_show` into lines of text, putting each value, converted by
 * perHour, into the sentence for its kind.
 */
import { app } from '../../core/app';
import { pairsOf } from '../../core/pairs';
import { StringUtil } from '../../core/text/StringUtil';
import type { Row } from '../../templates/rows';
import { perHour } from '../company/CompanyScale';

const INCOME = 6;

/** What a scale adds, line by line. */
export const bonusLines = (scale: Partial<Row<'tb_qiye'>> | null): string[] =>
  pairsOf(scale?.add_show).map(([kind, value]) =>
    StringUtil.substitute(app.qiyeMgr.qiyeAddSting(kind), perHour(kind, INCOME, value)),
  );
