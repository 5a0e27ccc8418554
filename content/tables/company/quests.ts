import { itemIds } from '../ids';
import { songPreviews } from '../records/famousSongs';
import { numbered, rows, table } from '../table';

const { diamond, coin } = itemIds;

const systems: Record<number, [name: string, describe: string, picture: string]> = {
  1: ['录音室', '录制属于你的唱片', 'studio-microphone'],
  2: ['访客', '接待来访的客人', 'waving-hand'],
  3: ['市场部', '把唱片卖到每一座城市', 'optical-disk'],
  4: ['艺人招募', '寻找未来的巨星', 'crystal-ball'],
  5: ['门店经营', '开一家自己的唱片店', 'convenience-store'],
  6: ['艺人', '管理你的艺人', 'glowing-star'],
  7: ['艺人升级', '提升艺人的实力', 'rocket'],
  8: ['名曲挑战', '翻唱世界名曲', 'globe-showing-asia-australia'],
  9: ['商会', '和朋友一起做大做强', 'classical-building'],
  10: ['游乐园', '放松一下吧', 'ferris-wheel'],
  11: ['全民选秀', '让全国认识你的艺人', 'trophy'],
  12: ['商业演出', '占领最好的场馆', 'performing-arts'],
  13: ['商务部', '品牌代言接不停', 'briefcase'],
  14: ['音乐节', '夏日与草地', 'musical-notes'],
  15: ['藏品', '导师的心头好', 'framed-picture'],
  16: ['星光大道', '一步一步走向巅峰', 'shooting-star'],
  17: ['公关部', '经营粉丝与口碑', 'megaphone'],
  18: ['打榜', '为爱打榜', 'fire'],
  19: ['灵感', '灵感来敲门', 'light-bulb'],
  20: ['艺人通告', '上节目赚人气', 'loudspeaker'],
  21: ['艺人装备', '一身好行头', 'high-heeled-shoe'],
  22: ['员工招募', '招兵买马', 'office-worker'],
  23: ['人事部', '管理公司员工', 'busts-in-silhouette'],
  24: ['艺人羁绊', '默契的搭档', 'handshake'],
  25: ['专辑打榜', '冲击榜首', 'sports-medal'],
  26: ['艺人驻唱', '让歌声留在每一间酒吧', 'studio-microphone'],
  27: ['名人挑战', '和名人同台较量', 'crown'],
  28: ['歌曲创作', '写一首自己的歌', 'musical-score'],
  29: ['歌曲改编', '老歌新唱', 'musical-keyboard'],
  30: ['海外发行', '让世界听见', 'airplane'],
  31: ['艺人课程', '学无止境', 'books'],
  32: ['导师招募', '名师出高徒', 'teacher'],
  33: ['金曲挑战', '挑战金曲', 'guitar'],
  34: ['艺人团体', '组一支自己的乐队', 'guitar'],
  37: ['荣誉', '记录公司的每一个里程碑', 'trophy'],
  38: ['每周任务', '每周都有新的目标', 'spiral-calendar'],
  39: ['狗仔目标', '让新闻替你带来奖励', 'detective'],
  40: ['环球巡演', '带着歌声走遍世界', 'globe-showing-europe-africa'],
  48: ['家具商店', '把公司打扮得漂漂亮亮', 'couch-and-lamp'],
  49: ['企业政策', '制定公司的发展方向', 'scroll'],
  50: ['艺人称号', '为艺人争取更响亮的称号', 'sports-medal'],
  55: ['停机坪', '私人飞机出发', 'small-airplane'],
  56: ['老板室', '提升企业规模', 'office-building'],
  57: ['艺人动态', '派艺人参加各种活动', 'luggage'],
  58: ['导师', '管理你的导师', 'graduation-cap'],
  59: ['艺人攻略', '拆开礼物，走近喜欢的艺人', 'wrapped-gift'],
  64: ['好友', '结交更多好友', 'speech-balloon'],
  66: ['音乐宝盒', '打开名曲带回来的音盒', 'musical-notes'],
  73: ['豪车', '挑一辆喜欢的车', 'racing-car'],
  74: ['赛车', '和其他公司的座驾一决高下', 'chequered-flag'],
  75: ['座驾商店', '购买新座驾', 'automobile'],
  77: ['企业之森', '种下一棵树', 'deciduous-tree'],
  82: ['证交所', '公司要上市了', 'chart-increasing'],
  85: ['世界选秀', '冲向世界舞台', 'crown'],
  84: ['回收站', '闲置的东西也有大用处', 'recycling-symbol'],
  86: ['股票交易', '低买高卖', 'money-bag'],
};

/** Named, but not there yet. */
const closed = [26];

/** Systems that open with a main quest. */
const opens: Record<number, number> = {
  1: 1,
  6: 2,
  7: 2,
  4: 3,
  37: 3,
  38: 3,
  56: 3,
  48: 4,
  49: 4,
  17: 20,
  5: 25,
  21: 16,
  77: 28,
  13: 34,
  33: 56,
  28: 59,
  29: 60,
  63: 44,
  58: 65,
  15: 68,
  32: 92,
  40: 95,
  84: 98,
  11: 100,
  12: 113,
  16: 105,
  14: 115,
  34: 74,
  20: 80,
  57: 22,
  50: 24,
  2: 37,
  23: 42,
  51: 39,
  30: 263,
  36: 264,
  79: 264,
  82: 265,
  9: 104,
  67: 106,
  68: 107,
  69: 108,
  73: 109,
  74: 109,
  55: 116,
  8: 110,
  66: 111,
  52: 109,
  75: 109,
  76: 109,
  27: 52,
  59: 71,
  60: 25,
  61: 45,
  62: 47,
};

/** Features by system id: a few open with the first quests, the others with the district. */
export const tb_open = table(
  rows(86, (id) => {
    const [name, describe, picture] = systems[id] ?? [`新功能${id}`, '更多精彩即将到来', 'sparkles'];
    const task = opens[id] ?? 0;
    return {
      name,
      describe,
      icon: `tu_${picture}`,
      // 1: a guide is complete, 2: a main quest is reached, 3: a district is reached.
      condition: task ? 2 : 3,
      guide: 0,
      task,
      rank: task ? 0 : 2 + Math.floor(id / 5),
      // The district in which the player gets the quest, 0 if he needs no hint.
      rank_msg: 0,
      // 1 if it opens without a word.
      close: id in systems && !closed.includes(id) ? 0 : 1,
      // Its place among the systems that the player is promised, 0 for none.
      rank_show: task > 1 && id in systems ? task : 0,
    };
  }),
  { icon: 'ui/xitongkaiqi/{0}.png', task: 'tb_task', rank: 'tb_jiequ' },
);

const previews = [1, 2, 3, 4, 5];

/** What famous songs and gigs bring, for whoever asks before. */
export const tb_musci_show = table(
  numbered([
    ...songPreviews.map((row) => ({ ...row, yrtg_company_lv: [0, 0], yrtg_company_show: [] })),
    ...previews.map((quality) => ({
      quality,
      mqtz_company_lv: [0, 0],
      mqtz_company_show: [],
      mqtz_box_show: [],
      mqtz_box_describe: '',
      yrtg_company_lv: [quality * 20 - 19, quality * 20],
      yrtg_company_show: [coin, 300 * quality, itemIds.training, 2 * quality],
    })),
  ]),
  { mqtz_company_show: 'pairs', mqtz_box_show: 'pairs', yrtg_company_show: 'pairs' },
);

/** The score that opens the first chest of the day, by the level of the company. */
const gigScores = [1000, 12_000, 40_000, 80_000, 150_000];

export const tb_tgbox_award = table(
  rows(previews.length, (id) => ({
    level_limit: [id * 20 - 19, id * 20],
    max_box: 3,
    box_1: gigScores[id - 1],
    box_2: gigScores[id - 1] * 2.5,
    box_3: gigScores[id - 1] * 5,
    award1: [coin, 500 * id],
    award2: [coin, 800 * id, diamond, 10],
    award3: [diamond, 20 * id, itemIds.training + 4, id],
  })),
  { award1: 'pairs', award2: 'pairs', award3: 'pairs' },
);
