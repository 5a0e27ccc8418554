import { itemIds } from '../ids';
import { numbered, table } from '../table';

/** Name, text, quality, how many go, and how many per cent of the usual fans it brings. */
const trips: readonly (readonly [string, string, number, number, number])[] = [
  ['校园歌会', '操场上摆好了三百把塑料凳，广播站正在循环播放你们的新歌。', 2, 1, 100],
  ['街角快闪', '下班时间，地铁口，一把吉他。三分钟后，谁也不想回家。', 2, 1, 110],
  ['电台做客', '深夜节目的麦克风已经打开，听众的热线排成了长队。', 3, 2, 100],
  ['新歌签售', '队伍绕了书店两圈，请准备好签字笔和护手霜。', 3, 2, 110],
  ['时尚晚宴', '红毯、闪光灯，还有一位点名要见你们的设计师。', 4, 2, 125],
  ['慈善义演', '门票收入全部捐给山区的音乐教室，孩子们还准备了合唱。', 4, 3, 120],
  ['草地音乐节', '三万人坐在草地上等天黑。听说压轴的位置还空着！', 5, 3, 140],
  ['跨年盛典', '全国直播，倒数之前的最后一首歌，留给你们。', 6, 3, 170],
];

export const tb_trip_base = table(
  numbered(
    trips.map(([theme, describe, quality, star_num, fans]) => ({
      theme,
      describe,
      quality,
      star_num,
      // Where there is room for three, the third is a guest.
      guest_artist: star_num === 3 ? 1 : 0,
      // In ten thousandths.
      fans_rate: 100 * fans,
      reward: [itemIds.certificate, 2 + 2 * quality],
      award1: [itemIds.contract, Math.floor(quality / 2)],
    })),
  ),
  { reward: 'pairs', award1: 'pairs' },
);
