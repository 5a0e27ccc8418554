import { TemplateStore } from '../../templates/TemplateStore';
import { PlayerData } from '../player/PlayerData';

const { MAX_BUILD_SPACE } = PlayerData;

/** By how many per cent a department earns more for all that stands in it. */
export const furnishedAdd = (player: PlayerData, type: number): number =>
  Array.from({ length: MAX_BUILD_SPACE }, (_, place) =>
    TemplateStore.getZhuangxiuTempById(player.GetBuildUseFurnitureId((type - 1) * MAX_BUILD_SPACE + place)),
  ).reduce((sum, row) => sum + (row?.add_show ?? 0), 0);

/** What a department earns a minute once it earns so much more by itself: its furniture adds to that too. */
export function incomeWith(player: PlayerData, type: number, more: number): number {
  const add = furnishedAdd(player, type);
  const now = player.GetBuildBenefit(type - 1);
  const own = now - Math.floor((now * add) / (100 + add)) + more;
  return own + Math.floor((own * add) / 100);
}

/** The same as what is added to the income of an hour. */
export const hourlyGain = (player: PlayerData, type: number, more: number): number =>
  60 * (incomeWith(player, type, more) - player.GetBuildBenefit(type - 1));
