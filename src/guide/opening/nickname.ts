import { app } from '../../core/app';
import { MathUtil } from '../../core/math/MathUtil';
import { decoded } from '../../core/text/decoded';
import { TemplateStore } from '../../templates/TemplateStore';

/** Stands in the field as long as it is empty. */
export const NO_NAME = '请输入名称';

/** A family name and a first name that chance puts together. */
export function randomNickname(): string {
  const names = TemplateStore.data.tb_name ?? [];
  const pick = () => names[MathUtil.randomRange(0, names.length - 1)];
  return `${pick()?.family_name ?? ''}${pick()?.name_male ?? ''}`;
}

/** The name that the player has written, or why it cannot be one. */
export function readNickname(written: string): { name: string } | { complaint: string; isIllegal?: boolean } {
  // Keyboards of phones put a blank behind a word.
  const text = written.replace('&', '').trim();
  if (!text || text === NO_NAME) return { complaint: '请输入正确名称' };
  const name = decoded(text);
  if (name === undefined) return { complaint: '文字中含非法字符，请重新输入~', isIllegal: true };
  return app.starMgr.checkNickName(name) ? { name } : { complaint: '名称只能为汉字、字母或数字哦~' };
}
