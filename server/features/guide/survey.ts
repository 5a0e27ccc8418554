/*
 * Rewards a survey by mail, once for each survey id, provided that the answers are not an empty
 * list and the company has the required level.
 */
import { on } from '../../game/on';
import { post } from '../../game/post';
import { readList } from '../../game/readList';
import { TemplateStore } from '../../game/tables';

on('wen_juan', (player, { id, data: answers }) => {
  const survey = TemplateStore.getWjdcTempById(id);
  if (!survey || player.data.GetWenJuanBit(id) || readList(answers).length === 0) return;
  const [, level] = survey.condition;
  if (player.data.GetCompanyLv() < level) return;
  player.data.SetWenJuanBit(id, true);
  post(player, '问卷奖励', '感谢您的宝贵意见，请查收问卷奖励。', survey.award);
});
