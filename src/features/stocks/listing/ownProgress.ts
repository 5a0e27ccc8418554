/*
 * Binds the listing's conditions to the player's current data and turns the progress of one kind
 * of task into coloured text. progressText takes the value from ownCertification and the target
 * from the task table, so both must mean the same type.
 */
import { app } from '../../../core/app';
import { HtmlUtil } from '../../../core/text/HtmlUtil';
import { StringUtil } from '../../../core/text/StringUtil';
import { TextHelper } from '../../../core/text/TextHelper';
import { TemplateStore } from '../../../templates/TemplateStore';
import { UIColor } from '../../../ui/registry/UIColor';
import { Certification, TaskType } from './Certification';

const texts: Readonly<Record<number, string>> = {
  [TaskType.TOP_ARTISTS]: '有{0}个艺人进入排行榜前10位',
  [TaskType.BEST_SALE]: '单曲最高销量：{0}',
  [TaskType.TOP_SALES]: '主打唱片销量：{0}',
  [TaskType.FORCE]: '{0}',
  [TaskType.INCOME]: '{0}',
  [TaskType.BEST_ARTIST]: '{0}',
};

/** The way of the player's company to the listing. */
export const ownCertification = new Certification({
  // A getter, so app.player is looked up at use and not while the module loads.
  get data() {
    return app.player;
  },
  // Record 5 has its sales at index 4.
  saleOf: (record) => app.musicRecordMgr.GetMusicMaxSale(record - 1),
  income: () => app.player.GetBanknoteBenefit(),
  forces: () => app.starMgr.starListUnsort.map(({ starForce }) => starForce),
});

export const taskOfType = (type: number) =>
  TemplateStore.data.tb_shangshi_open?.find((task) => task.type === type);

/** How far the player is with a kind of task, as rich text. */
export function progressText(type: number): string {
  const task = taskOfType(type);
  if (!task || !texts[type]) return '';
  const [value, target] = [ownCertification.valueOf(type), task.extra[0]];
  const progress = `${TextHelper.sampleNum(value)}/${TextHelper.sampleNum(target)}`;
  // Reaching the target exactly is enough: 3 of 5 is red, 5 of 5 is green.
  const color = value >= target ? UIColor.COLOR_GREEN : UIColor.COLOR_RED;
  return StringUtil.substitute(texts[type], HtmlUtil.addHtmlColor(progress, color));
}
