/*
 * Builds short display texts from template rows and the player's state, reading them anew at each
 * call and keeping nothing.
 */
import { app } from '../../core/app';
import type { Row } from '../../templates/rows';
import { TemplateStore } from '../../templates/TemplateStore';

const CERTAIN: Readonly<Record<number, string>> = { 4: 'SSR', 5: 'SP' };

export function getGoldCondition({ label }: Row<'tb_changpian'>): string {
  const add = TemplateStore.getRecord_genreTempById(label[0])?.qufeng_add ?? 0;
  return `金曲挑战：上阵曲风契合的艺人属性+${add}%`;
}

export function getGoldAdd(): string {
  return `唱片发售销量+${TemplateStore.getLz_configTempById(1)?.gold_add ?? 0}%`;
}

/** How many more times the player may look for a genre until a good song is certain. */
export function getStyleTips(): string {
  const { minimum } = TemplateStore.getVipTempById(app.player.GetVip()) ?? {};
  if (
    !minimum?.length ||
    app.player.GetCompanyLv() < (TemplateStore.getLz_configTempById(1)?.yyh_privilege_open ?? 0)
  )
    return '';
  const [times, quality] = minimum;
  // With 10 times and a count of 23 this gives 10 - 3 = 7. A count of 20 gives the full 10 again,
  // so a count from 0 up never leads to 0.
  const left = times - (app.player.GetRecordRefreshStyleCount() % times);
  return `${left}次后必出${CERTAIN[quality] ?? ''}`;
}
