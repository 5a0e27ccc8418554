import { itemIds } from '../ids';
import { numbered, table } from '../table';

const { banknote, diamond, disk, training, crystal } = itemIds;

/** A province: its name, the key of its pictures, what is said of it, and its cities in the order of the way. */
type Province = readonly [name: string, key: string, describe: string, cities: readonly string[]];

/** The provinces by region, as the regions of the photo album. */
const regions: readonly (readonly Province[])[] = [
  [
    ['山东', 'shandong', '日出从海上来，豪爽的歌声传遍半岛。', ['青岛', '烟台', '济南']],
    ['江苏', 'jiangsu', '江上灯火连成一片，评弹与摇滚同台。', ['南京', '苏州', '无锡']],
    ['上海', 'shanghai', '霓虹不灭的都市，每天都有新的唱片上架。', ['外滩', '静安', '浦东']],
    ['浙江', 'zhejiang', '山水之间藏着最好的民谣小馆。', ['杭州', '宁波', '温州']],
  ],
  [
    ['广东', 'guangdong', '流行音乐的重镇，唱片店开到深夜。', ['广州', '深圳', '珠海']],
    ['福建', 'fujian', '海风吹进老唱片，茶香伴着慢歌。', ['厦门', '福州', '泉州']],
    ['广西', 'guangxi', '山歌一句接一句，唱到月亮升起来。', ['桂林', '南宁', '北海']],
    ['江西', 'jiangxi', '瓷器敲出清脆的节拍，年轻人组起了乐队。', ['南昌', '景德镇', '九江']],
  ],
  [
    ['甘肃', 'gansu', '驼铃声声，沙漠里的音乐节正在搭台。', ['兰州', '敦煌', '张掖']],
    ['青海', 'qinghai', '雪山脚下，最清澈的嗓音等你发现。', ['西宁', '格尔木', '德令哈']],
    ['宁夏', 'ningxia', '星空下的露营地，吉他声彻夜不停。', ['银川', '中卫', '吴忠']],
    ['新疆', 'xinjiang', '热烈的鼓点响起，人人都是舞者。', ['乌鲁木齐', '喀什', '伊犁']],
  ],
  [
    ['黑龙江', 'heilongjiang', '冰雪舞台亮起来，歌声能融化寒冬。', ['哈尔滨', '齐齐哈尔', '漠河']],
    ['吉林', 'jilin', '林海雪原之间，广播里放着老情歌。', ['长春', '延吉', '通化']],
    ['辽宁', 'liaoning', '海港的汽笛，是最早的低音炮。', ['沈阳', '大连', '丹东']],
    ['河北', 'hebei', '古老的城墙下，说唱青年排起长队。', ['石家庄', '承德', '秦皇岛']],
  ],
  [
    ['陕西', 'shaanxi', '古城门下唱摇滚，嗓门越大越过瘾。', ['西安', '延安', '汉中']],
    ['湖南', 'hunan', '选秀之乡，处处是爱唱歌的人。', ['长沙', '张家界', '岳阳']],
    ['四川', 'sichuan', '慢生活配热火锅，说唱与茶馆各有滋味。', ['成都', '绵阳', '乐山']],
    ['河南', 'henan', '戏台连着舞台，听众懂行又热情。', ['郑州', '洛阳', '开封']],
  ],
  [
    ['海南', 'hainan', '椰林与沙滩，夏天的唱片永远卖得最好。', ['海口', '三亚', '万宁']],
    ['涠洲岛', 'weizhou', '火山脚下的小岛，唱片店就开在海边。', ['南湾', '石螺口', '滴水村']],
    ['舟山群岛', 'zhoushan', '千岛之间，轮船把新歌送到每个码头。', ['定海', '普陀', '嵊泗']],
    ['平潭岛', 'pingtan', '蓝眼泪亮起的夜晚，整座岛都在听歌。', ['龙王头', '北港村', '坛南湾']],
  ],
];
const provinces = regions.flat();
const CITIES = 3;

/** What the other sights of a city are about, beside the record store. */
const sights = ['street', 'harbour', 'square', 'park', 'tower', 'market'];
const greetings = [
  '街角的唱片店刚刚挂上招牌，',
  '这里的歌迷早就等不及了，',
  '全城的电台都在播我们的歌，',
  '热闹的商业街留好了位置，',
];
const wishes = ['快来开启新的销售旅程吧！', '让每个人都带一张唱片回家！', '下一个销量奇迹就在这里！'];

/** The way through the country. The last row stands for a country that has been won. */
export const tb_mdjy_province = table(
  numbered([
    ...regions.flatMap((own, region) =>
      own.map(([name, province_icon, describe], i) => ({
        name,
        region_id: region + 1,
        last: 0,
        province_icon,
        // The photo of the album that comes with the province.
        province_award: [4 * region + i + 1],
        describe,
        photo_show: province_icon,
      })),
    ),
    {
      name: '全国',
      region_id: regions.length + 1,
      last: 1,
      province_icon: provinces[0][1],
      province_award: [],
      describe: '我们的唱片已经传遍全国！',
      photo_show: '',
    },
  ]),
  { province_award: 'tb_album_fragment', photo_show: 'ui/shichangzhanling_tm/{0}.jpg' },
);

export const tb_mdjy_details = table(
  numbered(
    provinces.flatMap(([name, , , cities], i) =>
      cities.map((city_name, k) => ({
        province: i + 1,
        city_num: k + 1,
        city_name,
        describe: `${name} · ${city_name}|${greetings[(i + k) % greetings.length]}${wishes[(i + k) % wishes.length]}`,
        picture: `tu_${sights[(i + k) % sights.length]}|tu_store${1 + ((i + k) % 3)}`,
      })),
    ),
  ),
);

const [SALES, BOSS] = [1, 2];
/** Each city has three goals, and then somebody who already owns its market. */
const GOALS = 4;
const firstAward = (city: number) => GOALS * city + 1;

/** The cities in the order of the way, whichever provinces it leads through. */
export const tb_mdjy_city = table(
  numbered(
    Array.from({ length: provinces.length * CITIES }, (_, city) => ({
      pass_province: 1 + Math.floor(city / CITIES),
      pass_city: 1 + (city % CITIES),
      target: Array.from({ length: GOALS }, (_, k) => [
        k === GOALS - 1 ? BOSS : SALES,
        firstAward(city) + k,
      ]).flat(),
    })),
  ),
);

/** Three digits: fewer would make neighbours alike. */
function round(value: number): number {
  const step = 10 ** (Math.floor(Math.log10(value)) - 2);
  return Math.round(value / step) * step;
}
/**
 * What all stores together must sell by the n-th goal. The first takes more than one record, each of the next another
 * good one; later it grows as fast as the records of a company.
 */
const demand = (n: number): number =>
  round(Math.max(36_000 * (1 + n) ** 0.95, 1500 * (1 + n) ** 1.45 * (1 + n / 30) ** 2));

const titles = ['地下', '街头', '金牌', '超级', '传奇'];
const trades = ['唱片商', '歌厅老板', '电台主持', '音乐经纪', '制作人'];

export const tb_mdjy_award = table(
  numbered(
    tb_mdjy_city.rows.flatMap(({ id }) =>
      Array.from({ length: GOALS }, (_, k) => {
        const city = id - 1;
        const isBoss = k === GOALS - 1;
        // Newcomers first, stars later.
        const boss = 2 + Math.min(Math.floor(city / 3), 22);
        return {
          sell_demand: demand(GOALS * city + k),
          box_reward: isBoss
            ? []
            : [
                [banknote, 1000 * id, diamond, 20],
                [training, 5 + Math.floor(id / 4), disk, 1],
                [crystal, 10 + id, diamond, 30],
              ][k],
          boss_name: isBoss
            ? `${titles[Math.min(Math.floor(city / 15), 4)]}${trades[city % trades.length]}`
            : '',
          boss_ability: isBoss ? boss : 0,
          boss_show: isBoss ? round(700 * id ** 1.45) : 0,
          boss_reward_1: isBoss
            ? [diamond, 50, banknote, 3000 * id, itemIds.slotParts, 4 + Math.floor(id / 6)]
            : [],
          // What the newest store earns more from then on, in hundredths a minute.
          boss_reward_2: isBoss ? 200 + 50 * id : 0,
        };
      }),
    ),
  ),
  { box_reward: 'pairs', boss_reward_1: 'pairs', boss_ability: 'tb_artist' },
);
