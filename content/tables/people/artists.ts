/**
 * Name, quality (2 N … 7 UR), identity (1 singer, 2 dancer, 3 player, 4 all-rounder), two best genres, girl, a line about the artist.
 * Great ones sing 1 and 8, 2 and 3, 4 and 6, or 5 and 7: by these pairs the paparazzi look for them.
 */
export const artists: readonly (readonly [string, number, number, number, number, boolean, string])[] = [
  ['草根艺人', 2, 4, 5, 2, true, '怀着音乐梦想来到这座城市的新人，随时愿意登台救场。'],
  ['林小满', 2, 1, 5, 2, true, '便利店里唱歌最好听的店员，笑起来有两个酒窝。'],
  ['陈默', 2, 3, 2, 4, false, '地铁口的吉他少年，话不多，琴声很多。'],
  ['苏糖糖', 3, 2, 6, 8, true, '走路都踩着拍子的舞蹈社社长，最爱草莓牛奶。'],
  ['江野', 3, 1, 4, 3, false, '车库乐队主唱，嗓门大得能叫醒整条街。'],
  ['白鹭', 3, 3, 1, 2, true, '从小学习古筝，想让年轻人也爱上国风。'],
  ['季晴', 3, 1, 7, 5, true, '深夜电台的声音，听她唱歌会想起第一次恋爱。'],
  ['阿布', 3, 2, 3, 6, false, '街舞比赛三连冠，帽子永远反着戴。'],
  ['沈星河', 4, 1, 5, 7, false, '音乐学院的校草，一开口全场安静。'],
  ['唐果', 4, 2, 8, 6, true, '元气满满的偶像少女，应援口号都是自己写的。'],
  ['顾长歌', 4, 3, 1, 4, false, '一支笛子走天下，相信音乐没有边界。'],
  ['米娅', 4, 1, 7, 3, true, '海外归来的灵魂歌手，转音像坐过山车。'],
  ['叶知秋', 4, 4, 2, 5, true, '写歌、唱歌、弹琴样样都会，就是有点路痴。'],
  ['雷鸣', 4, 3, 4, 6, false, '鼓点比心跳还快的鼓手，一个月打断了二十副鼓棒。'],
  ['洛依依', 5, 1, 5, 7, true, '出道即登顶的天籁嗓音，粉丝叫她“小太阳”。'],
  ['周一鸣', 5, 1, 3, 2, false, '用说唱讲故事的人，歌词本比身高还厚。'],
  ['冷月', 5, 2, 6, 4, true, '舞台上的冰山女王，私下养了三只猫。'],
  ['夏奇', 5, 3, 4, 6, false, '能同时演奏五种乐器的音乐鬼才。'],
  ['安可', 5, 4, 5, 7, true, '每场演出都要返场三次，观众从来舍不得她走。'],
  ['程曜', 6, 4, 7, 5, false, '横扫各大颁奖礼的全能巨星，谦虚得像个新人。'],
  ['云裳', 6, 1, 1, 8, true, '一袭红衣唱尽千年，国风天后。'],
  ['苍蓝', 6, 2, 8, 1, false, '来自二次元的虚拟偶像，在现实中也有超高人气。'],
  ['凌霄', 7, 4, 4, 6, false, '传说中的摇滚之神，消失十年后重返舞台。'],
  ['星野梦', 7, 4, 5, 7, true, '点亮过七座体育场的世界级歌姬。'],
];

/** The first of the great artists, who have a wardrobe. */
export const firstDressed = 15;

/** Parts that make a contract, by the quality of the artist. */
export const partsOf = (quality: number): number => [0, 0, 10, 20, 40, 60, 80, 100][quality];
