import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { bossHead, type PveBossChallenge } from '../ladder/PveBossChallenge';

type Award = Row<'tb_mdjy_award'>;

export const bossPicture = ({ boss_ability }: Award): string => bossHead(boss_ability);

/** Whether the boss is stronger than the whole company. */
export const warning = ({ boss_show }: Award): string =>
  app.player.GetForce() < boss_show ? '（失败概率较高）' : '';

/** What the stores earn more in an hour once the boss is beaten. */
export const hourlyGain = ({ boss_reward_2 }: Award): string =>
  `+${TextHelper.sampleNum(Math.ceil((boss_reward_2 / 100) * 60))}/小时`;

export const challengeOf = (award: Award, index: number): PveBossChallenge => ({
  boss_artist: [award.boss_ability, award.boss_show],
  boss_sex: 0,
  boss_name: award.boss_name,
  index,
});

export const identityPicture = ({ boss_ability }: Award): string =>
  `ui/tongyong/tu_sf${TemplateStore.getArtistTempById(boss_ability)?.identity ?? 1}.png`;
