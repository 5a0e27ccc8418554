import { app } from '../../core/base/app';
import { StringUtil } from '../../core/base/text/StringUtil';
import type { Row } from '../../templates/rows';
import { TemplateStore } from '../../templates/TemplateStore';

const CERTAIN: Readonly<Record<number, string>> = { 4: 'SSR', 5: 'SP' };

const player = () => app.objectMgr.mainPlayerData;

export function getGoldCondition({ label }: Row<'tb_changpian'>): string {
  const add = TemplateStore.getRecord_genreTempById(label[0])?.qufeng_add ?? 0;
  return StringUtil.substitute('金曲挑战：上阵曲风契合的艺人属性+{0}%', add);
}

export function getGoldAdd(): string {
  return StringUtil.substitute('唱片发售销量+{0}%', TemplateStore.getLz_configTempById(1)?.gold_add ?? 0);
}

/** How many more times the player may look for a genre until a good song is certain. */
export function getStyleTips(): string {
  const { minimum } = TemplateStore.getVipTempById(player().GetVip()) ?? {};
  if (
    !minimum?.length ||
    player().GetCompanyLv() < (TemplateStore.getLz_configTempById(1)?.yyh_privilege_open ?? 0)
  )
    return '';
  const [times, quality] = minimum;
  const left = times - (player().GetRecordRefreshStyleCount() % times);
  return StringUtil.substitute('{0}次后必出{1}', left, CERTAIN[quality] ?? '');
}
