import { QuestType } from '../../../src/ui/registry/QuestType';
import { itemIds } from '../ids';
import tb_task from '../quests/tb_task';
import { songPreviews } from '../records/famousSongs';
import { numbered, rows, table } from '../table';

const { diamond, coin } = itemIds;

/** Name, text and picture of each system, in the order of their ids. */
const systems: readonly (readonly [name: string, describe: string, picture: string])[] = [
  ['录音室', '录制属于你的唱片', 'studio-microphone'],
  ['员工', '让合适的人坐上合适的位置', 'office-worker'],
  ['唱片发行', '把唱片卖到每一座城市', 'optical-disk'],
  ['艺人招募', '寻找未来的巨星', 'crystal-ball'],
  ['门店经营', '开一家自己的唱片店', 'convenience-store'],
  ['艺人', '管理你的艺人', 'glowing-star'],
  ['艺人升级', '提升艺人的实力', 'rocket'],
  ['名曲挑战', '翻唱世界名曲', 'globe-showing-asia-australia'],
  ['商会', '和朋友一起做大做强', 'classical-building'],
  ['游乐园', '放松一下吧', 'ferris-wheel'],
  ['全民选秀', '让全国认识你的艺人', 'star-struck'],
  ['商业演出', '占领最好的场馆', 'performing-arts'],
  ['商务部', '品牌代言接不停', 'briefcase'],
  ['音乐节', '夏日与草地', 'musical-notes'],
  ['藏品', '导师的心头好', 'framed-picture'],
  ['星光大道', '一步一步走向巅峰', 'shooting-star'],
  ['公关部', '经营粉丝与口碑', 'megaphone'],
  ['人气打榜', '为爱打榜', 'fire'],
  ['灵感', '灵感来敲门', 'light-bulb'],
  ['艺人通告', '上节目赚人气', 'loudspeaker'],
  ['艺人装备', '一身好行头', 'high-heeled-shoe'],
  ['员工面试', '每一份简历都值得细看', 'clipboard'],
  ['猎头', '把优秀的人才请进公司', 'busts-in-silhouette'],
  ['艺人羁绊', '默契的搭档', 'handshake'],
  ['专辑打榜', '冲击榜首', 'sports-medal'],
  ['艺人驻唱', '让歌声留在每一间酒吧', 'clinking-glasses'],
  ['名人挑战', '和名人同台较量', 'crown'],
  ['歌曲创作', '写一首自己的歌', 'musical-score'],
  ['歌曲改编', '老歌新唱', 'musical-keyboard'],
  ['海外发行', '让世界听见', 'airplane'],
  ['艺人课程', '学无止境', 'books'],
  ['导师招募', '名师出高徒', 'teacher'],
  ['金曲挑战', '挑战金曲', 'guitar'],
  ['艺人团体', '组一支自己的乐队', 'saxophone'],
  ['心愿歌单', '写下最想录的歌', 'love-letter'],
  ['音乐合成器', '让好唱片碰撞出新的火花', 'control-knobs'],
  ['荣誉', '记录公司的每一个里程碑', 'trophy'],
  ['每周任务', '每周都有新的目标', 'spiral-calendar'],
  ['狗仔目标', '让新闻替你带来奖励', 'detective'],
  ['环球巡演', '带着歌声走遍世界', 'globe-showing-europe-africa'],
  ['曲风契合', '唱最拿手的曲风，表现更出色', 'puzzle-piece'],
  ['音乐盒', '收藏越多，越容易遇见好歌', 'radio'],
  ['曲风相克', '不合适的曲风会拖后腿', 'crossed-swords'],
  ['节奏唱片', '跟着鼓点，录出惊喜', 'drum'],
  ['艺人类型', '让不同的风格互相成就', 'rainbow'],
  ['艺人体力', '唱久了会累，让大家轮流登台吧', 'battery'],
  ['市场热点', '头条上的人，唱片更好卖', 'newspaper'],
  ['家具商店', '把公司打扮得漂漂亮亮', 'couch-and-lamp'],
  ['企业政策', '制定公司的发展方向', 'scroll'],
  ['艺人称号', '为艺人争取更响亮的称号', 'military-medal'],
  ['品牌竞拍', '拍下心仪的品牌合作', 'hammer'],
  ['座驾改装', '让爱车跑得更快', 'wrench'],
  ['车队', '和朋友一起出发', 'oncoming-automobile'],
  ['车位', '给爱车找个好位置', 'p-button'],
  ['停机坪', '私人飞机出发', 'small-airplane'],
  ['老板室', '提升企业规模', 'office-building'],
  ['艺人动态', '派艺人参加各种活动', 'luggage'],
  ['导师', '管理你的导师', 'graduation-cap'],
  ['艺人攻略', '拆开礼物，走近喜欢的艺人', 'wrapped-gift'],
  ['门店地图', '把唱片店开到更多城市', 'world-map'],
  ['门店海报', '请艺人为门店代言', 'artist-palette'],
  ['门店传单', '到街上请大家来听歌', 'page-with-curl'],
  ['部门装修', '换上新的墙纸和地板', 'paintbrush'],
  ['好友', '结交更多好友', 'speech-balloon'],
  ['好友商店', '用友情换来的礼物', 'shopping-bags'],
  ['音乐宝盒', '打开名曲带回来的音盒', 'gem-stone'],
  ['商会投资', '为商会的新大楼出一份力', 'building-construction'],
  ['商会技能', '一起研究，共同进步', 'test-tube'],
  ['商业谈判', '石头、剪刀、布', 'victory-hand'],
  ['艺人目标', '为艺人定下新的目标', 'bullseye'],
  ['首演场馆', '挑一座最合适的场馆开唱', 'stadium'],
  ['全民偶像', '由所有人选出的偶像', 'ballot-box-with-ballot'],
  ['豪车', '挑一辆喜欢的车', 'racing-car'],
  ['赛车', '和其他公司的座驾一决高下', 'chequered-flag'],
  ['座驾商店', '购买新座驾', 'automobile'],
  ['座驾制造', '用零件造出全新的座驾', 'factory'],
  ['企业之森', '种下一棵树', 'deciduous-tree'],
  ['C位争夺', '舞台中央只有一个位置', 'microphone'],
  ['唱片合成', '把好唱片和老歌混成新作', 'level-slider'],
  ['新舞台', '更大的舞台正在搭建', 'sparkles'],
  ['唱片架', '每一张唱片都有自己的位置', 'dvd'],
  ['证交所', '公司要上市了', 'chart-increasing'],
  ['艺人好友', '收到艺人发来的消息', 'mobile-phone'],
  ['回收站', '闲置的东西也有大用处', 'recycling-symbol'],
  ['世界选秀', '冲向世界舞台', 'globe-with-meridians'],
  ['股票交易', '低买高卖', 'money-bag'],
];

/** The first main quest that asks for something opens these. */
const asked: readonly (readonly [type: number, ...systems: number[]])[] = [
  [QuestType.PUBLISHING, 3],
  [QuestType.WEARING, 21],
  [QuestType.PUBLICITY, 17],
  [QuestType.TRIPS, 57],
  [QuestType.PRESTIGE, 50],
  [QuestType.SELLING, 5, 60],
  [QuestType.PLANTING, 77],
  [QuestType.STAGE, 31],
  [QuestType.BUSINESS, 13],
  [QuestType.SEATS, 2],
  [QuestType.ENDORSEMENTS, 51],
  [QuestType.HUNTING, 23],
  [QuestType.DECORATION, 63],
  [QuestType.POSTERS, 61],
  [QuestType.FLYERS, 62],
  [QuestType.GOLD, 33, 45],
  [QuestType.CREATING, 28, 42],
  [QuestType.ADAPTING, 29],
  [QuestType.TUTORS, 58],
  [QuestType.COLLECTING, 15],
  [QuestType.GROUPS, 34],
  [QuestType.GIGS, 20],
  [QuestType.SEARCHING, 32],
  [QuestType.RECYCLING, 84],
  [QuestType.TOURING, 40],
  [QuestType.DRAFTS, 11],
  [QuestType.GUILD, 9],
  [QuestType.AVENUE, 16],
  [QuestType.INVESTING, 67],
  [QuestType.STUDYING, 68],
  [QuestType.NEGOTIATING, 69],
  [QuestType.EXHIBITING, 52, 73, 74, 75, 76],
  [QuestType.SONGS, 8],
  [QuestType.MUSIC_BOXES, 66],
  [QuestType.SHOWS, 12],
  [QuestType.FESTIVAL, 14],
  [QuestType.PLANES, 55],
  [QuestType.OVERSEAS, 30],
  [QuestType.SYNTHESIS, 36, 79],
  [QuestType.LISTING, 82],
];

/** Systems that open with a main quest. */
const quests: Record<number, number> = {
  1: 1,
  6: 2,
  7: 2,
  4: 3,
  37: 3,
  38: 3,
  56: 3,
  48: 4,
  49: 4,
  41: 19,
  25: 30,
  35: 30,
  43: 40,
  44: 40,
  27: 52,
  47: 52,
  59: 71,
  ...Object.fromEntries(
    asked.flatMap(([type, ...opened]) => {
      const quest = tb_task.rows.find((row) => row.type === type)!;
      return opened.map((system) => [system, quest.id]);
    }),
  ),
};

/** Systems that open with a district, and say so. The quests end in the third. */
const districts: Record<number, number> = { 64: 2, 71: 2, 83: 2, 39: 3, 46: 3, 78: 4, 85: 4, 86: 4 };

/** Features by system id. What neither a quest nor a district opens is no place of its own, and never spoken of. */
export const tb_open = table(
  numbered(
    systems.map(([name, describe, picture], i) => {
      const [task = 0, rank = 1] = [quests[i + 1], districts[i + 1]];
      return {
        name,
        describe,
        icon: `tu_${picture}`,
        // 1: a guide is complete, 2: a main quest is reached, 3: a district is reached.
        condition: task ? 2 : 3,
        guide: 0,
        task,
        rank: task ? 0 : rank,
        // The district in which the player gets the quest, 0 if he needs no hint.
        rank_msg: 0,
        // 1 if it opens without a word.
        close: rank > 1 ? 0 : 1,
        // Its place among the systems that the player is promised, 0 for none.
        rank_show: task > 1 ? task : 0,
      };
    }),
  ),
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
